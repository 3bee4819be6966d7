/*
 * Draws a pressable label and value with a small icon behind them and hands each press to the
 * caller; it keeps no state, so another value appears only when the caller passes one.
 */
import { Svg } from 'framework/ui-kit/Svg';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { Pressable, Text } from 'react-native';

interface FilterPickProps {
  label: string;
  value: string;
  onPress: () => void;
}

/** What a page is limited to; a press offers others. */
export const FilterPick = ({ label, value, onPress }: FilterPickProps) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={({ pressed }) => [styles.filter, pressed && styles.pressed]}
  >
    <Text style={styles.label}>{`${label}：`}</Text>
    <Text style={styles.value} numberOfLines={1}>
      {value}
    </Text>
    <Svg type="antkeluoic_xiala" size={10} color={theme.brown} />
  </Pressable>
);

/**
 * Only the value may shrink: a long one is cut to its single line while the label and the icon
 * keep their widths.
 */
const styles = createStyles({
  filter: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center', height: theme.touch },
  pressed: { opacity: 0.6 },
  label: { fontSize: 12, lineHeight: 18, color: theme.color_text_secondary },
  value: { flexShrink: 1, marginRight: 4, fontSize: 12, lineHeight: 18, color: theme.brown },
});
