/*
 * Loads a month's figures and loans and puts them into the form with which the dealer confirms it.
 * The check comes from the route, so the form gets the status that the detail screen wrote into
 * it.
 */
import { EditorPage } from 'app/components/page/EditorPage';
import { dispatch } from 'app/state/model';
import { ConfirmForm } from '../reconciliation/ConfirmForm';
import { dealerReconciliation } from '../reconciliation/debtChecks';
import { loansToConfirm } from '../reconciliation/statement';
import type { FinanceRoutes } from '../routes';

export default function DealerReconciliationCreate({
  params: { detail },
}: {
  params: FinanceRoutes['DealerReconciliationCreate'];
}) {
  return (
    <EditorPage title="往来对帐" load={() => dispatch(dealerReconciliation.getDetail(detail))}>
      {({ figures, loans }) => (
        <ConfirmForm check={detail} figures={figures} loans={loansToConfirm(figures, loans)} />
      )}
    </EditorPage>
  );
}
