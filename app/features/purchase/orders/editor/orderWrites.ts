import { dayOf } from 'framework/core/day';
import type { WorkItem } from '../../approvalService';
import type { OrderLine } from '../../lines/purchaseLine';
import type { CustomerDeliveryInfo, NewPurchaseItem, PurchaseOrderRecord } from '../purchaseOrderTypes';

/** A new order, or a draft that is saved again. */
export interface NewOrderPayload extends CustomerDeliveryInfo {
  id?: number;
  orderSerial?: string;
  /** Submits it for approval; otherwise it is kept as a draft. */
  check: boolean;
  newPurchaseItems: NewPurchaseItem[];
  onlyPlanOut: boolean;
  planType: number | '';
  prodTeamId: number[];
  purchaserCode: string;
  purchaserId: number;
  receiverCode: string;
  receiverInfo: string;
  subType: number | '';
  type: number;
  shipmentType?: number | null;
  planId?: number;
  isCurrentMonth?: boolean;
}

/** The step of an approval in which the order's creator corrects it. */
export interface CreatorStep {
  /** "计划内" or "计划外" in it say which of the order's goods it is about. */
  processName?: string;
  processInstId?: number | string;
  workItemId?: number | string;
  workItem?: WorkItem;
}

/** An order with what the user has changed of it. */
export interface OrderEdit {
  order: PurchaseOrderRecord;
  lines: readonly OrderLine[];
  /** What the order's plan offers. */
  planLines: readonly OrderLine[];
  customer: CustomerDeliveryInfo;
  /** The account for which the editor was opened. */
  dealerId?: number;
  /** Why a placed order is changed. */
  reason: string;
  step?: CreatorStep;
}

/** How a tenant's orders are written. Each rejects with the backend's reason when it was not taken. */
export interface OrderWrites {
  /** Which of the order's goods an approval is about. */
  partsOf: (step: CreatorStep) => readonly OrderPart[];
  create: (order: NewOrderPayload) => Promise<unknown>;
  /** Sends a rejected order back into its approval. */
  resubmit: (edit: OrderEdit) => Promise<unknown>;
  /** Asks for a change of a placed order, or corrects one that was rejected. */
  change: (edit: OrderEdit) => Promise<unknown>;
  /** What the user is told then. */
  done: { resubmit: string; change: string; changeAgain: string };
}

export type OrderPart = NonNullable<OrderLine['part']>;

export const allParts: readonly OrderPart[] = ['planIn', 'planOut'];

/** What all writes send of a line. A day that stays goes back as it came. */
export const lineBase = ({
  deliveryDate: day,
  isFree,
  itemCode,
  itemId,
  price,
  quantity,
  stored,
}: OrderLine) => ({
  deliveryDate: stored && day === dayOf(stored.deliveryDate) ? stored.deliveryDate : day,
  free: isFree,
  itemCode,
  itemId,
  price,
  quantity,
});

/** A line of a placed order as a change sends it. */
export const changedLine = (line: OrderLine): NewPurchaseItem => {
  const { stored = {}, part, oldQuantity, planItemId, useWay, useWayDesc } = line;
  return {
    ...lineBase(line),
    id: stored.id,
    inventoryQuantity: stored.inventoryQuantity ?? null,
    isFreeOrder: !!stored.isFreeOrder,
    oldQuantity,
    planItemId: (part === 'planIn' && planItemId) || null,
    projectType: stored.projectType,
    sapLine: stored.sapLine,
    useWay,
    useWayDesc,
  };
};

/** The members that every change of a placed order sends. */
export const changeBase = ({ order, lines, reason }: OrderEdit) => ({
  approveStatus: 1,
  changeType: '0',
  changeLog: reason,
  id: order.id,
  newPurchaseItems: lines.map(changedLine),
  orderSerial: order.orderSerial,
  prodTeamId: order.prodTeamId,
  purchaserId: order.dealerId,
});

export const orderHead = ({
  receiverCode,
  receiverInfo,
  purchaserCode,
  type,
  subType,
}: PurchaseOrderRecord) => ({
  receiverCode,
  receiverInfo,
  purchaserCode,
  type,
  subType: subType ?? '',
});
