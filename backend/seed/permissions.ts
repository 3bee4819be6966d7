/** What a dealer's people may do: groups of the workbench, the tiles in them and the actions behind those. */
const groups: Record<string, string[]> = {
  'dealers-order-manage': ['dealers-order-create', 'dealers-order-list', 'shipment-order-list'],
  'dealers-plan-manage': ['dealers-plan-create', 'dealers-plan-list-look', 'dealer-contract-list'],
  'finance-manage': ['writeoff-list', 'debtcheck-manage'],
  'dealers-storeorder-manage': [
    'store-order-list',
    'store-order-edit',
    'store-order-audit',
    'store-order-close',
    'store-order-cancel',
    'dealer-storeshipment-list',
    'dealer-storereturn-list',
    'opportunity-list',
  ],
  'dealers-dealerorder-manage': [
    'sub-dealers-order-list',
    'dealer-dealershipment-list',
    'dealer-dealerreturn-list',
  ],
  'good-manage': ['dealers-new-item-list-v2'],
  'store-manage': ['store-list', 'store-member-list', 'channel-dealers-list'],
  'operation-manage': ['account-manage', 'department-manage', 'staff-manage'],
};

export interface Permission {
  key: string;
  children?: Permission[];
}

export const permissionTree: Permission[] = Object.entries(groups).map(([key, children]) => ({
  key,
  children: children.map((child) => ({ key: child })),
}));
