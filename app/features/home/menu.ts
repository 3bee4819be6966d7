/*
 * Describes the menu of a store as data: titled groups of entries, each with its picture, the
 * store keys it needs and the screen it opens. Most of the conditions are flags that stand beside
 * the target, so an entry states by itself who may use it and when. Where the screen depends on
 * the user's role, the entry holds a target for each role instead of a single one.
 */
import type { StoreRole } from 'app/features/user/userService';
import type { TileName } from 'app/images/tileShapes';
import type { Target } from 'app/router/routes';
import type { StoreKey } from './storeRoleKeys';

/**
 * An entry has either one target or byRole, so code that opens it must tell the two apart first.
 * byRole is partial: a role that isn't listed has no target, as with admin under "设置目标", and that
 * case has to be handled before navigating.
 */
export type StoreMenuItem = (Target | { byRole: Partial<Record<StoreRole, Target>> }) & {
  text: string;
  picture: TileName;
  /** All of them are needed. */
  keys: readonly StoreKey[];
  /** For this role alone. */
  role?: StoreRole;
  /** Stays in its place, grey, for those who may not use it; other entries are left out. */
  greyed?: boolean;
  /** Only while the store does business. */
  needsOpenStore?: boolean;
  /** Says how many campaigns are running. */
  countsCampaigns?: boolean;
};

import { reloadBack } from './groups';

/**
 * A group has no key of its own, unlike a WorkbenchGroup, and no condition either; conditions
 * stand on its items alone.
 */
interface StoreMenuGroup {
  title: string;
  items: readonly StoreMenuItem[];
}

/**
 * The order here is the order of the groups and their entries. "设置目标" needs both of its keys, and
 * "目标看版" opens the same screen for shopower and admin, with the role in the params to tell them
 * apart, but another screen for clerk. "目标审核" has an empty key list, so its role is the one thing
 * that limits it. Keys may repeat: 'data_collection' governs two entries of the last group, and
 * 'channel_resources' one entry in each of two groups.
 */
export const storeMenu: readonly StoreMenuGroup[] = [
  {
    title: '销售管理',
    items: [
      {
        text: '新增订单',
        picture: 'add-order',
        keys: ['order_create'],
        greyed: true,
        to: 'OrderCreate',
        params: reloadBack,
        needsOpenStore: true,
      },
      {
        text: '订单管理',
        picture: 'order',
        keys: ['order_list'],
        greyed: true,
        to: 'OrderList',
        params: reloadBack,
      },
      {
        text: '商机管理',
        picture: 'opportunity_manage',
        keys: ['opportunity_list'],
        greyed: true,
        to: 'OpportunityList',
      },
      {
        text: '活动管理',
        picture: 'activity_manage',
        keys: ['campaign_list'],
        greyed: true,
        to: 'CampaignList',
        countsCampaigns: true,
      },
    ],
  },
  {
    title: '线索管理',
    items: [
      {
        text: '增加渠道资源',
        picture: 'channel_resources',
        keys: ['channel_resources_create'],
        to: 'ChannelResourcesCreate',
      },
      {
        text: '渠道资源管理',
        picture: 'channel_resources_manage',
        keys: ['channel_resources'],
        to: 'ChannelResourcesList',
      },
      {
        text: '增加意向客户',
        picture: 'intended_customer',
        keys: ['intended_customer_create'],
        to: 'PotentialCustomerCreate',
      },
      {
        text: '意向客户管理',
        picture: 'intended_customer_manage',
        keys: ['intended_customer'],
        to: 'PotentialCustomerList',
      },
    ],
  },
  {
    title: '目标管理',
    items: [
      {
        text: '设置目标',
        picture: 'personal_month_target2',
        keys: ['store_target_create', 'personal_target_create'],
        byRole: {
          shopower: { to: 'TargetCreateMenu', params: { role: 'shopower' } },
          clerk: { to: 'PersonalMonthTargetCreate' },
        },
      },
      {
        text: '目标看版',
        picture: 'store_month_target_manage',
        keys: ['store_target'],
        byRole: {
          shopower: { to: 'TargetManageMenu', params: { role: 'shopower' } },
          admin: { to: 'TargetManageMenu', params: { role: 'admin' } },
          clerk: { to: 'PersonalMonthTargetList' },
        },
      },
      {
        text: '目标审核',
        picture: 'audit_target',
        keys: [],
        role: 'shopower',
        to: 'StoreMemberMonthTargetList',
      },
      {
        text: '渠道资源看板',
        picture: 'data-panel',
        keys: ['channel_resources'],
        to: 'ResourceDataBoard',
      },
    ],
  },
  {
    title: '门店管理',
    items: [
      { text: '店员管理', picture: 'store-member', keys: ['staff_list'], greyed: true, to: 'StaffList' },
      { text: '新品上样', picture: 'new', keys: ['newProduct_list'], greyed: true, to: 'NewProductList' },
      {
        text: '常规资料收集',
        picture: 'datas',
        keys: ['data_collection'],
        greyed: true,
        to: 'DataCollection',
      },
      {
        text: '销服资料收集',
        picture: 'sale_service',
        keys: ['data_collection'],
        greyed: true,
        to: 'DataCollectionSaleServiceList',
      },
      {
        text: '终端检查资料收集',
        picture: 'store-data',
        keys: ['store_data'],
        greyed: true,
        to: 'StoreInspectionList',
      },
    ],
  },
];
