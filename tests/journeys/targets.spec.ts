/*
 * Follows a month's targets across two phones: the clerk creates and changes them, the owner
 * approves them, and the clerk's later change is refused. Both pages stay open against the same
 * practice backend, so what one does shows up on the other. The steps build on each other: the
 * lost reply to the creation decides that the next save is an update, and the approval has to come
 * before the late edit. At the end the owner opens the weekly pages through notices.
 */
import type { Page } from '@playwright/test';
import { button, expect, loseReply, openNotice, signIn, skipGuide, tapTwice, test, told } from './app';

const PLANS = '/api/parvenza/mobile/smartStore/plan/month';
/**
 * Hidden headings with the same title are passed over, so only the page in front counts.
 */
const heading = (page: Page, name: string) =>
  page.getByRole('heading', { name, exact: true }).filter({ visible: true }).first();

test('a clerk sets the month’s targets, the owner approves them, and both see what is done of them', async ({
  page: clerk,
  practice,
  newPhone,
}) => {
  await skipGuide(clerk);
  await signIn(clerk, '13800000002');
  await button(clerk, '目标看版').click();
  await expect(clerk.getByText('本月您还没有创建目标？')).toBeVisible();
  await button(clerk, '前往创建').click();
  const input = (label: string) => clerk.getByRole('textbox', { name: label });
  // Each save is a double tap, so the request counts further down also prove that the second tap
  // sends nothing.
  const savedWith = async (words: string) => {
    await tapTwice(button(clerk, '保 存 目 标'));
    await told(clerk, words);
  };
  await input('新增意向客户数量').fill('20');
  await input('跟进意向客户数量').fill('0');
  // Zero is refused in the form itself: the one creation and one update counted later leave no
  // room for a request from here.
  await savedWith('跟进有效客户数量: 请输入 大于0 的数字');
  await input('跟进意向客户数量').fill('15');
  await input('转化有效客户数量').fill('6');
  await input('新增渠道资源数量').fill('4');
  // Typed key by key, so that the field handles an amount beginning with the decimal point as it
  // is entered.
  await input('完成业绩').pressSequentially('.5');

  // The plan arrives, and only the reply is lost.
  await loseReply(clerk, `**${PLANS}/create`);
  await savedWith('当前网络异常，请稍后重试');
  // The page has found the plan that did arrive. The next save must therefore update it and not
  // create a second one.
  await expect(clerk.getByText('未审批')).toBeVisible();
  await input('完成业绩').fill('11.5');
  await savedWith('更新成功');
  await expect(button(clerk, '编辑')).toBeVisible();
  await expect(input('完成业绩')).toHaveValue('11.5');
  expect(await practice.requests('POST', `${PLANS}/create`)).toHaveLength(1);
  // Exactly one update is expected; anything the double tap had sent besides would land in
  // `others`.
  const [update, ...others] = await practice.requests('POST', `${PLANS}/update`);
  expect(others).toEqual([]);
  expect(update?.body.planDetailDto).toEqual({
    validIntentCusQty: '20',
    followIntentCusQty: '15',
    intent2OldCusQty: '6',
    channelCusQty: '4',
    amount: '11.5',
  });

  // A second phone with a session of its own, while the clerk's page stays as it was.
  const owner = await newPhone();
  await skipGuide(owner);
  await signIn(owner, '13800000001');
  await owner.getByText('东城店').click();
  await button(owner, '目标审核').click();
  await owner.getByRole('tab', { name: '未审批' }).click();
  const waiting = owner.getByRole('button', { name: '审批', exact: true });
  await expect(waiting).toHaveCount(3);
  // The first one waiting has to be the clerk's plan, because the refusal below depends on its
  // approval.
  await waiting.first().click();
  await told(owner, '操作成功');
  await expect(waiting).toHaveCount(2);
  await expect(owner.getByText('林小燕')).toBeVisible();

  // The clerk has the plan open, and changes it too late.
  await button(clerk, '编辑').click();
  await savedWith('目标已审批，不能修改');
  await expect(clerk.getByText('已审批', { exact: true })).toBeVisible();
  // After the refusal the page shows the approved plan and offers no way to save it.
  await expect(button(clerk, '保 存 目 标')).toHaveCount(0);
  await button(clerk, '返回').click();
  await button(clerk, '目标看版').click();
  await expect(clerk.getByText('11.5', { exact: true })).toBeVisible();

  // The weeks have no entry in any menu.
  const weeks = {
    StoreWeekTargetCreate: '设置门店周目标',
    PersonalWeekTargetCreate: '设置个人周目标',
    StoreWeekTargetList: '本周目标门店看版',
    PersonalWeekTargetList: '本周目标个人看版',
    StoreMemberWeekTargetList: '店员的周目标',
  };
  for (const [route, title] of Object.entries(weeks)) {
    await openNotice(owner, route);
    await expect(heading(owner, title)).toBeVisible();
    await expect(button(owner, '加载失败，点击重试')).toHaveCount(0);
  }
  // The last route opened lists the store's members, so one of them must be visible and not merely
  // the title.
  await expect(owner.getByText('马晓东').filter({ visible: true })).toBeVisible();
});
