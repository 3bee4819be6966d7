import { isSameId } from 'framework/core/ids';
import type { Option } from 'framework/ui-kit/option';
import type { PurchaseOrderRecord } from '../purchaseOrderTypes';

/** A kind of purchase order, and what an order of it carries. */
export interface OrderType extends Option<number> {
  /** Ordered under a monthly plan. */
  hasPlan: boolean;
  purchaseOrderType: number;
  subType: number | '';
  planType: number | '';
}

const regular: OrderType = {
  value: 10,
  label: '常规',
  hasPlan: true,
  purchaseOrderType: 10,
  subType: '',
  planType: '',
};
export const promotional: OrderType = {
  value: 20,
  label: '广宣品',
  hasPlan: false,
  purchaseOrderType: 20,
  subType: '',
  planType: 20,
};

export const kitchenOrderTypes = [regular, promotional];

export const dealerOrderTypes: OrderType[] = [
  regular,
  promotional,
  { value: 30, label: '淘汰品', hasPlan: false, purchaseOrderType: 10, subType: 20, planType: 20 },
  { value: 40, label: '星灯', hasPlan: false, purchaseOrderType: 40, subType: '', planType: 20 },
];

const BY_EXPRESS = 2;

/** How an order can be sent. */
export const shipmentTypes = [
  { value: 1, label: '物流' },
  { value: BY_EXPRESS, label: '快递' },
];

export const goesByExpress = ({ shipmentType }: Pick<PurchaseOrderRecord, 'shipmentType'>) =>
  isSameId(shipmentType, BY_EXPRESS);

/** The type of an order that was stored. */
export const typeOf = (
  { type, subType }: Pick<PurchaseOrderRecord, 'type' | 'subType'>,
  types: readonly OrderType[] = dealerOrderTypes,
) => {
  const value = type === 10 && Number(subType) === 20 ? 30 : type;
  return types.find((one) => one.value === value);
};
