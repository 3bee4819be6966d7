import { Svg } from 'framework/ui-kit/Svg';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import type { ReactNode } from 'react';
import { Pressable, type StyleProp, Text, View, type ViewStyle } from 'react-native';

interface InfoListProps {
  headerTitle?: string;
  headerExtra?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** `InfoItem`s, as a rule. */
  children?: ReactNode;
}

/** A white card of label and value rows. Without a title it may also fill a `SectionCard`. */
export function InfoList({ headerTitle, headerExtra, style, children }: InfoListProps) {
  return (
    <View style={[styles.card, style]}>
      {headerTitle && (
        <View style={styles.header}>
          <Text style={styles.headerTitle}>{headerTitle}</Text>
          {headerExtra}
        </View>
      )}
      <View style={styles.rows}>{children}</View>
    </View>
  );
}

interface InfoItemProps {
  /** The label. */
  children: ReactNode;
  extraText?: ReactNode;
  /** Stands after the text. */
  extraContent?: ReactNode;
  /** Makes the row a button with an arrow. */
  onPress?: () => void;
}

export function InfoItem({ children, extraText, extraContent, onPress }: InfoItemProps) {
  const row = (
    <View style={styles.line}>
      <Text style={styles.label}>{children}</Text>
      <View style={styles.right}>
        {extraText !== undefined && extraText !== null && <Text style={styles.value}>{extraText}</Text>}
        {extraContent}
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

const styles = createStyles({
  card: { borderRadius: theme.radius, overflow: 'hidden', backgroundColor: theme.white },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    zIndex: 1,
    minHeight: theme.touch,
    paddingHorizontal: theme.padding,
    borderBottomWidth: theme.border_width_md,
    borderBottomColor: theme.border_color_base,
    backgroundColor: theme.white,
  },
  headerTitle: { flex: 1, fontSize: 14, lineHeight: 20, color: theme.color_text_secondary },
  // Every row has a line above it; the first one's lies under the card's edge or the header's line.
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
  label: { flexShrink: 0, maxWidth: '60%', fontSize: 14, lineHeight: 20, color: theme.color_text_primary },
  right: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 6 },
  value: {
    flexShrink: 1,
    fontSize: 14,
    lineHeight: 20,
    color: theme.color_text_secondary,
  },
});
