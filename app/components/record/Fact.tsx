import { Svg } from 'framework/ui-kit/Svg';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import type { ReactNode } from 'react';
import { Pressable, Text, View } from 'react-native';

interface FactProps {
  label: string;
  /** A row with the value at its right, a line of text, or a card's line of small text. */
  look?: 'row' | 'line' | 'small';
  /** Colours the value: an amount, a status. */
  color?: string;
  /** In a comparison: the value is another one. */
  changed?: boolean;
  /** In a comparison: the value before it was changed. Both are shown. */
  was?: string | number | null;
  /** Stands after the value, or in its place. */
  extra?: ReactNode;
  /** Makes the row a button with an arrow. */
  onPress?: () => void;
  /** The value. */
  children?: ReactNode;
}

/** A label and its value. Rows bring the line between them and the row above. */
export function Fact({ label, look = 'row', color, changed, was, extra, onPress, children }: FactProps) {
  const isOther = was !== undefined && was !== null;
  const valueLook = [styles.value, color && { color }, (changed || isOther) && styles.changed];
  const former = isOther && <Text style={[look === 'row' && styles.rowText, styles.former]}>{was}</Text>;
  if (look !== 'row')
    return (
      <View style={styles.short}>
        <Text style={[styles.text, look === 'small' ? styles.smallText : styles.rowText]}>
          <Text style={styles.label}>{label}</Text>
          {label.endsWith(':') && ' '}
          {former}
          {former && '  '}
          <Text style={valueLook} selectable>
            {children}
          </Text>
        </Text>
        {extra}
      </View>
    );

  const isMenu = !!onPress && children === undefined;
  const row = (
    <View style={styles.line}>
      <Text style={[styles.rowText, isMenu ? styles.value : styles.label, styles.rowLabel]}>{label}</Text>
      <View style={[styles.right, isOther && styles.pair]}>
        {former}
        {children !== undefined && children !== null && (
          <Text style={[styles.rowText, valueLook, styles.rowValue]} selectable={!onPress}>
            {children}
          </Text>
        )}
        {extra}
        {onPress && <Svg type="antright" size={16} color={theme.gray} />}
      </View>
    </View>
  );
  if (!onPress) return <View style={styles.row}>{row}</View>;
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      {row}
    </Pressable>
  );
}

/** Rows of facts. The first one's line lies under the edge of what stands above. */
export const Facts = ({ children }: { children: ReactNode }) => <View style={styles.rows}>{children}</View>;

const styles = createStyles({
  label: { color: theme.color_text_secondary },
  value: { color: theme.color_text_primary },
  changed: { color: theme.error },
  former: { color: theme.gray, textDecorationLine: 'line-through' },
  short: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  // Words longer than their line break, too.
  text: { flexShrink: 1, minWidth: 0 },
  smallText: { fontSize: 12, lineHeight: 18 },
  rows: { marginTop: -1 },
  row: { paddingHorizontal: theme.padding },
  pressed: { backgroundColor: theme.fill_field },
  line: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 16,
    paddingVertical: 15,
    borderTopWidth: theme.border_width_md,
    borderTopColor: theme.border_color_base,
  },
  rowText: { fontSize: 14, lineHeight: 20 },
  rowLabel: { flexShrink: 0, maxWidth: '60%' },
  rowValue: { flexShrink: 1, minWidth: 0, textAlign: 'right' },
  right: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 6 },
  pair: { flexWrap: 'wrap' },
});
