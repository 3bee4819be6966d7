/** A node of a tree of tick boxes; `Fields` is what a feature's nodes carry besides. */
export type CheckNode<Fields = object> = Fields & {
  name: string;
  /** Of a leaf. What an inner node says here is not read: its leaves decide. */
  checked?: boolean;
  /** Shows no tick box. */
  disable?: boolean;
  children?: readonly CheckNode<Fields>[] | null;
};

/** Whether all, some or none of the leaves below the node are checked. */
export function checkStateOf(node: CheckNode): 'all' | 'some' | 'none' {
  if (!node.children?.length) return node.checked ? 'all' : 'none';
  const states = new Set(node.children.map(checkStateOf));
  return states.size > 1 ? 'some' : [...states][0]!;
}

/** The node with the same change made to it and to everything below. */
export const withAll = <Fields>(
  node: CheckNode<Fields>,
  change: Pick<CheckNode, 'checked' | 'disable'>,
): CheckNode<Fields> => ({
  ...node,
  ...change,
  children: node.children?.map((child) => withAll(child, change)),
});

/** The tree after a tap on the node's box: checks everything below, or clears it when all was checked. */
export const toggleNode = <Fields>(
  nodes: readonly CheckNode<Fields>[],
  tapped: CheckNode<Fields>,
): CheckNode<Fields>[] =>
  nodes.map((node) =>
    node === tapped
      ? withAll(node, { checked: checkStateOf(node) !== 'all' })
      : { ...node, children: node.children && toggleNode(node.children, tapped) },
  );

/** The tree with the leaves checked that `isChecked` says. */
export const withChecks = <Fields>(
  nodes: readonly CheckNode<Fields>[],
  isChecked: (leaf: CheckNode<Fields>) => boolean,
): CheckNode<Fields>[] =>
  nodes.map((node) =>
    node.children?.length
      ? { ...node, children: withChecks(node.children, isChecked) }
      : { ...node, checked: isChecked(node) },
  );

/** The last leaf comes first. */
export const checkedLeaves = <Fields>(nodes: readonly CheckNode<Fields>[]): CheckNode<Fields>[] =>
  [...nodes].reverse().flatMap((node) => {
    if (node.children?.length) return checkedLeaves(node.children);
    return node.checked ? [node] : [];
  });
