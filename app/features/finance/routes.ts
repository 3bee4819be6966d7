/*
 * Ties the name of each finance screen to its parameters and to the module that holds it. Both the
 * router's route types and the loader table are derived from the one interface, so a screen added
 * there needs a loader here to compile.
 */
import type { Screens } from 'app/router/screen';
import type { ChosenFile } from './cost/application';
import type { CostApplication } from './cost/costService';
import type { DebtCheck, DebtCheckLog } from './reconciliation/debtCheckService';

/**
 * `undefined` stands for a screen without parameters.
 */
export interface FinanceRoutes {
  DealerCostList: undefined;
  DealerCostDetail: { detail: CostApplication };
  DealerCostCreate: undefined;
  /** Of a dealer account, for a type of application. The files chosen before come back with those added. */
  DealerCostSearch: {
    id: number;
    type: number;
    chosen?: readonly ChosenFile[];
    callBack?: (files: readonly ChosenFile[]) => void;
  };
  DealerReconciliation: undefined;
  DealerReconciliationDetail: { detail: DebtCheck };
  DealerReconciliationCreate: { detail: DebtCheck };
  DealerReconciliationLogDetail: { log: DebtCheckLog };
}

/**
 * Merges these routes into the router's own interface, so the body stays empty.
 */
declare module 'app/router/routes' {
  interface Routes extends FinanceRoutes {}
}

/**
 * Each entry is a function, so a screen's module is imported only when its loader is called.
 */
export const financeScreens: Screens<FinanceRoutes> = {
  DealerCostList: () => import('./screens/DealerCostList'),
  DealerCostDetail: () => import('./screens/DealerCostDetail'),
  DealerCostCreate: () => import('./screens/DealerCostCreate'),
  DealerCostSearch: () => import('./screens/DealerCostSearch'),
  DealerReconciliation: () => import('./screens/DealerReconciliation'),
  DealerReconciliationDetail: () => import('./screens/DealerReconciliationDetail'),
  DealerReconciliationCreate: () => import('./screens/DealerReconciliationCreate'),
  DealerReconciliationLogDetail: () => import('./screens/DealerReconciliationLogDetail'),
};
