import type { PurchaseConfig } from 'app/features/home/purchaseConfigService';
import type { Contract } from '../seed/contracts';
import type { Approval } from './approvals';
import type { Order, OrderChange } from './orderRecord';
import type { Plan, PlanChange } from './planRecord';
import type { Shipment, StockIn } from './shipments';

/** All that the brand's head office keeps of its dealers' purchases. */
export interface PurchaseRecords {
  config: PurchaseConfig;
  contracts: Contract[];
  plans: Plan[];
  planChanges: PlanChange[];
  orders: Order[];
  orderChanges: OrderChange[];
  approvals: Approval[];
  shipments: Shipment[];
  stockIns: StockIn[];
  lastId: number;
}

/** No two of these records share an id. */
export function nextId(records: PurchaseRecords) {
  records.lastId += 1;
  return records.lastId;
}
