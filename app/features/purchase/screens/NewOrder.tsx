/*
 * Opens NewOrderForm with an empty head and no lines as soon as the tenant's rule is loaded. A
 * refusal from the home tile goes first; without one, a company that has no `outId` is refused
 * with NO_DEALER_CODE.
 */
import { EditorPage } from 'app/components/page/EditorPage';
import { NO_DEALER_CODE, tileRefusal } from 'app/features/home/tileRefusal';
import { NewOrderForm } from '../orders/editor/NewOrderForm';
import { emptyHead, loadRule } from '../orders/editor/orderHead';
import type { Tenant } from '../tenant';

/** Draws up a purchase order. */
export default function NewOrder({ tenant }: { tenant: Tenant }) {
  return (
    <EditorPage
      title="新建采购订单"
      refusal={tileRefusal(tenant.routes.newOrder) ?? (!tenant.company.outId && NO_DEALER_CODE)}
      load={async () => ({ rule: await loadRule(tenant), head: emptyHead, lines: [] })}
    >
      {(start) => <NewOrderForm tenant={tenant} start={start} />}
    </EditorPage>
  );
}
