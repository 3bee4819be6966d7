/*
 * Builds the saves of a monthly purchase plan for two tenants, a dealer and a smart kitchen. Each
 * tenant's record supplies the account, paths and wording, and `flatMap` turns it into several
 * `Write` values that share the sign-in, the correction and the way the state is read. New plans
 * and drafts are filled in from the list. Rejected and changed plans need a decision beforehand,
 * so `writeOn` makes and judges a plan directly in the backend's state and then opens it through a
 * notice.
 */
import type { Page } from '@playwright/test';
import type { Company } from 'backend/account';
import { monthAt, PlanStatus } from 'backend/purchase/planRecord';
import { DealerYear } from 'backend/seed/dealerYear';
import { companies, people } from 'backend/seed/people';
import type { State } from 'backend/state';
import { button, openNotice } from '../app';
import type { Write } from './write';

const TRADE = '/api/misc_trade_center/bps';

const tenants = [
  {
    name: 'a dealer',
    phone: '13800000004',
    userId: people.dealer.userId,
    handsIn: false,
    companyId: 301,
    group: '厨电',
    teamId: 1,
    detail: 'PlanDetail',
    create: `${TRADE}/mobile/dealer/purchase_plan/create`,
    created: '成功',
    edit: { resubmit: '编辑', change: '编辑' },
    resubmit: `${TRADE}/mobile/dealer/purchase_plan/planStartProcessNext`,
    resubmitted: '成功提交订单',
    change: `${TRADE}/mobile/dealer/purchase_plan/planBgTime`,
  },
  {
    name: 'a smart kitchen',
    phone: '13800000006',
    userId: people.kitchen.userId,
    handsIn: true,
    companyId: 401,
    group: '集成产品',
    teamId: 3,
    detail: 'QXPlanDetail',
    create: `${TRADE}/dealer/purchase_plan/v2/create`,
    created: '新建计划成功',
    edit: { resubmit: '重新编辑提交', change: '变更' },
    resubmit: `${TRADE}/qx/dealer/purchase_plan/firstActivity/approve`,
    resubmitted: '已成功提交',
    change: `${TRADE}/qx/dealer/purchase_plan/change/submit`,
    reason: '旺季备货',
  },
];

/**
 * Two quantities that differ, so the text of a plan tells whether the correction arrived.
 */
const [filled, corrected] = ['321', '654'];

/**
 * Serves both in the goods picker and in the plan's form, since goods are opened by a button with
 * 商品编码 in either; it sets the first goods only.
 */
async function setQuantity(page: Page, quantity: string) {
  await page
    .getByRole('button', { name: /商品编码/ })
    .first()
    .click();
  await page.getByRole('textbox', { name: /量$/ }).last().fill(quantity);
  await button(page, '确认').click();
}

export const plans = tenants.flatMap((one): Write[] => {
  // The cast takes the search for granted, so each `companyId` above has to be among the seeded
  // companies.
  const company = companies.find(({ id }) => id === one.companyId) as Company;
  const shared = {
    phone: one.phone,
    start: (page: Page) => page.getByText(company.companyName).click(),
    correct: (page: Page) => setQuantity(page, corrected),
    save: '提交订单',
    stands: '刚才填写的计划已经提交审批',
    // Gives id, status and quantities, parted by spaces. Lines of a pending change come before the
    // plan's own, so a change from 100 to 321 shows 321.
    held: ({ purchase }: State) =>
      purchase.plans
        .filter(({ companyId }) => companyId === company.id)
        .map(({ id, status, lines, changed }) =>
          [id, status, ...(changed?.lines ?? lines).map(({ quantity }) => quantity)].join(' '),
        ),
  };
  // The status is part of the text looked for: a draft with 321 pieces does not pass for a plan in
  // review with 321. The quantity must follow the status directly, so it has to be that of the
  // first line.
  const standing = (status: number) => ({
    filled: `${status} ${filled}`,
    corrected: `${status} ${corrected}`,
  });

  const create: Write = {
    ...shared,
    ...standing(PlanStatus.review),
    kind: `${one.name}'s new plan`,
    async fill(page) {
      await button(page, '新增月计划').click();
      await button(page, /计划月份/).click();
      await button(page, '确定').click();
      await page.getByRole('checkbox', { name: one.group }).click();
      await button(page, '添加商品').click();
      // Pieces are set while the goods are being picked; the second 添加商品 then takes them over into
      // the plan.
      await setQuantity(page, filled);
      await button(page, '添加商品').click();
    },
    call: { method: 'POST', path: one.create },
    done: one.created,
    // The smart kitchen's plan can still be corrected: it is handed in by a call of its own.
    stands: one.handsIn ? undefined : shared.stands,
  };

  /** Writes on a plan that the head office has decided about. */
  const writeOn = (step: 'resubmit' | 'change'): Omit<Write, 'kind' | 'done' | 'filled' | 'corrected'> => ({
    ...shared,
    async fill(page, _round, practice) {
      // Works on the live state, and each call makes a new plan, so no round depends on what the
      // one before left behind.
      const year = new DealerYear(practice.getState().purchase, company, one.userId);
      const plan = year.plan(year.start, monthAt(year.start), [one.teamId], 0.1);
      // `judgePlan` returns a function, which is called at once. It gets `true` before a change
      // and `false` before a resubmission, whose plan has to be rejected.
      year.judgePlan(plan, step === 'change')();
      // Opening by id reaches exactly the plan just made, whatever else the list holds.
      await openNotice(page, one.detail, { id: plan.id });
      await button(page, one.edit[step]).click();
      await setQuantity(page, filled);
      // Only the smart kitchen has a `reason`, and only its change asks for one.
      if (one.reason && step === 'change')
        await page.getByRole('textbox', { name: /变更原因/ }).fill(one.reason);
    },
    call: { method: 'POST', path: one[step] },
  });
  // The later spreads and fields win: the draft keeps the steps and path of the new plan but
  // expects the draft status, and `stands` is taken away again.
  const draft: Write = {
    ...create,
    ...standing(PlanStatus.draft),
    kind: `${one.name}'s draft of a plan`,
    save: '保存草稿',
    stands: undefined,
  };
  return [
    create,
    ...(one.handsIn ? [] : [draft]),
    {
      ...writeOn('resubmit'),
      ...standing(PlanStatus.review),
      kind: `${one.name}'s rejected plan`,
      done: one.resubmitted,
    },
    {
      ...writeOn('change'),
      ...standing(PlanStatus.changeReview),
      kind: `${one.name}'s change of a plan`,
      done: '变更计划内容已提交审批',
    },
  ];
});
