/*
 * Defines the list of contracts with its tabs and filters, the loading of a single contract, and
 * how a status looks in both. One table of statuses feeds the tabs as well as the lookup of text
 * and colour, so the two can't drift apart.
 */
import { defineList } from 'app/components/lists/defineList';
import { codeTable, type StatusEntry, statusTabs } from 'app/components/record/codes';
import { withEffects } from 'app/state/model';
import { theme } from 'framework/ui-kit/theme';
import {
  type ContractQuery,
  type ContractRecord,
  getContractDetail,
  getContractList,
} from './contractService';

const statuses: readonly StatusEntry[] = [
  { name: '全部', value: '' },
  { name: '未发布', value: 'drafted', color: '#a52a2a' },
  { name: '未生效', value: 'published', color: theme.blue },
  { name: '生效中', value: 'in_force', color: theme.green },
  { name: '已终止', value: 'agree_stop', color: theme.red },
  { name: '已过期', value: 'overdue', color: theme.gray },
];

/**
 * Turns the entries into an object by code, so that `drafted` leads to the text 未发布 and the colour
 * `#a52a2a`. Two entries with the same code would leave only the later one.
 */
export const contractStatus = codeTable(
  Object.fromEntries(statuses.map(({ name, value, color }) => [value, { text: name, color }])),
);

/** The dealer's contracts with the brand. */
export const contractList = defineList<ContractRecord, ContractQuery>({
  namespace: 'contractList',
  pageSize: 6,
  keyOf: ({ id }) => id,
  fetch: getContractList,
  tabs: statusTabs(statuses),
  resetsTab: true,
  filters: [
    { kind: 'text', key: 'contractCode', label: '合同编号', placeholder: '请输入要搜索的合同编号' },
    { kind: 'text', key: 'name', label: '合同名称', placeholder: '请输入要搜索的合同名称' },
    { kind: 'text', key: 'supplierName', label: '经销商', placeholder: '请输入要搜索的经销商名称' },
    { kind: 'year', key: 'effectYear', label: '生效年份', from: 2019 },
  ],
});

/**
 * The detail screen takes the contract from what this effect returns.
 */
export const contractDetail = withEffects({ namespace: 'contractDetail' }, { getContractDetail });
