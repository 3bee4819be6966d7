export type Id = number | string;

/** What stands directly in one level of a dealer's organisation. */
export interface OrgLevel {
  empList: OrgEmployee[];
  orgList: Department[];
}

export interface OrgEmployee {
  id: number;
  name: string;
  mobile: string;
  organization?: { id: number } | null;
}

export interface Department {
  id: number;
  name: string;
  /** The level that it stands in. */
  pid: number;
}

export interface Role {
  id: number;
  name: string;
}

export interface EmployeeDetail {
  id: number;
  name?: string | null;
  mobile?: string | null;
  email?: string | null;
  address?: string | null;
  organization?: { id: number; name: string } | null;
  /** From the top down. */
  parentOrganizations: { name: string }[];
  /** The employee's own, which carries what was ticked for nobody but them. */
  role?: { id: number } | null;
  /** Those that were assigned. */
  roles: Role[];
  /** Only of those who can sign in. */
  userId?: number | null;
  /** 1: the management view is on. */
  shieldSensitive?: number | string | null;
}

/** A node of the trees of functions, accounts, stores and warehouses. */
export interface PermissionNode {
  id: Id;
  name: string;
  /** The permission's key, of functions. */
  extension?: string;
  /** "STORE" and "warehouse" mark the leaves that count as such. */
  type?: string;
  /** Of a leaf. */
  checked?: boolean;
  children?: readonly PermissionNode[] | null;
}

/** The data that somebody may see, by ids; those of stores begin with "STORE_". */
export interface DataRights {
  dealer: readonly Id[];
  store: readonly Id[];
  warehouse: readonly Id[];
}

interface EmployeeFields {
  enableSalesView: 0;
  address: string;
  name: string;
  mobile: string;
  email: string | null;
  organizationId: Id;
  department: { id: Id; name: string }[];
}

export interface EmployeeSaveRequest {
  isOpenUser: 0 | 1;
  createUser?: { password: string; username: string };
  updateUser?: { password?: string; empId: number; username: string };
  submitEmployee?: EmployeeFields;
  editEmployee?: EmployeeFields & { id: number };
  id?: number;
  grantEmployeeRole: {
    roleId: Id;
    roleIds: number[];
    id?: number;
    /** Empty when nobody has looked at the functions: the roles alone say what the employee may do. */
    permission: { domainKey: 'dealer'; permission: readonly string[] }[];
    dataCategory: { key: 'household' | 'stores' | 'warehouse'; data: readonly Id[] }[];
  };
}
