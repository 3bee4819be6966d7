/*
 * Shows one month's statement with its current figures, the verdicts of a confirmed month, and the
 * history of earlier confirmations. Log, status and figures are loaded together as one record,
 * from which the header action and the body are both drawn. The header action leads to the
 * confirming form, and each history entry opens a screen of its own.
 */
import { DetailPage } from 'app/components/page/DetailPage';
import { HeaderText } from 'app/components/page/HeaderText';
import { SectionCard } from 'app/components/record/SectionCard';
import { Timeline } from 'app/components/record/Timeline';
import { useRecord } from 'app/components/record/useRecord';
import { router } from 'app/router/router';
import { dispatch } from 'app/state/model';
import { momentOf } from 'framework/core/day';
import { isEmpty } from 'framework/core/isEmpty';
import { Button } from 'framework/ui-kit/Button';
import { Toast } from 'framework/ui-kit/Toast';
import {
  CONFIRMED,
  CORRECTED,
  DISPUTED,
  dealerReconciliation,
  debtCheckStatus,
  TO_CONFIRM,
} from '../reconciliation/debtChecks';
import { MonthStatement } from '../reconciliation/MonthStatement';
import { currentTables, verdictOn } from '../reconciliation/statement';
import { TableLine } from '../reconciliation/TableCard';
import type { FinanceRoutes } from '../routes';

/**
 * A status without an entry, such as `CONFIRMED`, gets no action in the header. `DISPUTED` has
 * one, but pressing it only brings up a message.
 */
const confirmTexts: Record<number, string> = {
  [TO_CONFIRM]: '对帐',
  [DISPUTED]: '重新对帐',
  [CORRECTED]: '重新对帐',
};

/** A month's statement, and how the dealer confirmed it before. */
export default function DealerReconciliationDetail({
  params: { detail },
}: {
  params: FinanceRoutes['DealerReconciliationDetail'];
}) {
  const month = useRecord(async () => {
    // The three requests don't depend on each other and run side by side. If one fails, the whole
    // record fails.
    const [log, status, current] = await Promise.all([
      dispatch(dealerReconciliation.getLogList(detail.id)),
      dispatch(dealerReconciliation.getItemStatus(detail.id)),
      dispatch(dealerReconciliation.getDetail(detail)),
    ]);
    // The status just fetched wins over the one from the route, which may be older. `??` falls
    // back only on null or undefined, so a status of 0 is kept. `current` is spread last, so its
    // fields would override `log` or `status` of the same name.
    return { log, status: status ?? detail.status, ...current };
  });

  // Takes the loaded status and writes it into the check, since the route's own may be out of
  // date. `replace` takes this screen off the stack, so going back from the form doesn't return to
  // the figures loaded before it.
  const confirm = (status: number) => {
    if (status === DISPUTED) return Toast.info('等柯洛的财务人员核实更新后，才可以操作');
    router.replace('DealerReconciliationCreate', { detail: { ...detail, status } });
  };

  return (
    <DetailPage
      title="往来对帐详情"
      record={month}
      headerRight={({ status, figures }) => {
        const text = confirmTexts[status];
        return !isEmpty(figures) && text && <HeaderText onPress={() => confirm(status)}>{text}</HeaderText>;
      }}
    >
      {({ log, status, figures, loans }) => (
        <>
          <MonthStatement
            of={detail}
            status={debtCheckStatus(status)}
            tables={currentTables(figures, loans)}
            verdict={(name) => {
              // The verdict is looked up by the table's name in the same figures that fill the
              // tables. It is shown only once the month is confirmed; for other statuses the
              // result is `false`, which React renders as nothing.
              const { isRight, remark } = verdictOn(name, figures);
              return (
                status === CONFIRMED && (
                  <>
                    <TableLine title="是否有误">{isRight ? '无误' : '有误'}</TableLine>
                    <TableLine title="备注">{remark}</TableLine>
                  </>
                )
              );
            }}
          />
          {log.length > 0 && (
            <SectionCard label="对帐历史">
              <Timeline
                entries={log.map((entry, place) => ({
                  key: place,
                  lines: [`对帐时间：${momentOf(entry.updatedAt) ?? ''}`, `公司：${entry.companyName ?? ''}`],
                  right: (
                    <Button
                      size="small"
                      type="ghost"
                      onPress={() => router.push('DealerReconciliationLogDetail', { log: entry })}
                    >
                      查看详情
                    </Button>
                  ),
                }))}
              />
            </SectionCard>
          )}
        </>
      )}
    </DetailPage>
  );
}
