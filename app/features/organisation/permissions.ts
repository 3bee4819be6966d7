import { checkedLeaves, checkStateOf, withAll, withChecks } from 'app/components/form/checkNodes';
import { hasId, isSameId } from 'framework/core/ids';
import type { DataRights, Id, PermissionNode } from './organisationTypes';

export type DataTrees = Record<keyof DataRights, readonly PermissionNode[]>;

/** What a checked leaf of each tree is handed on as; nothing of one that only groups others. */
const keyOf = {
  functions: ({ extension }: PermissionNode) => extension,
  dealer: ({ id }: PermissionNode) => id,
  store: ({ id, type }: PermissionNode) => (type === 'STORE' ? `STORE_${id}` : undefined),
  warehouse: ({ id, type }: PermissionNode) => (type === 'warehouse' ? id : undefined),
};

type Kind = keyof typeof keyOf;

export const ticksIn = <K extends Kind>(kind: K, nodes: readonly PermissionNode[]) =>
  checkedLeaves(nodes).flatMap((leaf) => keyOf[kind](leaf) ?? []) as (K extends 'functions' ? string : Id)[];

/** The tree with these ticks in place of its own. */
export const withTicks = (
  kind: Kind,
  nodes: readonly PermissionNode[],
  ticks: readonly Id[],
): PermissionNode[] =>
  withChecks(nodes, (leaf) => {
    const key = keyOf[kind](leaf);
    return key === undefined ? !!leaf.checked : hasId(ticks, key);
  });

export const dataTicks = (trees: DataTrees): DataRights => ({
  dealer: ticksIn('dealer', trees.dealer),
  store: ticksIn('store', trees.store),
  warehouse: ticksIn('warehouse', trees.warehouse),
});

export const withDataTicks = (trees: DataTrees, ticks: DataRights): DataTrees => ({
  dealer: withTicks('dealer', trees.dealer, ticks.dealer),
  store: withTicks('store', trees.store, ticks.store),
  warehouse: withTicks('warehouse', trees.warehouse, ticks.warehouse),
});

const nodeWith = (nodes: readonly PermissionNode[], id: Id): PermissionNode | undefined => {
  for (const node of nodes) {
    const found = isSameId(node.id, id) ? node : nodeWith(node.children ?? [], id);
    if (found) return found;
  }
  return undefined;
};

/** Stores and warehouses stand under their account, and can be ticked only while that is. Their ticks stay. */
export const underAccounts = (nodes: readonly PermissionNode[], accounts: readonly PermissionNode[]) =>
  nodes.map((node) => {
    const account = nodeWith(accounts, node.id);
    return withAll(node, { disable: !account || checkStateOf(account) === 'none' });
  });
