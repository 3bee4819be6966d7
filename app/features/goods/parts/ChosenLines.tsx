import { Divider } from 'app/components/Divider';
import { type Dispatch, memo, type SetStateAction, useCallback } from 'react';
import type { RetailOrderLine } from '../goodsTypes';
import { confirmLine, stepLine } from '../orderLines';
import { isSameLine, lineKey } from '../sameLine';
import { askToDelete } from './askToDelete';
import { OrderItem } from './OrderItem';
import type { useLineEditor } from './useLineEditor';

/** Changes lines that a form holds. */
export type ChangeLines<Line = RetailOrderLine> = Dispatch<SetStateAction<readonly Line[]>>;

interface ChosenLinesProps {
  lines: readonly RetailOrderLine[];
  onChange: ChangeLines;
  /** Opens the line editor. */
  open: ReturnType<typeof useLineEditor>['open'];
  /** What is taken away can't be put back: that is asked first. */
  isFinal?: boolean;
  /** The lowest quantity that the steppers reach; 0 takes the line away. */
  min?: number;
  selectWarehouseOnApp?: boolean;
  isKAStore?: boolean;
}

/** Chosen lines that can be changed: by their steppers, or in the editor by a tap. */
export function ChosenLines({ lines, onChange: change, open, isFinal, ...look }: ChosenLinesProps) {
  const step = useCallback(
    (line: RetailOrderLine, quantity: number) => {
      const put = () => change((held) => stepLine(held, line, quantity));
      if (isFinal && quantity <= 0) askToDelete('商品', line.name, put);
      else put();
    },
    [change, isFinal],
  );
  const edit = useCallback(
    (line: RetailOrderLine) =>
      open({
        item: line,
        onOk: (edited) => change((held) => confirmLine(held, edited)),
        onWarehouse: (placed) =>
          change((held) => held.map((other) => (isSameLine(other, placed) ? placed : other))),
      }),
    [change, open],
  );

  return lines.map((line, index) => (
    <ChosenLine
      key={lineKey(line)}
      line={line}
      isFirst={index === 0}
      onPress={edit}
      onStep={step}
      {...look}
    />
  ));
}

interface ChosenLineProps extends Pick<ChosenLinesProps, 'min' | 'selectWarehouseOnApp' | 'isKAStore'> {
  line: RetailOrderLine;
  isFirst: boolean;
  onPress: (line: RetailOrderLine) => void;
  onStep: (line: RetailOrderLine, quantity: number) => void;
}

const ChosenLine = memo(function ChosenLine({ line, isFirst, onPress, onStep, ...look }: ChosenLineProps) {
  return (
    <>
      {!isFirst && <Divider />}
      <OrderItem {...look} item={line} showOperate onPress={onPress} onChange={onStep} />
    </>
  );
});
