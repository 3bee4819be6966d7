/*
 * Draws the bar below an order form from the caller's values alone: the amount goes through
 * `yuan`, and the button reports the press. It doesn't check or send anything itself.
 */
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { yuan } from '../../formatMoney';
import { FooterButton } from '../../goods/FooterButton';

interface SubmitBarProps {
  amount: unknown;
  disabled?: boolean;
  onPress: () => void;
}

/** The foot of an order's form: what the order comes to, and the button that sends it. */
export function SubmitBar({ amount, disabled, onPress }: SubmitBarProps) {
  // The inset becomes padding inside the bar, so its white background reaches the screen's lower
  // edge while the button stays above the system's area there.
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { paddingBottom: bottom }]}>
      <Text style={styles.text} numberOfLines={1}>
        订单金额：<Text style={styles.amount}>{yuan(amount)}</Text>
      </Text>
      <FooterButton title="提交订单" disabled={disabled} onPress={onPress} />
    </View>
  );
}

/**
 * `flex: 1` gives the text the width that the button leaves; a longer amount is cut to one line.
 */
const styles = createStyles({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    borderTopWidth: theme.border_width_md,
    borderTopColor: theme.border_color_base,
    backgroundColor: theme.white,
  },
  text: { flex: 1, paddingHorizontal: theme.padding, fontSize: 14, lineHeight: 24, color: theme.dark },
  amount: { fontSize: 18, color: theme.orange },
});
