import type { StoreKey } from 'app/features/home/storeRoleKeys';
import type { StoreRole } from 'app/features/user/userService';
import type { StampName } from 'app/images/Stamp';
import { isSameId } from 'framework/core/ids';
import { orderStatus, stockNotOut } from './codes';
import type { OrderDraft as Order } from './orderTypes';

const SENT = [10, 11, 16, 110];

/** An order has install work orders once fewer pieces of a line can be booked than it holds. */
const hasWorkOrders = ({ items }: Order) =>
  (items ?? []).some(
    ({ quantity, canCreateWorkOrderQty }) => Number(quantity) !== Number(canCreateWorkOrderQty),
  );

const isUnderWay = ({ status, stkOutStat }: Order) =>
  SENT.includes(Number(status)) || (!!stkOutStat && Number(stkOutStat) !== stockNotOut);

const isOpen = ({ status }: Order) => Number(status) === orderStatus.open;

/** How an order is edited: 'full' with everything, 'time' only what can change on the way to the customer. */
type Editing = 'full' | 'time';

export function editingOf(order: Order): Editing | undefined {
  if (order.isClosed === 1) return undefined;
  if (isUnderWay(order)) return 'time';
  if (!isOpen(order)) return undefined;
  return hasWorkOrders(order) || order.auditStatus === 1 ? 'time' : 'full';
}

export const canBeCancelled = (order: Order) => isOpen(order) && !hasWorkOrders(order);

/** Goods of an order that was cancelled or closed are never installed. */
const canBeInstalled = ({ status, isClosed }: Order) =>
  isClosed !== 1 && Number(status) !== orderStatus.cancelled && Number(status) !== orderStatus.closed;

/** What the user may do with an order now. */
export interface OrderRights {
  editing?: Editing;
  cancel: boolean;
  bookTime?: boolean;
  /** At the dealer: whether it is audited, or its audit withdrawn. */
  audit?: 'approve' | 'withdraw';
  close?: 'close' | 'reopen';
}

interface StoreUser {
  role: StoreRole;
  roleKey: readonly StoreKey[];
  userId?: number;
}

/** What a user of the store may do with an order now; clerks only touch their own. */
export function storeRights(order: Order, { role, roleKey, userId }: StoreUser): OrderRights {
  const isMine = role !== 'clerk' || isSameId(order.clerkId, userId);
  const mayEdit = roleKey.includes('order_edit');
  return {
    editing: isMine && mayEdit ? editingOf(order) : undefined,
    cancel: isMine && roleKey.includes('order_cancel') && canBeCancelled(order),
    bookTime: mayEdit && canBeInstalled(order),
  };
}

/** What a dealer's user may do with an order now. An audited one isn't changed before its audit is withdrawn. */
export function dealerRights(order: Order, keys: readonly string[]): OrderRights {
  const may = (key: string) =>
    keys.includes(`store-order-${key}`) && Number(order.status) !== orderStatus.cancelled;
  const { auditStatus, isClosed } = order;
  return {
    editing: may('edit') && auditStatus === 0 ? editingOf(order) : undefined,
    cancel: may('cancel') && canBeCancelled(order),
    audit: may('audit') ? auditOf(order) : undefined,
    close: may('close') && auditStatus === 1 ? (isClosed === 1 ? 'reopen' : 'close') : undefined,
  };
}

function auditOf(order: Order): OrderRights['audit'] {
  if (order.auditStatus === 0) return 'approve';
  return order.auditStatus === 1 && isOpen(order) ? 'withdraw' : undefined;
}

/** Shipments and returns have codes of their own for `cancelled`. */
export function stampOf(
  { auditStatus, isClosed, status }: Pick<Order, 'auditStatus' | 'isClosed' | 'status'>,
  cancelled: number = orderStatus.cancelled,
): StampName | undefined {
  if (auditStatus !== 0 && auditStatus !== 1) return undefined;
  if (isClosed === 1) return 'closed';
  if (Number(status) === cancelled) return 'cancelled';
  return auditStatus === 1 ? 'audited' : 'unaudited';
}
