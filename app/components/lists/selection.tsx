import { useLeaveGuard } from 'app/components/form/useLeaveGuard';
import { hasId, type Id, isSameId, toggledId } from 'framework/core/ids';
import { CheckedButton } from 'framework/ui-kit/CheckedButton';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { type ReactNode, useState, useSyncExternalStore } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

/** The rows that were ticked, in the order of the taps; undefined while nothing is to be ticked. */
function createSelection() {
  let ids: readonly Id[] | undefined;
  const listeners = new Set<() => void>();
  const set = (next: typeof ids) => {
    ids = next;
    for (const tell of listeners) tell();
  };
  return {
    getIds: () => ids,
    start: () => set([]),
    stop: () => set(undefined),
    toggle: (id: Id) => set(toggledId(ids ?? [], id)),
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}

type Selection = ReturnType<typeof createSelection>;

/**
 * Lets the user tick rows of a list. `ids` are those of `rows` that are ticked; without it the list is as usual.
 * A row that a filter takes away comes back as it was, and doesn't count until then.
 */
export function useSelection(rows: readonly { id: Id }[]) {
  const [selection] = useState(createSelection);
  const ticked = useSyncExternalStore(selection.subscribe, selection.getIds);
  const ids = ticked?.filter((id) => rows.some((row) => isSameId(row.id, id)));
  useLeaveGuard(() => !!ticked?.length);
  return { selection, ids };
}

/** How many rows the buttons beside it take. */
export const SelectedCount = ({ ids }: { ids: readonly Id[] }) => (
  <Text style={styles.count}>{`已选${ids.length}条`}</Text>
);

interface SelectableProps {
  selection: Selection;
  id: Id;
  /** What the row is called. */
  name: string;
  /** This user may not tick the row. */
  disabled?: boolean;
  children: ReactNode;
}

/** A row that is ticked by a tap while rows are being selected, and otherwise as it is. */
export function Selectable({ selection, id, name, disabled, children }: SelectableProps) {
  const isSelecting = useSyncExternalStore(selection.subscribe, () => !!selection.getIds());
  const isTicked = useSyncExternalStore(
    selection.subscribe,
    () => !disabled && hasId(selection.getIds(), id),
  );
  return (
    <View style={styles.row}>
      {isSelecting && <CheckedButton checked={isTicked} disable={disabled} />}
      <View style={styles.content}>{children}</View>
      {isSelecting && (
        <Pressable
          accessibilityRole="checkbox"
          accessibilityLabel={name}
          aria-checked={isTicked}
          aria-disabled={disabled}
          disabled={disabled}
          onPress={() => selection.toggle(id)}
          style={StyleSheet.absoluteFill}
        />
      )}
    </View>
  );
}

const styles = createStyles({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  content: { flex: 1 },
  count: { flex: 1, fontSize: 14, lineHeight: 20, color: theme.color_text_secondary },
});
