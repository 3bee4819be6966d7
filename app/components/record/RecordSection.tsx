import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { type ComponentProps, Fragment } from 'react';
import { Text, View } from 'react-native';
import { Divider } from '../Divider';
import { SectionCard } from './SectionCard';

export interface RecordRow {
  label: string;
  value?: string | null;
  changed?: boolean;
  /** An amount. */
  accent?: boolean;
}

interface RecordSectionProps extends Omit<ComponentProps<typeof SectionCard>, 'operation'> {
  /** Says so at the right of the title. */
  changed?: boolean;
  /** Labels with their values; a false one is left out. */
  rows?: readonly (RecordRow | false)[];
}

/** A card of an order's record. */
export function RecordSection({ changed, rows = [], children, ...card }: RecordSectionProps) {
  const shown = rows.filter((row) => !!row);
  return (
    <SectionCard showIcon {...card} operation={changed && <Text style={styles.mark}>信息有变更</Text>}>
      {shown.map((row, index) => (
        <Fragment key={row.label}>
          {index > 0 && <Divider />}
          <View style={styles.row}>
            <Text style={styles.label}>{row.label}</Text>
            <Text
              style={[styles.value, row.accent && styles.accent, row.changed && styles.changed]}
              selectable
            >
              {row.value}
            </Text>
          </View>
        </Fragment>
      ))}
      {children}
    </SectionCard>
  );
}

const styles = createStyles({
  row: {
    flexDirection: 'row',
    gap: 16,
    paddingVertical: 15,
    paddingHorizontal: theme.padding,
  },
  label: { fontSize: 14, lineHeight: 20, color: theme.color_text_primary },
  value: { flex: 1, fontSize: 14, lineHeight: 20, textAlign: 'right', color: theme.color_text_secondary },
  accent: { color: theme.color_primary },
  changed: { color: theme.error },
  mark: { fontSize: 14, lineHeight: 20, color: theme.error },
});
