import { decimal, sum } from 'framework/core/decimal';
import type { UploadedPhoto } from 'framework/core/upload';
import { DISCOUNT, hasServiceFees, OFFSET, REVERSAL } from './caseFile';
import type { CaseFile, CostAccount, CostLine, CostRequest } from './costService';

/** A case file of an application. */
export interface ChosenFile extends CaseFile {
  /** How much of the balance is applied for, without its sign, as it was typed. */
  amount?: string;
}

/** What the application's form holds. */
export interface CostDraft {
  account?: CostAccount;
  type?: number;
  files: readonly ChosenFile[];
  photos: UploadedPhoto[];
}

/** Whether it is the size of an amount, or the beginning of one. */
export const isAmount = (text: string) => /^\d*\.?\d*$/.test(text);

/** What is applied for on a file, with the sign of its balance. */
const appliedOf = ({ sum: balance, amount }: ChosenFile) => decimal(amount).times(Math.sign(balance));

export const restOf = (file: ChosenFile) => decimal(file.sum).minus(appliedOf(file));

export const totalOf = (files: readonly ChosenFile[]) => sum(files.map(appliedOf));

/** Why the application can't be sent. */
export function refusalOf({ account, type, files }: CostDraft, reason: string): string | undefined {
  const isBelowZero = files.some((file) => file.sum < 0);
  if (!account) return '请选择对应的经销商';
  if (!type) return '请选择核销类型';
  if (!files.length) return '请添加结案文件';
  if (files.some((file) => appliedOf(file).eq(0))) return '申请费用不能为空';
  if (!reason) return '申请理由不能为空';
  if (type === OFFSET && !totalOf(files).eq(0)) return '费用抵消申请金额合计要为0';
  if (type === DISCOUNT && isBelowZero) return '票折申请不能使用带有负值的结案文件';
  if (type === DISCOUNT && files.some(hasServiceFees)) return '安装费/维修费/其他费用/不能用来票折申请';
  if (type === REVERSAL && isBelowZero) return '冲红金额不能使用带有负值的结案文件';
  return undefined;
}

/** The application as it is sent, of a draft that isn't refused. */
export function requestOf({ account, type = 0, files, photos }: CostDraft, remark: string): CostRequest {
  const items = files.map((file) => {
    const apply = appliedOf(file).toNumber();
    return {
      apply,
      balance: file.sum,
      offsetBalance: restOf(file).toNumber(),
      remark,
      fileRemark: file.remark,
      type,
      feeType: type,
      order: file.order,
      fileCode: file.order,
      inOrderCode: file.order,
      costDx: type === OFFSET ? apply : 0,
      costSqpz: type === DISCOUNT ? apply : 0,
      costCh: type === REVERSAL ? apply : 0,
      costTax: file.costTax,
      costYch: file.costYch,
      companyCode: file.companyCode,
      companyName: file.name,
      outOrderCode: '',
    };
  });
  return {
    appendix: JSON.stringify(photos),
    companyId: account?.id ?? 0,
    items,
    type,
    remark,
    total: totalOf(files).toNumber(),
  };
}

/** Whether these are the lines of the application. No other one found the same balances. */
export const isSameApplication = ({ items }: CostRequest, lines: readonly CostLine[]) =>
  lines.length === items.length &&
  items.every(({ fileCode, balance, apply }) =>
    lines.some((line) => line.fileCode === fileCode && line.balance === balance && line.apply === apply),
  );
