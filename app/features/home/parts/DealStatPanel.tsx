/*
 * Shows the deal figures that the `storeList` model holds: today's amount in large type with the
 * product groups beside it, and the month's line below. The groups' percentages are worked out
 * here at each render, from the groups' own sums and not from the panel's totals. Nothing is
 * loaded here.
 */
import { yuan } from 'app/components/formatMoney';
import { useModel } from 'app/state/model';
import { decimal, sum } from 'framework/core/decimal';
import { phrase } from 'framework/core/phrase';
import { Svg } from 'framework/ui-kit/Svg';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { Text, View } from 'react-native';
import { shortWan } from '../amounts';
import { storeList } from '../storeList';
import type { StoreStatSum } from '../storeService';

/** The product groups that stand here, in this order. */
const icons: Record<string, string> = { 厨电: 'antkeluoic_chudian', 热水器: 'antkeluoic_reshuiqi' };

/**
 * Takes the shares of a day and of a month apart, each against its own sum. That sum runs over the
 * groups passed in, also those without an icon: with 厨电 30, 热水器 50 and another group 20 the shares
 * are 30.00% and 50.00%, and the missing 20.00% is not shown.
 */
function sharesOf(groups: StoreStatSum['groups']) {
  const share = (count: 'dailyCount' | 'monthlyCount') => {
    // A sum of 0 is itself printed as the share, which gives 0.00% and avoids a division by zero.
    const all = sum(groups.map((group) => group[count]));
    return (part: number) => `${(all.eq(0) ? all : decimal(part).div(all).times(100)).toFixed(2)}%`;
  };
  const [ofDay, ofMonth] = [share('dailyCount'), share('monthlyCount')];
  // Going through the icons' names gives their order to the result, whatever order the groups came
  // in. A name without a group yields no entry.
  return Object.keys(icons).flatMap((name) =>
    groups
      .filter((group) => group.name === name)
      .map(({ dailyCount, monthlyCount }) => ({
        name,
        dailyCount,
        dayShare: ofDay(dailyCount),
        monthShare: ofMonth(monthlyCount),
      })),
  );
}

/** What all the user's stores sold today and this month, and the product groups' shares in it. */
export function DealStatPanel() {
  // The default covers a month's figure that is undefined, but not one that is null.
  const { dailyCount, monthlyCount = 0, groups } = useModel(storeList, ({ stat }) => stat);
  const shares = sharesOf(groups ?? []);
  return (
    <View style={styles.panel}>
      <View style={styles.row}>
        <Text style={styles.total}>{yuan(dailyCount)}</Text>
        <View style={styles.groups}>
          {shares.map((group) => (
            <View key={group.name} style={styles.group}>
              <Svg type={icons[group.name] ?? ''} size={14} color={theme.white} />
              <Text style={styles.text}>{yuan(group.dailyCount)}</Text>
              <Text style={[styles.text, styles.share]}>{group.dayShare}</Text>
            </View>
          ))}
        </View>
      </View>
      <View style={[styles.row, styles.month]}>
        <Text style={styles.text}>{`本月成交 ${shortWan(monthlyCount)} 万`}</Text>
        <Text style={styles.text}>
          {shares.map(({ name, monthShare }) => phrase`${name} ${monthShare}`).join('  |  ')}
        </Text>
      </View>
    </View>
  );
}

const styles = createStyles({
  panel: { paddingHorizontal: theme.padding, paddingBottom: 24 },
  // What finds no room beside the amount goes below it.
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 12,
    rowGap: 4,
  },
  total: { fontSize: 32, lineHeight: 44, fontWeight: '600', color: theme.white },
  groups: { gap: 4 },
  group: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  share: { flexGrow: 1, textAlign: 'right' },
  month: {
    marginTop: 10,
    paddingTop: 10,
    borderTopWidth: 1,
    borderTopColor: 'rgba(255, 255, 255, 0.35)',
  },
  text: { fontSize: 12, lineHeight: 18, color: theme.white },
});
