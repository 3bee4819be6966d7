import { ChosenLines } from './ChosenLines';
import { useLineEditor } from './useLineEditor';

/** The gifts of the order that is being prepared. */
export function GiftEditList({ selectWarehouseOnApp }: { selectWarehouseOnApp?: boolean }) {
  const { open, editor } = useLineEditor({ selectWarehouseOnApp, fromGift: true });
  return (
    <>
      <ChosenLines of="giftChoose" open={open} selectWarehouseOnApp={selectWarehouseOnApp} />
      {editor}
    </>
  );
}
