import { withEffects } from 'app/state/model';
import { Refusal } from 'framework/core/request';
import * as workOrderService from './installs/workOrderService';
import * as orderService from './orderService';
import type { InstallWorkOrder, InstallWorkOrderRecord, PlacedOrder, RetailOrderPayload } from './orderTypes';

const ALL = { pageNo: 1, pageSize: 1000 };

export type OrderId = number | string;

/** The backend's calls for one kind of order. */
export interface OrderCalls {
  getOrder: (id: OrderId) => Promise<PlacedOrder>;
  updateOrder: (order: RetailOrderPayload) => Promise<unknown>;
  cancelOrder: (id: OrderId) => Promise<unknown>;
}

interface OrderUpdate {
  orderId: OrderId;
  /** What is saved of the order as it stands by then. */
  change: (now: PlacedOrder) => RetailOrderPayload;
}

/** Loads, saves and cancels orders of one kind. It holds none: an order belongs to the page that asked for it. */
export const defineOrderModel = (namespace: string, calls: OrderCalls) =>
  withEffects(
    { namespace },
    {
      getOrderDetail: calls.getOrder,
      /** Somebody else may have changed the order since it was opened. */
      updateOrder: async ({ orderId, change }: OrderUpdate) =>
        calls.updateOrder(change(await calls.getOrder(orderId))),
      cancelOrder: calls.cancelOrder,
    },
  );

export type OrderModel = ReturnType<typeof defineOrderModel>;

/** Asks for installs and follows them, for the kinds of orders that are installed. */
export const defineInstallModel = (namespace: string) =>
  withEffects(
    { namespace },
    {
      createAfterSaleOrder: workOrderService.createAfterSaleOrder,
      async getAfterSaleOrderList(shopOrderSerial: string): Promise<InstallWorkOrder[]> {
        const { data } = await workOrderService.getAfterSaleOrderList({ shopOrderSerial, ...ALL });
        return data ?? [];
      },
      async getAfterSaleOrderDetail(crmWorkOrderId: string): Promise<InstallWorkOrderRecord> {
        const record = await workOrderService.getAfterSaleOrderDetail(crmWorkOrderId);
        if (!record) throw new Refusal('找不到该工单的详情');
        return record;
      },
    },
  );

export type InstallModel = ReturnType<typeof defineInstallModel>;

/** The sales orders of the store that was entered. */
export const orderDetail = withEffects(defineOrderModel('orderDetail', orderService), {
  createOrder: orderService.createOrder,
  bookTime: orderService.bookTime,
});
