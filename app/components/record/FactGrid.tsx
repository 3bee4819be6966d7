import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { View } from 'react-native';
import { Fact } from './Fact';
import type { RecordRow } from './RecordSection';

export interface FactGridProps {
  /** Two stand side by side; a `wide` one has its line to itself, and a false one is left out. */
  facts: readonly ((RecordRow & { wide?: boolean }) | false)[];
  /** Greys the values that have no colour of their own: the record no longer counts. */
  dim?: boolean;
  /** They follow each other like words, all in grey: what is seldom looked for. */
  quiet?: boolean;
}

/** The small facts of a card or of goods. Labels bring their own colon. */
export const FactGrid = ({ facts, dim, quiet }: FactGridProps) => (
  <View style={[styles.grid, quiet && styles.flow]}>
    {facts.map(
      (fact) =>
        fact && (
          <View key={fact.label} style={quiet ? styles.word : [styles.cell, fact.wide && styles.wide]}>
            <Fact
              look="small"
              label={fact.label}
              color={fact.color ?? (dim || quiet ? theme.gray : undefined)}
              changed={fact.changed}
              was={fact.was}
            >
              {fact.value}
            </Fact>
          </View>
        ),
    )}
  </View>
);

const styles = createStyles({
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 4 },
  flow: { columnGap: 12, rowGap: 0 },
  word: { maxWidth: '100%' },
  // What is too long for its half takes the line.
  cell: { minWidth: '50%', maxWidth: '100%', paddingRight: 8 },
  wide: { width: '100%' },
});
