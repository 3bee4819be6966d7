/*
 * Draws a title and rows of ready-made text as a bordered grid. The heads are put in front as row
 * 0 and go through the same cells as the data, so that both share their widths and differ only in
 * style; column 0 is set as names, the others are centred.
 */
import { SectionCard } from 'app/components/record/SectionCard';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { Text, View } from 'react-native';

interface StatColumn {
  head: string;
  /** The column's part of the table's width, against the others. */
  width: number;
}

interface StatTableProps {
  title: string;
  /** The first one names the rows. */
  columns: readonly StatColumn[];
  /**
   * Cells in the order of the columns, already formatted. A cell past the last column gets no
   * width of its own.
   */
  rows: readonly (readonly string[])[];
}

/** Figures in a grid, in a card of their own. */
export const StatTable = ({ title, columns, rows }: StatTableProps) => (
  <SectionCard label={title} contentStyle={styles.table}>
    {[columns.map(({ head }) => head), ...rows].map((cells, row) => (
      <View key={row} style={[styles.row, row === 0 && styles.head]}>
        {cells.map((text, column) => (
          <View
            key={column}
            style={[styles.cell, { flex: columns[column]?.width }, column === 0 && styles.name]}
          >
            <Text style={[styles.text, row === 0 && styles.headText, column > 0 && styles.figure]}>
              {text}
            </Text>
          </View>
        ))}
      </View>
    ))}
  </SectionCard>
);

/**
 * The lines are shared out so that none is drawn twice: a row has the left and the bottom, a cell
 * the right, and the head alone the top.
 */
const styles = createStyles({
  table: { padding: 8 },
  row: {
    flexDirection: 'row',
    borderLeftWidth: 0.5,
    borderBottomWidth: 0.5,
    borderColor: theme.border_color_base,
  },
  head: { borderTopWidth: 0.5, backgroundColor: theme.fill_field },
  cell: {
    justifyContent: 'center',
    minHeight: 36,
    paddingVertical: 4,
    paddingHorizontal: 2,
    borderRightWidth: 0.5,
    borderColor: theme.border_color_base,
  },
  name: { paddingLeft: 6 },
  text: { fontSize: 12, lineHeight: 18, color: theme.color_text_base },
  headText: { fontSize: 10, lineHeight: 16, color: theme.color_text_secondary },
  figure: { textAlign: 'center' },
});
