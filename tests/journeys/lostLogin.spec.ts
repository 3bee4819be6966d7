/*
 * Checks that unfinished input outlives a lost login, for several kinds of input. Each entry of a
 * table knows how to bring the page to its input and how to recognise it again, and one shared
 * test runs them all: fill, take the login over from elsewhere, open a notice that runs into it,
 * sign in, step back and look. A new kind of input needs only a new entry, provided its last step
 * leaves the input unsaved on the open screen.
 */
import type { Page } from '@playwright/test';
import {
  addPhoto,
  button,
  expect,
  openNotice,
  type Practice,
  signIn,
  skipGuide,
  test,
  text,
  told,
} from './app';

/**
 * Screens that lie beneath the open one can still be in the document, so the last match is taken
 * as the one on top.
 */
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true }).last();
/**
 * Hands back the promise of the assertion, so callers have to await or return it. It looks for any
 * marked control of that role and does not check which one it is.
 */
const isMarked = (page: Page, role: 'radio' | 'checkbox') =>
  expect(page.getByRole(role, { checked: true }).last()).toBeVisible();
const openStore = (page: Page) => page.getByText('东城店').first().click();

/**
 * The words in kind complete the title of the test. fill starts from where the sign-in of phone
 * lands, and isThere starts from the screen that fill ended on.
 */
interface Input {
  kind: string;
  phone: string;
  fill: (page: Page, practice: Practice) => Promise<void>;
  isThere: (page: Page) => Promise<void>;
}

const inputs: Input[] = [
  {
    kind: 'customers ticked in a list, and the clerk chosen for them',
    phone: '13800000001',
    async fill(page) {
      await openStore(page);
      await button(page, '意向客户管理').click();
      await button(page, '资源分配').click();
      await page.getByRole('checkbox').first().click();
      await button(page, '分配').click();
      await page.getByRole('radio', { name: /马晓东/ }).click();
    },
    // Goes from the top down. The clerk is checked first, since leaving that screen gives up the
    // choice made there; only then does the list with its ticked customer show.
    async isThere(page) {
      await isMarked(page, 'radio');
      await button(page, '返回').click();
      await button(page, '放弃填写').click();
      await isMarked(page, 'checkbox');
    },
  },
  {
    kind: 'a combo that is being put together',
    phone: '13800000002',
    async fill(page) {
      await button(page, /^活动管理/).click();
      await page.getByText('新居焕新季').click();
      await button(page, '下单').first().click();
      await page.getByRole('radio', { name: /吸油烟机/ }).click();
    },
    isThere: (page) => isMarked(page, 'radio'),
  },
  {
    kind: 'the name of a new department',
    phone: '13800000004',
    async fill(page) {
      await page.getByText('杭州晟和厨电有限公司').click();
      await button(page, '组织架构').click();
      await button(page, '管理').click();
      await button(page, '添加子部门').click();
      await field(page, '请输入子部门的名称').fill('售后');
    },
    isThere: (page) => expect(field(page, '请输入子部门的名称')).toHaveValue('售后'),
  },
  {
    kind: 'words for a follow-up',
    phone: '13800000001',
    async fill(page) {
      await openStore(page);
      await button(page, '意向客户管理').click();
      await page.getByRole('tab', { name: '跟进中' }).click();
      await button(page, /产品需求/)
        .first()
        .click();
      await button(page, '跟进客户').click();
      await field(page, '请填写本次跟进的内容(最多200个字)').fill('周六到店看样');
    },
    isThere: (page) => expect(field(page, '请填写本次跟进的内容(最多200个字)')).toHaveValue('周六到店看样'),
  },
  {
    kind: 'a photo on its way',
    phone: '13800000001',
    async fill(page, practice) {
      await openStore(page);
      await button(page, '店员管理').click();
      await button(page, '新增店员').click();
      // The delay has to be ordered before the photo is added. With five seconds to go, the upload
      // is still under way when the login is taken over.
      await practice.reply({ method: 'POST', path: '/api/upload/base64', delay: 5000 });
      await addPhoto(page, '身份证正面');
    },
    async isThere(page) {
      // The upload that was cut off cannot finish by itself, so the form offers it again. The
      // delete button then shows that the photo had been kept and could be sent.
      await button(page, '重新上传').click();
      await expect(button(page, '删除身份证正面')).toBeVisible();
    },
  },
];

for (const { kind, phone, fill, isThere } of inputs)
  test(`a lost login keeps ${kind}, as the user reads`, async ({ page, practice, request }) => {
    await skipGuide(page);
    await signIn(page, phone);
    await fill(page, practice);
    await request.get('/api/login', { params: { username: phone, password: 'korlo123' } });
    // Opening the account screen makes the app ask the backend, and that request finds the login
    // gone. The input itself is not submitted, so it is lost or kept purely by what the app does.
    await openNotice(page, 'AccountInfo');
    await told(page, '填写的内容已保留，登录后可继续');
    // Only the password is typed, so the number has to be still in the form.
    await field(page, '密码').fill('korlo123');
    await button(page, '登录').click();
    await expect(text(page, '账户信息')).toBeVisible();
    // The notice was opened over the input, so one step back leads to the screen that fill left.
    await button(page, '返回').click();
    await isThere(page);
  });
