/*
 * Keeps the monthly statements that a dealer confirms or disputes. A dealer reads a statement's
 * figures and posts a verdict on each of three parts through `confirm`; if one is disputed,
 * `judgeDebtCheck` brings finance's answer to `correct`, after which the dealer can give its
 * verdicts anew. Both work directly on the stored check, whose status decides which of them may
 * come next. The routes find a check through `ownCheck`, which also makes sure that the user has
 * the right in its account.
 */
import type {
  Confirmation,
  DebtCheck,
  DebtCheckLog,
  StatementFigures,
} from 'app/features/finance/reconciliation/debtCheckService';
import { decimal } from 'framework/core/decimal';
import { type Api, ok, refused } from '../api';
import { now } from '../clock';
import { isWithin, page } from '../rows';
import type { State } from '../state';
import { accountWith } from './account';

const RIGHT = 'debtcheck-manage';
const BASE = '/api/admin/mobile';

/**
 * A check goes from toConfirm to confirmed or disputed, from disputed to corrected, and from
 * corrected to confirmed or disputed again. Nothing here leads out of confirmed.
 */
enum Status {
  toConfirm = 1,
  confirmed,
  disputed,
  corrected,
}

export interface StoredCheck extends DebtCheck {
  figures: StatementFigures;
  /** What the brand's books have too much of; finance takes it out when the dealer says so. */
  mistake: number;
  /** The latest first. */
  log: DebtCheckLog[];
}

/** Takes what the dealer says about a month. */
export function confirm(check: StoredCheck, { extraMap, ...sent }: Omit<Confirmation, 'debtCheckId'>) {
  const { payableStatus, payableRemark, depositStatus, depositRemark, writeOffStatus, writeOffRemark } = sent;
  const verdicts = [payableStatus, depositStatus, writeOffStatus];
  if (check.status === Status.confirmed || check.status === Status.disputed)
    throw refused('该月已对帐，请勿重复提交');
  // 1 means that a part is right and 2 that it is wrong; a missing verdict is refused as well. A
  // single 2 disputes the whole month, so 1, 2, 1 gives disputed.
  if (verdicts.some((verdict) => verdict !== 1 && verdict !== 2)) throw refused('请确认每一项是否有误');
  check.status = verdicts.includes(2) ? Status.disputed : Status.confirmed;
  check.updatedAt = now();
  Object.assign(check.figures, {
    payableStatus,
    payableRemark,
    depositStatus,
    depositRemark,
    writeOffStatus,
    writeOffRemark,
  });
  // Each round of verdicts gets its own entry, while the figures hold only the latest ones.
  check.log.unshift({
    ...sent,
    renovationAmount: check.figures.renovationAmount,
    extra_json: extraMap,
    status: check.status,
    createdAt: now(),
    updatedAt: now(),
  });
}

/** Finance looks into what the dealer found wrong: it corrects the books, or they stand. */
export function correct(check: StoredCheck, passes: boolean, reason?: string) {
  if (check.status !== Status.disputed) throw refused('没有待核对的帐单');
  const { figures } = check;
  // With a payable of 1000 and a mistake of 50, passing leaves 950. The mistake then becomes 0, so
  // a later dispute that passes can't take it out twice. If finance doesn't pass it, both amounts
  // stay, yet the check still becomes corrected.
  if (passes) {
    figures.payable = decimal(figures.payable).minus(check.mistake).toNumber();
    figures.payableKorlo = decimal(figures.payableKorlo).minus(check.mistake).toNumber();
    check.mistake = 0;
  }
  // Without a new reason the earlier remark stays.
  figures.remark = reason ?? figures.remark;
  check.status = Status.corrected;
  check.updatedAt = now();
}

export function judgeDebtCheck({ finance }: State, id: number, passes: boolean, reason?: string) {
  const check = finance.debtChecks.find((one) => one.id === id);
  if (!check) throw refused('没有找到该对帐单');
  correct(check, passes, reason);
}

export function addDebtChecks(api: Api) {
  // The check has to be found first, since it names the company in which the right is needed.
  const ownCheck = ({ state, user }: { state: State; user: State['users'][number] }, asked: unknown) => {
    const check = state.finance.debtChecks.find(({ id }) => String(id) === String(asked));
    if (!check) throw refused('没有找到该对帐单');
    accountWith(user, RIGHT, check.companyId);
    return check;
  };
  // Takes out what the client's type doesn't have, so that `mistake` isn't sent along; figures and
  // log have routes of their own.
  const shown = ({ figures: _, mistake: __, log: ___, ...check }: StoredCheck): DebtCheck => check;

  api.get(`${BASE}/debtCheck/paging`, ({ state, user, query }) => {
    const { id } = accountWith(user, RIGHT, query.companyId);
    const rows = state.finance.debtChecks.filter(
      ({ companyId, createdAt }) => companyId === id && isWithin(createdAt, query.startAt, query.endAt),
    );
    return ok(page(rows, query, shown));
  });
  api.get(`${BASE}/debtCheck/log`, (call) => ok(ownCheck(call, call.query.debtCheckId).log));
  api.get(`${BASE}/debtCheck/:id`, (call) => ok(shown(ownCheck(call, call.params.id))));
  api.get(`${BASE}/accountCheck/get/accountCheck`, (call) =>
    ok(ownCheck(call, call.query.debtCheckId).figures),
  );
  api.post<Confirmation>(`${BASE}/debtCheck/create/detail`, (call) => {
    const { debtCheckId, ...confirmation } = call.body;
    confirm(ownCheck(call, debtCheckId), confirmation);
    return ok(true);
  });
}
