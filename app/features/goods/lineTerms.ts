import { decimal } from 'framework/core/decimal';
import type { GoodsRow, RetailOrderLine } from './goodsTypes';
import { lineTotal } from './orderLines';

/** What the line editor lets the user type. */
export interface LineDraft {
  quantity: number;
  retailPrice: string;
  discount: string;
  posOrderSerial: string;
  outOrderSerial: string;
  verificationCode: string;
}

/** What it opens on: goods of a picker, a line, or a combo that is priced like one. */
export type EditedItem = Partial<RetailOrderLine> & Pick<GoodsRow, 'name'>;

/** What it settles of a line. */
export type LineTerms = LineDraft & { totalPrice: string };

const HIGHEST_PRICE = 100_000;

export const draftOf = (item: EditedItem): LineDraft => ({
  quantity: item.quantity || 1,
  retailPrice: Number(item.retailPrice) ? String(item.retailPrice) : '',
  discount: String(item.discount || 0),
  posOrderSerial: item.posOrderSerial ?? '',
  outOrderSerial: item.outOrderSerial ?? '',
  verificationCode: item.verificationCode ?? '',
});

export const termsOf = (draft: LineDraft): LineTerms => {
  const terms = { ...draft, discount: draft.discount || '0' };
  return { ...terms, totalPrice: lineTotal(terms) };
};

export interface LineProblem {
  field: keyof LineDraft;
  text: string;
}

/** The first thing that keeps the line from being taken over, as the user is told. */
export function lineProblem(draft: LineDraft, item: EditedItem, fromGift = false): LineProblem | undefined {
  const price = decimal(draft.retailPrice);
  const problems: [fails: boolean, field: keyof LineDraft, text: string][] = [
    [!fromGift && price.eq(0), 'retailPrice', '请输入商品金额'],
    [price.gt(HIGHEST_PRICE), 'retailPrice', '商品单价不能超过10万元'],
    [!/^(\d+\.?\d{0,2})?$/.test(draft.discount), 'discount', '请输入正确的优惠金额'],
    [decimal(draft.discount).gt(price), 'discount', '优惠金额不能大于商品价格'],
    [!isSerial(draft.posOrderSerial), 'posOrderSerial', 'POS订单号格式为20位以内字母数字组合'],
    [!isSerial(draft.outOrderSerial), 'outOrderSerial', '销售订单号格式为20位以内字母数字组合'],
    [
      !fromGift && item.executeFlag === 1 && isOutOfBand(draft, item),
      'retailPrice',
      `后台强制执行定价规则，商品的单价不能超出(${bandOf(item)})范围`,
    ],
  ];
  const [, field, text] = problems.find(([fails]) => fails) ?? [];
  return field && text ? { field, text } : undefined;
}

/** What the user should know of a line that is taken over all the same. */
export const lineWarning = (draft: LineDraft, item: EditedItem, fromGift = false): string | undefined =>
  !fromGift && isOutOfBand(draft, item)
    ? `商品的单价已超出后台的定价范围(${bandOf(item)}),请确认操作的可行性`
    : undefined;

const isSerial = (text: string) => /^[a-z\d]{0,20}$/i.test(text);
const bandOf = ({ priceDown, priceUp }: EditedItem) => `${priceDown ?? ''} ~ ${priceUp ?? ''}`;

/** A bound that is missing is never crossed. */
const isOutOfBand = ({ retailPrice }: LineDraft, { priceDown, priceUp }: EditedItem) =>
  Number(retailPrice) > Number(priceUp ?? Number.NaN) ||
  Number(retailPrice) < Number(priceDown ?? Number.NaN);
