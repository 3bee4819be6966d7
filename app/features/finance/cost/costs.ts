import { defineList } from 'app/components/lists/defineList';
import { codeTable } from 'app/components/record/codes';
import { companyDetail } from 'app/features/home/companyDetail';
import { withEffects } from 'app/state/model';
import { isSameApplication } from './application';
import { DISCOUNT, OFFSET, REVERSAL } from './caseFile';
import {
  applyForCost,
  type CostApplication,
  type CostQuery,
  type CostRequest,
  getCaseFiles,
  getCostAccounts,
  getCostLines,
  getCostList,
} from './costService';

export const costTypes = [
  { value: OFFSET, text: '费用抵消' },
  { value: DISCOUNT, text: '票折申请' },
  { value: REVERSAL, text: '冲红金额' },
];

export const costType = codeTable(Object.fromEntries(costTypes.map((type) => [type.value, type])));

/** The accounts as the options of a wheel. */
const accountOptions = async () =>
  ((await getCostAccounts()) ?? []).map((account) => ({
    ...account,
    value: String(account.id),
    label: account.companyName,
  }));

export type AccountOption = Awaited<ReturnType<typeof accountOptions>>[number];

/** The account that was entered. */
export const openAccountId = () => companyDetail.getState().detail.dealerId;

/** What the dealer applied for against its closed case files. */
export const dealerCost = withEffects(
  defineList<CostApplication, CostQuery>({
    namespace: 'dealerCost',
    pageSize: 6,
    fetch: async (query) => (query.companyId ? getCostList(query) : []),
    always: () => ({ companyId: openAccountId() ?? '' }),
    tabs: [{ text: '全部' }, ...costTypes.map(({ value, text }) => ({ text, query: { type: value } }))],
    filters: [
      { kind: 'text', key: 'code', label: '编号', placeholder: '请输入费用兑现的编号' },
      {
        kind: 'choice',
        key: 'companyId',
        label: '经销商',
        placeholder: '选择对应的经销商',
        options: accountOptions,
        otherwise: openAccountId,
      },
      { kind: 'range', keys: ['createDateStart', 'createDateEnd'], label: '创建时间' },
    ],
  }),
  {
    getCompanyList: accountOptions,
    getDetail: async (id?: number) => (await getCostLines(id)) ?? [],
    getCaseFileList: async ({ id, endDate }: { id: number; endDate: string }) =>
      (await getCaseFiles(id, endDate)) ?? [],
    create: applyForCost,
    /** The id that an application got, if it arrived. */
    async find(request: CostRequest) {
      const { companyId, type } = request;
      const { data } = await getCostList({ companyId, type, pageNo: 1, pageSize: 6 });
      for (const { id, total } of data ?? []) {
        if (total === request.total && isSameApplication(request, (await getCostLines(id)) ?? [])) return id;
      }
      return undefined;
    },
  },
);
