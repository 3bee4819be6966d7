/*
 * Loads the list of roles, ticks those the employee already has and, with `canEdit`, lets the
 * ticks be changed. The ticks live in the loaded roles themselves, as `checked`, and confirming
 * filters by it and passes on just `id` and `name`.
 */
import { CheckTree } from 'app/components/form/CheckTree';
import { toggleNode } from 'app/components/form/checkNodes';
import { EmptyPage } from 'app/components/page/EmptyPage';
import { SectionCard } from 'app/components/record/SectionCard';
import { dispatch } from 'app/state/model';
import { isSameId } from 'framework/core/ids';
import { organisation } from '../organisation';
import { ChoicePage } from '../parts/ChoicePage';
import type { OrganisationRoutes } from '../routes';

/** The roles that an employee is given. */
export default function EmployeeRoles({ params }: { params: OrganisationRoutes['EmployeeRoles'] }) {
  const { roles: given = [], canEdit, callBack } = params;
  const load = async () => {
    const roles = await dispatch(organisation.getRoles());
    // Ticks come from the given roles alone, matched by id. A given role that the list lacks isn't
    // added: with 2 and 9 given and 1 and 2 loaded, only 2 is ticked and can be handed back.
    return roles.map((role) => ({ ...role, checked: given.some(({ id }) => isSameId(id, role.id)) }));
  };
  return (
    <ChoicePage
      title="角色列表"
      load={load}
      onChoose={(roles) =>
        callBack?.(roles.filter(({ checked }) => checked).map(({ id, name }) => ({ id, name })))
      }
    >
      {(roles, change) =>
        roles.length ? (
          <SectionCard label="角色">
            <CheckTree
              nodes={roles}
              onToggle={canEdit ? (role) => change(toggleNode(roles, role)) : undefined}
            />
          </SectionCard>
        ) : (
          <EmptyPage text="还没有角色" />
        )
      }
    </ChoicePage>
  );
}
