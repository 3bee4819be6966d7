/*
 * Turns the extras of a notice into the parameters of the finance screens, calling missing with
 * the name of whatever can't be read.
 */
import { type Extra, missing, type Notices, numberIn, recordIn } from 'app/router/noticeParams';
import type { CostApplication } from './cost/costService';
import type { DebtCheck, DebtCheckLog } from './reconciliation/debtCheckService';
import type { FinanceRoutes } from './routes';

/**
 * Shared by two screens. A record counts only if it has an id, a company and a creation time.
 */
function statement({ detail }: Extra) {
  const check = recordIn<DebtCheck>(detail);
  return { detail: check?.id && check.companyId && check.createdAt ? check : missing('对帐单') };
}

export const financeNotices: Notices<FinanceRoutes> = {
  // A record without an id is treated like none.
  DealerCostDetail({ detail }) {
    const application = recordIn<CostApplication>(detail);
    return { detail: application?.id ? application : missing('申请') };
  },
  DealerCostSearch: ({ id, type }) => ({
    id: numberIn(id) ?? missing('户头'),
    type: numberIn(type) ?? missing('申请'),
  }),
  DealerReconciliationDetail: statement,
  DealerReconciliationCreate: statement,
  DealerReconciliationLogDetail: ({ log }) => ({
    log: recordIn<DebtCheckLog>(log, { extra_json: {} }) ?? missing('对帐历史'),
  }),
};
