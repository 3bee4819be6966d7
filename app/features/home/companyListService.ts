import { agent } from 'framework/core/agent';
import { resultIfAny } from 'framework/core/request';

/** The year's task of a product group and what has been invoiced of it, in yuan. */
interface TaskProgress {
  productGroupId: number;
  productGroupName: string;
  contractPrice: number;
  invoicePrice: number;
}

/** A dealer account as it is listed, and as the one that was opened. */
export interface CompanyDetail {
  dealerId: number;
  dealerName: string;
  /** The company to make current when the account is opened. */
  touchCompanyId?: number;
  tenantId?: number;
  effectYear?: number;
  productTeamTaskProgressVos?: readonly TaskProgress[] | null;
  /** The dealer's code in the back office; without it nothing can be ordered. */
  outId?: string;
  /** A value of the dictionary "DEALER_COOP_TYPE"; 3 is supplied by the factory directly. */
  coopType?: string;
}

/** Without a result there are no accounts in the reply. */
export async function getCompanyList() {
  const rows = await resultIfAny<CompanyDetail[]>(agent.get('/api/lumetra/mobile/dealer/taskProgress'));
  return Array.isArray(rows) ? rows : [];
}
