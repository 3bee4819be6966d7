/*
 * Turns the loose parameters of a notification into those that the organisation's pages take. An
 * employee page can't do without an id, so a lacking one goes to missing. Departments without a
 * usable id or name are dropped, and role ids that aren't a list become an empty one.
 */
import { idIn, listIn, missing, type Notices, textIn } from 'app/router/noticeParams';
import type { Id, Role } from './organisationTypes';
import type { OrganisationRoutes } from './routes';

export const organisationNotices: Notices<OrganisationRoutes> = {
  OrgList: ({ orgId, name }) => ({ orgId: idIn(orgId), name: textIn(name) }),
  Employee: ({ emId, name }) => ({ emId: idIn(emId) ?? missing('员工'), name: textIn(name) }),
  CreateEmployee: ({ emId, department }) => ({
    emId: idIn(emId),
    department: listIn<{ id: Id; name: string }>(department).filter(
      ({ id, name }) => idIn(id) && textIn(name),
    ),
  }),
  EmployeeRoles: ({ roles }) => ({ roles: listIn<Role>(roles) }),
  EmployeeFuncAuth: ({ ids }) => ({
    roles: { assigned: Array.isArray(ids) ? ids.filter(idIn) : [] },
  }),
  EmployeeDataAuth: ({ roleId }) => ({ roleId: idIn(roleId) }),
};
