import type { PurchaseConfig } from 'app/features/home/purchaseConfigService';
import { type Contract, seedContracts } from '../seed/contracts';
import { seedPurchaseConfig } from '../seed/purchaseConfig';

/** All that the brand's head office keeps of its dealers' purchases. */
export interface PurchaseRecords {
  config: PurchaseConfig;
  contracts: Contract[];
}

export const seedPurchases = (): PurchaseRecords => ({
  config: seedPurchaseConfig(),
  contracts: seedContracts(),
});
