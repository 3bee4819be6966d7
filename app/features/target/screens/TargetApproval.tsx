/*
 * Lists the personal plans of a store's people for a week or a month and lets them be approved one
 * at a time. The list in planLists holds the tab, the filters and the rows; this page reads its
 * choice, dispatches new choices to it and hands it to PagedList. An approval goes to the server
 * first and is then written into the row at hand.
 */
import { ListCard } from 'app/components/lists/ListCard';
import { PagedList } from 'app/components/lists/PagedList';
import { useListAct } from 'app/components/lists/useListAct';
import { LoadingMark } from 'app/components/page/LoadingMark';
import { PageNavBar } from 'app/components/page/PageNavBar';
import { useToday } from 'app/components/page/useToday';
import { CodeText } from 'app/components/record/codes';
import { FactGrid } from 'app/components/record/FactGrid';
import { approval } from 'app/features/resource/approval';
import type { Entry } from 'app/router/screen';
import { dispatch, useModel } from 'app/state/model';
import { isSameId } from 'framework/core/ids';
import { phrase } from 'framework/core/phrase';
import { Button } from 'framework/ui-kit/Button';
import { SegmentedControl } from 'framework/ui-kit/SegmentedControl';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { useCallback, useEffect, useRef } from 'react';
import { View } from 'react-native';
import { figures } from '../figures';
import { MonthPick } from '../parts/MonthPick';
import { APPROVED, type TargetPlan, WAITING } from '../targetService';
import { type PlanKind, periodOf, planLists, targets } from '../targets';

/**
 * Hands the entry to the list of the same span that the page below reads, so both must pick it
 * alike.
 */
export const onEnter = (entry: Entry, { span }: PlanKind) => planLists[span].onEnter(entry);

/** What the store's people plan for a week or a month, which its owner approves. */
export default function TargetApproval({ kind: { span } }: { kind: PlanKind }) {
  const list = planLists[span];
  const choice = useModel(list, (state) => state.choice);
  const now = useToday();
  const thisMonth = periodOf('month', now);
  const month = String(choice.filters.month ?? thisMonth);
  // The tabs and the approval text are shown for the current month only; another month is listed
  // without them.
  const isNow = month === thisMonth;
  const period = periodOf(span, now);
  // The period last seen by the effect. On the first pass it equals the current one and nothing
  // happens; when today moves into a new week or month, the list gets an empty choice once.
  const shown = useRef(period);
  useEffect(() => {
    if (period !== shown.current) dispatch(list.choose({}));
    shown.current = period;
  }, [period]);
  // An approved plan stays where it was found.
  const { act, busy } = useListAct(list, async () => {});

  const approve = useCallback(
    (plan: TargetPlan) =>
      act({
        send: async () => {
          // Awaited before the row is touched: if it fails, the steps below are skipped and the
          // plan keeps its button.
          await dispatch(targets.approve({ span, id: plan.id }));
          dispatch(
            list.setRow({
              // Matched by id, not by position, since the list may have changed while the request
              // ran.
              is: ({ id }: TargetPlan) => isSameId(id, plan.id),
              row: { ...plan, auditStatus: APPROVED },
            }),
          );
          // The waiting plans on the pages to come have moved up.
          const { nomore, query } = list.getState();
          // Only a list limited to waiting plans shifts when one leaves it, and it matters only if
          // pages remain: with 20 waiting and 10 loaded, approving one moves the eleventh to tenth
          // place, where the next page would miss it.
          if (query?.auditStatus === WAITING && !nomore) dispatch(list.setStale());
        },
        done: '操作成功',
      }),
    [act, list, span],
  );
  // Depends on isNow because the approval text in a card comes and goes with the month; the button
  // hangs on the plan's status alone.
  const renderPlan = useCallback(
    (plan: TargetPlan) => (
      <ListCard
        title={plan.createdBy}
        extra={isNow && <CodeText of={approval(plan.auditStatus)} />}
        footer={
          plan.auditStatus !== APPROVED && (
            <Button type="default" size="small" onPress={() => approve(plan)}>
              审批
            </Button>
          )
        }
      >
        <FactGrid
          facts={[
            span === 'month' && { label: '计划月份:', value: phrase`${plan.year}-${plan.month}`, wide: true },
            ...figures.map(({ key, label }) => ({ label: `${label}:`, value: plan.planDetailDto[key] })),
          ]}
        />
      </ListCard>
    ),
    [approve, isNow, span],
  );

  return (
    <View style={styles.page}>
      <PageNavBar>{span === 'week' ? '店员的周目标' : '店员的月目标'}</PageNavBar>
      {span === 'month' && (
        <View style={styles.month}>
          <MonthPick
            month={month}
            onChange={(picked) => dispatch(list.choose({ filters: { month: picked } }))}
          />
        </View>
      )}
      {isNow && (
        <SegmentedControl
          values={list.tabs.map(({ text }) => text)}
          selectedIndex={choice.tab}
          onValueChange={(_text, tab) => dispatch(list.choose({ tab }))}
          style={styles.tabs}
        />
      )}
      <PagedList
        // Every choice starts at its top.
        key={`${month} ${choice.tab}`}
        model={list}
        renderItem={renderPlan}
        shape="facts"
        emptyText="还没有目标数据"
        endText="-------- 数据已到底了 --------"
      />
      <LoadingMark visible={busy} text="正在提交..." />
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: theme.fill_grey },
  month: { paddingHorizontal: theme.padding },
  tabs: { marginHorizontal: theme.margin },
});
