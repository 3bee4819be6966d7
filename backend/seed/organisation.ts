/*
 * Builds the staff side of the dealer companies: departments, employees and roles. Departments
 * form a tree through pid, and its root is a number made from the company's id by topOf; companyOf
 * climbs the tree and turns that number back into the company. seedOrganisation joins the people
 * with accounts to those without, then gives every company its own set of the same jobs.
 */
import { warehouses } from './catalogue';
import { companies, DEALER_TENANT, people } from './people';

/** The data that an employee may see, by ids; those of stores begin with "STORE_". */
export type DataRights = Record<'household' | 'stores' | 'warehouse', readonly (string | number)[]>;

export interface Department {
  id: number;
  /** Of the level that it stands in: a department, or the company's organisation. */
  pid: number;
  name: string;
}

export interface Employee {
  id: number;
  /**
   * Worked out from orgId when seeding, so moving somebody to another company's department means
   * changing both.
   */
  companyId: number;
  /** Of the level that they work in. */
  orgId: number;
  name: string;
  mobile: string;
  email: string | null;
  address: string;
  /** Of those who were ever given an account. What they may do in it stands with the user. */
  userId?: number;
  managementView: boolean;
  roleIds: number[];
  /**
   * Either everything, or just the ids listed.
   */
  data: DataRights | 'all';
}

interface Role {
  id: number;
  companyId: number;
  name: string;
  rights: string[];
}

/**
 * One object shared by all employees seeded without rights, so it has to be replaced rather than
 * edited in place.
 */
export const noData: DataRights = { household: [], stores: [], warehouse: [] };

/** The top level of a company's organisation. */
export const topOf = ({ id }: { id: number }) => id * 10;

export const ownWarehouses = warehouses.filter(({ type }) => type === '经销商仓');

const departments: Department[] = [
  { id: 7001, pid: 3010, name: '采购部' },
  { id: 7002, pid: 3010, name: '销售部' },
  { id: 7003, pid: 3010, name: '财务部' },
  { id: 7004, pid: 3010, name: '仓储部' },
  { id: 7005, pid: 7002, name: '门店销售组' },
  { id: 7006, pid: 7002, name: '工程渠道组' },
  { id: 7007, pid: 3020, name: '业务部' },
  { id: 7008, pid: 4010, name: '采购部' },
  { id: 7009, pid: 4010, name: '设计部' },
];

const jobs: { name: string; rights: string[] }[] = [
  {
    name: '采购专员',
    rights: [
      'dealers-order-create',
      'dealers-order-list',
      'shipment-order-list',
      'dealers-plan-create',
      'dealers-plan-list-look',
      'dealer-contract-list',
    ],
  },
  { name: '财务专员', rights: ['writeoff-list', 'debtcheck-manage', 'dealer-contract-list'] },
  {
    name: '门店督导',
    rights: ['store-order-list', 'opportunity-list', 'store-list', 'store-member-list'],
  },
  {
    name: '仓库管理员',
    rights: ['shipment-order-list', 'dealer-storeshipment-list', 'dealer-storereturn-list'],
  },
];

/**
 * The role id 9001 is the first job of the first company in companies; reordering either list
 * would give this employee another role.
 */
const withoutAccount = [
  {
    orgId: 7002,
    name: '徐海波',
    mobile: '13900000021',
    address: '杭州市拱墅区莫干山路268号',
    roleIds: [9001],
  },
  { orgId: 7005, name: '沈佳怡', mobile: '13900000022', address: '杭州市上城区秋涛路56号' },
  { orgId: 7003, name: '郑雪梅', mobile: '13900000023', address: '杭州市西湖区古墩路701号' },
  { orgId: 7004, name: '唐志刚', mobile: '13900000024', address: '杭州市余杭区临平大道15号' },
  { orgId: 7007, name: '胡永康', mobile: '13900000025', address: '宁波市鄞州区中山东路99号' },
  { orgId: 7009, name: '叶文静', mobile: '13900000026', address: '杭州市滨江区长河路330号' },
];

/**
 * Climbs until an id is no department, then undoes topOf: 7005 leads to 7002, then to 3010, which
 * gives company 301. Department ids must therefore differ from every top level, and pid must never
 * form a circle.
 */
const companyOf = (orgId: number): number => {
  const above = departments.find(({ id }) => id === orgId);
  return above ? companyOf(above.pid) : orgId / 10;
};

/** The accounts of one dealer. */
export const sisters = (companyId: number) => {
  const tenant = companies.find(({ id }) => id === companyId)?.tenantId;
  return companies.filter(({ tenantId }) => tenantId === tenant);
};

/** The dealer's own warehouses belong to the first of its accounts. */
export const warehousesOf = ({ id, tenantId }: { id: number; tenantId: number }) =>
  tenantId === DEALER_TENANT && id === sisters(id)[0]?.id ? ownWarehouses : [];

export function seedOrganisation() {
  // Somebody who is a member of two companies becomes two employees, with different ids but the
  // same userId.
  const members = companies.flatMap((company) =>
    Object.values(people)
      .filter(({ userId }) => (company.members as readonly number[]).includes(userId))
      .map(({ userId, realName, phone }) => ({
        orgId: topOf(company),
        name: realName,
        mobile: phone,
        address: `杭州市西湖区文三路${userId - 900}号`,
        userId,
        managementView: true,
        data: 'all' as const,
      })),
  );
  // The order of the spread matters: the defaults before it give way to what the employee brings,
  // while id, companyId and email after it always win.
  const employees = [...members, ...withoutAccount].map(
    (employee, place): Employee => ({
      managementView: false,
      data: noData,
      roleIds: [],
      ...employee,
      id: 8001 + place,
      companyId: companyOf(employee.orgId),
      email: null,
    }),
  );
  // Ids run on in blocks of four, one for each job: the first company has 9001 to 9004, the second
  // 9005 to 9008. The copy is shallow, so a job's rights array is shared between the companies.
  const roles = companies.flatMap(({ id: companyId }, place) =>
    jobs.map((job, number): Role => ({ ...job, companyId, id: 9001 + place * jobs.length + number })),
  );
  // Departments are copied, so edits to the returned records leave the constant list as it was.
  return { departments: departments.map((one) => ({ ...one })), employees, roles };
}

export type OrganisationRecords = ReturnType<typeof seedOrganisation>;
