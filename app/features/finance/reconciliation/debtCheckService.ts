import { agent } from 'framework/core/agent';
import type { Moment } from 'framework/core/day';
import { confirmedOf, listed, type Page, type PageQuery, path, resultOf } from 'framework/core/request';

const FINANCE = '/api/admin/mobile';

/** A month that a dealer account settles with the brand. */
export interface DebtCheck {
  id: number;
  companyId: number;
  companyName?: string;
  /** "YYYYMM" */
  checkMonth?: string;
  status: number;
  createdAt: Moment;
  updatedAt?: Moment;
}

export interface DebtCheckQuery {
  companyId: number | string;
  /** Both are days: when the months' statements were drawn up. */
  startAt: string;
  endAt: string;
}

/** Loans by what they are for and by bank. */
export type Loans = Record<string, Record<string, number>>;

/** What a month's tables are made of, in yuan. What is owed to the brand is positive. */
export interface Amounts {
  payable?: number;
  payableKorlo?: number;
  depositRisk?: number;
  depositEmpower?: number;
  depositSalesman?: number;
  depositFairfax?: number;
  renovationAmount?: number;
}

/** What the dealer says about the tables. */
export interface Verdicts {
  /** 1 right, 2 wrong */
  payableStatus?: number;
  payableRemark?: string;
  depositStatus?: number;
  depositRemark?: string;
  writeOffStatus?: number;
  writeOffRemark?: string;
}

export interface StatementFigures extends Amounts, Verdicts {
  deposit?: number;
  writeOff?: number;
  remark?: string;
  /** `loanItem` is a value of the dictionary BANK_DEBT_ITEM. */
  dealerFeeInfoDetailList?: { loanItem: number | string; bank: string; debt: number }[] | null;
  /** Stands in place of the list where there is none. */
  extraJson?: Loans | null;
}

/** A month as the dealer confirmed it once. */
export interface DebtCheckLog extends Amounts, Verdicts {
  companyName?: string;
  checkMonth?: string;
  createdAt?: Moment;
  updatedAt?: Moment;
  status?: number;
  extra_json?: Loans | null;
}

export interface Confirmation
  extends Omit<Amounts, 'renovationAmount'>,
    Required<Verdicts>,
    Pick<StatementFigures, 'deposit' | 'writeOff' | 'remark'>,
    Pick<DebtCheck, 'companyId' | 'companyName' | 'checkMonth'> {
  extraMap: Loans;
  debtCheckId: number;
}

export const getDebtChecks = async (query: DebtCheckQuery & PageQuery) =>
  (await listed(resultOf<Page<DebtCheck> | null>(agent.get(`${FINANCE}/debtCheck/paging`).query(query))))
    .data;

export const getDebtCheck = (id: number) =>
  resultOf<DebtCheck | null>(agent.get(path`/api/admin/mobile/debtCheck/${id}`));

/** Without any members when the month has no figures yet. */
export const getFigures = async (query: { companyId: number; debtCheckId: number; endDate: string }) =>
  (await resultOf<StatementFigures | null>(
    agent.get(`${FINANCE}/accountCheck/get/accountCheck`).query(query),
  )) ?? {};

export const getDebtCheckLog = async (debtCheckId: number) =>
  (await resultOf<DebtCheckLog[] | null>(agent.get(`${FINANCE}/debtCheck/log`).query({ debtCheckId }))) ?? [];

export const confirmDebtCheck = (confirmation: Confirmation) =>
  confirmedOf<unknown>(agent.post(`${FINANCE}/debtCheck/create/detail`).send(confirmation), '提交失败');
