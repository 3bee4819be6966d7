/*
 * Opens one editor after another with an existing record, saves without touching anything and
 * checks that the backend's state is the same as before. `desks` lists who signs in, where, and
 * which editors to try; each desk becomes one test and each editor one step in it. The helpers
 * above it pick a suitable record from the state and shape it into the parameters that the
 * editor's route takes. The steps of a desk share one page and one state, so each compares with a
 * snapshot of its own.
 */
import type { State } from 'backend/state';
import { button, expect, openNotice, signIn, skipGuide, test, told } from './app';

interface Editor {
  /** As a notification opens it, with what it needs to know of a record. */
  route: string;
  /**
   * Read from the state just before the editor opens; left out where the route needs no record.
   */
  of?: (state: State) => object | undefined;
  /** Pressed before anything can be changed. */
  edit?: string;
  /**
   * 保存 if left out.
   */
  save?: string;
}

/**
 * The first row of store 501 that also passes `is`, or `undefined` if there is none; without `is`
 * the store alone decides.
 */
const ofStore = <Row extends { storeId: number }>(
  rows: readonly Row[],
  is: (row: Row) => boolean = () => true,
) => rows.find((row) => row.storeId === 501 && is(row));

/**
 * The two order editors need orders of different status: 1 here, 10 for the one below.
 */
const order = ({ orders }: State) => ({ orderId: ofStore(orders, ({ status }) => status === 1)?.id });
const sentOrder = ({ orders }: State) => ({ orderId: ofStore(orders, ({ status }) => status === 10)?.id });
const wholesale = ({ wholesaleOrders }: State) => ({ orderSerial: wholesaleOrders[0]?.orderSerial });
const resource =
  (kind: 1 | 2 | 3 | 4) =>
  ({ resourceBook }: State) => ({ data: ofStore<{ storeId: number }>(resourceBook.resources[kind]) });
/**
 * Customers of one channel whose `followStatus` is above 0; the editor is tried with channels 0
 * and 2.
 */
const customer =
  (by: number) =>
  ({ resourceBook }: State) => ({
    data: ofStore(resourceBook.customers, ({ channel, followStatus }) => channel === by && followStatus > 0),
  });
const collected =
  (content: string) =>
  ({ collection }: State) => {
    // The kinds of record share one list and are told apart by a key that only the wanted kind
    // has.
    const item = collection.records.find((record) => content in record);
    return { item, activityId: item?.activityId };
  };
const clerk = ({ users }: State) => {
  // Skips the first user and takes the second.
  const [, found] = users;
  return {
    staffInfo: {
      ...found?.profile,
      ...found?.jobs[0],
      id: found?.userId,
      name: found?.realName,
      mobile: found?.phone,
    },
  };
};
/**
 * Only employees of company 301 are searched, so the same name in another company does not matter.
 */
const employee =
  (name: string) =>
  ({ organisation }: State) => ({
    emId: organisation.employees.find((one) => one.companyId === 301 && one.name === name)?.id,
  });
const draftOf =
  (companyId: number) =>
  ({ purchase }: State) => ({
    orderSerial: purchase.orders.find((one) => one.companyId === companyId && one.status === 10)?.orderSerial,
  });
/**
 * Hands over the whole plan rather than its id, together with the mark that it comes from the
 * plan's page.
 */
const plan = ({ purchase }: State) => ({
  isFromPlanDetail: true,
  planDetail: { plan: purchase.plans.find((one) => one.companyId === 301 && one.status === 10) },
});

const desks: { phone: string; workplace: string; editors: Editor[] }[] = [
  {
    phone: '13800000001',
    workplace: '东城店',
    editors: [
      { route: 'OrderCreate', of: order, save: '提交订单' },
      { route: 'OrderEditTime', of: sentOrder, save: '提交订单' },
      { route: 'OpportunityEdit', of: ({ leads }) => ({ opportunity: ofStore(leads) }) },
      { route: 'EditOldCustomer', of: resource(1) },
      { route: 'EditDesignCompany', of: resource(2) },
      { route: 'EditDiffIndustries', of: resource(3) },
      { route: 'EditThreeWork', of: resource(4) },
      { route: 'PotentialCustomerEdit', of: customer(0) },
      { route: 'PotentialCustomerEdit', of: customer(2) },
      { route: 'StaffEdit', of: clerk },
      { route: 'DataCollectionCommonDetailCreate', of: collected('scenePicJson') },
      { route: 'DataCollectionSaleServiceDetailCreate', of: collected('serPicJson') },
      { route: 'StoreInspectionCreate', of: collected('extraJson') },
      { route: 'NewProductCreate', of: ({ samples }) => ({ detail: ofStore(samples) }) },
      { route: 'StoreMonthTargetCreate', edit: '编辑', save: '保 存 目 标' },
      { route: 'AccountEdit' },
      { route: 'AddressEdit' },
    ],
  },
  {
    phone: '13800000004',
    workplace: '杭州晟和厨电有限公司',
    editors: [
      { route: 'StoreOrderEdit', of: order, save: '提交订单' },
      { route: 'DealerOrderEdit', of: wholesale, save: '提交订单' },
      { route: 'CreateEmployee', of: employee('吴慧敏'), save: '创建员工' },
      { route: 'CreateEmployee', of: employee('徐海波'), save: '创建员工' },
      { route: 'EditPurChaseOrder', of: draftOf(301), save: '保存草稿' },
      { route: 'CreatePlan', of: plan, save: '保存草稿' },
    ],
  },
  {
    phone: '13800000006',
    workplace: '杭州途悦整体厨房有限公司',
    editors: [{ route: 'QXEditPurchaseOrder', of: draftOf(401), save: '保存草稿' }],
  },
];

/** All that the backend knows, but who is signed in, what was asked and when. */
const known = ({ sessions: _, operations: __, ...state }: State): unknown =>
  JSON.parse(JSON.stringify(state, (key, value) => (key === 'updatedAt' ? undefined : value)));

// One sign-in serves all editors of a desk, so they run in the order of the list.
for (const { phone, workplace, editors } of desks)
  test(`saved without a change, everything at ${workplace} stays as it was`, async ({ page, practice }) => {
    await skipGuide(page);
    await signIn(page, phone);
    await page.getByText(workplace).click();
    // The workplace has to be on show before the first editor is opened over it.
    await expect(page.getByText(workplace).filter({ visible: true })).toBeVisible();
    for (const { route, of, edit, save = '保存' } of editors)
      await test.step(route, async () => {
        // `known` goes through JSON, so this is a copy that later writes to the state can't alter.
        // Both sides of the comparison lose `updatedAt` and fields that are `undefined`.
        const before = known(practice.getState());
        await openNotice(page, route, of?.(practice.getState()));
        if (edit) await button(page, edit).click();
        await button(page, save).click();
        // Without a message of success an unchanged state would prove nothing, as the save might
        // not have happened.
        await told(page, /成功/);
        expect(known(practice.getState())).toEqual(before);
        // An editor with an `edit` button returns to its reading view, where that button stands
        // again once. The others close, and their save button must be gone before the next step
        // looks for one of the same name.
        await expect(edit ? button(page, edit) : button(page, save)).toHaveCount(edit ? 1 : 0);
      });
  });
