/**
 * Says which permission keys a role has in its store. The lists are constant tuples, so `StoreKey`
 * is the union of their literals and a misspelt key doesn't compile.
 */
const clerkKey = [
  'order_create',
  'order_edit',
  'order_list',
  'opportunity_create',
  'opportunity_edit',
  'opportunity_list',
  'campaign_list',
  'newProduct_list',
  'data_collection',
  'data-collection-Detail-create',
  'personal_target_create',
  'personal_target',
  'store_target_create',
  'store_target',
  'channel_resources_create',
  'channel_resources',
  'intended_customer_create',
  'intended_customer',
  'create_channel_resource',
  'channel_resource_list',
  'create_new_customer',
  'new_customer_list',
  'follow_new_customer',
  'store_data',
  'store-data-create',
  'store-data-edit',
] as const;

/**
 * A key added for clerks reaches the owner through the spread, but not the admin, whose list is
 * written out separately.
 */
const ownerKey = [
  ...clerkKey,
  'order_cancel',
  'opportunity_share',
  'opportunity_share_log',
  'staff_list',
  'staff_create',
  'staff_edit',
  'store_address',
  'members_target',
  'audit_smart_store',
] as const;

const adminKey = [
  'order_list',
  'staff_list',
  'opportunity_list',
  'data_collection',
  'store_target',
  'store_target_create',
  'channel_resources',
  'intended_customer',
  'channel_resource_list',
  'new_customer_list',
  'store_data',
  'ResourceDataBoard',
] as const;

/**
 * The clerk's keys are in here by way of `ownerKey`.
 */
export type StoreKey = (typeof ownerKey)[number] | (typeof adminKey)[number];

/**
 * Any string may be looked up here, hence the own-property check below: a plain lookup of
 * `constructor` would find the one inherited from `Object.prototype`.
 */
const keysByRole: Record<string, readonly StoreKey[]> = {
  shopower: ownerKey,
  admin: adminKey,
  clerk: clerkKey,
};

/** What a role may do in its store; nothing for a role that the app doesn't know. */
export const keysOfRole = (role: string): readonly StoreKey[] =>
  Object.hasOwn(keysByRole, role) ? (keysByRole[role] ?? []) : [];
