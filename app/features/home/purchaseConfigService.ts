import { agent } from 'framework/core/agent';
import type { PlanDeadline } from 'framework/core/planConfig';
import { bodyOf } from 'framework/core/request';

/** What the current company may plan and buy, and until when. */
export interface PurchaseConfig {
  /** The monthly plan's deadline; empty when there is none. */
  purchasePlanDay: PlanDeadline;
}

export const getPurchaseConfig = () =>
  bodyOf<Partial<PurchaseConfig> | null>(agent.get('/api/admin/config/view_purchase_config'));
