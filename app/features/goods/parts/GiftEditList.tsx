/*
 * Lists gifts as lines that can be changed and renders the editor beside them. Both come from one
 * `useLineEditor` call: the lines get its `open`, and `editor` is placed after them.
 */
import type { RetailOrderLine } from '../goodsTypes';
import { type ChangeLines, ChosenLines } from './ChosenLines';
import type { LineLook } from './OrderItem';
import { useLineEditor } from './useLineEditor';

interface GiftEditListProps extends Pick<LineLook, 'storeId' | 'selectWarehouseOnApp'> {
  gifts: readonly RetailOrderLine[];
  onChange: ChangeLines;
  /** See `ChosenLines`. */
  isFinal?: boolean;
}

/** The gifts of a form. */
export function GiftEditList({ gifts, onChange, isFinal, ...store }: GiftEditListProps) {
  // `fromGift` follows the spread, so nothing in `store` can override it.
  const { open, editor } = useLineEditor({ ...store, fromGift: true });
  return (
    <>
      <ChosenLines
        lines={gifts}
        onChange={onChange}
        open={open}
        isFinal={isFinal}
        selectWarehouseOnApp={store.selectWarehouseOnApp}
      />
      {editor}
    </>
  );
}
