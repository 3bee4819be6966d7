/*
 * Makes the function that sends an order's form: with an order id in `origin` it changes that
 * order, without one it places a new order. Either way parts and form become one body through
 * `contentOf`, and changes to a placed order go through `update`, which works on the order as it
 * is by then. The result remembers earlier attempts, so one sender has to serve the form for as
 * long as it is open.
 */
import { sendChange } from 'app/components/form/sendChange';
import { amongNew, sendOnce } from 'app/components/form/sendOnce';
import type { StoreAccess } from 'app/features/home/currentStore';
import { currentUserId } from 'app/features/user/user';
import { dispatch } from 'app/state/model';
import { isSameId } from 'framework/core/ids';
import { operateCodes } from 'framework/core/operateCode';
import { Refusal } from 'framework/core/request';
import type { OrderId } from '../orderDetail';
import type { OrderKind } from '../orderKind';
import type { OrderDraft, PlacedOrder } from '../orderTypes';
import { orderList } from '../store/orderList';
import { mergeChanges } from './mergeChanges';
import {
  NOT_EDITABLE,
  type OrderContent,
  type OrderForm,
  type OrderOrigin,
  type OrderParts,
  openForm,
  partsOf,
  payloadOf,
} from './orderForm';

interface SenderOptions {
  kind: OrderKind;
  origin: OrderOrigin;
  /** The store that sells. */
  store?: StoreAccess;
  /** What the form opens with. */
  start: OrderParts;
}

/** More than a customer ever has in one store. */
const ALL = { pageNo: 1, pageSize: 100 };

/** How an order's form is sent, as long as it is open. */
export function orderSender({ kind, origin, store, start }: SenderOptions) {
  const { model, create, rights } = kind;
  const storeId = store?.detail.storeBasicDto.id;
  // Asked anew for whichever order is in hand, as the right to edit may differ between the opened
  // order and the current one.
  const isOpen = (order: OrderDraft) => rights(order, store).editing === 'full';
  const codeOf = operateCodes();

  // Without a form, the one that the order itself would open with is used. Opened, current and
  // edited orders so take the same shape, and a comparison finds only real changes: a delivery day
  // that is missing is null in all of them.
  const contentOf = (parts: OrderParts, form = openForm(parts.order)): OrderContent => {
    const { crmBookTime, crmBookTimeScope } = parts.order;
    return {
      ...payloadOf(parts, form, origin, storeId),
      // When the goods are installed is between the store and its customer: a dealer sends it back as it was.
      ...(!create && { crmBookTime, crmBookTimeScope }),
    };
  };

  /** Changes an order that was placed; `lay` puts the form over the order as it is by then. */
  const update = (orderId: OrderId, content: OrderContent, lay: (now: OrderContent) => OrderContent) =>
    dispatch(
      model.updateOrder({
        orderId,
        change(now: PlacedOrder) {
          if (!isOpen(now)) throw new Refusal(NOT_EDITABLE);
          // `payloadOf` leaves the id undefined when the form began without an order, so it is put
          // back here. The operate code goes by the content from the form, not by the merged body,
          // which also depends on what others changed.
          return { ...lay({ ...contentOf(partsOf(now)), id: now.id }), operateCode: codeOf(content) };
        },
      }),
    );

  const contentNow = async (id: OrderId) => contentOf(partsOf(await dispatch(model.getOrderDetail(id))));

  const { orderId } = origin;
  if (orderId) {
    const opened = contentOf(start);
    // Made once, outside `send`: it collects each content it has merged, and a field that differs
    // from one of those still counts as changed here.
    const merge = mergeChanges(opened);
    const send = sendChange({
      send: (content: OrderContent) => update(orderId, content, (now) => merge(content, now)),
      opened,
      load: () => contentNow(orderId),
    });
    return (parts: OrderParts, form: OrderForm): Promise<unknown> => send(contentOf(parts, form));
  }

  // For a new order, the search by the customer's number is narrowed to orders of the current user
  // with the same name and number. If a placed order is changed instead, the form's content
  // replaces its fields without `mergeChanges`, except for id, deposit and opportunity.
  const place = sendOnce({
    send: async (content: OrderContent) =>
      create && dispatch(create({ ...content, operateCode: codeOf(content) })),
    ...amongNew(
      async ({ purchaserContract }: OrderContent) =>
        (await dispatch(orderList.searchOrder({ storeId, queryCriteria: purchaserContract, ...ALL }))).data ??
        [],
      (order, sent) =>
        isSameId(order.clerkId, currentUserId()) &&
        order.purchaserName === sent.purchaserName &&
        order.purchaserContract === sent.purchaserContract,
    ),
    stands: (order) => (isOpen(order) ? undefined : `订单${order.orderSerial}已创建，现在不能修改`),
    change: ({ id }, content) =>
      update(id, content, (now) => ({
        ...now,
        ...content,
        id: now.id,
        deposit: now.deposit,
        opportunityId: now.opportunityId,
      })),
    load: ({ id }) => contentNow(id),
  });
  return (parts: OrderParts, form: OrderForm): Promise<unknown> => place(contentOf(parts, form));
}
