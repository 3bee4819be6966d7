/*
 * Sets up the paged list of contracts, six to a page with status tabs and four filters, and the
 * effect that loads a single contract. Both get their data from the contract service.
 */
import { defineList } from 'app/components/lists/defineList';
import { withEffects } from 'app/state/model';
import {
  type ContractQuery,
  type ContractRecord,
  getContractDetail,
  getContractList,
} from './contractService';
import { contractStatusTable, statusTabs } from './statusTables';

/** The dealer's contracts with the brand. */
export const contractList = defineList<ContractRecord, ContractQuery>({
  namespace: 'contractList',
  pageSize: 6,
  fetch: getContractList,
  tabs: statusTabs(contractStatusTable),
  filters: [
    { kind: 'text', key: 'contractCode', label: '合同编号', placeholder: '请输入要搜索的合同编号' },
    { kind: 'text', key: 'name', label: '合同名称', placeholder: '请输入要搜索的合同名称' },
    { kind: 'text', key: 'supplierName', label: '经销商', placeholder: '请输入要搜索的经销商名称' },
    { kind: 'year', key: 'effectYear', label: '生效年份', from: 2019 },
  ],
});

/**
 * Inside the arrow function the name means the imported request, not the effect of the same name,
 * so the effect doesn't call itself.
 */
export const contractDetail = withEffects(
  { namespace: 'contractDetail' },
  { getContractDetail: (id: number | string) => getContractDetail(id) },
);
