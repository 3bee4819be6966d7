/*
 * Gives EditorPage the request for the dealer's companies and a function that builds the form from
 * them; the refusal is asked for under the list's name, DealerCostList.
 */
import { EditorPage } from 'app/components/page/EditorPage';
import { tileRefusal } from 'app/features/home/tileRefusal';
import { dispatch } from 'app/state/model';
import { CostForm } from '../cost/CostForm';
import { dealerCost } from '../cost/costs';

export default function DealerCostCreate() {
  return (
    <EditorPage
      title="申请费用兑现"
      refusal={tileRefusal('DealerCostList')}
      load={() => dispatch(dealerCost.getCompanyList())}
    >
      {(accounts) => <CostForm accounts={accounts} />}
    </EditorPage>
  );
}
