import type { Amount } from 'framework/core/decimal';
import type { OrderLinePart } from './purchaseOrderTypes';

/** Goods that are being planned or ordered, wherever they come from: the catalogue, a plan or an order. */
export interface PurchaseLine {
  /** By which a form and its pickers know the line: the goods' id, or that of the plan's or the order's own line. */
  key: number;
  itemId: number;
  itemCode: string;
  name: string;
  model: string;
  image?: string;
  productTeamId: number;
  productTeamName?: string;
  unit?: string;
  quantity: number;
  /** Yuan a piece: in a plan for reference; in an order what the backend said, and 0 until it has. */
  price: Amount;
}

/** Goods on an order that is being written. */
export interface OrderLine extends PurchaseLine {
  /** "YYYY-MM-DD" */
  deliveryDate?: string;
  isFree: boolean;
  /** What all pieces come to, as the backend priced them; missing once anything has changed that alters it. */
  fee?: Amount;
  /** Whether the line is ordered within the plan or beyond it. */
  part?: 'planIn' | 'planOut';
  planItemId?: number | null;
  /** Pieces that may still be ordered under the plan. */
  openQuantity?: number;
  /** What the smart kitchen's goods are for. */
  useWay?: string | null;
  useWayDesc?: string | null;
  /** Of an order that was placed: pieces before the change, and pieces that have been shipped. */
  oldQuantity?: number;
  shippedQuantity?: number;
  /** The line as the order has it. */
  stored?: Partial<OrderLinePart> & { sapLine?: string | null };
}
