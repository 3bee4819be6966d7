import { type Api, ok, refuse, Stop, type User } from '../api';
import { DEALER_TENANT } from '../seed/people';
import { type Permission, permissionTree } from '../seed/permissions';
import { companiesOf } from './users';

/** The year's task of each dealer account and what has been invoiced of it, in yuan by product group. */
const tasks: Record<number, { productGroupId: number; contractPrice: number; invoicePrice: number }[]> = {
  301: [
    { productGroupId: 1, contractPrice: 5_000_000, invoicePrice: 3_264_580 },
    { productGroupId: 2, contractPrice: 1_800_000, invoicePrice: 987_300 },
  ],
  302: [{ productGroupId: 1, contractPrice: 1_200_000, invoicePrice: 415_900 }],
};

export const productGroups = [
  { id: 1, name: '厨电' },
  { id: 2, name: '热水器' },
];

const groupName = (id: number) => productGroups.find((group) => group.id === id)?.name;

const permissionsOf = ({ companyId }: User): Permission[] => (companyId ? permissionTree : []);

/** Refuses a call whose user lacks the right in the dealer account they act for. */
export function needPermission(user: User, key: string) {
  const holds = (nodes: Permission[]): boolean =>
    nodes.some((node) => node.key === key || holds(node.children ?? []));
  if (!holds(permissionsOf(user))) throw new Stop(403, { message: '您没有该操作的权限' });
}

function taskProgress({ userId }: User) {
  return companiesOf(userId)
    .filter(({ tenantId }) => tenantId === DEALER_TENANT)
    .map(({ id, companyName }) => ({
      dealerId: id,
      dealerName: companyName,
      touchCompanyId: id,
      effectYear: new Date().getFullYear(),
      productTeamTaskProgressVos: (tasks[id] ?? []).map((task) => ({
        ...task,
        productGroupName: groupName(task.productGroupId),
      })),
    }));
}

export function addCompanies(api: Api) {
  api.get('/api/lumetra/mobile/dealer/taskProgress', ({ user }) => ok(taskProgress(user)));
  api.get('/api/tarnwex/mobile/role/view_current_permission', ({ user }) => permissionsOf(user));
  api.put('/api/velmor/mobile/usercenter/current_company/:id', ({ user, params }) => {
    const company = companiesOf(user.userId).find(({ id }) => String(id) === params.id);
    if (!company) return refuse('您不属于该户头');
    user.companyId = company.id;
    return ok(true);
  });
}
