/*
 * Checks on a tree with four leaves that parents take their state from the leaves, and that a
 * toggle yields a new tree.
 */
import { expect, test } from 'vitest';
import { type CheckNode, checkedLeaves, checkStateOf, toggleNode } from './checkNodes';

const leaf = (name: string, checked = false): CheckNode => ({ name, checked });

test('a parent follows its leaves, and a tap on its box sets them all', () => {
  const store = { name: 'store', checked: true, children: [leaf('a', true), leaf('b')] };
  const tree: CheckNode[] = [
    {
      name: 'root',
      checked: true,
      children: [store, { name: 'none', checked: true, children: [leaf('c')] }],
    },
    leaf('d', true),
  ];
  // Gives the states of the root and its direct children, in that order.
  const look = (nodes: readonly CheckNode[]) => {
    const [root] = nodes;
    return [root, ...(root?.children ?? [])].map((node) => checkStateOf(node!));
  };
  expect(look(tree)).toEqual(['some', 'some', 'none']);

  const all = toggleNode(tree, store);
  expect(look(all)).toEqual(['some', 'all', 'none']);
  expect(checkedLeaves(all).map(({ name }) => name)).toEqual(['d', 'b', 'a']);

  // The tapped node is found by identity, so it must come from `all`: `store` was replaced by a
  // copy in the first toggle.
  const none = toggleNode(all, all[0]!.children![0]!);
  expect(look(none)).toEqual(['none', 'none', 'none']);
  expect(look(tree)).toEqual(['some', 'some', 'none']);
});
