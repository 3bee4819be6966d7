import { AGAIN } from 'app/components/form/openTries';
import { amongNew, sendOnce } from 'app/components/form/sendOnce';
import { dispatch } from 'app/state/model';
import { sum } from 'framework/core/decimal';
import { isSameId } from 'framework/core/ids';
import { isDeepEqual } from 'framework/core/isDeepEqual';
import type { Tenant } from '../../tenant';
import type { PurchaseOrderRecord } from '../purchaseOrderTypes';
import type { CreatorStep, NewOrderPayload, OrderEdit } from './orderWrites';
import { linesOfParts } from './storedLines';

const DRAFT = 10;
const SUBMITTED = '订单已提交审核';

/** The pieces of each of the goods: the backend splits lines by the plan, and keeps none without pieces. */
function piecesOf(lines: readonly { itemId: number; quantity: number }[]) {
  const pieces: Record<number, number> = {};
  for (const { itemId, quantity } of lines)
    if (quantity > 0) pieces[itemId] = sum([pieces[itemId], quantity]).toNumber();
  return pieces;
}

const isLike = (order: PurchaseOrderRecord, { receiverCode, type }: NewOrderPayload) =>
  isSameId(order.receiverCode, receiverCode) && order.type === type;

const isAsSent = (order: PurchaseOrderRecord, sent: NewOrderPayload) =>
  isLike(order, sent) && isDeepEqual(piecesOf(linesOfParts(order)), piecesOf(sent.newPurchaseItems));

/** Keeps a new order or hands it in, and goes on with a draft; it stays one order, whatever answers get lost. */
export function saveOrder({ editing }: Tenant) {
  const send = (order: NewOrderPayload) => dispatch(editing.create(order));
  const getOrder = ({ orderSerial = '' }: { orderSerial?: string }) =>
    dispatch(editing.getOrderDetail(orderSerial));

  const saveDraft = sendOnce({
    send,
    async find(sent) {
      const order = await getOrder(sent);
      if (!isAsSent(order, sent)) return undefined;
      if (order.status !== DRAFT) return order;
      // What is still a draft can be saved again.
      return sent.check ? undefined : AGAIN;
    },
    stands: () => SUBMITTED,
  });
  const make = sendOnce({
    send,
    ...amongNew(
      () => dispatch(editing.getNewestOrders()),
      async (order, sent: NewOrderPayload) => isLike(order, sent) && isAsSent(await getOrder(order), sent),
    ),
    change: ({ id, orderSerial }, order) => saveDraft({ ...order, id, orderSerial }),
    load: async (order, sent) => (isAsSent(await getOrder(order), sent) ? sent : undefined),
    stands: ({ status }) => (status === DRAFT ? undefined : SUBMITTED),
  });
  return (order: NewOrderPayload) => (order.id ? saveDraft(order) : make(order));
}

/** Hands a rejected order back to its approval, or asks for a change of a placed one. */
export function reviseOrder({ editing, orders }: Tenant, isPlaced: boolean, step: CreatorStep = {}) {
  const send = (edit: OrderEdit) => dispatch(isPlaced ? editing.change(edit) : editing.resubmit(edit));
  const stands = () => (isPlaced ? '变更已提交审核' : SUBMITTED);
  const { processInstId = step.workItem?.processInstID } = step;
  if (processInstId === undefined) {
    // A change that was kept takes in what is asked for next: only its time tells.
    const getChanges = async ({ order }: OrderEdit) =>
      (await dispatch(orders.getChangeList(order.orderSerial))).map(({ id, updatedAt, reason }) => ({
        id: `${id} ${updatedAt}`,
        reason,
      }));
    return sendOnce({
      send,
      ...amongNew(getChanges, ({ reason }, sent: OrderEdit) => reason === sent.reason),
      stands,
    });
  }
  /** The approval goes on once its creator has done this step. */
  const countSteps = async () => (await dispatch(editing.getProcessLog(processInstId))).length;
  return sendOnce({
    send,
    before: countSteps,
    find: async (_sent, steps) => (await countSteps()) > steps || undefined,
    stands,
  });
}
