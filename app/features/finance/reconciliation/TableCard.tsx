/*
 * Draws one table as a bordered card: a head line, a line for each row, then whatever lines the
 * caller adds. All of them are built from TableLine, which ConfirmForm also uses for its answers,
 * so both columns run straight through. Each line draws its own bottom border and the table draws
 * the other three sides.
 */
import { yuan } from 'app/components/formatMoney';
import { SectionCard } from 'app/components/record/SectionCard';
import { type Amount, decimal } from 'framework/core/decimal';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import type { ReactNode } from 'react';
import { Text, View } from 'react-native';
import type { StatementTable } from './statement';

interface TableCardProps {
  table: StatementTable;
  /**
   * Shown as it is; an empty string leaves the caption without a date.
   */
  endDate: string;
  /** Further lines. */
  children?: ReactNode;
}

/** A table of a statement, with its amounts in yuan. */
export const TableCard = ({ table: { title, rows }, endDate, children }: TableCardProps) => (
  <SectionCard
    label={title}
    operation={<Text style={styles.date}>{`截止日期:${endDate}`}</Text>}
    contentStyle={styles.content}
  >
    <View style={styles.table}>
      <TableLine title="对帐项目" isHead>
        金额(单位：元)
      </TableLine>
      {rows.map((row, place) => (
        // Several loans may be with one bank.
        <TableLine key={place} title={row.title}>
          <AmountText>{row.value}</AmountText>
        </TableLine>
      ))}
      {children}
    </View>
  </SectionCard>
);

/**
 * A missing amount leaves its cell blank, whereas 0 is written out, so the two can be told apart.
 * The sign is tested with `decimal` because amounts may be strings, such as the sums made with
 * `toFixed()`.
 */
const AmountText = ({ children: amount }: { children?: Amount }) =>
  amount === undefined || amount === null ? null : (
    <Text style={[styles.text, decimal(amount).lt(0) && styles.below]}>{yuan(amount)}</Text>
  );

/** A line with what it is about at the left. */
export const TableLine = ({
  title,
  isHead,
  children,
}: {
  title: string;
  isHead?: boolean;
  /**
   * A string is wrapped in a Text, which React Native requires; other nodes are placed as they are
   * and must bring their own.
   */
  children?: ReactNode;
}) => (
  <View style={[styles.line, isHead && styles.head]}>
    <View style={[styles.cell, styles.title]}>
      <Text style={[styles.text, isHead && styles.headText]}>{title}</Text>
    </View>
    <View style={styles.cell}>
      {typeof children === 'string' ? (
        <Text style={[styles.text, isHead && styles.headText]}>{children}</Text>
      ) : (
        children
      )}
    </View>
  </View>
);

/**
 * `title` follows `cell` in the style list, so its flex of 2 replaces the 3 and each line is split
 * 2 to 3.
 */
const styles = createStyles({
  date: { fontSize: 12, lineHeight: 18, color: theme.gray },
  content: { padding: theme.padding },
  table: { borderWidth: 1, borderColor: theme.border_color_base, borderBottomWidth: 0 },
  line: { flexDirection: 'row', borderBottomWidth: 1, borderBottomColor: theme.border_color_base },
  head: { backgroundColor: theme.fill_field },
  cell: { flex: 3, justifyContent: 'center', minHeight: 36, paddingVertical: 6, paddingHorizontal: 8 },
  title: { flex: 2, borderRightWidth: 1, borderRightColor: theme.border_color_base },
  text: { fontSize: 14, lineHeight: 20, color: theme.color_text_primary },
  headText: { fontWeight: '600' },
  below: { color: theme.red },
});
