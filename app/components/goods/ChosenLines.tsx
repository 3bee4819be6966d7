/*
 * Draws the goods or the gifts of the order in hand from the `item` model and writes changes back
 * to it. A stepper passes the line and its quantity to `stepLine`; a tap hands the line to the
 * editor through `open`. What is confirmed there, or a warehouse chosen there, goes back through
 * the same `change`.
 */
import { memo, useCallback } from 'react';
import { item } from '../../models/item';
import { dispatch, useModel } from '../../models/model';
import { confirmLine, stepLine } from '../../models/orderLines';
import type { RetailOrderLine } from '../../services/orderTypes';
import { Divider } from '../Divider';
import { OrderItem } from '../order/OrderItem';
import type { useLineEditor } from './useLineEditor';

interface ChosenLinesProps {
  /** The goods or the gifts of the order in hand. */
  of: 'hasChoose' | 'giftChoose';
  /** Opens the line editor. */
  open: ReturnType<typeof useLineEditor>['open'];
  selectWarehouseOnApp?: boolean;
  isKAStore?: boolean;
}

const setters = { hasChoose: item.setHasChoose, giftChoose: item.setGiftChoose };

/** Chosen lines that can be changed: by their steppers, or in the editor by a tap. */
export function ChosenLines({ of, open, ...look }: ChosenLinesProps) {
  const lines = useModel(item, (state) => state[of]);

  // Reads the lines from the model at the moment of the call, not those of the last render. An
  // editor that was opened a while ago so changes the present lines, and the callback stays the
  // same until `of` changes.
  const change = useCallback(
    (by: (lines: readonly RetailOrderLine[]) => RetailOrderLine[]) =>
      dispatch(setters[of](by(item.getState()[of]))),
    [of],
  );
  const step = useCallback(
    (line: RetailOrderLine, quantity: number) => change((held) => stepLine(held, line, quantity)),
    [change],
  );
  const edit = useCallback(
    (line: RetailOrderLine) =>
      open({
        item: line,
        onOk: (edited) => change((held) => confirmLine(held, edited, 'itemId')),
        onWarehouse: (placed) =>
          change((held) => held.map((other) => (other.itemId === placed.itemId ? placed : other))),
      }),
    [change, open],
  );

  return lines.map((line, index) => (
    <ChosenLine key={line.itemId} line={line} isFirst={index === 0} onPress={edit} onStep={step} {...look} />
  ));
}

interface ChosenLineProps extends Pick<ChosenLinesProps, 'selectWarehouseOnApp' | 'isKAStore'> {
  line: RetailOrderLine;
  isFirst: boolean;
  onPress: (line: RetailOrderLine) => void;
  onStep: (line: RetailOrderLine, quantity: number) => void;
}

/**
 * Skips drawing while its props are the same, which works only as long as `onPress` and `onStep`
 * keep their identity.
 */
const ChosenLine = memo(function ChosenLine({ line, isFirst, onPress, onStep, ...look }: ChosenLineProps) {
  return (
    <>
      {!isFirst && <Divider />}
      <OrderItem {...look} item={line} showOperate onPress={onPress} onChange={onStep} />
    </>
  );
});
