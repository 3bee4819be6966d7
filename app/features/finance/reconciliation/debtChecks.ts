import { codeTable } from 'app/components/record/codes';
import { getMap, getSource } from 'app/features/config/dictService';
import { companyDetail } from 'app/features/home/companyDetail';
import { dispatch, withEffects } from 'app/state/model';
import { definePagedModel } from 'app/state/pagedModel';
import type { PageQuery } from 'framework/core/request';
import { theme } from 'framework/ui-kit/theme';
import {
  confirmDebtCheck,
  type DebtCheck,
  type DebtCheckQuery,
  getDebtCheck,
  getDebtCheckLog,
  getDebtChecks,
  getFigures,
  type StatementFigures,
} from './debtCheckService';
import { endDateOf, loansOf } from './statement';

export const TO_CONFIRM = 1;
export const CONFIRMED = 2;
export const DISPUTED = 3;
export const CORRECTED = 4;

export const debtCheckStatus = codeTable({
  [TO_CONFIRM]: { text: '未对帐', color: theme.gray },
  [CONFIRMED]: { text: '已对帐', color: theme.green },
  [DISPUTED]: { text: '对帐有误', color: theme.red },
  [CORRECTED]: { text: '财务已核对更新', color: theme.blue },
});

/** A month with its figures. */
export interface YearRow extends DebtCheck {
  detail: StatementFigures;
}

/** A year has fewer months than this. */
const ALL = 100;

const figuresOf = ({ id, companyId, createdAt }: DebtCheck) =>
  getFigures({ companyId, debtCheckId: id, endDate: endDateOf(createdAt) });

async function yearRows(query: DebtCheckQuery & PageQuery): Promise<YearRow[]> {
  const checks = await getDebtChecks(query);
  return Promise.all(checks.map(async (check) => ({ ...check, detail: await figuresOf(check) })));
}

const pages = definePagedModel<YearRow, DebtCheckQuery>(
  'dealerReconciliation',
  ALL,
  yearRows,
  ({ id }) => id,
);

/** What the open account settles with the brand, month by month. */
export const dealerReconciliation = withEffects(pages, {
  /** The year's statements, which are drawn up from February to the next January. */
  loadYear: (year: number) =>
    dispatch(
      pages.load({
        startAt: `${year}-02-01`,
        endAt: `${year + 1}-01-31`,
        companyId: companyDetail.getState().detail.dealerId ?? '',
      }),
    ),
  /** The figures of a month, and its loans under their names. */
  async getDetail(check: DebtCheck) {
    const figures = await figuresOf(check);
    const names = figures.dealerFeeInfoDetailList?.length
      ? getMap(await getSource(['BANK_DEBT_ITEM']), 'BANK_DEBT_ITEM')
      : {};
    return { figures, loans: loansOf(figures, names) };
  },
  getItemStatus: async (id: number) => (await getDebtCheck(id))?.status,
  getLogList: getDebtCheckLog,
  create: confirmDebtCheck,
});
