/*
 * Shows articles as a table of name, quantity and turnover, in the order that `bestFirst` gives
 * them. The first three places are marked No.1 to No.3, and every row but the first has a line
 * above it. Whole amounts such as 1200 go through `formatMoney`, while 12.5 is printed as it is.
 * Without rows the header stays, and a note below it says that there is no data.
 */
import { formatMoney } from 'app/components/formatMoney';
import { bestFirst } from 'app/features/home/amounts';
import type { Sales } from 'app/features/home/storeService';
import { phrase } from 'framework/core/phrase';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { Text, View } from 'react-native';

/** Whole yuan with separators; broken amounts stay as they are. */
const amountText = (yuan: number) => (Number.isInteger(yuan) ? formatMoney(yuan) : phrase`${yuan}`);

/** Articles with what they brought, the best first. */
export const GoodsRanking = ({ rows }: { rows: readonly Sales[] }) => (
  <View>
    <View style={[styles.row, styles.header]}>
      <Text style={[styles.head, styles.name]}>商品名称</Text>
      <Text style={[styles.head, styles.times]}>数量</Text>
      <Text style={[styles.head, styles.amount]}>交易额</Text>
    </View>
    {bestFirst(rows).map(({ id, name, times, monthlyCount }, place) => (
      <View key={id} style={[styles.row, place > 0 && styles.line]}>
        <View style={styles.name}>
          {place < 3 && <Text style={styles.place}>{`No.${place + 1}`}</Text>}
          <Text style={styles.text} numberOfLines={2}>
            {name}
          </Text>
        </View>
        <Text style={[styles.text, styles.times]}>{times}</Text>
        <Text style={[styles.text, styles.amount]}>{amountText(monthlyCount)}</Text>
      </View>
    ))}
    {!rows.length && <Text style={styles.none}>暂无数据</Text>}
  </View>
);

/**
 * `name`, `times` and `amount` are shared by the header and the rows, which keeps the columns
 * aligned: two fixed widths, with the name taking what is left. `header` follows `row` where both
 * are applied, so its minimum height of 36 replaces 48.
 */
const styles = createStyles({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 48,
    paddingVertical: 4,
    paddingHorizontal: theme.padding,
  },
  header: { minHeight: 36, backgroundColor: theme.fill_field },
  head: { fontSize: 12, lineHeight: 18, color: theme.color_text_secondary },
  line: { borderTopWidth: theme.border_width_md, borderTopColor: theme.border_color_base },
  text: { fontSize: 14, lineHeight: 20, color: theme.color_text_base },
  place: { fontSize: 10, lineHeight: 14, color: theme.brown },
  none: { padding: 24, fontSize: 14, lineHeight: 20, color: theme.gray, textAlign: 'center' },
  name: { flex: 1 },
  times: { width: 44, textAlign: 'right' },
  amount: { width: 84, textAlign: 'right' },
});
