/*
 * Describes the workbench menus as plain data: groups of tiles, each with a text, a picture, the
 * permissions it takes and the screen it opens. One menu is for dealer accounts, the other for
 * smart-kitchen accounts. Entries that both share are built once, by a constant and two functions
 * that take the names of the screens, so texts, permissions and checks stay the same in both while
 * the targets differ. Nothing here tests a permission or runs a check; the entries only name them.
 */
import type { TileName } from 'app/images/tileShapes';
import type { Target } from 'app/router/routes';

/** What a tile checks before it opens its screen. */
type Check = 'dealerCode' | 'planDeadline';

/**
 * The screen and its params come from Target, so an entry has to name a route of the router. Where
 * several keys stand, one isn't enough: the entry for "组织架构" takes both 'department-manage' and
 * 'staff-manage'.
 */
export type WorkbenchItem = Target & {
  text: string;
  /** The permissions it takes, all of them. */
  keys: readonly string[];
  picture: TileName;
  /**
   * Set on the two entries that create something: a plan names 'planDeadline', an order
   * 'dealerCode'. The entries that open lists have none.
   */
  check?: Check;
};

export interface WorkbenchGroup {
  title: string;
  /**
   * Unique within one menu but not across them: 'dealers-plan-manage' and 'dealers-order-manage'
   * occur in both, with other titles or items.
   */
  key: string;
  items: readonly WorkbenchItem[];
}

/** What is done on such a screen changes the home's figures: they load anew after a back, too. */
export const reloadBack = { reloadBack: true };

/**
 * One object stands in both menus, so a change here shows in both. The dealer menu puts it after
 * the plan entries, the kitchen menu before them.
 */
const contractList: WorkbenchItem = {
  text: '合同列表',
  keys: ['dealer-contract-list'],
  picture: 'contract_manage',
  to: 'ContractList',
};

/**
 * Yields the entry that creates a plan, then the one that lists plans. The two names have to be of
 * the same family: the types would also accept 'CreatePlan' together with 'QXPlanList', and the
 * menu would then mix the screens of both tenants. Neither entry carries params.
 */
const planItems = (
  createPlan: 'CreatePlan' | 'QXCreatePlan',
  planList: 'PlanList' | 'QXPlanList',
): WorkbenchItem[] => [
  {
    text: '新增月计划',
    keys: ['dealers-plan-create'],
    picture: 'add_monthly_plan',
    to: createPlan,
    check: 'planDeadline',
  },
  { text: '月计划管理', keys: ['dealers-plan-list-look'], picture: 'monthly_plan_manage', to: planList },
];

/**
 * Works like planItems, but both entries carry reloadBack, as orders change the figures of the
 * home. The kitchen menu uses the returned array as its whole group; the dealer menu spreads it
 * and adds the shipments after it. As there, the two names must belong together.
 */
const orderItems = (
  createOrder: 'CreatePurChaseOrder' | 'QXCreatePurChaseOrder',
  orderList: 'PurchaseOrderList' | 'QXPurchaseOrderList',
): WorkbenchItem[] => [
  {
    text: '新增订单',
    keys: ['dealers-order-create'],
    picture: 'add_purchase_order',
    to: createOrder,
    params: reloadBack,
    check: 'dealerCode',
  },
  {
    text: '订单列表',
    keys: ['dealers-order-list'],
    picture: 'purchase_order_manage',
    to: orderList,
    params: reloadBack,
  },
];

/** The menu of a dealer account. */
export const dealerGroups: readonly WorkbenchGroup[] = [
  {
    title: '采购管理',
    key: 'dealers-order-manage',
    items: [
      ...orderItems('CreatePurChaseOrder', 'PurchaseOrderList'),
      {
        text: '发货单',
        keys: ['shipment-order-list'],
        picture: 'deliver_order_manage',
        to: 'ShipmentList',
        params: reloadBack,
      },
    ],
  },
  {
    title: '合同/计划管理',
    key: 'dealers-plan-manage',
    items: [...planItems('CreatePlan', 'PlanList'), contractList],
  },
  {
    title: '财务管理',
    key: 'finance-manage',
    items: [
      { text: '费用兑现', keys: ['writeoff-list'], picture: 'dealer_cost', to: 'DealerCostList' },
      { text: '财务对帐', keys: ['debtcheck-manage'], picture: 'reconciliation', to: 'DealerReconciliation' },
    ],
  },
  {
    title: '门店销售管理',
    key: 'dealers-storeorder-manage',
    items: [
      {
        text: '零售订单',
        keys: ['store-order-list'],
        picture: 'order_manage',
        to: 'StoreOrderList',
        params: reloadBack,
      },
      {
        text: '零售发货单',
        keys: ['dealer-storeshipment-list'],
        picture: 'retail_deliver_manage',
        to: 'StoreOrderDeliveryList',
      },
      {
        text: '零售退货单',
        keys: ['dealer-storereturn-list'],
        picture: 'return_order_manage',
        to: 'StoreOrderReturnList',
      },
      {
        text: '商机',
        keys: ['opportunity-list'],
        picture: 'opportunity_manage',
        to: 'StoreOpportunityList',
      },
    ],
  },
  {
    title: 'ToB销售管理',
    key: 'dealers-dealerorder-manage',
    items: [
      {
        text: '批发订单',
        keys: ['sub-dealers-order-list'],
        picture: 'wholesale_order_manage',
        to: 'DealerOrderList',
        params: reloadBack,
      },
      {
        text: '批发发货单',
        keys: ['dealer-dealershipment-list'],
        picture: 'wholesale_deliver_manage',
        to: 'DealerOrderDeliveryList',
      },
      {
        text: '批发退货单',
        keys: ['dealer-dealerreturn-list'],
        picture: 'wholesale_return_manage',
        to: 'DealerOrderReturnList',
      },
    ],
  },
  {
    title: '营销活动',
    key: 'good-manage',
    items: [
      {
        text: '新品上样',
        keys: ['dealers-new-item-list-v2'],
        picture: 'new',
        to: 'DealerNewProductList',
      },
    ],
  },
  {
    title: '渠道管理',
    key: 'store-manage',
    items: [
      { text: '门店', keys: ['store-list'], picture: 'store_manage', to: 'DealerStoreList' },
      {
        text: '店员',
        keys: ['store-member-list'],
        picture: 'store_member_manage',
        to: 'DealerStoreMemberList',
      },
      {
        text: '下级经销商',
        keys: ['channel-dealers-list'],
        picture: 'subdealer_manage',
        to: 'SubDealerList',
      },
    ],
  },
  {
    title: '运营管理',
    key: 'operation-manage',
    items: [
      { text: '户头管理', keys: ['account-manage'], picture: 'account_manage', to: 'DealerList' },
      {
        text: '组织架构',
        keys: ['department-manage', 'staff-manage'],
        picture: 'organization',
        to: 'OrgList',
      },
    ],
  },
];

/** The menu of an account of the smart-kitchen tenant. */
export const kitchenGroups: readonly WorkbenchGroup[] = [
  {
    title: '合同计划',
    key: 'dealers-plan-manage',
    items: [contractList, ...planItems('QXCreatePlan', 'QXPlanList')],
  },
  {
    title: '采购管理',
    key: 'dealers-order-manage',
    items: orderItems('QXCreatePurChaseOrder', 'QXPurchaseOrderList'),
  },
];
