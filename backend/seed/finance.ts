/*
 * Prepares the finance records of two dealer accounts: cost files with the applications made
 * against them, and monthly statements with the dealer's replies. The starting data is built
 * directly, but applications, confirmations and corrections go through the regular finance
 * functions at back-dated moments, so they follow the same rules as real ones. Applications refer
 * to cost files by position in the settlements table, so the order of that table must be kept.
 * Statements are numbered by how many months back they lie, and that number decides amounts,
 * errors and progress.
 */
import type { CostItem, CostRequest } from 'app/features/finance/cost/costService';
import type { Loans, StatementFigures } from 'app/features/finance/reconciliation/debtCheckService';
import dayjs from 'dayjs';
import { decimal, sum } from 'framework/core/decimal';
import { at, now } from '../clock';
import type { FinanceRecords } from '../finance';
import { apply, balanceOf, type CostRecords, type StoredFile } from '../finance/costs';
import { confirm, correct, type StoredCheck } from '../finance/debtChecks';
import { subDealers } from './dealers';
import { dictionaries } from './dictionaries';
import { paper } from './papers';
import { companies } from './people';

/**
 * Just the kinds of cost that occur; negative amounts are refunds that were charged back.
 */
type Costs = Partial<Record<CostItem, number>>;

const promotion = '促销活动单';
const display = '展厅装修单';
const service = '售后服务单';

/** What was settled, when, and what it cost; the dealer's customers take turns. */
const settlements: [companyId: number, daysAgo: number, type: string, what: string, costs: Costs][] = [
  [301, 9, promotion, '双十二以旧换新补贴', { costCx: 12_680.1, costGg: 1200 }],
  [301, 14, promotion, '小区团购物料及人员', { costCx: 3640.2, costQt: 380.5 }],
  [301, 21, promotion, '多扣促销返利冲回', { costCx: -3640.3 }],
  [301, 26, service, '烟机安装费结算', { costAz: 2860, costWx: 415.6 }],
  [301, 33, display, '城西银泰店灯箱广告', { costGg: 8600, costTax: 516 }],
  [301, 41, promotion, '家电卖场堆头费用', { costKa: 6400.75 }],
  [301, 48, promotion, '国庆返利差额冲回', { costCx: -2150.4 }],
  [301, 55, display, '富阳桂花路店门头更换', { costGg: 15_400, costTax: 924, costHx: 15_400 }],
  [301, 67, promotion, '老客户换新券', { costCx: 980.6 }],
  [301, 80, service, '热水器维修配件', { costWx: 1265.3, costQt: 90 }],
  [301, 96, promotion, '九月家装节返利', { costCx: 7320.45, costKa: 1500 }],
  [301, 118, display, '萧山第六空间店展台', { costGg: 22_300, costTax: 1338 }],
  [301, 140, promotion, '已全部兑现的年中返利', { costCx: 5200, costPz: 5200 }],
  [302, 18, promotion, '鄞州万达店开业活动', { costCx: 4300.8, costGg: 950 }],
  [302, 52, promotion, '返利多计冲回', { costCx: -1250.8 }],
];

/**
 * One file for each settlement, in the same order, since applications find them by index.
 */
const caseFiles = (): StoredFile[] =>
  settlements.map(([companyId, daysAgo, orderType, remark, costs], place) => {
    const customers = subDealers.filter(({ dealerId }) => dealerId === companyId);
    // Place 9 of account 301, which has eight customers, gives the second one. An account without
    // customers gives undefined, hence the optional reads below.
    const customer = customers[place % customers.length];
    const day = dayjs(now()).subtract(daysAgo, 'day');
    // The three zeros come before the costs, so they fill only what a settlement leaves out.
    return {
      companyId,
      order: `NB${day.format('YYMMDD')}${String(place + 11).padStart(3, '0')}`,
      orderType,
      outOrder: `WB${day.format('YYMM')}${4100 + place * 37}`,
      remark,
      endat: day.format('YYYY-MM-DD'),
      name: customer?.companyName,
      companyCode: customer?.outId,
      costAz: 0,
      costWx: 0,
      costQt: 0,
      ...costs,
    };
  });

/** By the places of their case files. */
const applications: [
  companyId: number,
  daysAgo: number,
  type: number,
  amounts: [place: number, size: number][],
  remark: string,
][] = [
  [301, 110, 2, [[11, 8000]], '展台费用第一次票折，冲抵七月货款'],
  [301, 88, 2, [[10, 2500.45]], '家装节返利票折'],
  [301, 74, 3, [[9, 265.3]], '维修配件发票冲红'],
  [301, 60, 2, [[11, 6000]], '展台费用第二次票折'],
  [
    301,
    45,
    1,
    [
      [8, 480.6],
      [6, 480.6],
    ],
    '返利差额与换新券相抵',
  ],
  [301, 30, 3, [[7, 4476]], '门头更换发票开错税率，申请冲红'],
  [
    301,
    19,
    2,
    [
      [5, 3200.75],
      [4, 2084],
    ],
    '堆头与灯箱费用票折',
  ],
  [301, 6, 3, [[3, 415.6]], '维修费发票冲红'],
  [302, 12, 2, [[13, 1500]], '开业活动费用票折'],
];

/**
 * Has to run before the application is handed in, since it records the balance as it stood then.
 */
function itemOf(file: StoredFile, type: number, size: number, remark: string): CostRequest['items'][number] {
  const balance = balanceOf(file);
  // Sizes are given without a sign and follow the balance: at -2150.4, a size of 480.6 applies
  // -480.6 and leaves -1669.8. A balance of 0 applies nothing.
  const apply = Math.sign(balance) * size;
  // The amount is repeated in exactly one of the three cost fields, chosen by the type.
  return {
    apply,
    balance,
    offsetBalance: decimal(balance).minus(apply).toNumber(),
    remark,
    fileRemark: file.remark,
    type,
    feeType: type,
    order: file.order,
    fileCode: file.order,
    inOrderCode: file.order,
    costDx: type === 1 ? apply : 0,
    costSqpz: type === 2 ? apply : 0,
    costCh: type === 3 ? apply : 0,
    companyCode: file.companyCode,
    companyName: file.name,
    outOrderCode: '',
  };
}

const receipt = (remark: string) => ({ name: 'dealer-cost_receipt.png', ...paper('费用凭证', remark) });

/**
 * Applications of one account are listed from oldest to newest, so the file used twice gets its
 * 8000 before its 6000.
 */
function seedCosts(): CostRecords {
  const records: CostRecords = { files: caseFiles(), applications: [] };
  for (const [companyId, daysAgo, type, amounts, remark] of applications) {
    const company = companies.find(({ id }) => id === companyId) as (typeof companies)[number];
    const items = amounts.flatMap(([place, size]) => {
      const file = records.files[place];
      // A position without a file is skipped instead of producing an empty item.
      return file ? [itemOf(file, type, size, remark)] : [];
    });
    // Items of opposite sign cancel out in the total: 480.6 and -480.6 make 0. Only applications
    // an even number of days old carry a receipt.
    const request: CostRequest = {
      companyId,
      type,
      remark,
      items,
      total: sum(items.map((item) => item.apply)).toNumber(),
      appendix: JSON.stringify(daysAgo % 2 ? [] : [receipt(remark)]),
    };
    // Ten o'clock plus some minutes, so that times vary: 110 days ago gives 10:50.
    const moment = dayjs(now())
      .subtract(daysAgo, 'day')
      .hour(10)
      .minute(daysAgo % 60);
    const refusal = at(moment.valueOf(), () => apply(records, company.companyName, request));
    // A refusal means that the tables above contradict the rules, so seeding stops and names the
    // application.
    if (refusal) throw new Error(`${remark}: ${refusal}`);
  }
  return records;
}

/**
 * How many statements each account has, counted back from last month.
 */
const MONTHS = 22;
/**
 * All three parts accepted; an objection replaces one of these with 2.
 */
const right = { payableStatus: 1, depositStatus: 1, writeOffStatus: 1 };
const noRemarks = { payableRemark: '', depositRemark: '', writeOffRemark: '' };
/**
 * Groups debts by loan name and then by bank, the form in which a confirmation carries them.
 */
const loansOf = ({ dealerFeeInfoDetailList }: StatementFigures) => {
  const loans: Loans = {};
  for (const { loanItem, bank, debt } of dealerFeeInfoDetailList ?? []) {
    // Dictionary values are strings while loanItem is a number here, hence the conversion.
    const name = dictionaries.BANK_DEBT_ITEM?.find(({ value }) => value === String(loanItem))?.name ?? '';
    // Spreading the earlier entry keeps banks already added: 信用贷款 ends up with two banks. The same
    // bank twice under one loan would keep the later debt.
    loans[name] = { ...loans[name], [bank]: debt };
  }
  return loans;
};

/**
 * Removes the stray digits that multiplying by 0.3 can leave behind.
 */
const cents = (yuan: number) => Math.round(yuan * 100) / 100;

/** A month's books, drawn up on the 2nd of the next one. */
function monthCheck(companyId: number, back: number): StoredCheck {
  const month = dayjs(now()).startOf('month').subtract(back, 'month');
  const size = companyId === 301 ? 1 : 0.3;
  // On the first day of a month the 2nd is still to come, so the time is capped at now.
  const createdAt = Math.min(month.add(1, 'month').date(2).hour(9).minute(20).valueOf(), now());
  // Statements 2, 3, 11 and 20 months back charge 12,600 too much, the sum that the dealer's
  // objection names.
  const mistake = back === 3 || back % 9 === 2 ? 12_600 : 0;
  // The remainder makes the months differ while staying below 90,000: one month back, account 301
  // owes 186,000 + 7919 + 0.37, so 193,919.37.
  const payableKorlo = cents(size * (186_000 + ((back * 7919) % 90_000)) + back * 0.37 + mistake);
  // Every fourth month, beginning with the third one back, has no loans, so the empty list occurs
  // as well.
  const dealerFeeInfoDetailList =
    back % 4 === 3
      ? []
      : [
          { loanItem: 1, bank: '杭城商业银行', debt: 150_000 * size },
          { loanItem: 1, bank: '钱江农商银行', debt: cents(80_000.5 * size) },
          { loanItem: 3, bank: '杭城商业银行', debt: 46_300 * size },
        ];
  const deposits = {
    depositRisk: -50_000 * size,
    depositEmpower: -20_000,
    depositSalesman: -3000,
    depositFairfax: back % 5 ? 0 : 1850.5,
  };
  const renovationAmount = cents(-8600 - back * 412.35);
  // Ids stay unique while there are fewer than 100 months: account 301 five months back is 30105.
  // The totals are summed from the parts listed beside them, so they agree from the start.
  return {
    id: companyId * 100 + back,
    companyId,
    companyName: companies.find(({ id }) => id === companyId)?.companyName,
    checkMonth: month.format('YYYYMM'),
    status: 1,
    createdAt,
    updatedAt: createdAt,
    mistake,
    log: [],
    figures: {
      payable: sum([payableKorlo, ...dealerFeeInfoDetailList.map(({ debt }) => debt)]).toNumber(),
      payableKorlo,
      deposit: sum(Object.values(deposits)).toNumber(),
      ...deposits,
      writeOff: renovationAmount,
      renovationAmount,
      remark: '',
      dealerFeeInfoDetailList,
    },
  };
}

/** The last month waits for the dealer, the one before for finance; what was wrong before has been put right. */
function settledCheck(companyId: number, back: number): StoredCheck {
  const check = monthCheck(companyId, back);
  const { figures, companyName, checkMonth } = check;
  // Replies the given number of days and five hours after the statement was drawn up, with the
  // clock set to that moment.
  const said = (days: number, verdicts: typeof right, remarks = noRemarks) =>
    at(dayjs(check.createdAt).add(days, 'day').add(5, 'hour').valueOf(), () => {
      // The loan list and the renovation amount are taken out of what is sent; the loans travel as
      // extraMap instead.
      const { dealerFeeInfoDetailList: _, renovationAmount: __, ...amounts } = figures;
      confirm(check, {
        ...amounts,
        ...verdicts,
        ...remarks,
        extraMap: loansOf(figures),
        companyId,
        companyName,
        checkMonth,
      });
    });
  // Still untouched, as the dealer has not replied to last month's statement.
  if (back === 1) return check;
  if (check.mistake) {
    said(1, { ...right, payableStatus: 2 }, { ...noRemarks, payableRemark: '退货款12600元没有冲减，请核实' });
    // Stops after the objection, so this one stays open for finance.
    if (back === 2) return check;
    // Falls between the objection after one day and the confirmation after six, the order in which
    // these steps have to happen.
    at(dayjs(check.createdAt).add(4, 'day').valueOf(), () => correct(check, true, '退货款已冲减'));
  }
  // The statement three months back is corrected but not confirmed again, so it shows the state in
  // between; older ones are all accepted.
  if (back > 3) said(6, right);
  return check;
}

/**
 * Counting starts at 1, so the current month has no statement; the two accounts together have 44.
 */
export const seedFinance = (): FinanceRecords => ({
  costs: seedCosts(),
  debtChecks: [301, 302].flatMap((companyId) =>
    Array.from({ length: MONTHS }, (_, place) => settledCheck(companyId, place + 1)),
  ),
});
