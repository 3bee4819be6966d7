/*
 * Checks the pure rules behind an order's page with small tables of cases: how the parts of a line
 * are folded, when a value counts as changed, which actions an order offers, and who may resubmit
 * a rejected one. The helpers build partial records and cast them, so a case holds just the fields
 * its rule reads.
 */
import { describe, expect, it } from 'vitest';
import type { ApprovalLogEntry, WorkItem } from '../approvalService';
import { orderActions, resubmission } from './orderActions';
import { foldParts, former } from './orderParts';
import type { MergedSkuLine, OrderLinePart, PurchaseOrderRecord } from './purchaseOrderTypes';

/**
 * `more` is spread last, so a case can override the default id and quantity.
 */
const part = (more: Partial<OrderLinePart>): OrderLinePart => ({ id: 1, quantity: 1, ...more });
/**
 * Orders count as taken by the back office unless a case says otherwise, as the one with
 * `synStatus` "02" does.
 */
const order = (status: number, more: Partial<PurchaseOrderRecord> = {}) =>
  ({ status, synStatus: '01', ...more }) as PurchaseOrderRecord;

describe('goods of an order', () => {
  // This part has the later date and the only shipped pieces, while the other is earlier and free.
  // Together they show that the earliest date wins, that a missing count adds nothing (2 in all),
  // and that one free part is enough.
  const planIn = part({ deliveryDate: '2026-03-20', sapPostingyQuantity: 2, sapCodeWithLine: '45001/10' });
  const planOut = part({ deliveryDate: '2026-03-12', free: true, sapCodeWithLine: '45002/20' });
  // Shared by the cases without a second part, where `sapLine` comes from the line and not from
  // the part's joined number.
  const alone = { isMix: false, isFree: false, sapLine: '30' };
  const cases: [string, Partial<MergedSkuLine>, ReturnType<typeof foldParts>][] = [
    [
      'both parts',
      { planIn, planOut },
      { isMix: true, deliveryDate: '2026-03-12', shipped: 2, isFree: true, sapLine: '10 | 20' },
    ],
    ['one part', { planIn, sapLine: '30' }, { ...alone, deliveryDate: '2026-03-20', shipped: 2 }],
    [
      'no plan',
      { deliveryDate: '2026-04-01', sapPostingyQuantity: 5, sapLine: '30' },
      { ...alone, deliveryDate: '2026-04-01', shipped: 5 },
    ],
    [
      'a part that costs, on a line marked free',
      { planIn, free: true, sapPostingyQuantity: 1, sapLine: '30' },
      { ...alone, deliveryDate: '2026-03-20', shipped: 3 },
    ],
  ];
  it.each(cases)('%s', (_name, line, folded) => {
    // In the last case the part's missing `free` outweighs the line's `true`, because the part is
    // asked first, and the pieces add up as 1 + 2 = 3.
    expect(foldParts(line as MergedSkuLine)).toEqual(folded);
  });

  // The first pair guards the old value 0, which must come back as 0 and not as nothing.
  it('a value counts as changed when both are known and differ', () => {
    expect([former(0, 3), former(3, 3), former(null, 3), former(3, null)]).toEqual([
      0,
      undefined,
      undefined,
      undefined,
    ]);
  });
});

describe('what an order offers', () => {
  const at = (workItemName: string) => ({ workItemName }) as WorkItem;
  // Each row holds an order, the actions expected without the need for an SAP number, those
  // expected with it, and the task for the second call. So status 40 without that number offers a
  // change only in the first list.
  const cases: [PurchaseOrderRecord, string[], string[], WorkItem?][] = [
    [order(10), ['edit', 'delete'], ['edit', 'delete']],
    [order(40), ['change'], []],
    [order(50, { sapOrderSerial: '45001' }), ['change'], ['change']],
    [order(40, { synStatus: '02', sapOrderSerial: '45001' }), [], []],
    [order(30), ['cancel'], ['resubmit', 'cancel'], at('创建订单')],
    [order(22), ['cancelChange'], ['resubmitChange', 'cancelChange'], at('发起变更申请')],
    [order(20), [], [], at('创建订单')],
    [order(60, { sapOrderSerial: '45001' }), [], []],
  ];
  it.each(cases)('%o', (held, dealer, kitchen, task) => {
    // No task is passed here, so a rejected order offers just its cancelling; resubmitting appears
    // in the next call.
    expect(orderActions(held, false)).toEqual(dealer);
    expect(orderActions(held, true, task)).toEqual(kitchen);
  });

  // User 7 started the process and user 8 has the last entry, whose step name varies by case.
  const log = (last: string) =>
    [
      { createdBy: 7, workItemId: 1, processInstanceId: 9, processInstanceName: '计划内订单' },
      { createdBy: 8, workItemId: 2, processInstanceId: 9, workItemName: last },
    ] as ApprovalLogEntry[];
  it.each([
    [30, '等待', 7, 'rejectedOrder'],
    [22, '申请订单变更', '7', 'placedOrder'],
    [30, '区域审批', 7, undefined],
    [30, '等待', 8, undefined],
    [20, '等待', 7, undefined],
  ])('status %i at "%s" for user %s: %s', (status, last, user, editor) => {
    // The user's id may be a number or text: both 7 and '7' match the starter.
    const found = resubmission(order(status), log(last), user);
    expect(found?.editor).toBe(editor);
    // The expected work item is 1, from the starter's entry, not 2 from the last.
    if (found) expect(found).toMatchObject({ workItemId: 1, processInstId: 9, processName: '计划内订单' });
  });
});
