import { agent } from 'framework/core/agent';
import type { Moment } from 'framework/core/day';
import { bodyOf, listed, type Page, type PageQuery, Refusal, resultOf } from 'framework/core/request';

const FINANCE = '/api/admin/mobile';

export type CostItem =
  | 'costKa'
  | 'costCx'
  | 'costGg'
  | 'costAz'
  | 'costWx'
  | 'costQt'
  | 'costSqpz'
  | 'costPz'
  | 'costWpz'
  | 'costCh'
  | 'costYch'
  | 'costChye'
  | 'costMk'
  | 'costKhk'
  | 'costHx'
  | 'costTax'
  | 'costTaxkc';

/** An internal order whose costs were settled, with the balance that the dealer may draw on. */
export interface CaseFile extends Partial<Record<CostItem, number | null>> {
  /** The number of the internal order. A list holds each once. */
  order: string;
  orderType?: string;
  outOrder?: string;
  remark?: string;
  endat?: Moment;
  /** The customer. */
  name?: string;
  companyCode?: string;
  /** The closing balance. */
  sum: number;
}

export interface CostApplication {
  id: number;
  code?: string;
  type: number | string;
  companyName?: string;
  remark?: string;
  total: number;
  updatedAt?: Moment;
  /** JSON text: the photos. */
  appendix?: string | null;
}

export interface CostQuery {
  companyId: number | string;
  type?: number;
  code?: string;
  createDateStart?: string;
  createDateEnd?: string;
}

/** What an application took of one case file. */
export interface CostLine {
  id: number;
  fileCode?: string;
  fileRemark?: string;
  companyCode?: string;
  /** Before the application. */
  balance: number;
  apply: number;
  /** After it. */
  offsetBalance: number;
}

interface CostItemSent {
  apply: number;
  balance: number;
  offsetBalance: number;
  remark: string;
  fileRemark?: string;
  type: number;
  feeType: number;
  order: string;
  fileCode: string;
  inOrderCode: string;
  /** The amount again, under the name of the application's type. */
  costDx: number;
  costSqpz: number;
  costCh: number;
  costTax?: number | null;
  costYch?: number | null;
  companyCode?: string;
  companyName?: string;
  outOrderCode: string;
}

export interface CostRequest {
  appendix: string;
  companyId: number;
  items: CostItemSent[];
  type: number;
  remark: string;
  total: number;
}

export interface CostAccount {
  id: number;
  companyName: string;
}

/** The user's accounts that can apply. */
export const getCostAccounts = async () =>
  (await bodyOf<CostAccount[] | null>(agent.get('/api/dealer_admin/account/list'))) ?? [];

export const getCostList = (query: CostQuery & PageQuery) =>
  listed(resultOf<Page<CostApplication> | null>(agent.get(`${FINANCE}/writeOff/paging`).query(query)));

export const getCostLines = async (writeOffId: number) =>
  (await resultOf<CostLine[] | null>(agent.get(`${FINANCE}/writeOff/detail`).query({ writeOffId }))) ?? [];

/** The case files of an account that were closed by the day. */
export async function getCaseFiles({ id: companyIds, endDate }: { id: number; endDate: string }) {
  const files = resultOf<(Omit<CaseFile, 'order'> & Partial<CaseFile>)[] | null>(
    agent.get(`${FINANCE}/accountCheck/get/fee`).query({ companyIds, endDate }),
  );
  const { data } = await listed(files.then((data) => ({ data })));
  return data.map((file): CaseFile => ({ ...file, order: file.order ?? '' }));
}

/** Yields what the user is told. */
export async function applyForCost(request: CostRequest): Promise<string> {
  const reply = await resultOf<{ success: boolean; msg?: string } | null>(
    agent.post(`${FINANCE}/accountCheck/get/offSet`).send(request),
  );
  if (reply?.success !== true) throw new Refusal(reply?.msg || '申请失败，请稍后重试');
  return reply.msg || '申请成功';
}
