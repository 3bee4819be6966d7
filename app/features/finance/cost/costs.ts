/*
 * Defines the list of cost applications and the effects around it. The account from companyDetail
 * is the default for the query, and the tabs narrow it by application type. The same model carries
 * the effects for case files, for sending an application and for finding the latest ones, which
 * the form uses to recognise one it already sent.
 */
import { defineList } from 'app/components/lists/defineList';
import { codeTable } from 'app/components/record/codes';
import { companyDetail } from 'app/features/home/companyDetail';
import { tileRefusal } from 'app/features/home/tileRefusal';
import { withEffects } from 'app/state/model';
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

/**
 * The form's choice, the list's tabs and the code table are all made from this, so a new type goes
 * in here.
 */
export const costTypes = [
  { value: OFFSET, label: '费用抵消' },
  { value: DISCOUNT, label: '票折申请' },
  { value: REVERSAL, label: '冲红金额' },
];

export const costType = codeTable(
  Object.fromEntries(costTypes.map(({ value, label }) => [value, { text: label }])),
);

/** The accounts as the options of a wheel. */
const accountOptions = async () =>
  (await getCostAccounts()).map((account) => ({
    ...account,
    value: String(account.id),
    label: account.companyName,
  }));

/**
 * Keeps the account's own fields beside value and label: the id stays a number for requests, while
 * value is its text.
 */
export type AccountOption = Awaited<ReturnType<typeof accountOptions>>[number];

/** The account that was entered. */
export const openAccountId = () => companyDetail.getState().detail.dealerId;

/** What the dealer applied for against its closed case files. */
export const dealerCost = withEffects(
  defineList<CostApplication, CostQuery>({
    namespace: 'dealerCost',
    pageSize: 6,
    keyOf: ({ id }) => id,
    // Without an account nothing is requested and the list is empty.
    fetch: async (query) => (query.companyId ? getCostList(query) : []),
    refusal: () => tileRefusal('DealerCostList'),
    // An empty text stands for no account, which fetch above takes as a reason not to ask.
    always: () => ({ companyId: openAccountId() ?? '' }),
    tabs: [
      { text: '全部' },
      ...costTypes.map(({ value, label }) => ({ text: label, query: { type: value } })),
    ],
    filters: [
      { kind: 'text', key: 'code', label: '编号', placeholder: '请输入费用兑现的编号' },
      {
        kind: 'choice',
        key: 'companyId',
        label: '经销商',
        placeholder: '选择对应的经销商',
        options: accountOptions,
        otherwise: openAccountId,
        outlivesReset: true,
      },
      { kind: 'range', keys: ['createDateStart', 'createDateEnd'], label: '创建时间' },
    ],
  }),
  {
    getCompanyList: accountOptions,
    getDetail: getCostLines,
    getCaseFileList: getCaseFiles,
    create: applyForCost,
    /** The latest applications of that type. */
    getLatest: async ({ companyId, type }: Pick<CostRequest, 'companyId' | 'type'>) =>
      (await getCostList({ companyId, type, pageNo: 1, pageSize: 50 })).data,
  },
);
