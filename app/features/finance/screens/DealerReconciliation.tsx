/*
 * Shows the dealer's monthly statements of one year as a paged list and lets the user pick another
 * year. Entering the screen starts the load, and picking a year starts another; both go through
 * the `dealerReconciliation` model, which the list reads. The chosen year isn't held in the
 * component: the heading and the picker derive it from the model's query. Pressing a month hands
 * its check, without the figures, to the detail screen.
 */
import { yuan } from 'app/components/formatMoney';
import { ListCard } from 'app/components/lists/ListCard';
import { PagedList } from 'app/components/lists/PagedList';
import { PageNavBar } from 'app/components/page/PageNavBar';
import { ModelPopupDatePicker } from 'app/components/pickers/ModelPopupDatePicker';
import { CodeText } from 'app/components/record/codes';
import { FactGrid } from 'app/components/record/FactGrid';
import { router } from 'app/router/router';
import type { Entry } from 'app/router/screen';
import { dispatch, useModel } from 'app/state/model';
import { clockAt, momentOf } from 'framework/core/day';
import { isEmpty } from 'framework/core/isEmpty';
import { thisYear } from 'framework/core/thisYear';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { useState } from 'react';
import { View } from 'react-native';
import { PickedText } from '../parts/PickedText';
import { dealerReconciliation, debtCheckStatus, type YearRow } from '../reconciliation/debtChecks';
import { monthOf } from '../reconciliation/statement';

const FIRST_YEAR = '2019';

/** In January the year's first statement is still to come. */
const currentYear = () => clockAt().subtract(1, 'month').year();

/**
 * A fresh opening clears the model before it asks for a year; any other entry refreshes what the
 * model holds. Opened in January 2025 it loads 2024, opened in February 2025 it loads 2025.
 */
export function onEnter({ opened }: Pick<Entry, 'opened'>) {
  if (opened) dispatch(dealerReconciliation.clear());
  const loaded = opened
    ? dispatch(dealerReconciliation.loadYear(currentYear()))
    : dispatch(dealerReconciliation.refresh());
  // Both branches end here, so a failed load doesn't become an unhandled rejection. Nothing is
  // returned, so the caller can't wait for the load.
  loaded.catch(() => {});
}

/**
 * `isEmpty` judges the figures as a whole: without any, all three amounts read "--", but one
 * amount missing among others still goes through `yuan`.
 */
const renderMonth = ({ detail: figures, ...check }: YearRow) => (
  <ListCard
    title={monthOf(check.checkMonth)}
    extra={<CodeText of={debtCheckStatus(check.status)} none="--" />}
    onPress={() => router.push('DealerReconciliationDetail', { detail: check })}
  >
    <FactGrid
      facts={[
        { label: '经销商：', value: check.companyName, wide: true },
        ...[
          { label: '应收货款：', amount: figures.payable },
          { label: '保证金：', amount: figures.deposit },
          { label: '应返还费用：', amount: figures.writeOff },
        ].map(({ label, amount }) => ({
          label,
          value: isEmpty(figures) ? '--' : yuan(amount),
          color: theme.brown,
          wide: true,
        })),
        {
          label: '最近更新时间：',
          value: momentOf(check.updatedAt),
          wide: true,
        },
      ]}
    />
  </ListCard>
);

/** The months that the open account settles with the brand. */
export default function DealerReconciliation() {
  const asked = useModel(dealerReconciliation, ({ query }) => query?.startAt);
  // A `startAt` of "2023-01-01" gives "2023". Before there is a query, this falls back to the year
  // that `onEnter` loads.
  const year = asked?.slice(0, 4) ?? String(currentYear());
  const [picking, setPicking] = useState(false);
  return (
    <View style={styles.page}>
      <PageNavBar
        rightContent={<PickedText label="年份" text={`${year}年`} onPress={() => setPicking(true)} />}
      >
        往来对帐情况
      </PageNavBar>
      <PagedList
        model={dealerReconciliation}
        renderItem={renderMonth}
        emptyText="该年没有往来帐务信息"
        shape="facts"
      />
      <ModelPopupDatePicker
        visible={picking}
        dateMode="year"
        defaultValue={year}
        minDate={FIRST_YEAR}
        maxDate={String(thisYear())}
        onClose={() => setPicking(false)}
        onOk={(date) => {
          setPicking(false);
          // `Number` needs the bare year: "2023" gives 2023, while a full date would give NaN.
          void dispatch(dealerReconciliation.loadYear(Number(date)));
        }}
      />
    </View>
  );
}

const styles = createStyles({ page: { flex: 1, backgroundColor: theme.fill_grey } });
