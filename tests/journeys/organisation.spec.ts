/*
 * Checks that the rights ticked for an employee hold in that employee's own session, and that a
 * department is made once even if answers get lost. The first test runs two pages side by side:
 * one administers the account, the other is signed in as the new employee and shows the effect.
 * Its steps depend on their order, since each edit starts from the roles and functions saved
 * before it.
 */
import type { Page } from '@playwright/test';
import { button, expect, inputMethod, outwait, signIn, tapTwice, test, told } from './app';

const ROLE = '/api/tarnwex_dealer/mobile/role';
const EMPLOYEE = '/api/tarnwex_dealer/mobile/employee';
const phone = '13800000031';

const box = (page: Page, name: string) =>
  page.getByRole('checkbox', { name, exact: true }).filter({ visible: true }).first();
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });

/** Ticks the roles, or takes them back. */
async function chooseRole(page: Page, ...roles: string[]) {
  // A click toggles, so naming a role that is already ticked takes it back. Calling this with
  // 仓库管理员 and 财务专员 later swaps the first for the second.
  await page.getByRole('button', { name: '点击选择' }).filter({ visible: true }).first().click();
  for (const role of roles) await box(page, role).click();
  await button(page, '选 择').click();
}

const openFunctions = (page: Page) =>
  page.getByRole('button', { name: '点击选择' }).filter({ visible: true }).nth(1).click();

test('a new employee can do what was ticked, until it changes or the account is turned off', async ({
  page,
  newPhone,
  practice,
}) => {
  await signIn(page, '13800000004');
  await page.getByText('杭州晟和厨电有限公司').click();
  await button(page, '组织架构').click();
  await button(page, '采购部').click();
  await button(page, '管理').click();
  await button(page, '添加员工').click();
  await field(page, '姓名').fill('钱小军');
  // Typed with spaces, while the sign-in below uses the bare digits, so the spaces must not end up
  // in the account.
  await field(page, '手机').fill('138 0000 0031');
  await field(page, '家庭地址').fill('文一路8号');
  await page.getByRole('radio', { name: '是' }).click();
  await button(page, '创建员工').click();
  await told(page, '请输入员工账号密码');
  await field(page, '密码').fill('korlo123');

  await chooseRole(page, '仓库管理员');
  await openFunctions(page);
  await button(page, '采购管理').click();
  await box(page, '订单列表').click();
  // With one function ticked beneath it, the group is neither on nor off.
  await expect(box(page, '采购管理')).toHaveAttribute('aria-checked', 'mixed');
  await button(page, '选 择').click();

  // The list of functions can't be loaded this time. Confirming the picker in that state must not
  // wipe out the 订单列表 ticked before, which the employee's home screen proves later.
  await practice.reply({ method: 'GET', path: `${ROLE}/permission`, status: 500 });
  await openFunctions(page);
  await expect(button(page, '加载失败，点击重试')).toBeVisible();
  await button(page, '选 择').click();
  // A role that was a mistake takes along what it brought. What the right one brings joins what was ticked.
  await chooseRole(page, '仓库管理员', '财务专员');
  await tapTwice(button(page, '创建员工'));
  await told(page, '创建成功');
  await expect(button(page, /^钱/)).toBeVisible();
  const sent = await practice.requests('POST', `${EMPLOYEE}/create_new`);
  expect(sent).toHaveLength(1);
  // The password must not travel in plain text.
  expect(JSON.stringify(sent)).not.toContain('korlo123');

  const other = await newPhone();
  await signIn(other, phone);
  await other.getByText('杭州晟和厨电有限公司').click();
  for (const tile of ['订单列表', '合同列表', '费用兑现', '财务对帐'])
    await expect(button(other, tile)).toBeVisible();
  // Tiles seen just before prove that the screen has loaded, so the absence of these means
  // something.
  for (const tile of ['发货单', '新增订单', '月计划管理', '门店', '组织架构'])
    await expect(other.getByRole('button', { name: tile, exact: true })).toHaveCount(0);

  await practice.reply({ method: 'GET', path: `${ROLE}/view_stores_permission`, status: 500 });
  await button(page, '编辑钱小军').click();
  await expect(button(page, '加载失败，点击重试')).toBeVisible();
  // Without the employee's data there is no button to save with, so a form that was only half read
  // can't overwrite the account.
  await expect(page.getByRole('button', { name: '创建员工' })).toHaveCount(0);
  await button(page, /加载失败/).click();
  await chooseRole(page, '财务专员');
  await openFunctions(page);
  // Taking the role back must also untick the functions it brought.
  await expect(box(page, '财务管理')).not.toBeChecked();
  await button(page, '返回').click();
  await button(page, '创建员工').click();
  await told(page, '修改成功');
  // The employee's screen was loaded before the change and still shows the tile. The right is
  // refused when it is used, and the tile goes at the next sign-in.
  await button(other, '费用兑现').click();
  await told(other, '您没有该操作的权限');
  await signIn(other, phone);
  await other.getByText('杭州晟和厨电有限公司').click();
  await expect(button(other, '订单列表')).toBeVisible();
  await expect(button(other, '费用兑现')).toHaveCount(0);

  await button(page, '编辑钱小军').click();
  await page.getByRole('radio', { name: '否' }).click();
  await button(page, '创建员工').click();
  await told(page, '修改成功');
  // With the account turned off, the next step in the open session leads to the sign-in. Only the
  // password is filled there, so the phone number must have been kept.
  await button(other, '订单列表').click();
  await expect(button(other, '登录')).toBeVisible();
  await field(other, '密码').fill('korlo123');
  await button(other, '登录').click();
  await told(other, '该账号已停用');
});

test('a department is founded once when the answer is lost, and bears the name typed last', async ({
  page,
  practice,
}) => {
  // Reads the names from the backend's own state, because a duplicate might not show on the
  // screen.
  const added = () =>
    practice
      .getState()
      .organisation.departments.map(({ name }) => name)
      .filter((name) => name.startsWith('售后'));
  await signIn(page, '13800000004');
  await page.getByText('杭州晟和厨电有限公司').click();
  await button(page, '组织架构').click();
  await button(page, '管理').click();
  await button(page, '添加子部门').click();
  const name = page.getByRole('textbox', { name: '请输入子部门的名称' }).last();
  const path = '/api/tarnwex_dealer/mobile/organization/create';
  // Lost before, the request has no effect; lost after, the department exists although the page
  // saw an error. The final save must then rename 售后组 rather than add a second department.
  for (const [lost, typed] of [
    ['before', '售后'],
    ['after', '售后组'],
  ] as const) {
    await practice.reply({ method: 'POST', path, lost });
    await name.fill(typed);
    await button(page, '确定').click();
    await told(page, '当前网络异常，请稍后重试');
    await expect(name).toHaveValue(typed);
    if (lost === 'before') await outwait(page);
  }
  await name.fill('售部');
  // Puts the caret between the two characters. The input method composes there, and the chosen 后
  // has to land in the middle to give 售后部.
  await name.press('ArrowLeft');
  const { compose, choose } = await inputMethod(page);
  await compose('h', 'ho', 'hou');
  await choose('后');
  await button(page, '确定').click();
  await expect(button(page, '售后部')).toBeVisible();
  expect(added()).toEqual(['售后部']);
});
