import type { ChosenCampaignCombo, RetailOrderLine } from 'app/features/goods/goodsTypes';
import type { Moment } from 'framework/core/day';
import type { Amount } from 'framework/core/decimal';
import type { UploadedPhoto } from 'framework/core/upload';

export interface OrderPhoto extends UploadedPhoto {
  /** Sent as "full". */
  type?: string;
}

export interface RetailOrderReceiver {
  receiverName?: string;
  receiverContract?: string;
  receiverBackupContract?: string;
  receiverProvince?: string;
  receiverCity?: string;
  receiverRegion?: string;
  receiverProvinceId?: number | string;
  receiverCityId?: number | string;
  receiverRegionId?: number | string;
  receiverAddress?: string;
  receiverDoorplate?: string;
  receiverLongitude?: number | string;
  receiverLatitude?: number | string;
  receiverAdCode?: string;
}

/** The customer, and who receives the goods. */
export interface PurchaserInfo {
  /** 1: `submittedReceiverInfoDto` receives the goods, else the customer does. */
  receiverInfoType?: number;
  purchaserName: string;
  purchaserContract: string;
  backupContract?: string;
  province: string;
  city: string;
  region?: string;
  provinceId?: number | string;
  cityId?: number | string;
  regionId?: number | string;
  address: string;
  doorplate?: string;
  adCode?: string;
  longitude?: number | string;
  latitude?: number | string;
  /** The potential customer that the order was taken for. */
  intentCustomerId?: number | string;
  submittedReceiverInfoDto?: RetailOrderReceiver | null;
}

/** What the form of an order fills in. */
export interface OrderTerms {
  tradeDate?: Moment;
  deliveryStrAt?: Moment | null;
  deliveryEndAt?: Moment | null;
  /** 1 in full, 2 a part first. */
  paymentType: number;
  paymentFee?: Amount;
  /** 1 fetched by the customer, 2 delivered by appointment. */
  deliveryType: number;
  serverCode?: string;
  remark?: string;
  attachmentList?: OrderPhoto[];
  /** When the customer wants the goods installed: the day at the start of the slot, and the slot's code. */
  crmBookTime?: number | null;
  crmBookTimeScope?: string | null;
}

/** An order, whoever sells to whom. */
export interface SalesOrder extends PurchaserInfo, OrderTerms {
  id: number;
  orderSerial: string;
  createdAt: number;
  status: number;
  stkOutStat?: number;
  auditStatus?: number;
  isClosed?: number;
  installStatus?: number;
  sendRedpack?: number;
  /** Whether the order has been changed since it was placed. */
  changeLog?: boolean;
  fee: number;
  discount?: Amount;
  /** Paid already on the lead that the order came from. */
  deposit?: Amount | null;
  updateCrmBookTimeCnt?: number;
  outOrderSerial?: string;
  posOrderSerial?: string;
  /** When the first goods were sent, as the backend writes it. */
  deliveryAt?: string | null;
  /** The store's own gifts, in words. */
  dealerGift?: string;
  items: RetailOrderLine[];
  gift: RetailOrderLine[];
  acts: ChosenCampaignCombo[];
  attachmentList: OrderPhoto[];
}

/** An order that a store took from a customer. */
export interface RetailOrder extends SalesOrder {
  storeId: number;
  storeName: string;
  storeCode?: string;
  clerkId: number;
  clerkName: string;
  /** At the dealer: 1 when install requests say what service is wanted. */
  canChooseServiceRequire?: number;
}

/** An order that a dealer took from one of its sub-dealers. */
export interface WholesaleOrder extends SalesOrder {
  /** Who sends the goods, and who gets them. */
  dealerName: string;
  purchaserDealerName: string;
}

/** An order of either kind: it lacks what only the other one has. */
export type PlacedOrder = SalesOrder & Partial<RetailOrder & WholesaleOrder>;

/** An order that is being prepared holds only what has been filled in. */
export type OrderDraft = Partial<RetailOrder & WholesaleOrder>;

/** The body that places or changes an order: the order itself, and the id of the request. */
export type RetailOrderPayload = OrderDraft & { operateCode: string; opportunityId?: number | string };

export interface InstallWorkOrderRequest {
  createWorkOrders: { orderSerial: string; skuOrderId?: number; quantity: number | string }[];
  /** 1 through the dealer's system, 2 through the brand's service account. */
  installType: number;
  /** 1 delivered and installed in one visit, 2 exclusive service; in the order ticked. */
  serviceRequired?: number[];
}

/** An install work order as a row; the record asked for one by one knows more. */
export interface InstallWorkOrder {
  crmObjectId: string;
  status: number;
  lastOrderStatus?: string;
  cancelReason?: string;
  itemName: string;
  itemCode: string;
  model: string;
  serviceRequired?: string;
  createdBy?: string;
  createdAt?: Moment;
}

export interface InstallWorkOrderRecord extends InstallWorkOrder {
  workOrderStatus?: string;
  handleResult?: string;
  followUpContent?: string;
  /** "YYYYMMDDHHmmss"; "0" for never. */
  crmCreatedAt?: string;
  crmUpdatedAt?: string;
  updatedAt?: Moment;
}

export interface OrderLogEntry {
  id: number;
  updatedAt: Moment;
  creatorName: string;
}

/** A change of an order: the whole order before and after it. */
export interface OrderChange {
  from: OrderDraft;
  to: OrderDraft;
}
