import { PageNavBar } from 'app/components/page/PageNavBar';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { ScrollView, View } from 'react-native';
import { MonthStatement } from '../reconciliation/MonthStatement';
import { confirmedTables, verdictOn } from '../reconciliation/statement';
import { TableLine } from '../reconciliation/TableCard';
import type { FinanceRoutes } from '../routes';

/** A month's statement as the dealer confirmed it once. */
export default function DealerReconciliationLogDetail({
  params: { log = {} },
}: {
  params: Partial<FinanceRoutes['DealerReconciliationLogDetail']>;
}) {
  return (
    <View style={styles.page}>
      <PageNavBar>对帐历史详情</PageNavBar>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <MonthStatement
          of={log}
          tables={confirmedTables(log)}
          verdict={(name) => {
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
    </View>
  );
}

const styles = createStyles({
  page: { flex: 1, backgroundColor: theme.fill_grey },
  content: { paddingTop: 4, paddingHorizontal: theme.padding },
});
