/*
 * Answers for dealers' contracts and for the purchase tasks agreed in them. tasksOf adds up the
 * monthly tasks of the contracts that count, and both the money call and teamsUnderContract read
 * its sums, so a contract skipped there opens no product group and adds no money. The list and the
 * detail read the stored contracts directly, whatever their status, and pass them through shown.
 * Nothing here writes to the state.
 */
import type { ContractRecord } from 'app/features/contract/contractService';
import { decimal, sum } from 'framework/core/decimal';
import { accountOf, idsIn, ownOf } from '../account';
import { type Api, ok, refused } from '../api';
import { uncountedPage } from '../rows';
import type { Contract } from '../seed/contracts';
import { productTeams } from '../seed/dealerGoods';
import type { State } from '../state';

const CONTRACTS = '/api/contract/mobile/dealer';
const RIGHT = 'dealer-contract-list';

/** Contracts that were never agreed, or no longer hold, ask for nothing. */
const counts = ({ status }: Contract) => status !== 'drafted' && status !== 'agree_stop';

/** What an account is to buy of each product group in a year, by month and in units of 10,000 yuan. */
export function tasksOf({ contracts }: State['purchase'], companyId: number, year: number) {
  const tasks = new Map<number, number[]>();
  for (const contract of contracts) {
    if (contract.companyId !== companyId || Number(contract.effectYear) !== year || !counts(contract))
      continue;
    for (const { productGroupId, monthTaskJson } of contract.extendDTOList ?? []) {
      const months = JSON.parse(monthTaskJson) as number[];
      // Several contracts may name one product group: [10, 20] and then [5, 0] give [15, 20]. For
      // the first of them known is empty, so its months stand as they are.
      const known = tasks.get(productGroupId) ?? [];
      tasks.set(
        productGroupId,
        months.map((task, month) => sum([task, known[month]]).toNumber()),
      );
    }
  }
  return tasks;
}

/** The product groups that an account may plan in a month ("YYYY-MM") or a year. */
export function teamsUnderContract(records: State['purchase'], companyId: number, period: string) {
  // Only the year counts: "2030-05" and "2030" give the same groups, even where the task of that
  // month is 0.
  const tasks = tasksOf(records, companyId, Number(period.slice(0, 4)));
  return productTeams.filter(({ id }) => tasks.has(id));
}

const shown = ({ companyId: _, ...contract }: Contract): ContractRecord => contract;

export function addContracts(api: Api) {
  api.get(`${CONTRACTS}/list`, ({ state, user, query }) => {
    const company = accountOf({ user }, RIGHT);
    // An empty or absent filter lets any text pass, since a string always includes "".
    const has = (text: string, asked = '') => text.includes(asked.trim());
    const found = state.purchase.contracts.filter(
      (contract) =>
        contract.companyId === company.id &&
        (!query.status || contract.status === query.status) &&
        (!query.effectYear || String(contract.effectYear) === query.effectYear) &&
        has(contract.contractCode, query.contractCode) &&
        has(contract.name, query.name) &&
        has(contract.supplierName, query.supplierName),
    );
    // The rows go out without their tasks by product group; the detail call below still carries
    // them.
    const rows = found.map(shown).map(({ extendDTOList: _, ...row }) => row);
    return uncountedPage(rows, query);
  });

  api.get(`${CONTRACTS}/:id`, ({ state, user, params }) => {
    const company = accountOf({ user }, RIGHT);
    return ok(
      shown(ownOf(state.purchase.contracts, company, ({ id }) => String(id) === params.id, '合同不存在')),
    );
  });

  api.get('/api/contract/korlo/dealer/product/total/money', ({ state, user, query }) => {
    const company = accountOf({ user }, 'dealers-plan-create', query.supplierId);
    const month = Number(query.effectMonth);
    // Put as a negation so that NaN, which a missing month turns into, is refused as well.
    if (!(month >= 1 && month <= 12)) throw refused('计划月份有误');
    const tasks = tasksOf(state.purchase, company.id, Number(query.effectYear));
    const asked = idsIn(query.productGroupId);
    // Each id asked for gets an entry, also one without a contract. Months count from 1 and the
    // task list from 0, so month 3 reads index 2.
    return ok(
      Object.fromEntries(
        asked.map((id) => [
          id,
          decimal(tasks.get(id)?.[month - 1])
            .round(2)
            .toNumber(),
        ]),
      ),
    );
  });
}
