import type { Moment } from 'framework/core/day';
import type { Amount } from 'framework/core/decimal';

/** A part of an order's line: what was ordered within the plan, or beyond it. */
export interface OrderLinePart {
  id: number;
  quantity: number;
  /** Before the last change; of the smart kitchen's orders before any change. */
  oldQuantity?: number | null;
  amount?: Amount;
  price?: Amount;
  deliveryDate?: Moment | null;
  free?: boolean;
  /** "Y" marks goods that are checked off against the plan. */
  isAccess?: string;
  /** The order's and the line's numbers in the back office, joined by "/". */
  sapCodeWithLine?: string | null;
  /** Pieces that are on their way or have arrived, where the back office tells them apart from the next. */
  sapShipmentQuantity?: number | null;
  /** Pieces that were shipped. */
  sapPostingyQuantity?: number | null;
  planItemId?: number | null;
  projectType?: string | null;
  inventoryQuantity?: number | null;
  isFreeOrder?: boolean | null;
  useWay?: string | null;
}

/** Goods on a purchase order; ordered without a plan they hold the part's members themselves. */
export interface MergedSkuLine extends Partial<OrderLinePart> {
  itemId: number;
  itemCode: string;
  itemName: string;
  itemModel: string;
  itemImg?: string;
  volume?: number;
  price: Amount;
  productTeamName?: string;
  unit?: string;
  sapLine?: string | null;
  planIn?: OrderLinePart | null;
  planOut?: OrderLinePart | null;
  /** What the smart kitchen's goods are for. */
  useWayDesc?: string | null;
  expressCodeList: string[];
  /** What some lines call their `projectType`. */
  projectTypes?: string | null;
}

/** Goods of an order that are edited as one: a line without a plan, or one part of a line. */
export type StoredLine = Omit<MergedSkuLine, 'planIn' | 'planOut' | 'projectTypes'>;

/** The end customer of an order that is sent by express. */
export interface CustomerDeliveryInfo {
  receiverName?: string;
  receiverMobile?: string;
  receiverBackupMobile?: string;
  receiverProvince?: string;
  receiverCity?: string;
  receiverRegion?: string;
  receiverProvinceId?: number | null;
  receiverCityId?: number | null;
  receiverRegionId?: number | null;
  receiverDetailAddress?: string;
  remark?: string;
}

/** A dealer's purchase order, in a list and in full. */
export interface PurchaseOrderRecord extends CustomerDeliveryInfo {
  id: number;
  orderSerial: string;
  number?: string;
  status: number;
  statusName: string;
  /** How the back office has it: nothing yet, "01" and "03" taken, anything else failed. */
  synStatus?: string | null;
  synStatusName?: string | null;
  sapOrderSerial?: string | null;
  type: number;
  typeName?: string;
  subType?: number | string | null;
  subTypeName?: string;
  planType?: number | string | null;
  planTypeName?: string;
  planId?: number | null;
  planName?: string | null;
  planSerial?: string | null;
  prodTeam: string;
  prodTeamId: number[];
  productGroup?: string | null;
  dealerId: number;
  purchaserId: number;
  purchaserCode: string;
  buyName: string;
  buyerId?: number;
  dealerBusinessAreaList: { provincialAreaName: string; businessTypeName: string }[];
  receiverCode: string;
  receiverInfo: string;
  oldReceiverCode?: string | null;
  oldReceiverInfo?: string | null;
  /** Yuan. */
  fee: number;
  oldFee?: number | null;
  feeWithYuan?: string;
  completionFee?: number;
  /** From 0 to 1. */
  completionRate?: number;
  createdAt: Moment;
  operator: string;
  needAccess?: boolean;
  needHasStocked?: boolean;
  processDefinitionId?: string | null;
  isAccess?: string;
  /** 1 by lorry, 2 by express. */
  shipmentType?: number | null;
  logisticsName?: string | null;
  wmsOrderSerial?: string | null;
  purchaseOrderMergeSkuVoList: MergedSkuLine[];
}

/** Where the brand ships a dealer's orders to. */
export interface ShipToParty {
  shiptoCode: string;
  shiptoName: string;
}

export interface PriceQueryLine {
  free: boolean;
  itemCode: string;
  itemId: number;
  itemUnit?: string;
  quantity: number;
}

export interface ItemPriceQuery {
  companyCode: string;
  companyId: number;
  itemPriceQueryList: PriceQueryLine[];
  orderType: number;
  receiverCode: string;
  subType: number | string;
}

/** What a line costs: the backend alone says so. */
export interface ItemPrice {
  itemId: number;
  id?: number;
  price: Amount;
  /** Of all its pieces. */
  fee?: Amount | null;
  free?: boolean | null;
}

/** A line as it is sent; each way of writing an order takes some of the members. */
export interface NewPurchaseItem {
  deliveryDate?: Moment | null;
  free: boolean;
  id?: number | null;
  inventoryQuantity?: number | null;
  isFreeOrder?: boolean | null;
  itemCode: string;
  itemId: number;
  oldQuantity?: number | string;
  planItemId?: number | null;
  price?: Amount;
  projectType?: string | null;
  quantity: number;
  sapLine?: string | null;
  useWay?: string | null;
  useWayDesc?: string | null;
}

export interface PurchaseOrderChange {
  id: number;
  createdName: string;
  reason: string;
  updatedAt: Moment;
}

/** What goods of the smart kitchen are for. */
export interface UseOption {
  abrvw: string;
  abrvwt: string;
}
