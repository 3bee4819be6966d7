import { useIsFocused } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { router } from '../../router/router';
import { ItemModal, type LineRules } from './ItemModal';
import type { EditedItem, LineTerms } from './lineTerms';

export interface LineEdit<Item> {
  item: Item;
  onOk: (edited: Item & LineTerms) => void;
  /** A line that is chosen already keeps a new warehouse, also when the editor is closed then. */
  onWarehouse?: (item: Item) => void;
}

interface Open extends LineEdit<EditedItem> {
  /** Every opening starts from the line's own values. */
  opening: number;
  visible: boolean;
}

/**
 * The line editor of a screen: draw `editor` once and `open` it on a line. It waits out of sight while the
 * user chooses a warehouse, or is elsewhere.
 */
export function useLineEditor(rules: LineRules) {
  const [edit, setEdit] = useState<Open>();
  const isFocused = useIsFocused();

  const open = useCallback(<Item extends EditedItem>(next: LineEdit<Item>) => {
    setEdit((last) => ({
      ...(next as unknown as LineEdit<EditedItem>),
      opening: (last?.opening ?? 0) + 1,
      visible: true,
    }));
  }, []);
  const close = () => setEdit((last) => last && { ...last, visible: false });

  const chooseWarehouse = ({ item, onWarehouse }: Open) =>
    router.push('WarehouseList', {
      onSelected(warehouse) {
        const placed = {
          ...item,
          warehouseCode: warehouse?.warehouseCode ?? '',
          warehouseName: warehouse?.name ?? null,
        };
        setEdit((last) => last && { ...last, item: placed });
        onWarehouse?.(placed);
      },
    });

  const editor = edit && (
    <ItemModal
      {...rules}
      key={edit.opening}
      visible={edit.visible && isFocused}
      item={edit.item}
      onWarehousePress={() => chooseWarehouse(edit)}
      onOk={(terms) => {
        edit.onOk({ ...edit.item, ...terms });
        close();
      }}
      onClose={close}
    />
  );
  return { open, editor };
}
