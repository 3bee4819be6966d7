/*
 * Draws a 16-point circle, with an 8-point dot in it while `checked` is set, and keeps no state.
 */
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { View } from 'react-native';

interface RadioButtonProps {
  checked?: boolean;
  /**
   * Only greys the dot: an unchecked mark looks the same whether disabled or not.
   */
  disabled?: boolean;
}

/** The round mark of an option. The row around it takes the presses. */
export const RadioButton = ({ checked, disabled }: RadioButtonProps) => (
  <View style={styles.circle}>{checked && <View style={[styles.dot, disabled && styles.off]} />}</View>
);

const styles = createStyles({
  circle: {
    width: 16,
    height: 16,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: theme.gray,
    backgroundColor: theme.white,
    alignItems: 'center',
    justifyContent: 'center',
  },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: theme.brand_primary },
  off: { backgroundColor: '#dadada' },
});
