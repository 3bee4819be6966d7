/*
 * Lets a dealer claim back costs that it bore for case files. The client reads an account's files
 * with their balances, then posts an application that repeats each balance; `apply` checks it
 * against the stored files, puts it on top of the list and books its amounts on the files, so that
 * the next reading shows the new balances. Files and applications are shared through the state's
 * finance records, while a balance is not stored on a file but worked out by `balanceOf`. The
 * routes go through `accountWith` or `accountsWith`, which hold users to the accounts where they
 * have the right.
 */
import type {
  CaseFile,
  CostApplication,
  CostItem,
  CostLine,
  CostRequest,
} from 'app/features/finance/cost/costService';
import dayjs from 'dayjs';
import { decimal, sum } from 'framework/core/decimal';
import { type Api, data, ok, refused } from '../api';
import { now } from '../clock';
import { isOneOf, isWithin, uncountedPage } from '../rows';
import type { State } from '../state';
import { accountsWith, accountWith } from './account';

const RIGHT = 'writeoff-list';

export interface StoredFile extends Omit<CaseFile, 'sum'> {
  companyId: number;
  /** "YYYY-MM-DD" */
  endat: string;
}

interface StoredApplication extends CostApplication {
  companyId: number;
  lines: CostLine[];
}

export interface CostRecords {
  files: StoredFile[];
  /** The latest first. */
  applications: StoredApplication[];
}

const spent: CostItem[] = ['costKa', 'costCx', 'costGg', 'costAz', 'costWx', 'costQt'];
const settled: CostItem[] = ['costPz', 'costYch', 'costKhk', 'costTax'];
/** Where an application of each type is booked. */
const bookedAs: Record<number, CostItem> = { 1: 'costKhk', 2: 'costPz', 3: 'costYch' };

/**
 * What was spent less what was settled, an absent item counting as 0: costKa 500 and costPz 120
 * leave 380.
 */
export function balanceOf(file: Pick<StoredFile, CostItem>): number {
  const total = (items: CostItem[]) => sum(items.map((item) => file[item] ?? 0));
  return total(spent).minus(total(settled)).toNumber();
}

/** Takes an application, and what it draws from its case files. Yields why not, else nothing. */
export function apply(records: CostRecords, companyName: string, request: CostRequest): string | undefined {
  const { companyId, type, items = [], remark, appendix, total } = request;
  // The company is part of the search, so the code of another company's file counts as not found.
  const found = items.map((item) => ({
    item,
    file: records.files.find((file) => file.companyId === companyId && file.order === item.fileCode),
  }));
  // All checks come before the first change, so a refused request leaves the records as they were.
  if (!bookedAs[type] || !items.length || !remark) return '申请信息不完整';
  // Summed as decimals, 0.1 and 0.2 equal a total of 0.3; plain numbers would miss it.
  if (!sum(items.map((item) => item.apply)).eq(total)) return '申请总费用与明细不符';
  // Type 1 moves amounts between files, say 100 on one and -100 on another, so its lines have to
  // cancel out.
  if (type === 1 && total !== 0) return '费用抵消申请金额合计要为0';
  for (const { item, file } of found) {
    if (!file) return `没有找到结案文件${item.fileCode}`;
    // The client sends the balance that it saw. If another application was booked in the meantime,
    // the two differ and the user has to choose again.
    if (balanceOf(file) !== item.balance) return `结案文件${file.order}的余额已变化，请重新选择`;
    if (type !== 1 && balanceOf(file) <= 0) return `结案文件${file.order}没有可用余额`;
    if (type === 2 && (file.costAz || file.costWx || file.costQt))
      return `结案文件${file.order}不能用于该申请`;
  }
  // The id counts on from the length of the list, so ids stay distinct only while applications are
  // added and none is taken out. An empty list gives 81001 and a code that ends in 001.
  const id = 81_001 + records.applications.length;
  records.applications.unshift({
    id,
    companyId,
    code: `FY${dayjs(now()).format('YYYYMMDD')}${String(id).slice(-3)}`,
    type,
    companyName,
    remark,
    total,
    appendix,
    updatedAt: now(),
    lines: items.map((item, place) => ({
      id: id * 100 + place,
      fileCode: item.fileCode,
      fileRemark: item.fileRemark,
      companyCode: item.companyCode,
      balance: item.balance,
      apply: item.apply,
      offsetBalance: decimal(item.balance).minus(item.apply).toNumber(),
    })),
  });
  const booked = bookedAs[type];
  // Booking on a settled item lowers the balance: 100 of type 2 on a file with costKa 500 and
  // costPz 120 makes costPz 220, and 380 becomes 280.
  for (const { item, file } of found)
    if (file)
      file[booked] = decimal(file[booked] ?? 0)
        .plus(item.apply)
        .toNumber();
  return undefined;
}

const recordsOf = ({ finance }: State) => finance.costs;

export function addCosts(api: Api) {
  api.get('/api/dealer_admin/account/list', ({ user }) =>
    data(accountsWith(user, RIGHT).map(({ id, companyName }) => ({ id, companyName }))),
  );

  api.get('/api/admin/mobile/writeOff/paging', ({ state, user, query }) => {
    const { id } = accountWith(user, RIGHT, query.companyId);
    const { type, code = '', createDateStart, createDateEnd } = query;
    const rows = recordsOf(state).applications.filter(
      (application) =>
        application.companyId === id &&
        isOneOf(type, application.type) &&
        application.code?.includes(code) &&
        isWithin(application.updatedAt, createDateStart, createDateEnd),
    );
    return ok(uncountedPage(rows, query, ({ lines: _, companyId: __, ...application }) => application));
  });

  api.get('/api/admin/mobile/writeOff/detail', ({ state, user, query }) => {
    // The company is known from the application alone, so that is found first and the right is
    // checked before its lines go out.
    const application = recordsOf(state).applications.find(({ id }) => String(id) === query.writeOffId);
    if (!application) throw refused('没有找到该申请');
    accountWith(user, RIGHT, application.companyId);
    return ok(application.lines);
  });

  api.get('/api/admin/mobile/accountCheck/get/fee', ({ state, user, query }) => {
    const { id } = accountWith(user, RIGHT, query.companyIds);
    // Dates written as YYYY-MM-DD sort as text in the order of time. Without an end date they are
    // compared with an empty text, and no dated file passes.
    return ok(
      recordsOf(state)
        .files.filter(({ companyId, endat }) => companyId === id && endat <= (query.endDate ?? ''))
        .map(({ companyId: _, ...file }) => ({ ...file, sum: balanceOf(file) })),
    );
  });

  api.post<CostRequest>('/api/admin/mobile/accountCheck/get/offSet', ({ state, user, body }) => {
    const { companyName } = accountWith(user, RIGHT, body.companyId);
    const refusal = apply(recordsOf(state), companyName, body);
    // A refusal by `apply` is an ordinary answer with `success` false and the reason in `msg`, not
    // an error that is thrown.
    return ok({ success: !refusal, msg: refusal ?? '申请成功，请等待审核' });
  });
}
