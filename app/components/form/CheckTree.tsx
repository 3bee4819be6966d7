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

/** A tree of tick boxes. A tap on a row shows or hides what is below it. */
export const CheckTree = <Fields,>({ nodes, onToggle }: CheckTreeProps<Fields>) => (
  <Branch nodes={nodes} onToggle={onToggle} depth={0} />
);

const Branch = <Fields,>({ nodes, ...rest }: CheckTreeProps<Fields> & { depth: number }) =>
  nodes.map((node, place) => <Node key={place} node={node} {...rest} />);

interface NodeProps<Fields> extends Pick<CheckTreeProps<Fields>, 'onToggle'> {
  node: CheckNode<Fields>;
  depth: number;
}

function Node<Fields>({ node, onToggle, depth }: NodeProps<Fields>) {
  const [open, setOpen] = useState(false);
  const state = checkStateOf(node);
  const below = node.children?.length ? node.children : undefined;
  return (
    <View>
      <View style={styles.row}>
        <Pressable
          accessibilityRole={below && 'button'}
          aria-expanded={below && open}
          disabled={!below}
          onPress={() => setOpen(!open)}
          style={({ pressed }) => [
            styles.name,
            { paddingLeft: rem(12 + 15 * depth) },
            pressed && styles.pressed,
          ]}
        >
          <View style={styles.arrow}>
            {below && <Svg type={open ? 'antdown' : 'antright'} size={12} color={theme.gray} />}
          </View>
          <Text style={styles.text}>{node.name}</Text>
        </Pressable>
        {!node.disable && (
          <Pressable
            accessibilityRole="checkbox"
            accessibilityLabel={node.name}
            aria-checked={state === 'some' ? 'mixed' : state === 'all'}
            aria-disabled={!onToggle}
            disabled={!onToggle}
            onPress={() => onToggle?.(node)}
            style={styles.box}
          >
            <CheckedButton checked={state === 'all'} halfChecked={state === 'some'} />
          </Pressable>
        )}
      </View>
      {open && below && <Branch nodes={below} onToggle={onToggle} depth={depth + 1} />}
    </View>
  );
}

const styles = createStyles({
  row: { flexDirection: 'row', alignItems: 'center' },
  name: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: theme.touch },
  pressed: { opacity: 0.6 },
  arrow: { width: 12 },
  text: { flexShrink: 1, fontSize: 14, lineHeight: 20, color: theme.color_text_primary },
  box: { width: theme.touch, height: theme.touch, alignItems: 'center', justifyContent: 'center' },
});
