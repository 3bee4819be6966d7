/*
 * Draws nested nodes as indented rows, with tick states worked out by `checkStateOf`. `Branch`
 * turns a list into rows: a node with children becomes a `Group`, which calls `Branch` again one
 * level deeper, and a `Leaf` ends the recursion. Ticks aren't stored here: a press hands the node
 * to `onToggle`, and the boxes change when the caller passes in changed nodes. Only whether a
 * group is open is kept, in the group itself.
 */
import { CheckedButton } from 'framework/ui-kit/CheckedButton';
import { Svg } from 'framework/ui-kit/Svg';
import { createStyles, rem } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { useState } from 'react';
import { Pressable, Text, View } from 'react-native';
import { type CheckNode, checkStateOf } from './checkNodes';

interface CheckTreeProps<Fields> {
  nodes: readonly CheckNode<Fields>[];
  /** Asks for `toggleNode`. Without it the boxes only show what is checked. */
  onToggle?: (node: CheckNode<Fields>) => void;
}

/** A tree of tick boxes. A tap on a row shows or hides what is below it, or ticks what has nothing below. */
export const CheckTree = <Fields,>({ nodes, onToggle }: CheckTreeProps<Fields>) => (
  <Branch nodes={nodes} onToggle={onToggle} depth={0} />
);

type BranchProps<Fields> = CheckTreeProps<Fields> & { depth: number };

function Branch<Fields>({ nodes, depth, onToggle }: BranchProps<Fields>) {
  // Only the top level can be flat. One node with children there keeps the arrow's column for all
  // its neighbours, so that their names line up.
  const isFlat = depth === 0 && !nodes.some(({ children }) => children?.length);
  return nodes.map((node, place) => {
    const props = { node, depth, onToggle, isFlat };
    // An empty `children` list counts as a leaf. The key is the place, so a group's open state
    // belongs to its position in the list, not to its node.
    return node.children?.length ? <Group key={place} {...props} /> : <Leaf key={place} {...props} />;
  });
}

interface NodeProps<Fields> extends Pick<BranchProps<Fields>, 'onToggle' | 'depth'> {
  node: CheckNode<Fields>;
  /** No arrows stand beside the names. */
  isFlat?: boolean;
}

/**
 * Shared by a leaf's whole row and a group's box alone, so both tick in the same way. A partly
 * ticked node is announced as "mixed", others as true or false.
 */
const boxProps = <Fields,>({ node, onToggle }: NodeProps<Fields>) => {
  const state = checkStateOf(node);
  return {
    accessibilityRole: 'checkbox',
    accessibilityLabel: node.name,
    'aria-checked': state === 'some' ? 'mixed' : state === 'all',
    'aria-disabled': !onToggle,
    disabled: !onToggle,
    onPress: () => onToggle?.(node),
  } as const;
};

const Box = ({ node }: { node: CheckNode }) => {
  const state = checkStateOf(node);
  return (
    <View style={styles.box}>
      <CheckedButton checked={state === 'all'} halfChecked={state === 'some'} />
    </View>
  );
};

/**
 * A leaf passes no `isOpen` and gets an empty arrow column. The indent grows by 15 a level: at
 * depth 2 it is 12 + 15 * 2 = 42, before `rem`.
 */
const Name = ({ node, depth, isFlat, isOpen }: NodeProps<object> & { isOpen?: boolean }) => (
  <View style={[styles.name, { paddingLeft: rem(12 + 15 * depth) }]}>
    {!isFlat && (
      <View style={styles.arrow}>
        {isOpen !== undefined && <Svg type={isOpen ? 'antdown' : 'antright'} size={12} color={theme.gray} />}
      </View>
    )}
    <Text style={styles.text}>{node.name}</Text>
  </View>
);

function Leaf<Fields>(props: NodeProps<Fields>) {
  const { node, depth, isFlat } = props;
  const name = <Name node={node} depth={depth} isFlat={isFlat} />;
  // A disabled leaf is plain text, with no box and no press. A disabled group loses its box too,
  // but still opens.
  if (node.disable) return <View style={styles.row}>{name}</View>;
  return (
    <Pressable {...boxProps(props)} style={({ pressed }) => [styles.row, pressed && styles.pressed]}>
      {name}
      <Box node={node} />
    </Pressable>
  );
}

function Group<Fields>(props: NodeProps<Fields>) {
  const { node, depth, onToggle } = props;
  // Rows below exist only while the group is open, so closing it also forgets which groups inside
  // were open.
  const [isOpen, setOpen] = useState(false);
  return (
    <View>
      <View style={styles.row}>
        <Pressable
          accessibilityRole="button"
          aria-expanded={isOpen}
          onPress={() => setOpen(!isOpen)}
          style={({ pressed }) => [styles.opener, pressed && styles.pressed]}
        >
          <Name node={node} depth={depth} isOpen={isOpen} />
        </Pressable>
        {!node.disable && (
          <Pressable {...boxProps(props)}>
            <Box node={node} />
          </Pressable>
        )}
      </View>
      {isOpen && <Branch nodes={node.children ?? []} onToggle={onToggle} depth={depth + 1} />}
    </View>
  );
}

const styles = createStyles({
  row: { flexDirection: 'row', alignItems: 'center' },
  name: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: theme.touch },
  opener: { flex: 1 },
  pressed: { opacity: 0.6 },
  arrow: { width: 12 },
  text: { flexShrink: 1, fontSize: 14, lineHeight: 20, color: theme.color_text_primary },
  box: { width: theme.touch, height: theme.touch, alignItems: 'center', justifyContent: 'center' },
});
