import type { Screens } from 'app/router/screen';
import type { FunctionChoice, RoleIds } from './organisation';
import type { DataRights, Id, Role } from './organisationTypes';

export interface OrganisationRoutes {
  /** Without a department the company's own level. */
  OrgList: { orgId?: Id; name?: string } | undefined;
  Employee: { emId: Id; name?: string };
  /** Changes the employee, or creates one in the department. */
  CreateEmployee: { emId?: Id; department?: { id: Id; name: string }[] };
  EmployeeRoles: Picker<readonly Role[]> & { roles?: readonly Role[] };
  /** `chosen` stands in place of what the roles give. */
  EmployeeFuncAuth: Picker<FunctionChoice> & { roles?: RoleIds; chosen?: FunctionChoice };
  EmployeeDataAuth: Picker<DataRights> & { roleId?: Id; chosen?: DataRights };
}

/** Shows what is chosen; with `canEdit` it can be changed. */
interface Picker<Choice> {
  canEdit?: boolean;
  callBack?: (choice: Choice) => void;
}

declare module 'app/router/routes' {
  interface Routes extends OrganisationRoutes {}
}

export const organisationScreens: Screens<OrganisationRoutes> = {
  OrgList: () => import('./screens/OrgList'),
  Employee: () => import('./screens/Employee'),
  CreateEmployee: () => import('./screens/CreateEmployee'),
  EmployeeRoles: () => import('./screens/EmployeeRoles'),
  EmployeeFuncAuth: () => import('./screens/EmployeeFuncAuth'),
  EmployeeDataAuth: () => import('./screens/EmployeeDataAuth'),
};
