import type { Amount } from 'framework/core/decimal';

/** A row of the goods and gift pickers. */
export interface GoodsRow {
  itemId: number;
  itemCode: string;
  leafCategoryId?: number;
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
  /** Pieces of a wholesale line on shipments, out of the warehouse, and brought back. */
  outboundQuantity?: number;
  stockOutedQuantity?: number;
  returnItemQuantity?: number;
}

/** The part of a campaign that was chosen: a set of goods at a price of its own. */
export interface ComboItem {
  comboName: string;
  comboPrice: Amount;
  comboCount: number;
  /** Each good's `retailPrice` is its share of the combo's price. */
  actItems: (Partial<GoodsRow> & { name: string; quantity?: number })[];
}

export interface ChosenCampaignCombo extends LineDetails {
  activityId: number;
  activityTitle?: string;
  groupItems: { groupName?: string; comboItems: ComboItem[] }[];
  actPrice?: Amount;
}
