import { agent } from 'framework/core/agent';
import type { Moment } from 'framework/core/day';
import type { Amount } from 'framework/core/decimal';
import { withLists } from 'framework/core/lists';
import { bodyOf, listed, type Page, type PageQuery, path, recordOf, resultOf } from 'framework/core/request';

/** A dealer's contract for a year. */
export interface ContractRecord {
  id: number;
  contractCode: string;
  name: string;
  supplierName: string;
  createAt: Moment;
  productGroupNames?: string;
  typeName: string;
  effectYear: number | string;
  /** In units of 10,000 yuan. */
  price?: Amount | null;
  versionNo: number | string;
  status: string;
  /** `monthTaskJson`: the tasks of the months, January first, in units of 10,000 yuan. */
  extendDTOList?: { productGroupId: number; productGroupName: string; monthTaskJson: string }[] | null;
}

export interface ContractQuery {
  status?: string;
  contractCode?: string;
  name?: string;
  supplierName?: string;
  effectYear?: string;
}

export const getContractList = (query: ContractQuery & PageQuery) =>
  listed(bodyOf<Page<ContractRecord>>(agent.get('/api/contract/mobile/dealer/list').query(query)));

export const getContractDetail = async (id: number | string) =>
  withLists(
    await recordOf<ContractRecord>(agent.get(path`/api/contract/mobile/dealer/${id}`)),
    'extendDTOList',
  );

interface PlanMoneyQuery {
  /** "01" to "12" */
  effectMonth: string;
  effectYear: string;
  productGroupId: readonly number[];
  supplierId: number;
}

/** The month's task of product groups by their ids, in units of 10,000 yuan. */
export const getPlanMoney = async (query: PlanMoneyQuery) =>
  (await resultOf<Record<string, Amount> | null>(
    agent.get('/api/contract/korlo/dealer/product/total/money').query(query),
  )) ?? {};
