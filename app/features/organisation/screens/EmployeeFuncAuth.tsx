/*
 * Shows the tree of functions for a set of roles, with ticks that can be changed under `canEdit`.
 * An earlier choice goes into the request along with the roles. Confirming hands back the ticked
 * keys together with `roles.assigned`, so the choice keeps the roles it was made under.
 */
import { CheckTree } from 'app/components/form/CheckTree';
import { toggleNode } from 'app/components/form/checkNodes';
import { SectionCard } from 'app/components/record/SectionCard';
import { dispatch } from 'app/state/model';
import { organisation } from '../organisation';
import { ChoicePage } from '../parts/ChoicePage';
import { ticksIn } from '../permissions';
import type { OrganisationRoutes } from '../routes';

/** The functions that an employee's roles may use. */
export default function EmployeeFuncAuth({ params }: { params: OrganisationRoutes['EmployeeFuncAuth'] }) {
  // The default needs its `assigned` list, because confirming reads it even when the route named
  // no roles.
  const { roles = { assigned: [] }, chosen, canEdit, callBack } = params;
  return (
    <ChoicePage
      title="功能权限"
      load={() => dispatch(organisation.getFuncAuth({ roles, choice: chosen }))}
      onChoose={(nodes) => callBack?.({ keys: ticksIn('functions', nodes), assigned: roles.assigned })}
    >
      {(nodes, change) => (
        <SectionCard label="功能">
          <CheckTree
            nodes={nodes}
            onToggle={canEdit ? (node) => change(toggleNode(nodes, node)) : undefined}
          />
        </SectionCard>
      )}
    </ChoicePage>
  );
}
