import type { CaseFile, CostItem } from './costService';

/** What a case file's costs are made of, in the order in which they are shown. */
export const costItems: Record<CostItem, string> = {
  costKa: 'KA费用: ',
  costCx: '促销返利: ',
  costGg: '广告费用: ',
  costAz: '安装费用: ',
  costWx: '维修费用: ',
  costQt: '其他费用: ',
  costSqpz: '经销商申请费用: ',
  costPz: '已核票折: ',
  costWpz: '票折余额: ',
  costCh: '冲红金额: ',
  costYch: '已冲红金额: ',
  costChye: '冲红余额: ',
  costMk: '免扣金额: ',
  costKhk: '扣货款金额: ',
  costHx: '发票核销: ',
  costTax: '税金金额: ',
  costTaxkc: '税金扣差: ',
};

/** The application types. */
export const OFFSET = 1;
export const DISCOUNT = 2;
export const REVERSAL = 3;

/** An invoice discount can't pay for these. */
export const hasServiceFees = ({ costAz, costWx, costQt }: CaseFile) =>
  [costAz, costWx, costQt].some((cost) => cost !== 0);

/** Whether an application of the type may draw on the file. */
export const isUsable = (type: number, file: CaseFile) =>
  type === OFFSET || (file.sum > 0 && !(type === DISCOUNT && hasServiceFees(file)));
