import { decimal, sum } from 'framework/core/decimal';
import type { UploadedPhoto } from 'framework/core/upload';
import { DISCOUNT, hasServiceFees, OFFSET, REVERSAL } from './caseFile';
import type { CaseFile, CostAccount, CostRequest } from './costService';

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

/** What is applied for on a file, with the sign of its balance. */
const appliedOf = ({ sum: balance, amount }: ChosenFile) => decimal(amount).times(Math.sign(balance));

export const restOf = (file: ChosenFile) => decimal(file.sum).minus(appliedOf(file));

export const totalOf = (files: readonly ChosenFile[]) => sum(files.map(appliedOf));

/** Whether anything is applied for on the file. */
export const isApplied = (file: ChosenFile) => !appliedOf(file).eq(0);

/** What is wrong with the files of an application, each of them aside. */
export function filesProblem({ type, files }: Pick<CostDraft, 'type' | 'files'>) {
  const isBelowZero = files.some((file) => file.sum < 0);
  if (!files.length) return '请添加结案文件';
  if (type === OFFSET && files.every(isApplied) && !totalOf(files).eq(0)) return '费用抵消申请金额合计要为0';
  if (type === DISCOUNT && isBelowZero) return '票折申请不能使用带有负值的结案文件';
  if (type === DISCOUNT && files.some(hasServiceFees)) return '安装费/维修费/其他费用/不能用来票折申请';
  return type === REVERSAL && isBelowZero && '冲红金额不能使用带有负值的结案文件';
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
