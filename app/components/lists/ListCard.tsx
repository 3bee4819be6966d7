import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import { TapArea } from '../TapArea';

interface ListCardProps {
  title: string;
  /** Before the title, a tick box for example. */
  before?: ReactNode;
  /** At the right of the title, a status for example. */
  extra?: ReactNode;
  /** A button in the top right corner, beside what a press on the card does. */
  corner?: ReactNode;
  /** Below a line, buttons as a rule. */
  footer?: ReactNode;
  /** Greys the title: the record no longer counts. */
  dim?: boolean;
  /** Makes the card a tick box. */
  checked?: boolean;
  disabled?: boolean;
  onPress?: () => void;
  children?: ReactNode;
}

/** A record in a list: a title strip, its lines and, where there is something to do, a foot. */
export function ListCard({
  title,
  before,
  extra,
  corner,
  footer,
  dim,
  checked,
  disabled,
  onPress,
  children,
}: ListCardProps) {
  return (
    <View style={styles.card}>
      <TapArea onPress={onPress} checked={checked} disabled={disabled}>
        <View style={[styles.title, !!corner && styles.besideCorner]}>
          {before}
          <Text style={[styles.titleText, dim && styles.dim]} numberOfLines={3}>
            {title}
          </Text>
          {extra}
        </View>
        <View style={styles.lines}>{children}</View>
      </TapArea>
      {corner && <View style={styles.corner}>{corner}</View>}
      {footer && <View style={styles.footer}>{footer}</View>}
    </View>
  );
}

const styles = createStyles({
  card: { borderRadius: theme.radius, overflow: 'hidden', backgroundColor: theme.white },
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 8,
    paddingHorizontal: theme.padding,
    borderBottomWidth: theme.border_width_md,
    borderBottomColor: theme.border_color_base,
    backgroundColor: theme.fill_field,
  },
  besideCorner: { minHeight: theme.touch, paddingRight: theme.touch },
  corner: { position: 'absolute', top: 0, right: 0 },
  titleText: {
    flex: 1,
    minWidth: 0,
    fontSize: 14,
    lineHeight: 20,
    fontWeight: '600',
    color: theme.color_text_primary,
  },
  dim: { color: theme.gray },
  lines: { gap: 6, padding: theme.padding },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 8,
    minHeight: theme.touch,
    paddingHorizontal: theme.padding,
    borderTopWidth: theme.border_width_md,
    borderTopColor: theme.border_color_base,
  },
});
