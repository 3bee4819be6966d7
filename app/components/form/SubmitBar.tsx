import { Svg } from 'framework/ui-kit/Svg';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TapArea } from '../TapArea';
import { FooterButton } from './FooterButton';

interface SubmitBarProps {
  label?: string;
  amount: string;
  /** Makes the amount a button that changes it. */
  onAmountPress?: () => void;
  title?: string;
  disabled?: boolean;
  onPress: () => void;
  /** Keeps what was filled in without sending it on. */
  onDraft?: () => void;
}

/** The foot of an order's form: what the order comes to, and the button that sends it. */
export function SubmitBar({
  label = '订单金额：',
  amount,
  onAmountPress,
  title = '提交订单',
  disabled,
  onPress,
  onDraft,
}: SubmitBarProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { paddingBottom: bottom }]}>
      <TapArea onPress={onAmountPress} style={styles.total}>
        <Text style={styles.text}>{label}</Text>
        <View style={styles.line}>
          <Text style={styles.amount}>{amount}</Text>
          {onAmountPress && <Svg type="korlo_edit" size={16} color={theme.brown} />}
        </View>
      </TapArea>
      {onDraft && <FooterButton title="保存草稿" narrow isSecond disabled={disabled} onPress={onDraft} />}
      <FooterButton title={title} narrow={!!onDraft} disabled={disabled} onPress={onPress} />
    </View>
  );
}

const styles = createStyles({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    borderTopWidth: theme.border_width_md,
    borderTopColor: theme.border_color_base,
    backgroundColor: theme.white,
  },
  // On narrow phones the buttons make room for a high amount.
  total: {
    flexGrow: 1,
    flexShrink: 0,
    alignSelf: 'stretch',
    justifyContent: 'center',
    paddingHorizontal: theme.padding,
  },
  text: { fontSize: 12, lineHeight: 18, color: theme.color_text_secondary },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  amount: { fontSize: 18, lineHeight: 24, fontWeight: '600', color: theme.brown },
});
