/*
 * Describes three writes about leads: a clerk adds one from a campaign, and the owner cancels or
 * shares existing ones. The owner's two writes start in the store's list and pick a lead by its
 * place, so each must leave the list ready for the next round.
 */
import type { Page } from '@playwright/test';
import { button, expect } from '../app';
import type { Write } from './write';

const lead: Write = {
  kind: 'a lead',
  phone: '13800000002',
  async start(page) {
    await button(page, /^活动管理/).click();
    await page.getByText('新居焕新季').click();
  },
  async fill(page) {
    await page.getByRole('button', { name: '添加商机' }).first().click();
    // One article of each kind is chosen before the package can be confirmed.
    for (const goods of [/吸油烟机/, /燃气灶/]) await page.getByRole('radio', { name: goods }).click();
    await button(page, '确认套餐').click();
    await page.getByRole('textbox', { name: '客户姓名' }).fill('司马清');
    await page.getByRole('textbox', { name: '手机号' }).fill('13911113333');
    await page.getByRole('textbox', { name: '楼栋/门牌号' }).fill('2幢601室');
  },
  correct: (page) => page.getByRole('textbox', { name: '楼栋/门牌号' }).fill('3幢801室'),
  save: '保存',
  call: { method: 'POST', path: '/api/parvenza/mobile/businessOpportunities/create' },
  done: '保存成功',
  // Filtered by name, because the campaign's form uses the same customer in each round; only the
  // address tells versions apart.
  held: ({ leads }) => leads.filter(({ name }) => name === '司马清').map((one) => JSON.stringify(one)),
  filled: '2幢601室',
  corrected: '3幢801室',
};

const LEADS = '/api/parvenza/mobile/businessOpportunities';

/** What the owner does about leads; each round about another one. */
const owner: Pick<Write, 'phone' | 'start'> = {
  phone: '13800000001',
  async start(page) {
    await page.getByText('东城店').click();
    await button(page, '商机管理').click();
  },
};
/**
 * `place` counts from 0 in the order of the list.
 */
const openLead = (page: Page, place: number) =>
  page
    .getByRole('button', { name: /的商机$/ })
    .nth(place)
    .click();

const cancelling: Write = {
  ...owner,
  kind: 'the cancelling of a lead',
  async fill(page) {
    // Always the first place: a cancelled lead has to make way for another, or the second round
    // would add no new id.
    await openLead(page, 0);
    await button(page, '取消商机').click();
  },
  async reopen(page) {
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await button(page, '取消商机').click();
  },
  // The page and the dialog both have a button 取消商机; this one confirms.
  save: (page) => button(page.getByRole('dialog'), '取消商机'),
  call: { method: 'PUT', path: `${LEADS}/cancel` },
  done: '取消成功',
  found: '取消成功',
  held: (state) => state.leads.filter(({ isCancelled }) => isCancelled).map(({ id }) => String(id)),
  filled: '',
};

const sharing: Write = {
  ...owner,
  kind: 'the sharing of a lead',
  async fill(page, round) {
    // The round before ends on the sharing page, two steps above the list. Waiting for the details
    // between the presses keeps the second from landing on the page that is closing.
    if (round) {
      await expect(page.getByText('选择共享人')).toHaveCount(0);
      await button(page, '返回').click();
      await expect(page.getByText('商机详情')).toBeVisible();
      await button(page, '返回').click();
    }
    // Sharing leaves a lead in its place, so the round itself picks the next one.
    await openLead(page, round);
    await button(page, '商机共享').click();
    await button(page, '添加共享人').click();
    await page.getByRole('checkbox', { name: '周立明' }).click();
  },
  // Adds a second person to the one already ticked, so the corrected list holds both.
  correct: (page) => page.getByRole('checkbox', { name: '吴慧敏' }).click(),
  save: '保存',
  call: { method: 'PUT', path: `${LEADS}/*` },
  done: '共享成功',
  // The template joins the ids with commas: lead 7 shared with both reads "7: 1003,1005".
  held: (state) =>
    state.leads
      .filter(({ sharedWith }) => sharedWith.length)
      .map(({ id, sharedWith }) => `${id}: ${sharedWith}`),
  filled: ': 1003',
  corrected: ': 1003,1005',
};

export const leads = [lead, cancelling, sharing];
