/*
 * Shows the dealer's applications as cards, with `dealerCost` handed to ListPage as the list's
 * state. A card opens the detail screen with the whole application as its parameter, and the
 * header text opens the screen for a new one.
 */
import { yuan } from 'app/components/formatMoney';
import { ListCard } from 'app/components/lists/ListCard';
import { ListPage } from 'app/components/lists/ListPage';
import { HeaderText } from 'app/components/page/HeaderText';
import { FactGrid } from 'app/components/record/FactGrid';
import { router } from 'app/router/router';
import { dayOf } from 'framework/core/day';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { Text } from 'react-native';
import type { CostApplication } from '../cost/costService';
import { costType, dealerCost } from '../cost/costs';

/**
 * Passes on the model's own function; destructuring detaches it from `dealerCost`, so it must not
 * rely on `this`.
 */
export const { onEnter } = dealerCost;

/**
 * Defined outside the component, so it stays the same function between renders. The detail screen
 * reads its company, type, date and reason from the object pushed here.
 */
const renderApplication = (application: CostApplication) => (
  <ListCard
    title={`编号：${application.code || '--'}`}
    onPress={() => router.push('DealerCostDetail', { detail: application })}
  >
    <FactGrid
      facts={[
        { label: '经销商：', value: application.companyName || '--', wide: true },
        { label: '费用申请类型：', value: costType(application.type).text },
        { label: '申请日期：', value: dayOf(application.updatedAt) ?? '--' },
        { label: '申请理由：', value: application.remark || '无', wide: true },
      ]}
    />
    <Text style={styles.label}>
      申请金额：<Text style={styles.total}>{yuan(application.total)}</Text>
    </Text>
  </ListCard>
);

/** What the dealer applied for against its closed case files. */
export default function DealerCostList() {
  return (
    <ListPage
      title="费用兑现历史"
      list={dealerCost}
      renderItem={renderApplication}
      emptyText="还没有费用兑现的信息"
      headerRight={<HeaderText onPress={() => router.push('DealerCostCreate')}>新增</HeaderText>}
    />
  );
}

/**
 * The amount is a Text nested in the label's, so it inherits size and line height and needs only a
 * colour.
 */
const styles = createStyles({
  label: { fontSize: 14, lineHeight: 20, color: theme.color_text_secondary },
  total: { color: theme.brown },
});
