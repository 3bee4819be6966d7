/*
 * Draws the bar of buttons under a dealer's order, according to the rights it is given. Closing or
 * reopening, approving and withdrawing an approval each hand act a question, a request and a
 * closing message; cancelling hands over no question. Each request is a dispatch of the given
 * model's effect with the order's id, wrapped in send so that nothing is dispatched until act
 * calls it.
 */
import { FootBar } from 'app/components/page/DetailPage';
import type { Act } from 'app/components/page/useAct';
import { dispatch } from 'app/state/model';
import { Button } from 'framework/ui-kit/Button';
import type { PlacedOrder } from '../orderTypes';
import { CancelOrderButton } from '../parts/CancelOrderButton';
import type { OrderRights } from '../rights';
import type { DealerModel } from './dealerOrders';

interface DealerOrderFootProps {
  model: DealerModel;
  order: PlacedOrder;
  rights: OrderRights;
  act: Act;
}

/** What a dealer's user can do with an order now. */
export function DealerOrderFoot({ model, order, rights, act }: DealerOrderFootProps) {
  const { id } = order;
  const { cancel, audit, close } = rights;
  // Without any right the whole bar is left out, not drawn empty.
  if (!cancel && !audit && !close) return null;
  // The right to close has two forms: 'close' offers closing, and another truthy value offers
  // reopening. This one flag picks the texts and is also sent with the request, so question and
  // effect cannot drift apart.
  const closes = close === 'close';
  return (
    <FootBar>
      {close && (
        <Button
          type="default"
          size="small"
          onPress={() =>
            act({
              ask: closes ? '确定关闭该订单？' : '重新开启该订单？',
              yes: closes ? '关闭订单' : '开启订单',
              no: closes ? '暂不关闭' : '暂不开启',
              send: () => dispatch(model.closeOrder({ id, closes })),
              done: closes ? '订单已关闭' : '订单已开启',
            })
          }
        >
          {closes ? '关闭订单' : '开启订单'}
        </Button>
      )}
      {cancel && (
        <CancelOrderButton
          onCancel={() => act({ send: () => dispatch(model.cancelOrder(id)), done: '订单已取消' })}
        />
      )}
      {audit === 'approve' && (
        <Button
          size="small"
          onPress={() =>
            act({
              ask: '是否审批通过？',
              yes: '审批通过',
              send: () => dispatch(model.auditOrder(id)),
              done: '订单已审批通过',
            })
          }
        >
          {'审  批'}
        </Button>
      )}
      {audit === 'withdraw' && (
        <Button
          type="default"
          size="small"
          onPress={() =>
            act({
              ask: '是否弃审？',
              yes: '确定弃审',
              // Shares the audit right with the approval above; as one value cannot equal both
              // words, at most one of the two buttons shows.
              send: () => dispatch(model.withdrawAudit(id)),
              done: '订单已弃审',
            })
          }
        >
          取消审批
        </Button>
      )}
    </FootBar>
  );
}
