import { clockAt } from 'framework/core/day';
import { type Amount, sum } from 'framework/core/decimal';
import { isEmpty } from 'framework/core/isEmpty';
import { phrase } from 'framework/core/phrase';
import type { Amounts, DebtCheckLog, Loans, StatementFigures, Verdicts } from './debtCheckService';

/** The tables, by what the dealer's verdict on them is called. */
export type TableName = 'payable' | 'deposit' | 'writeOff';

export interface StatementTable {
  name: TableName;
  title: string;
  rows: readonly { title: string; value?: Amount }[];
}

/** The loans under the names of what they are for. Of two with one bank the later counts. */
export function loansOf(
  { dealerFeeInfoDetailList: lines, extraJson }: StatementFigures,
  names: Record<string, string>,
): Loans {
  if (!lines?.length) return extraJson ?? {};
  const loans = new Map<string, Record<string, number>>();
  for (const { loanItem, bank, debt } of lines) {
    const item = names[loanItem] ?? phrase`${loanItem}`;
    loans.set(item, { ...loans.get(item), [phrase`${bank}`]: debt });
  }
  return Object.fromEntries(loans);
}

/** A confirmation goes by the fees alone: an empty list of them is no loan, whatever stands in its place. */
export const loansToConfirm = ({ dealerFeeInfoDetailList: lines }: StatementFigures, loans: Loans): Loans =>
  lines?.length === 0 ? {} : loans;

/** The three tables of a month. */
function statementTables(amounts: Amounts, loans: Loans): StatementTable[] {
  const { depositRisk, depositEmpower, depositSalesman, depositFairfax } = amounts;
  const deposits = [depositRisk, depositEmpower, depositSalesman, depositFairfax];
  return [
    {
      name: 'payable',
      title: '应收贷款',
      rows: [
        { title: '应付货款', value: amounts.payable },
        { title: '-应付柯洛货款', value: amounts.payableKorlo },
        ...Object.entries(loans).flatMap(([item, banks]) => [
          { title: `-应还${item}`, value: sum(Object.values(banks)).toFixed() },
          ...Object.entries(banks).map(([bank, debt]) => ({ title: `--${bank}`, value: debt })),
        ]),
      ],
    },
    {
      name: 'deposit',
      title: '保证金',
      rows: [
        { title: '保证金', value: sum(deposits).toFixed() },
        { title: '-提货风险金', value: depositRisk ?? 0 },
        { title: '-授权牌保证金', value: depositEmpower ?? 0 },
        { title: '-导购员押金', value: depositSalesman ?? 0 },
        { title: '-暂扣冲货违约金/售后款项支付', value: depositFairfax ?? 0 },
      ],
    },
    {
      name: 'writeOff',
      title: '应返还费用',
      rows: [{ title: '待核销费用(L)', value: amounts.renovationAmount ?? 0 }],
    },
  ];
}

/** The tables of a month as it stands: none without figures. Of those an amount that is missing is 0. */
export const currentTables = (figures: StatementFigures, loans: Loans) =>
  isEmpty(figures)
    ? []
    : statementTables(
        { ...figures, payable: figures.payable ?? 0, payableKorlo: figures.payableKorlo ?? 0 },
        loans,
      );

/** The tables of a month as it was confirmed. */
export const confirmedTables = (log: DebtCheckLog) => statementTables(log, log.extra_json ?? {});

export const verdictOn = (name: TableName, verdicts: Verdicts) => ({
  isRight: verdicts[`${name}Status`] === 1,
  remark: verdicts[`${name}Remark`] ?? '',
});

/** "YYYY-MM" of "YYYYMM" */
export const monthOf = (checkMonth?: string | number | null) =>
  String(checkMonth ?? '').replace(/^(.{4})(..).*/, '$1-$2');

/** The last day of a "YYYYMM". */
export const lastDayOf = (checkMonth?: string) =>
  checkMonth
    ? clockAt(`${monthOf(checkMonth)}-01`)
        .endOf('month')
        .format('YYYY-MM-DD')
    : '';

/** The last day before the month in which a statement was drawn up. */
export const endDateOf = (createdAt: number | string) =>
  clockAt(createdAt).startOf('month').subtract(1, 'day').format('YYYY-MM-DD');
