import { defineModel, dispatch, useModel, withEffects } from 'app/state/model';
import { Refusal } from 'framework/core/request';
import * as orderService from './orderService';
import type {
  InstallWorkOrder,
  InstallWorkOrderRecord,
  InstallWorkOrderRequest,
  OrderDraft,
  RetailOrder,
  RetailOrderPayload,
} from './orderTypes';
import * as workOrderService from './workOrderService';

const ALL = { pageNo: 1, pageSize: 1000 };

type OrderId = number | string;

/** The backend's calls for one kind of order. */
export interface OrderCalls {
  getOrder: (id: OrderId) => Promise<RetailOrder>;
  createOrder: (order: RetailOrderPayload) => Promise<unknown>;
  updateOrder: (order: RetailOrderPayload) => Promise<unknown>;
  cancelOrder: (id: OrderId) => Promise<unknown>;
}

interface OrderDetailState {
  /** The order that is shown, or what has been filled in of one that is being prepared. */
  detail: OrderDraft;
  /** The order's install work orders, and the one that was opened. */
  afterSaleOrderList: readonly InstallWorkOrder[];
  afterSaleOrderDetail: Partial<InstallWorkOrderRecord>;
}

/** The order in hand: of the store's own sales, or of another kind with its own `calls`. */
export function defineOrderModel(namespace: string, calls: OrderCalls) {
  const initial: OrderDetailState = { detail: {}, afterSaleOrderList: [], afterSaleOrderDetail: {} };
  const base = defineModel(namespace, initial, {
    setDetail: (_state, detail: OrderDraft) => ({ detail }),
    updateDetail: ({ detail }, change: OrderDraft) => ({ detail: { ...detail, ...change } }),
    setAfterSaleOrderList: (_state, afterSaleOrderList: readonly InstallWorkOrder[]) => ({
      afterSaleOrderList,
    }),
    setAfterSaleOrderDetail: (_state, afterSaleOrderDetail: Partial<InstallWorkOrderRecord>) => ({
      afterSaleOrderDetail,
    }),
  });

  let asked: OrderId | undefined;
  let opened: string | undefined;

  return withEffects(base, {
    /** Loads an order; of several asked for, the last one is held. */
    async getOrderDetail(id: OrderId) {
      asked = id;
      const order = await calls.getOrder(id);
      if (asked === id) dispatch(base.setDetail(order ?? {}));
      return order;
    },
    createOrder: (order: RetailOrderPayload) => calls.createOrder(order),
    updateOrder: (order: RetailOrderPayload) => calls.updateOrder(order),
    cancelOrder: (id: OrderId) => calls.cancelOrder(id),
    /** Yields false when the backend answers with nothing: then the wish was not taken. */
    async bookTime(wish: orderService.BookTime) {
      return !!(await orderService.bookTime(wish));
    },

    createAfterSaleOrder: (request: InstallWorkOrderRequest) =>
      workOrderService.createAfterSaleOrder(request),
    async getAfterSaleOrderList(shopOrderSerial: string) {
      const { data } = await workOrderService.getAfterSaleOrderList({ shopOrderSerial, ...ALL });
      dispatch(base.setAfterSaleOrderList(data ?? []));
      return data ?? [];
    },
    async getAfterSaleOrderDetail(crmWorkOrderId: string) {
      opened = crmWorkOrderId;
      dispatch(base.setAfterSaleOrderDetail({}));
      const record = await workOrderService.getAfterSaleOrderDetail(crmWorkOrderId);
      if (!record) throw new Refusal('找不到该工单的详情');
      if (opened === crmWorkOrderId) dispatch(base.setAfterSaleOrderDetail(record));
      return record;
    },
  });
}

export type OrderModel = ReturnType<typeof defineOrderModel>;

export const orderDetail = defineOrderModel('orderDetail', orderService);

/** The order of this id once it is loaded; whatever else the model holds is not shown in its place. */
export const useOrder = (model: OrderModel, id: OrderId | undefined) =>
  useModel(model, ({ detail }) =>
    id && String(detail.id) === String(id) ? (detail as RetailOrder) : undefined,
  );
