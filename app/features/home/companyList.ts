/*
 * Keeps the dealer accounts of one tenant, together with the id of that tenant. Accounts of the
 * dealer tenant come from the backend with their task figures, those of the kitchen tenant
 * straight from the user's own record. Both end up in the same row shape.
 */
import { user } from 'app/features/user/user';
import type { Company } from 'app/features/user/userService';
import { defineModel, dispatch, withEffects } from 'app/state/model';
import { newest } from 'app/state/newest';
import { isSameId } from 'framework/core/ids';
import { type CompanyDetail, getCompanyList } from './companyListService';
import { funcList } from './funcList';

export const DEALER_TENANT = 23;
export const KITCHEN_TENANT = 24;

interface CompanyListState {
  tenantId: number;
  list: readonly CompanyDetail[];
}

const initial: CompanyListState = { tenantId: DEALER_TENANT, list: [] };

const base = defineModel('companyList', initial, {
  setList: (_state, accounts: CompanyListState) => accounts,
});

const companiesOf = (tenantId: number) =>
  (user.getState().baseInfo.companyList ?? []).filter((company) => isSameId(company.tenantId, tenantId));

/**
 * Gives a company from the user's record the shape of a listed account. It has no task figures,
 * hence the empty array.
 */
const asRow = (company: Company): CompanyDetail => ({
  ...company,
  dealerId: company.id,
  dealerName: company.companyName,
  touchCompanyId: company.id,
  productTeamTaskProgressVos: [],
});

async function dealerRows() {
  const own = companiesOf(DEALER_TENANT);
  // The task figures come while one of the tenant's companies is current.
  const current = user.getState().baseInfo.currentCompany?.id;
  // The switch must be done before the rows are asked for. With own companies 5 and 8 and company
  // 12 current, it changes to 5; with 8 current, or no own company, nothing changes.
  if (own[0] && !own.some(({ id }) => isSameId(id, current)))
    await dispatch(funcList.changeCompany(own[0].id));
  const rows = await getCompanyList();
  return rows.length
    ? rows.map((row) => ({ ...row, tenantId: row.tenantId ?? DEALER_TENANT }))
    : own.map(asRow);
}

/** The dealer accounts of one tenant that the user may open. */
export const companyList = withEffects(base, {
  getCompanyList2: newest(
    async (tenantId: number = DEALER_TENANT) => {
      if (isSameId(tenantId, KITCHEN_TENANT)) return companiesOf(tenantId).map(asRow);
      // A tenant other than these two gets an empty list.
      return isSameId(tenantId, DEALER_TENANT) ? dealerRows() : [];
    },
    (list, tenantId = DEALER_TENANT) => dispatch(base.setList({ tenantId, list })),
  ),
});
