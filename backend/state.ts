import type { RetailOrder } from 'app/features/order/orderTypes';
import type { LeadRecord } from './areas/leads';
import type { WholesaleRecord } from './areas/orderRecord';
import type { ChangeRecord } from './areas/orders';
import { type Person, seedUsers } from './areas/users';
import type { WorkOrder } from './areas/workOrders';
import type { FinanceRecords } from './finance';
import type { PurchaseRecords } from './purchase/records';
import { type CampaignRecord, type StoredPassBack, seedCampaigns, seedPassBacks } from './seed/campaigns';
import { type CollectionRecords, seedCollection } from './seed/collection';
import { seedFinance } from './seed/finance';
import { seedLeads } from './seed/leads';
import { type Letter, seedLetters } from './seed/letters';
import { seedOrders } from './seed/orders';
import { type OrganisationRecords, seedOrganisation } from './seed/organisation';
import { seedPurchases } from './seed/purchases';
import type { ResourceBook } from './seed/resourceDetails';
import { seedResources } from './seed/resources';
import { type StoredSample, seedSamples } from './seed/samples';
import { type Store, shops } from './seed/shops';
import { type StoredPlan, seedTargets } from './seed/targets';
import { seedWholesaleOrders } from './seed/wholesaleOrders';

interface Session {
  token: string;
  userId: number;
  /** The code that calls under this login are refused with, after the same user signed in elsewhere. */
  ended?: number;
}

/** Everything the practice backend knows. Each area adds its records. */
export interface State {
  users: Person[];
  sessions: Session[];
  letters: Letter[];
  stores: Store[];
  /** The latest first. */
  orders: RetailOrder[];
  /** What sub-dealers ordered; the latest first. */
  wholesaleOrders: WholesaleRecord[];
  orderChanges: ChangeRecord[];
  workOrders: WorkOrder[];
  leads: LeadRecord[];
  /** By their ids: all their clerks see all their leads. */
  storesThatShareLeads: Set<number>;
  purchase: PurchaseRecords;
  campaigns: CampaignRecord[];
  /** The latest first. */
  passBacks: StoredPassBack[];
  organisation: OrganisationRecords;
  /** How stores show new products; the latest first. */
  samples: StoredSample[];
  resourceBook: ResourceBook;
  /** The latest first. */
  targetPlans: StoredPlan[];
  finance: FinanceRecords;
  collection: CollectionRecords;
  /** Tokens of the captchas that nobody has answered yet. */
  captchas: Set<string>;
  /** Uploaded pictures by file name. */
  photos: Map<string, Buffer>;
  /** Replies of changes by their request id. */
  operations: Map<string, unknown>;
}

function seedSales() {
  const sales = seedOrders(shops());
  return { ...sales, resourceBook: seedResources(sales.orders) };
}

export const seed = (): State => ({
  ...seedSales(),
  wholesaleOrders: seedWholesaleOrders(),
  users: seedUsers(),
  purchase: seedPurchases(),
  campaigns: seedCampaigns(),
  passBacks: seedPassBacks(),
  organisation: seedOrganisation(),
  samples: seedSamples(),
  targetPlans: seedTargets(),
  finance: seedFinance(),
  collection: seedCollection(),
  sessions: [],
  letters: seedLetters(),
  leads: seedLeads(),
  storesThatShareLeads: new Set(),
  captchas: new Set(),
  photos: new Map(),
  operations: new Map(),
});
