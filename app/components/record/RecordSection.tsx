import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import type { ComponentProps } from 'react';
import { Text } from 'react-native';
import { Fact, Facts } from './Fact';
import { SectionCard } from './SectionCard';

export interface RecordRow {
  label: string;
  value?: string | number | null;
  color?: string;
  changed?: boolean;
  /** What the value was before a change. */
  was?: string | number | null;
}

interface RecordSectionProps extends Omit<ComponentProps<typeof SectionCard>, 'operation'> {
  /** Says so at the right of the title. */
  changed?: boolean;
  /** Labels with their values; a false one is left out. */
  rows?: readonly (RecordRow | false)[];
}

/** A card of a record. */
export function RecordSection({ changed, rows = [], children, ...card }: RecordSectionProps) {
  const shown = rows.filter((row) => !!row);
  return (
    <SectionCard {...card} operation={changed && <Text style={styles.mark}>信息有变更</Text>}>
      {shown.length > 0 && (
        <Facts>
          {shown.map(({ label, value, ...look }) => (
            <Fact key={label} label={label} {...look}>
              {value}
            </Fact>
          ))}
        </Facts>
      )}
      {children}
    </SectionCard>
  );
}

const styles = createStyles({ mark: { fontSize: 14, lineHeight: 20, color: theme.error } });
