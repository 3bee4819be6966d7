/*
 * Shows three trees of data rights for a role and, with `canEdit`, lets them be ticked. The loaded
 * trees are the page's state: a toggle replaces one of them and keeps the other two, and
 * confirming reduces all three to ids for `callBack`.
 */
import { CheckTree } from 'app/components/form/CheckTree';
import { toggleNode } from 'app/components/form/checkNodes';
import { SectionCard } from 'app/components/record/SectionCard';
import { dispatch } from 'app/state/model';
import { organisation } from '../organisation';
import { ChoicePage } from '../parts/ChoicePage';
import { dataTicks, underAccounts, withDataTicks } from '../permissions';
import type { OrganisationRoutes } from '../routes';

const kinds = [
  { kind: 'dealer', label: '户头' },
  { kind: 'store', label: '门店' },
  { kind: 'warehouse', label: '仓库' },
] as const;

/** The accounts, stores and warehouses that an employee may see. */
export default function EmployeeDataAuth({ params }: { params: OrganisationRoutes['EmployeeDataAuth'] }) {
  const { roleId = '', chosen, canEdit, callBack } = params;
  const load = async () => {
    const trees = await dispatch(organisation.getDataAuth(roleId));
    // An earlier choice replaces the role's ticks and isn't added to them, so even one with empty
    // lists counts and clears them.
    return chosen ? withDataTicks(trees, chosen) : trees;
  };
  return (
    <ChoicePage title="数据权限" load={load} onChoose={(trees) => callBack?.(dataTicks(trees))}>
      {(trees, change) =>
        kinds.map(({ kind, label }) => {
          // Worked out at each drawing from the present account tree, so ticking an account frees
          // its stores and warehouses at once. A toggle stores these nodes with their `disable`
          // marks, which does no harm as they are set anew here.
          const nodes = kind === 'dealer' ? trees.dealer : underAccounts(trees[kind], trees.dealer);
          return (
            <SectionCard key={kind} label={label}>
              <CheckTree
                nodes={nodes}
                onToggle={
                  canEdit ? (node) => change({ ...trees, [kind]: toggleNode(nodes, node) }) : undefined
                }
              />
            </SectionCard>
          );
        })
      }
    </ChoicePage>
  );
}
