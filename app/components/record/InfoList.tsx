import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import type { ReactNode } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { Facts } from './Fact';

interface InfoListProps {
  headerTitle?: string;
  headerExtra?: ReactNode;
  style?: StyleProp<ViewStyle>;
  /** `Fact`s, as a rule. */
  children?: ReactNode;
}

/** A white card of facts. */
export function InfoList({ headerTitle, headerExtra, style, children }: InfoListProps) {
  return (
    <View style={[styles.card, style]}>
      {headerTitle && (
        <View style={styles.header}>
          <Text style={styles.headerTitle}>{headerTitle}</Text>
          {headerExtra}
        </View>
      )}
      <Facts>{children}</Facts>
    </View>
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
  headerTitle: {
    flex: 1,
    fontSize: 14,
    lineHeight: 20,
    fontWeight: '600',
    color: theme.color_text_primary,
  },
});
