/*
 * Shows one order with its approvals and changes and offers what can be done with it. Four records
 * are loaded apart: the order carries the page, approvals and changes fill their own parts, and
 * the task goes to the foot. Their reloading and refreshing are joined and given to DetailPage in
 * place of the order's own. The button for resubmitting is worked out from the order, the approval
 * log and the current user.
 */
import { DetailPage } from 'app/components/page/DetailPage';
import { useReturn } from 'app/components/page/useReturn';
import { statusColor } from 'app/components/record/codes';
import { LoadedPart } from 'app/components/record/LoadedPart';
import { RecordHeader } from 'app/components/record/RecordHeader';
import { useRecord } from 'app/components/record/useRecord';
import { currentUserId } from 'app/features/user/user';
import { router } from 'app/router/router';
import { dispatch } from 'app/state/model';
import { Button } from 'framework/ui-kit/Button';
import type { ApprovalLogEntry } from '../approvalService';
import { resubmission } from '../orders/orderActions';
import { purchaseOrderStatusTable } from '../orders/orderStatus';
import { isSyncFailed, syncState } from '../orders/orderTexts';
import { OrderApprovals } from '../orders/parts/OrderApprovals';
import { OrderChanges } from '../orders/parts/OrderChanges';
import { OrderFoot } from '../orders/parts/OrderFoot';
import { OrderInfo } from '../orders/parts/OrderInfo';
import { OrderLines } from '../orders/parts/OrderLines';
import { OrderReceiver } from '../orders/parts/OrderReceiver';
import { SyncFailure } from '../orders/parts/SyncFailure';
import type { PurchaseOrderRecord } from '../orders/purchaseOrderTypes';
import type { TenantParams } from '../routes';
import type { Tenant } from '../tenant';

interface PurchaseOrderDetailProps {
  tenant: Tenant;
  params: TenantParams['orderDetail'];
}

/** A purchase order, how far it has come, and what can be done with it. */
export default function PurchaseOrderDetail({ tenant, params: { orderSerial } }: PurchaseOrderDetailProps) {
  const { orders, routes, resubmitsAt } = tenant;
  // The log is asked for after the order and only if its sync has failed, because it goes by the
  // record's `id` and not by the serial that the screen was opened with.
  const order = useRecord(async () => {
    const held = await dispatch(orders.getOrderDetail(orderSerial));
    // Without the reason the order shows all the same.
    const log = isSyncFailed(held) && (await dispatch(orders.getSAPLog(held.id)).catch(() => null));
    // Undefined when the sync hasn't failed or its log couldn't be had; the page then leaves out
    // the failure note.
    return { held, syncError: log ? log.errorDescribe : undefined };
  });
  // An order can be read and dealt with while its history is still on its way, or doesn't come.
  const approvals = useRecord(() => dispatch(orders.getApprovals(orderSerial)));
  const changes = useRecord(() => dispatch(orders.getChangeList(orderSerial)));
  // Only tenants that resubmit at the order have a task to ask for. For the others the record
  // loads as undefined without a request.
  const task = useRecord(async () =>
    resubmitsAt === 'order' ? dispatch(orders.getUndoTask(orderSerial)) : undefined,
  );
  const parts = [order, approvals, changes, task];
  // Starts all four at once and waits for them; `void` drops their results, so the promise gives
  // nothing.
  const reload = async () => void (await Promise.all(parts.map((part) => part.reload())));
  // The order goes first because its answer decides: on 'gone' the other three aren't asked. That
  // answer is also what the caller gets, so news from the other parts doesn't show in it.
  const refresh = async () => {
    const news = await order.refresh();
    if (news !== 'gone') await Promise.all([approvals, changes, task].map((part) => part.refresh()));
    return news;
  };
  // Gets the joined `reload`, so that the approvals, changes and task are read anew along with the
  // order.
  useReturn(reload);

  // Gives the button, or null when `resubmission` finds nothing for this order, log and user. The
  // `editor` it finds is a key of the tenant's routes; everything else found goes on as params
  // beside the serial, the form in which PlacedOrder takes its `step`.
  const resubmitButton = (held: PurchaseOrderRecord, log: readonly ApprovalLogEntry[]) => {
    const found = resubmission(held, log, currentUserId());
    if (!found) return null;
    const { editor, ...approval } = found;
    return (
      <Button
        type="ghost"
        size="small"
        onPress={() => router.push(routes[editor], { orderSerial, ...approval })}
      >
        变更
      </Button>
    );
  };

  return (
    <DetailPage
      title="采购单详情"
      record={{ ...order, reload, refresh }}
      foot={({ held }, act) => <OrderFoot tenant={tenant} order={held} task={task.record} act={act} />}
    >
      {({ held, syncError }) => {
        const { statusName } = held;
        const sync = syncState(held);
        // The button goes into the approvals only where `resubmitsAt` is 'lastStep'. The part for
        // the task has no content of its own here, as the task itself is handed to the foot.
        return (
          <>
            {syncError && <SyncFailure>{syncError}</SyncFailure>}
            <RecordHeader
              rows={[
                {
                  label: '订单状态:',
                  value: statusName,
                  color: statusColor(purchaseOrderStatusTable, statusName),
                },
                { label: '同步状态:', value: sync.text, color: sync.color },
              ]}
            />
            <OrderInfo order={held} />
            <OrderReceiver order={held} hasShipmentType={tenant.forCustomers} />
            <OrderLines order={held} />
            <LoadedPart label="待办事项" of={task} />
            <LoadedPart label="审批记录" of={approvals}>
              {(found) => (
                <OrderApprovals
                  approvals={found}
                  lastExtra={resubmitsAt === 'lastStep' ? (log) => resubmitButton(held, log) : undefined}
                />
              )}
            </LoadedPart>
            <LoadedPart label="变更记录" of={changes}>
              {(found) => (
                <OrderChanges changes={found} onOpen={(change) => router.push(routes.orderChange, change)} />
              )}
            </LoadedPart>
          </>
        );
      }}
    </DetailPage>
  );
}
