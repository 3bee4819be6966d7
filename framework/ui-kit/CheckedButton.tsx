/*
 * Draws the mark in one of four looks, purely from its props. The checks run in a fixed order:
 * `disable` goes before `checked`, and `checked` before `halfChecked`.
 */
import { View } from 'react-native';
import { createStyles } from './styles';
import { theme } from './theme';

interface CheckedButtonProps {
  checked?: boolean;
  /** Some of what the mark stands for is chosen. */
  halfChecked?: boolean;
  disable?: boolean;
}

/** The square mark of an option. The row around it takes the presses. */
export function CheckedButton({ checked, halfChecked, disable }: CheckedButtonProps) {
  // Returns before the other props are read, so a disabled mark is a grey box whatever they say.
  if (disable) return <View style={[styles.box, styles.off]} />;
  if (checked) {
    return (
      <View style={[styles.box, styles.checked]}>
        <View style={styles.tick} />
      </View>
    );
  }
  return <View style={styles.box}>{halfChecked && <View style={styles.half} />}</View>;
}

/**
 * Each look builds on the same 16 by 16 `box`, so a change of state doesn't move the label. The
 * tick is a narrow box with only its right and bottom borders, turned by 45 degrees and raised by
 * 3 to look centred.
 */
const styles = createStyles({
  box: {
    width: 16,
    height: 16,
    borderRadius: 4,
    borderWidth: 1,
    borderColor: theme.gray,
    backgroundColor: theme.white,
    alignItems: 'center',
    justifyContent: 'center',
  },
  off: { borderColor: '#cecece', backgroundColor: '#f0f0f0' },
  checked: { borderColor: theme.brand_primary, backgroundColor: theme.brand_primary },
  tick: {
    width: 7,
    height: 12,
    marginTop: -3,
    borderColor: theme.white,
    borderRightWidth: 3,
    borderBottomWidth: 3,
    transform: [{ rotate: '45deg' }],
  },
  half: { width: 8, height: 8, borderRadius: 2, backgroundColor: theme.brand_primary },
});
