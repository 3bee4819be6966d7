import type { UploadedPhoto } from './uploadService';

/** Yuan; a text while somebody types it. */
export type Amount = number | string;

/** A moment in epoch milliseconds, or a date as text. */
export type Moment = number | string;

export interface OrderPhoto extends UploadedPhoto {
  /** Sent as "full". */
  type?: string;
}

/** A row of the goods and gift pickers. */
export interface GoodsRow {
  itemId: number;
  itemCode: string;
  name: string;
  model: string;
  image?: string;
  retailPrice?: Amount;
  realQuantity?: number;
  useableQuantity?: number;
  /** 2: the store's own goods, else the factory's. */
  ownerFlag?: number;
  /** 1: the price must lie between `priceDown` and `priceUp`; otherwise that is advice. */
  executeFlag?: number;
  priceDown?: number;
  priceUp?: number;
}

/** What the line editor sets besides price and quantity; combos are edited like lines. */
interface LineDetails {
  /** Per piece. */
  discount?: Amount;
  totalPrice?: Amount;
  warehouseCode?: string;
  warehouseName?: string | null;
  /** The numbers that a chain gives its orders. */
  posOrderSerial?: string;
  outOrderSerial?: string;
  verificationCode?: string;
}

/** Goods or a gift on an order. */
export interface RetailOrderLine extends GoodsRow, LineDetails {
  id?: number;
  quantity: number;
  /** What the line comes to, as the backend counted it. */
  fee?: number;
  /** By which a placed order's line is asked to be installed. */
  skuOrderId?: number;
  canCreateWorkOrder?: boolean;
  /** Pieces already booked for install, and pieces that still may be. */
  createWorkOrderQty?: number;
  canCreateWorkOrderQty?: number;
}

/** The part of a campaign that was chosen: a set of goods at a price of its own. */
export interface ComboItem {
  comboName: string;
  comboPrice: Amount;
  comboCount: number;
  /** Each good's `retailPrice` is its share of the combo's price. */
  actItems: (Partial<GoodsRow> & { name: string })[];
}

export interface ChosenCampaignCombo extends LineDetails {
  activityId: number;
  title: string;
  groupItems: { comboItems: ComboItem[] }[];
  actPrice?: Amount;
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

export interface RetailOrder extends PurchaserInfo, OrderTerms {
  id: number;
  orderSerial: string;
  storeId: number;
  storeName: string;
  clerkId: number;
  clerkName: string;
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
  /** The store's own gifts, in words. */
  dealerGift?: string;
  items?: RetailOrderLine[];
  gift?: RetailOrderLine[];
  acts?: ChosenCampaignCombo[];
}

/** An order that is being prepared holds only what has been filled in. */
export type OrderDraft = Partial<RetailOrder>;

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
