/*
 * Lists records that can be edited, each with the way to its form and the request that saves it.
 * The entries are plain data: `follow` clicks through `way`, and the caller then fills `field` and
 * prepares replies for `call`. A new kind of record needs only another entry, provided its form is
 * saved with 保存.
 */
import type { Page } from '@playwright/test';
import type { Prepared } from 'backend/practice';

/** A record that is changed, and one of the texts that its form holds. */
interface Correction {
  /**
   * Becomes part of the test's title, so it has to be unique.
   */
  kind: string;
  /**
   * The account decides where the way begins: the owner of several stores enters 东城店 first, the
   * others start in their menu.
   */
  phone: string;
  /** The buttons, tabs and texts that lead to the form, of each the first. */
  way: readonly (string | RegExp)[];
  /**
   * A string also matches as part of a longer label, and the last field found is used.
   */
  field: string | RegExp;
  /**
   * Must fit the request exactly, as both the prepared replies and the final count of requests go
   * by it; `*` stands for the record's id.
   */
  call: Pick<Prepared, 'method' | 'path'>;
}

const FILES = '/api/vorn/mobile/file';
const BOOK = '/api/parvenza/mobile/smartStore';
const owner = '13800000001';

/**
 * The ways rely on the practice data, for instance on a report that is 未审批 or a record that was
 * 已驳回. Regular expressions are used where a label holds more than the fixed words.
 */
export const corrections: Correction[] = [
  {
    kind: 'a clerk’s profile',
    phone: owner,
    way: ['东城店', '店员管理', /马晓东/, '编辑'],
    field: '详细地址',
    call: { method: 'PUT', path: '/api/admin/mobile/clerk/*' },
  },
  {
    kind: 'a sample report',
    phone: owner,
    way: ['东城店', '新品上样', /未审批/, '修改'],
    field: /^备注信息/,
    call: { method: 'POST', path: '/api/vorn/dms/arrival/update' },
  },
  {
    kind: 'a collected record',
    phone: '13800000002',
    way: ['常规资料收集', '双节促销门店布置照片', '已驳回', '编辑'],
    field: /^备注信息/,
    call: { method: 'PUT', path: `${FILES}/activity/common/update` },
  },
  {
    kind: 'an inspection',
    phone: '13800000002',
    way: ['终端检查资料收集', /使用智慧门店系统：否/, '编辑'],
    field: '未使用智慧门店系统的原因',
    call: { method: 'PUT', path: `${FILES}/activity/common/update` },
  },
  {
    kind: 'a channel resource',
    phone: owner,
    way: ['东城店', '渠道资源管理', '编辑'],
    field: '合作模式',
    call: { method: 'POST', path: `${BOOK}/designCompany/update` },
  },
  {
    kind: 'a potential customer',
    phone: owner,
    way: ['东城店', '意向客户管理', '跟进中', /产品需求/, '编辑'],
    field: '所在小区',
    call: { method: 'POST', path: `${BOOK}/intentCustomer/update` },
  },
  {
    kind: 'a lead',
    phone: owner,
    way: ['东城店', '商机管理', /的商机$/, '编辑'],
    field: '楼栋/门牌号',
    call: { method: 'PUT', path: '/api/parvenza/mobile/businessOpportunities/*' },
  },
  {
    kind: 'the user’s own profile',
    phone: '13800000007',
    way: ['我', '账户信息', '编辑'],
    field: '详细地址',
    call: { method: 'PUT', path: '/api/admin/mobile/clerk/*' },
  },
  {
    kind: 'a store’s address',
    phone: '13800000007',
    way: ['我', '门店地址', '编辑'],
    field: '详细地址',
    call: { method: 'POST', path: '/api/admin/store/*' },
  },
];

/** Goes where the names lead. */
export async function follow(page: Page, way: Correction['way']) {
  for (const name of way) {
    // Strings must match a button or text in full, so 编辑 doesn't hit a longer label. Tabs are
    // matched loosely in either case.
    const exact = typeof name === 'string';
    // Whichever kind of element bears the name is taken, the first visible one in page order. The
    // click waits for it to appear, which also paces the steps from page to page.
    await page
      .getByRole('button', { name, exact })
      .or(page.getByRole('tab', { name }))
      .or(page.getByText(name, { exact }))
      .filter({ visible: true })
      .first()
      .click();
  }
}
