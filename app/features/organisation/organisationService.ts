/*
 * Talks to the backend about departments, employees, roles and permissions. Reads fill in lists
 * that are absent, so callers can map over them without checks, except for the lists of rights:
 * those pass through listOf, which throws instead. Writes translate field names where the
 * backend's differ and hand on its reply.
 */
import { type AgentResponse, agent } from 'framework/core/agent';
import { bodyOf, given, path, Refusal, recordOf, replyOf } from 'framework/core/request';
import type {
  Department,
  EmployeeDetail,
  EmployeeSaveRequest,
  Id,
  OrgLevel,
  PermissionNode,
  Role,
} from './organisationTypes';

const BASE = '/api/tarnwex_dealer/mobile';
const ORGANISATION = `${BASE}/organization`;
const EMPLOYEE = `${BASE}/employee`;
const ROLE = `${BASE}/role`;

export async function getLevel(orgId?: Id): Promise<OrgLevel> {
  const level = await bodyOf<Partial<OrgLevel> | null>(
    agent.get(`${ORGANISATION}/orgAndEmp`).query({ orgId }),
  );
  // An absent body or list simply reads as a level with nothing in it.
  return { empList: level?.empList ?? [], orgList: level?.orgList ?? [] };
}

export const createDepartment = (department: { name: string; parentId: Id }) =>
  replyOf(agent.post(`${ORGANISATION}/create`).send(department));

/**
 * The backend calls the parent parentId where the department has pid; it is sent along with the
 * new name.
 */
export const renameDepartment = ({ id, name, pid }: Department) =>
  replyOf(agent.put(`${ORGANISATION}/edit`).send({ name, id, parentId: pid }));

export const deleteDepartment = (id: number) => replyOf(agent.del(ORGANISATION + path`/delete/${id}`));

export async function getEmployee(emId: Id): Promise<EmployeeDetail> {
  const detail = await recordOf<EmployeeDetail>(agent.get(`${EMPLOYEE}/role/detail`).query({ emId }));
  // The editor reads the length of roles and maps over them, so null must not get through.
  return { ...detail, roles: detail.roles ?? [], parentOrganizations: detail.parentOrganizations ?? [] };
}

export const createEmployee = (employee: EmployeeSaveRequest) =>
  given(bodyOf(agent.post(`${EMPLOYEE}/create_new`).send(employee)));
export const updateEmployee = (employee: EmployeeSaveRequest) =>
  given(bodyOf(agent.put(`${EMPLOYEE}/update_new`).send(employee)));

/**
 * The employee's department travels in the body of the delete request, beside the id in the path.
 */
export const deleteEmployee = ({ id, orgId }: { id: number; orgId: Id }) =>
  replyOf(agent.del(EMPLOYEE + path`/delete/${id}`).send({ orgId }));

/** Rights are chosen from these lists: one that is missing counts as not loaded, and never as empty. */
async function listOf<T>(request: PromiseLike<AgentResponse>): Promise<T[]> {
  const list = await bodyOf<T[] | null>(request);
  // An empty array passes, while null or an object throws. Loading an employee's draft waits for
  // these lists, so it fails as a whole, and no later save can send empty rights in place of the
  // real ones.
  if (!Array.isArray(list)) throw new Refusal('权限加载失败，请稍后重试');
  return list;
}

export const getRoles = () => listOf<Role>(agent.get(`${ROLE}/list`));

/** What the roles may do together. */
export const getFunctions = (ids: readonly Id[]) =>
  listOf<PermissionNode>(agent.get(`${ROLE}/permission`).query({ ids, domainKey: 'dealer' }));

export const getAccounts = (roleId: Id) =>
  listOf<PermissionNode>(agent.get(`${ROLE}/view_household_permission`).query({ roleId }));
export const getStores = (roleId: Id) =>
  listOf<PermissionNode>(agent.get(`${ROLE}/view_stores_permission`).query({ roleId }));
/**
 * Warehouses come from the inventory path, not from the role path that serves accounts and stores.
 */
export const getWarehouses = (roleId: Id) =>
  listOf<PermissionNode>(agent.get('/api/inventory/dealer/warehouse/permission').query({ roleId }));
