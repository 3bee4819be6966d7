/*
 * Books installs for the lines of an order and shows the work orders that result. `bookInstall`
 * makes one work order for one piece and moves the counters of line and order, so it is called
 * once per piece, after the create route has checked how many are left. The routes hand the
 * order's id and the user to `orderFor` before they book or show anything.
 */
import type { RetailOrderLine } from 'app/features/goods/goodsTypes';
import type {
  InstallWorkOrderRecord,
  InstallWorkOrderRequest,
  RetailOrder,
} from 'app/features/order/orderTypes';
import { isSameId } from 'framework/core/ids';
import { type Api, ok, refuse } from '../api';
import { now } from '../clock';
import { page } from '../rows';
import type { State } from '../state';
import { orderFor } from './orders';

const WORK_ORDERS = '/api/parvenza/mobile/backDealer/workOrder';
const services: Record<number, string> = { 1: '送装一体', 2: '专属服务' };

export type WorkOrder = InstallWorkOrderRecord & { orderId: number };

interface Booking {
  order: RetailOrder;
  line: RetailOrderLine;
  serviceRequired?: number[];
  createdBy: string;
  createdAt: number;
}

/** A moment as the after-sale system writes it. */
export const crmTime = (moment: number) => new Date(moment).toISOString().replace(/\D/g, '').slice(0, 14);

/** Books the install of a piece: the line and the order count it. */
export function bookInstall(state: Pick<State, 'workOrders'>, { order, line, ...booking }: Booking) {
  line.createWorkOrderQty = (line.createWorkOrderQty ?? 0) + 1;
  // At least one piece must be left when this is called; the create route checks that. With 3 left
  // it becomes 2, and the flag below turns false at 0.
  line.canCreateWorkOrderQty = (line.canCreateWorkOrderQty ?? 0) - 1;
  line.canCreateWorkOrder = line.canCreateWorkOrderQty > 0;
  // Stays 1 while some line has pieces left to book, else 2. It reads the counter changed above,
  // so it has to come after it.
  order.installStatus = order.items?.some(({ canCreateWorkOrderQty }) => canCreateWorkOrderQty) ? 1 : 2;
  // Ids follow the length of the list: 8000351001 for the first, 8000351002 for the second. They
  // stay unique only as long as nothing is removed from it. `crmTime` writes UTC, so moment 0
  // would be "19700101000000".
  const workOrder: WorkOrder = {
    crmObjectId: String(8_000_351_001 + state.workOrders.length),
    orderId: order.id,
    status: 1,
    lastOrderStatus: 'E0002',
    itemName: line.name,
    itemCode: line.itemCode,
    model: line.model,
    serviceRequired: (booking.serviceRequired ?? []).map((code) => services[code]).join('、'),
    createdBy: booking.createdBy,
    createdAt: booking.createdAt,
    updatedAt: booking.createdAt,
    crmCreatedAt: crmTime(booking.createdAt),
    crmUpdatedAt: '0',
  };
  state.workOrders.push(workOrder);
  return workOrder;
}

export function addWorkOrders(api: Api) {
  api.post<InstallWorkOrderRequest>(`${WORK_ORDERS}/create`, ({ state, user, body }) => {
    for (const { orderSerial, skuOrderId, quantity } of body.createWorkOrders ?? []) {
      const known = state.orders.find((order) => order.orderSerial === orderSerial);
      const order = orderFor(state, user, known?.id);
      const line = order.items?.find((one) => isSameId(one.skuOrderId, skuOrderId));
      const count = Number(quantity);
      if (order.status < 0 || order.isClosed) return refuse('订单已取消或关闭，不能报装');
      if (!line?.canCreateWorkOrder) return refuse('该商品不能报装');
      // Refuses 0, 1.5 and anything that is no number. Booking lowers the line's counter at once,
      // so a second entry for the same line is measured against what the first one left.
      if (!Number.isInteger(count) || count < 1 || count > (line.canCreateWorkOrderQty ?? 0))
        return refuse(`该商品可预约安装的最大数量为 ${line.canCreateWorkOrderQty}`);
      const booking = { order, line, serviceRequired: body.serviceRequired, createdBy: user.realName };
      // A count of 3 makes three work orders of one piece each.
      for (let piece = 0; piece < count; piece += 1) bookInstall(state, { ...booking, createdAt: now() });
    }
    return ok(true);
  });

  api.get(`${WORK_ORDERS}/paging`, ({ state, user, query }) => {
    const known = state.orders.find(({ orderSerial }) => orderSerial === query.shopOrderSerial);
    const { id } = orderFor(state, user, known?.id);
    // `bookInstall` adds at the end, so reversing puts the latest first. `filter` has made a new
    // array, so the order in the state is not touched.
    const rows = state.workOrders.filter(({ orderId }) => orderId === id).reverse();
    // `empty` speaks of all work orders of this order, not of the page that was asked for.
    return { ...page(rows, query), empty: !rows.length };
  });

  api.get(`${WORK_ORDERS}/detail`, ({ state, user, query }) => {
    const workOrder = state.workOrders.find(({ crmObjectId }) => crmObjectId === query.crmWorkOrderId);
    if (!workOrder) return refuse('找不到该工单的详情');
    // Called only to check the user against the order; the result is not used.
    orderFor(state, user, workOrder.orderId);
    // The reply carries `lastOrderStatus` under the name `workOrderStatus` and leaves out the
    // internal `orderId`.
    const { lastOrderStatus, orderId: _, ...record } = workOrder;
    return ok({ ...record, workOrderStatus: lastOrderStatus });
  });
}
