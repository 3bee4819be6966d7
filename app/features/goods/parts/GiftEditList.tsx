import type { RetailOrderLine } from '../goodsTypes';
import { type ChangeLines, ChosenLines } from './ChosenLines';
import { useLineEditor } from './useLineEditor';

interface GiftEditListProps {
  gifts: readonly RetailOrderLine[];
  onChange: ChangeLines;
  selectWarehouseOnApp?: boolean;
}

/** The gifts of a form. */
export function GiftEditList({ gifts, onChange, selectWarehouseOnApp }: GiftEditListProps) {
  const { open, editor } = useLineEditor({ selectWarehouseOnApp, fromGift: true });
  return (
    <>
      <ChosenLines
        lines={gifts}
        onChange={onChange}
        open={open}
        selectWarehouseOnApp={selectWarehouseOnApp}
      />
      {editor}
    </>
  );
}
