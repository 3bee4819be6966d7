/*
 * Shows one month in two tabs, its plans and the changes made to them. Only the chosen tab is
 * mounted, and each loads a record of its own: the plans are read again one by one by id, the
 * changes by dealer and month. Both hand their record to `Cards`, which draws the rows or the
 * empty text. A new `opening` serves as a new key, so the tab that is showing is mounted afresh
 * and drops what it had loaded.
 */
import { wan } from 'app/components/formatMoney';
import { ListCard } from 'app/components/lists/ListCard';
import { EmptyPage } from 'app/components/page/EmptyPage';
import { RecordBody } from 'app/components/page/RecordBody';
import { useReturn } from 'app/components/page/useReturn';
import { CodeText } from 'app/components/record/codes';
import { FactGrid } from 'app/components/record/FactGrid';
import { type PageRecord, useRecord } from 'app/components/record/useRecord';
import { router } from 'app/router/router';
import { dispatch } from 'app/state/model';
import { dayOf } from 'framework/core/day';
import { phrase } from 'framework/core/phrase';
import { SegmentedControl } from 'framework/ui-kit/SegmentedControl';
import { ScrollView } from 'framework/ui-kit/scrolling';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import type { Tenant } from '../../tenant';
import type { MonthlyPlan, PlanChangeEntry } from '../planTypes';
import { planColor } from './PlanSections';

interface PlanMonthProps {
  tenant: Tenant;
  /** The month's plans as the board has them. */
  plans: readonly MonthlyPlan[];
  /** Changes when the plans may no longer be what they were. */
  opening: number;
  /** Told when one of them has been sent on. */
  onSent: () => void;
}

/**
 * `opening` is left out because the tabs get it as their `key`, which React doesn't pass on as a
 * prop.
 */
type MonthProps = Omit<PlanMonthProps, 'opening'>;

/** A month's plans and what has been changed of them. */
export function PlanMonth({ opening, ...props }: PlanMonthProps) {
  // The place of the tab in `values`: 0 for the plans, 1 for the changes. It is kept above the
  // keyed tabs, so a new `opening` leaves the user on the same one.
  const [shown, setShown] = useState(0);
  return (
    <View style={styles.page}>
      <SegmentedControl
        values={['计划列表', '变更记录']}
        selectedIndex={shown}
        onValueChange={(_text, index) => setShown(index)}
        style={styles.tabs}
      />
      {shown === 0 ? <Plans key={opening} {...props} /> : <Changes key={opening} {...props} />}
    </View>
  );
}

/**
 * Takes only the ids from the `plans` it is given; what the cards show comes from the details just
 * read. `onSent` travels on in the route's parameters, for the plan's own page to call.
 */
function Plans({ tenant: { plans: model, routes }, plans, onSent }: MonthProps) {
  // The requests run side by side, and the cards keep the order of `plans`. If one request fails
  // the whole list fails with it. The goods in each answer are dropped.
  const page = useRecord(() =>
    Promise.all(
      plans.map(async ({ id }) => (await dispatch(model.getMonthlyPlanDetail(id))).dravellPurchasePlanVo),
    ),
  );
  return (
    <Cards of={page} emptyText="没有数据">
      {(plan) => (
        <ListCard
          key={plan.id}
          title={phrase`${plan.planYearTime}${plan.productTeamName}采购计划`}
          extra={<CodeText of={{ text: plan.statusDesc, color: planColor(plan.statusDesc) }} />}
          onPress={() => router.push(routes.planDetail, { id: plan.id, onSent })}
        >
          <FactGrid
            facts={[
              { label: '经销商: ', value: plan.purchaserName, wide: true },
              { label: '计划编号: ', value: plan.serial, wide: true },
              { label: '计划月份: ', value: plan.planYearTime },
              { label: '产品组: ', value: plan.productTeamName },
              { label: '计划总金额: ', value: wan(plan.amount), color: theme.brown, wide: true },
              { label: '修改时间: ', value: dayOf(plan.updatedAt), wide: true },
            ]}
          />
        </ListCard>
      )}
    </Cards>
  );
}

function Changes({ tenant: { plans: model, company }, plans }: MonthProps) {
  const { dealerId: purchaserId = 0 } = company;
  // The props carry no month, so that of the first plan stands for all. The empty object keeps the
  // destructuring from throwing when there are no plans.
  const { planYearTime = '' } = plans[0] ?? {};
  // The query names no page, so the list is whatever single page the backend answers with.
  const page = useRecord(() => dispatch(model.getLogs({ purchaserId, planYearTime })));
  return (
    <Cards<PlanChangeEntry> of={page} emptyText="没有变更记录">
      {({ id, number, reason, createdBy, createdAt, checkDate }) => (
        <ListCard
          key={id}
          title={`${number ?? ''}计划变更`}
          onPress={() => router.push('ChangeLogDetail', { id })}
        >
          <FactGrid
            facts={[
              { label: '变更原因: ', value: reason, wide: true },
              { label: '提交人: ', value: createdBy, wide: true },
              { label: '提交时间: ', value: dayOf(createdAt), wide: true },
              { label: '审批通过时间: ', value: dayOf(checkDate), wide: true },
            ]}
          />
        </ListCard>
      )}
    </Cards>
  );
}

interface CardsProps<Row> {
  of: PageRecord<Row[]>;
  emptyText: string;
  children: (row: Row) => ReactNode;
}

/**
 * What both tabs share. `children` is handed straight to `map`, so the element it returns must
 * carry its own `key`.
 */
function Cards<Row>({ of: page, emptyText, children }: CardsProps<Row>) {
  useReturn(page.reload);
  return (
    <RecordBody of={page}>
      {(rows) => (
        <ScrollView contentContainerStyle={styles.cards}>
          {rows.length ? rows.map(children) : <EmptyPage text={emptyText} />}
        </ScrollView>
      )}
    </RecordBody>
  );
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: theme.fill_grey },
  tabs: { marginHorizontal: theme.margin },
  cards: { gap: theme.margin, paddingTop: 4, paddingHorizontal: theme.padding, paddingBottom: theme.padding },
});
