import { router } from 'app/router/router';
import { useCallback, useState } from 'react';
import type { EditedItem, LineTerms } from '../lineTerms';
import { ItemModal, type LineRules } from './ItemModal';

interface Warehouse {
  warehouseCode: string;
  warehouseName: string | null;
}

interface LineEdit<Item> {
  item: Item;
  isCombo?: boolean;
  onOk: (edited: Item & LineTerms) => void;
  /** A line that is chosen already keeps a new warehouse, also when the editor is closed then. */
  onWarehouse?: (item: Item) => void;
}

interface Open {
  item: EditedItem;
  isCombo?: boolean;
  settle: (terms: LineTerms & Partial<Warehouse>) => void;
  place: (warehouse: Warehouse) => void;
  /** The one that was chosen since. */
  warehouse?: Warehouse;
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

  const open = useCallback(
    <Item extends EditedItem>({ item, isCombo, onOk, onWarehouse }: LineEdit<Item>) => {
      setEdit((last) => ({
        item,
        isCombo,
        settle: (terms) => onOk({ ...item, ...terms }),
        place: (warehouse) => onWarehouse?.({ ...item, ...warehouse }),
        opening: (last?.opening ?? 0) + 1,
        visible: true,
      }));
    },
    [],
  );
  const close = () => setEdit((last) => last && { ...last, visible: false });

  const chooseWarehouse = ({ place }: Open) =>
    router.push('WarehouseList', {
      storeId: rules.storeId,
      onSelected(chosen) {
        const warehouse = {
          warehouseCode: chosen?.warehouseCode ?? '',
          warehouseName: chosen?.name ?? null,
        };
        setEdit((last) => last && { ...last, warehouse });
        place(warehouse);
      },
    });

  const editor = edit && (
    <ItemModal
      {...rules}
      key={edit.opening}
      visible={edit.visible}
      isCombo={edit.isCombo}
      item={{ ...edit.item, ...edit.warehouse }}
      onWarehousePress={() => chooseWarehouse(edit)}
      onOk={(terms) => {
        edit.settle({ ...edit.warehouse, ...terms });
        close();
      }}
      onClose={close}
    />
  );
  return { open, editor };
}
