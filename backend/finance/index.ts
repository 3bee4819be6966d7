import type { Api } from '../api';
import { addCosts, type CostRecords } from './costs';
import { addDebtChecks, type StoredCheck } from './debtChecks';

export interface FinanceRecords {
  costs: CostRecords;
  /** The latest month first. */
  debtChecks: StoredCheck[];
}

/** What a dealer settles with the brand: costs that it gets back, and the month's statements. */
export function addFinance(api: Api) {
  addCosts(api);
  addDebtChecks(api);
}
