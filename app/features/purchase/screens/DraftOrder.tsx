/*
 * Opens a stored draft in the form that new orders use. The tenant's rule and the stored order are
 * fetched side by side, as neither needs the other. The head is worked out from both and must come
 * before the lines, which need the option and the teams it has found.
 */
import { EditorPage } from 'app/components/page/EditorPage';
import { dispatch } from 'app/state/model';
import { NewOrderForm } from '../orders/editor/NewOrderForm';
import { headOfDraft, loadRule } from '../orders/editor/orderHead';
import { linesOfDraft } from '../orders/editor/storedLines';
import { toEdit } from '../orders/orderActions';
import type { TenantParams } from '../routes';
import type { Tenant } from '../tenant';

interface DraftOrderProps {
  tenant: Tenant;
  params: TenantParams['draftOrder'];
}

/** Goes on with an order that was kept as a draft. */
export default function DraftOrder({ tenant, params: { orderSerial } }: DraftOrderProps) {
  const load = async () => {
    const [rule, found] = await Promise.all([
      loadRule(tenant),
      dispatch(tenant.editing.getOrderDetail(orderSerial)),
    ]);
    const draft = toEdit(found, 'draft');
    const head = await headOfDraft(tenant, draft, rule);
    // The head may have no option; the lines are then made without the option's lines.
    return { rule, head, lines: linesOfDraft(draft, head.option?.lines, head.teams), draft };
  };
  return (
    <EditorPage title="编辑采购订单" load={load}>
      {(start) => <NewOrderForm tenant={tenant} start={start} />}
    </EditorPage>
  );
}
