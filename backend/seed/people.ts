/** Who can sign in, and where they work. Every area refers to these ids. */
export type StoreRole = 'shopower' | 'admin' | 'clerk';
/** As the lists of those who work in stores are asked for them. */
export const roleCodes = { shopower: 30, admin: 20, clerk: 10 };

/**
 * The three tenant ids. The companies below carry one of them as `tenantId`: 301 and 302 belong to
 * 23, 401 to 24. No company has 22, as store staff are tied to their shops through `storeMembers`
 * instead.
 */
export const STORE_TENANT = 22;
export const DEALER_TENANT = 23;
export const KITCHEN_TENANT = 24;
/**
 * Keyed by the constants, so a changed id takes its name along. The type promises a string for
 * whatever number is asked, yet an id outside these three gives undefined at run time.
 */
export const tenantNames: Record<number, string> = {
  [STORE_TENANT]: '门店零售',
  [DEALER_TENANT]: '线下营销',
  [KITCHEN_TENANT]: '岚途厨房',
};

/**
 * The entries of `people` hold neither a password nor a code, so both stand apart as single
 * constants.
 */
export const PASSWORD = 'korlo123';
export const SMS_CODE = '246810';

/**
 * The later tables take `userId` from here, so an id is changed in this one place. `both` is tied
 * to a store as well as to companies of two tenants, while `nobody` appears in neither
 * `storeMembers` nor `companies`. `as const` makes the entries readonly and keeps their ids as
 * literal types.
 */
export const people = {
  owner: { userId: 1001, phone: '13800000001', realName: '陈国华', gender: 1 },
  clerk: { userId: 1002, phone: '13800000002', realName: '林小燕', gender: 0 },
  manager: { userId: 1003, phone: '13800000003', realName: '周立明', gender: 1 },
  dealer: { userId: 1004, phone: '13800000004', realName: '赵建平', gender: 1 },
  both: { userId: 1005, phone: '13800000005', realName: '吴慧敏', gender: 0 },
  kitchen: { userId: 1006, phone: '13800000006', realName: '孙志远', gender: 1 },
  single: { userId: 1007, phone: '13800000007', realName: '黄丽娟', gender: 0 },
  nobody: { userId: 1008, phone: '13800000008', realName: '何强', gender: 1 },
  newcomer: { userId: 1009, phone: '13800000009', realName: '马晓东', gender: 1 },
} as const;

/**
 * Members refer to `id`, not to the key. The west store differs in `status` and has the owner as
 * its only member, so a change there touches just that one membership.
 */
export const stores = {
  east: { id: 501, name: '东城店', status: 2 },
  west: { id: 502, name: '西城店', status: 3 },
  south: { id: 503, name: '南城店', status: 2 },
} as const;

/** Who works in which store, and as what. */
export const storeMembers: { storeId: number; userId: number; role: StoreRole }[] = [
  { storeId: stores.east.id, userId: people.owner.userId, role: 'shopower' },
  { storeId: stores.west.id, userId: people.owner.userId, role: 'shopower' },
  { storeId: stores.east.id, userId: people.clerk.userId, role: 'clerk' },
  { storeId: stores.east.id, userId: people.manager.userId, role: 'admin' },
  { storeId: stores.east.id, userId: people.both.userId, role: 'shopower' },
  { storeId: stores.south.id, userId: people.single.userId, role: 'shopower' },
  { storeId: stores.east.id, userId: people.newcomer.userId, role: 'clerk' },
];

/** Has one store and no list to choose from. */
export const straightIn: { userId: number; storeId: number } = {
  userId: people.single.userId,
  storeId: stores.south.id,
};

/** The dealer accounts ("户头") of both tenants. */
export const companies = [
  {
    id: 301,
    companyName: '杭州晟和厨电有限公司',
    tenantId: DEALER_TENANT,
    outId: '10023871',
    coopType: '1',
    members: [people.dealer.userId, people.both.userId],
  },
  {
    id: 302,
    companyName: '宁波晟和电器商行',
    tenantId: DEALER_TENANT,
    outId: '',
    coopType: '3',
    members: [people.dealer.userId],
  },
  {
    id: 401,
    companyName: '杭州途悦整体厨房有限公司',
    tenantId: KITCHEN_TENANT,
    outId: '20011460',
    coopType: '1',
    members: [people.both.userId, people.kitchen.userId],
  },
];
