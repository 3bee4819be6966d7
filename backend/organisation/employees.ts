/*
 * Holds the rules for a dealer's employees and for the users whom they sign in as. An employee is
 * a record of one company, a user has accounts in several, and the employee's `userId` links the
 * two. `saveEmployee` builds and checks the record, finds or makes the user, passes the rights on
 * through `grant` and stores the record last; `turnOff` takes the access away again. `detailOf`,
 * `rightsOf` and `dataOf` go the other way and work out from the same state what the editor shows.
 */
import type { EmployeeDetail, EmployeeSaveRequest } from 'app/features/organisation/organisationTypes';
import type { Company } from '../account';
import { refused } from '../api';
import { allStores } from '../areas/network';
import {
  type Access,
  byPhone,
  companiesOf,
  isShutOut,
  newPerson,
  nextUserId,
  type Person,
  setPassword,
} from '../areas/users';
import { nextId } from '../rows';
import {
  type DataRights,
  type Department,
  type Employee,
  noData,
  sisters,
  topOf,
  warehousesOf,
} from '../seed/organisation';
import { allRights } from '../seed/permissions';
import type { State } from '../state';

/** Every employee has a role of their own beside those that are assigned to them. */
const OWN_ROLES = 50_000;

/**
 * Employee 12 has the own role 50012. Assigned roles need ids outside that range, or one id would
 * stand for both.
 */
export const ownRoleOf = ({ id }: Employee) => OWN_ROLES + id;

/**
 * An id from another company is refused just like one that doesn't exist.
 */
export function employeeOf({ organisation }: State, company: Company, asked: unknown): Employee {
  const employee = organisation.employees.find(
    ({ id, companyId }) => companyId === company.id && String(id) === String(asked),
  );
  if (!employee) throw refused('该员工不存在或已删除');
  return employee;
}

/**
 * Climbs from the department through each `pid` until none is found, and puts the parents in
 * front. The departments must not form a loop, or this would never end.
 */
function pathTo(departments: readonly Department[], asked: unknown): Department[] {
  const found = departments.find(({ id }) => String(id) === String(asked));
  return found ? [...pathTo(departments, found.pid), found] : [];
}

/** The level by its id, the company's own without one, and the departments above it from the top down. */
export function levelOf({ organisation }: State, company: Company, asked?: unknown) {
  const top: Department = { id: topOf(company), pid: 0, name: company.companyName };
  const path = pathTo(organisation.departments, asked);
  // The topmost department found has to hang under this company's top, which keeps out those of
  // other companies. An unknown id gives an empty path and is itself compared with the top, so it
  // passes only if it is the top's id or absent.
  if (String(path[0]?.pid ?? asked ?? top.id) !== String(top.id)) throw refused('该部门不存在或已删除');
  return { level: path.at(-1) ?? top, above: path.slice(0, -1) };
}

const accessOf = ({ users }: State, { userId, companyId }: Employee): Access | undefined =>
  users
    .find((user) => user.userId === userId)
    ?.accounts.find((account) => account.isOn && account.companyId === companyId);

export function detailOf(state: State, company: Company, employee: Employee): EmployeeDetail {
  const { id, name, mobile, email, address, userId, managementView, roleIds, orgId } = employee;
  const { level, above } = levelOf(state, company, orgId);
  // A user whose account here is turned off is shown as none, though the employee keeps the
  // `userId`.
  const hasAccount = !!accessOf(state, employee);
  return {
    id,
    name,
    mobile,
    email,
    address,
    organization: { id: level.id, name: level.name },
    parentOrganizations: above.map((department) => ({ name: department.name })),
    role: { id: ownRoleOf(employee) },
    roles: state.organisation.roles
      .filter((role) => roleIds.includes(role.id))
      .map((role) => ({ id: role.id, name: role.name })),
    userId: hasAccount ? userId : null,
    shieldSensitive: managementView ? 1 : 0,
  };
}

/** What the roles may do together. What was ticked for an employee holds in place of what their roles give. */
export function rightsOf(state: State, ids: readonly number[]): string[] {
  const { employees, roles } = state.organisation;
  const own = employees.filter((employee) => ids.includes(ownRoleOf(employee)));
  // Roles of an employee whose own role is asked for are skipped, as the rights in the account
  // replace them. For 50012, 3 and 4, where employee 12 has role 3, the result is the rights in
  // 12's account and those of role 4.
  const counted = own.flatMap(({ roleIds }) => roleIds);
  return [
    ...own.flatMap((employee) => accessOf(state, employee)?.rights ?? []),
    ...roles.filter(({ id }) => ids.includes(id) && !counted.includes(id)).flatMap(({ rights }) => rights),
  ];
}

/** What the employee may see. Whoever sees all of it sees no account that they can't open. */
export function dataOf(state: State, { data, companyId, userId }: Employee): DataRights {
  if (data !== 'all') return data;
  const user = state.users.find((one) => one.userId === userId);
  const accounts = sisters(companyId);
  return {
    household: accounts.filter((one) => user && companiesOf(user).includes(one)).map(({ id }) => id),
    stores: allStores(state)
      .filter(({ dealerId }) => accounts.some(({ id }) => id === dealerId))
      .map(({ id }) => `STORE_${id}`),
    warehouse: accounts.flatMap(warehousesOf).map(({ warehouseCode }) => warehouseCode),
  };
}

/** From then on the user may do this in the account, and nothing else. */
function grant(state: State, user: Person, access: Access) {
  const held = user.accounts.findIndex(({ companyId }) => companyId === access.companyId);
  // Turning off an account that the user never had would only add an empty entry.
  if (held < 0 && !access.isOn) return;
  user.accounts = held < 0 ? [...user.accounts, access] : user.accounts.with(held, access);
  // The current company is cleared if it can't be opened any more, and only then may the account
  // just granted take its place. The other way round, `??=` would keep the closed one.
  if (!companiesOf(user).some(({ id }) => id === user.companyId)) user.companyId = undefined;
  if (access.isOn) user.companyId ??= access.companyId;
  if (isShutOut(user)) state.sessions = state.sessions.filter(({ userId }) => userId !== user.userId);
}

export function turnOff(state: State, employee: Employee, by: Person) {
  const { userId, companyId } = employee;
  // Comes before any change, so a caller who tries it on themselves loses nothing.
  if (userId === by.userId) throw refused('不能停用或删除自己的账号');
  const user = state.users.find((one) => one.userId === userId);
  if (!user) return;
  for (const id of [companyId, ...othersFor(state, employee)])
    grant(state, user, { companyId: id, isOn: false, rights: [] });
}

/** The dealer's other accounts that can be opened to the employee. One that employs them too decides itself. */
const othersFor = ({ organisation }: State, { userId, companyId }: Employee) =>
  sisters(companyId)
    .map(({ id }) => id)
    .filter(
      (id) =>
        id !== companyId &&
        !organisation.employees.some((other) => other.companyId === id && other.userId === userId),
    );

/** The user whom the employee signs in as: the one they are, or a new one. */
function userFor(state: State, employee: Employee, password?: string): Person {
  const known = state.users.find(({ userId }) => userId === employee.userId);
  // The linked user goes first; the mobile number serves only where that link finds nobody, so
  // that a person with several employers keeps one sign-in.
  const user = known ?? byPhone(state, employee.mobile);
  if (user) {
    // Somebody who signs in elsewhere already goes on with the password that they have.
    if (password && (known || isShutOut(user))) change(state, user, password);
    return user;
  }
  if (!password) throw refused('请输入员工账号密码');
  const userId = nextUserId(state);
  const created = newPerson({ userId, phone: employee.mobile, realName: employee.name, password }, []);
  // The password is set before the user is added, so a refused one leaves no user behind.
  change(state, created, password);
  state.users.push(created);
  return created;
}

/**
 * Turns the error that `setPassword` returns into a thrown refusal, which stops the saving.
 */
function change(state: State, user: Person, password: string) {
  const reply = setPassword(state, user, password);
  if ('error' in reply) throw refused(reply.error);
}

function checkMobile(state: State, employee: Employee) {
  const { id, companyId, mobile, userId } = employee;
  if (!/^1\d{10}$/.test(mobile)) throw refused('请输入正确的手机号');
  // The number must be free among the company's employees. Other users are looked at only if the
  // employee is linked to one already; without a link, a user with this number is the one that
  // `userFor` takes.
  const isTaken =
    state.organisation.employees.some(
      (other) => other.id !== id && other.companyId === companyId && other.mobile === mobile,
    ) || state.users.some((other) => userId && other.userId !== userId && other.phone === mobile);
  if (isTaken) throw refused('该手机号已被其他员工使用');
}

/**
 * The order of the ids doesn't matter: 302, 301 is the same as 301, 302.
 */
const isSame = (one: DataRights, other: DataRights) =>
  (Object.keys(one) as (keyof DataRights)[]).every(
    (kind) => [...one[kind]].sort().join() === [...other[kind]].sort().join(),
  );

/** Takes what the editor sends, for a new employee or in place of what is known of `former`. */
export function saveEmployee(
  state: State,
  company: Company,
  by: Person,
  body: EmployeeSaveRequest,
  former?: Employee,
): number {
  const { employees, roles } = state.organisation;
  const fields = body.editEmployee ?? body.submitEmployee;
  const { roleIds, permission, dataCategory } = body.grantEmployeeRole;
  if (!fields?.name) throw refused('请输入员工姓名');
  const ticked: DataRights = {
    ...noData,
    ...Object.fromEntries(dataCategory.map(({ key, data }) => [key, data])),
  };
  // The editor gets "all" as plain lists. If they come back unchanged, the former value stays, so
  // "all" goes on covering stores that are added later.
  const data = former && isSame(ticked, dataOf(state, former)) ? former.data : ticked;
  const employee: Employee = {
    managementView: false,
    ...former,
    id: former?.id ?? nextId(employees),
    companyId: company.id,
    orgId: levelOf(state, company, fields.organizationId).level.id,
    name: fields.name,
    mobile: fields.mobile,
    email: fields.email || null,
    address: fields.address,
    roleIds: roles
      .filter(({ id, companyId }) => companyId === company.id && roleIds.includes(id))
      .map(({ id }) => id),
    data,
  };
  // Has to pass before users or accounts are touched.
  checkMobile(state, employee);
  if (body.isOpenUser) {
    const user = userFor(state, employee, (body.updateUser ?? body.createUser)?.password);
    employee.userId = user.userId;
    user.phone = employee.mobile;
    // Ticked rights replace those of the roles; if none is ticked, the assigned roles decide.
    const rights = permission.length
      ? permission.flatMap((domain) => domain.permission)
      : rightsOf(state, employee.roleIds);
    // Filtering `allRights` drops unknown and repeated rights.
    const access = {
      isOn: true,
      rights: allRights.filter((right) => rights.includes(right)),
      stores: data === 'all' ? undefined : data.stores,
    };
    grant(state, user, { ...access, companyId: company.id });
    // Goes by what was ticked, as `data` may be "all" and then has no list of accounts. Accounts
    // that aren't ticked are turned off, so unticking one takes it away.
    for (const companyId of othersFor(state, employee))
      grant(state, user, { ...access, companyId, isOn: ticked.household.includes(companyId) });
  } else if (former && accessOf(state, former)) turnOff(state, former, by);

  // The former record is replaced by its id, and sorting puts the new one back in its place.
  state.organisation.employees = [...employees.filter(({ id }) => id !== employee.id), employee].sort(
    (one, other) => one.id - other.id,
  );
  return employee.id;
}
