/*
 * Draws the workbench of the dealer account in the `companyDetail` model, with one line of task
 * progress for each product group. Entering the screen or coming back to the foreground refreshes
 * the tasks, and the changed model redraws the page.
 */
import { wanText } from 'app/components/formatMoney';
import { useForeground } from 'app/components/page/useForeground';
import { dispatch, useModel } from 'app/state/model';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { Text, View } from 'react-native';
import { companyDetail } from '../companyDetail';
import { dealerGroups } from '../groups';
import { WorkbenchPage } from '../parts/WorkbenchPage';
import { purchaseConfig } from '../purchaseConfig';

export const onEnter = () => {
  dispatch(companyDetail.refreshTasks());
};

export default function Workbench() {
  useForeground(onEnter);
  // The progress list may be missing; the `?.` below then leaves the page without task lines.
  const { dealerName, outId, productTeamTaskProgressVos } = useModel(companyDetail).detail;
  return (
    <WorkbenchPage
      dealerName={dealerName}
      groups={dealerGroups}
      context={{ outId, settings: purchaseConfig }}
    >
      {productTeamTaskProgressVos?.map(
        ({ productGroupId, productGroupName, invoicePrice, contractPrice }) => (
          <View key={productGroupId} style={styles.task}>
            <Text style={styles.text}>{productGroupName}任务</Text>
            <Text style={[styles.text, styles.amounts]}>
              <Text style={styles.done}>{wanText(invoicePrice)}万元</Text> / {wanText(contractPrice)}万元
            </Text>
          </View>
        ),
      )}
    </WorkbenchPage>
  );
}

/**
 * `amounts` has an automatic left margin for the case that a long group name wraps it onto a
 * second row: alone there, `space-between` would put it at the left.
 */
const styles = createStyles({
  task: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', justifyContent: 'space-between' },
  text: { fontSize: 12, lineHeight: 18, color: theme.white },
  amounts: { marginLeft: 'auto' },
  done: { fontSize: 20, lineHeight: 28, fontWeight: '600' },
});
