/** What a dealer's people may do: groups of the workbench, the tiles in them and the actions behind those. */
const groups: Record<string, { name: string; rights: Record<string, string> }> = {
  'dealers-order-manage': {
    name: '采购管理',
    rights: {
      'dealers-order-create': '新增订单',
      'dealers-order-list': '订单列表',
      'shipment-order-list': '发货单',
    },
  },
  'dealers-plan-manage': {
    name: '合同/计划管理',
    rights: {
      'dealers-plan-create': '新增月计划',
      'dealers-plan-list-look': '月计划管理',
      'dealer-contract-list': '合同列表',
    },
  },
  'finance-manage': {
    name: '财务管理',
    rights: { 'writeoff-list': '费用兑现', 'debtcheck-manage': '财务对帐' },
  },
  'dealers-storeorder-manage': {
    name: '门店销售管理',
    rights: {
      'store-order-list': '订单',
      'store-order-edit': '编辑订单',
      'store-order-audit': '审核订单',
      'store-order-close': '关闭订单',
      'store-order-cancel': '取消订单',
      'dealer-storeshipment-list': '发货单',
      'dealer-storereturn-list': '退货单',
      'opportunity-list': '商机',
    },
  },
  'dealers-dealerorder-manage': {
    name: 'ToB销售管理',
    rights: {
      'sub-dealers-order-list': '批发订单',
      'dealer-dealershipment-list': '发货单',
      'dealer-dealerreturn-list': '退货单',
    },
  },
  'good-manage': { name: '营销活动', rights: { 'dealers-new-item-list-v2': '新品上样' } },
  'store-manage': {
    name: '渠道管理',
    rights: { 'store-list': '门店', 'store-member-list': '店员', 'channel-dealers-list': '下级经销商' },
  },
  'operation-manage': {
    name: '运营管理',
    rights: { 'account-manage': '户头管理', 'department-manage': '部门管理', 'staff-manage': '员工管理' },
  },
};

/**
 * One type serves both levels of the tree: a group and the rights within it.
 */
export interface Permission {
  key: string;
  name: string;
  /**
   * Set on groups only. The leaves built below leave it out, so code that walks the tree has to
   * allow for undefined.
   */
  children?: Permission[];
}

/**
 * Turns the nested records into a list two levels deep. `finance-manage`, for example, becomes a
 * node with two leaves, `writeoff-list` and `debtcheck-manage`. The inner `key` and `name` shadow
 * those of the group. Order follows the way the entries are written above, because string keys
 * like these keep their insertion order; moving an entry there moves it here too.
 */
export const permissionTree: Permission[] = Object.entries(groups).map(([key, { name, rights }]) => ({
  key,
  name,
  children: Object.entries(rights).map(([key, name]) => ({ key, name })),
}));

/** Of those who may do everything. */
export const allRights = Object.values(groups).flatMap(({ rights }) => Object.keys(rights));
