/*
 * Draws the foot bar of an order from the action names that `orderActions` returns, in that order.
 * Each name is looked up in a table of labels and handlers, which either open an editor page or
 * pass a question and a request to `act`. Cancelling a change is drawn apart, because it needs a
 * typed reason first.
 */
import { TextDialogButton } from 'app/components/form/TextDialogButton';
import { FootBar } from 'app/components/page/DetailPage';
import type { Act } from 'app/components/page/useAct';
import { router } from 'app/router/router';
import { dispatch } from 'app/state/model';
import { Button } from 'framework/ui-kit/Button';
import type { WorkItem } from '../../approvalService';
import type { Tenant } from '../../tenant';
import { orderActions } from '../orderActions';
import type { PurchaseOrderRecord } from '../purchaseOrderTypes';

interface OrderFootProps {
  tenant: Tenant;
  order: PurchaseOrderRecord;
  /** The step of its approval that the order waits for. */
  task?: WorkItem;
  act: Act;
}

/** What can be done with an order now. */
export function OrderFoot({ tenant, order, task, act }: OrderFootProps) {
  const { orders, routes, changesNeedSapNumber } = tenant;
  const { id, orderSerial } = order;
  const actions = orderActions(order, changesNeedSapNumber, task);
  // Without an action the bar is left out altogether, not drawn empty.
  if (!actions.length) return null;

  // Each action except `cancelChange` needs an entry here, since the render below reads `.run` and
  // `.text` by its name.
  const buttons = {
    edit: { text: '编辑', run: () => router.push(routes.draftOrder, { orderSerial }) },
    change: { text: '变更', run: () => router.push(routes.placedOrder, { orderSerial }) },
    delete: {
      text: '删除',
      run: () =>
        act({
          ask: '确定删除该订单吗？',
          about: orderSerial,
          yes: '删除',
          isFinal: true,
          // Wrapped in a function so that nothing is dispatched until `act` calls it, after the
          // question has been described.
          send: () => dispatch(orders.deleteOrder(orderSerial)),
          done: '删除成功',
          removes: true,
        }),
    },
    resubmit: {
      text: '驳回提交',
      // The task goes along as `workItem`, which the plain edit and change routes don't receive.
      run: () => router.push(routes.rejectedOrder, { orderSerial, workItem: task }),
    },
    cancel: {
      text: '取消',
      run: () =>
        act({
          ask: '确定取消该订单吗？',
          about: orderSerial,
          yes: '取消订单',
          no: '暂不取消',
          isFinal: true,
          // Cancelling takes the numeric `id`, where deleting takes the serial.
          send: () => dispatch(orders.cancelOrder(id)),
          done: '取消成功',
        }),
    },
    resubmitChange: {
      text: '驳回提交',
      // Opens the same page as a plain change; only `workItem` sets the two apart.
      run: () => router.push(routes.placedOrder, { orderSerial, workItem: task }),
    },
  };
  return (
    <FootBar>
      {actions.map((action) =>
        action === 'cancelChange' ? (
          <TextDialogButton
            key={action}
            title="取消变更订单"
            hint="请输入取消变更原因"
            maxLength={100}
            submitText="提交"
            act={act}
            action={(cancelLog) => ({
              ask: '确定取消变更吗？',
              yes: '取消变更',
              no: '暂不取消',
              // `cancelLog` is the text from the dialog, limited to 100 characters.
              send: () => dispatch(orders.cancelChangeOrder({ orderSerial, cancelLog })),
              done: '取消成功',
            })}
          >
            取消变更
          </TextDialogButton>
        ) : (
          <Button key={action} type="default" size="small" onPress={buttons[action].run}>
            {buttons[action].text}
          </Button>
        ),
      )}
    </FootBar>
  );
}
