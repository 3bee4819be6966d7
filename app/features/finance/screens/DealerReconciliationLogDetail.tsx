/*
 * Shows an earlier confirmation of a month from the log entry in the route parameters, without a
 * request. The tables and the verdicts are both taken from that entry, so the page keeps to what
 * was confirmed then, whatever the month's current figures say.
 */
import { EditorFrame } from 'app/components/page/EditorFrame';
import { ScrollView } from 'framework/ui-kit/scrolling';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { MonthStatement } from '../reconciliation/MonthStatement';
import { confirmedTables, verdictOn } from '../reconciliation/statement';
import { TableLine } from '../reconciliation/TableCard';
import type { FinanceRoutes } from '../routes';

/** A month's statement as the dealer confirmed it once. */
export default function DealerReconciliationLogDetail({
  params: { log },
}: {
  params: FinanceRoutes['DealerReconciliationLogDetail'];
}) {
  return (
    <EditorFrame title="对帐历史详情">
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <MonthStatement
          of={log}
          tables={confirmedTables(log)}
          verdict={(name) => {
            // No status is checked here, unlike on the detail screen: a log entry exists because
            // the month was confirmed, so each verdict is shown.
            const { isRight, remark } = verdictOn(name, log);
            return (
              <>
                <TableLine title="是否有误">{isRight ? '无' : '有'}</TableLine>
                <TableLine title="备注">{remark}</TableLine>
              </>
            );
          }}
        />
      </ScrollView>
    </EditorFrame>
  );
}

const styles = createStyles({
  content: { paddingTop: 4, paddingHorizontal: theme.padding },
});
