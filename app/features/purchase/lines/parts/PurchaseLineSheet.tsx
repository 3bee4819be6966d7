/*
 * Lets the user set a line's quantity and, for an order, its delivery day, free supply and use.
 * What is typed and chosen stays in the sheet's state, and the caller hears of it only when
 * `confirm` finds no problem and calls `onOk`. Day and use are chosen in panes that take the place
 * of the content, one at a time, and come back through `change`. The limits and the price come
 * from the functions of lineSheet.
 */
import { RadioGroup } from 'app/components/form/RadioGroup';
import { fixedYuan, yuan } from 'app/components/formatMoney';
import { LineSheet, SheetChoice, SheetInput, SheetRow, SheetText } from 'app/features/goods/parts/LineSheet';
import { type Amount, decimal } from 'framework/core/decimal';
import { Toast } from 'framework/ui-kit/Toast';
import { useState } from 'react';
import {
  changeRange,
  firstQuantity,
  type LineSheetOptions,
  labelOfUse,
  quantityProblem,
  type SheetLine,
  shownPrice,
  typingProblem,
} from '../lineSheet';
import type { LineTerms } from '../purchaseLine';
import { DeliveryDayPane } from './DeliveryDayPane';
import { UsePane } from './UsePane';

interface PurchaseLineSheetProps {
  options: LineSheetOptions;
  line: SheetLine;
  /** The catalogue's, for goods that the backend has not priced yet. */
  price?: Amount;
  visible: boolean;
  onOk: (terms: LineTerms) => void;
  onClose: () => void;
}

const yesNo = [
  { value: true, label: '是' },
  { value: false, label: '否' },
];

/** Sets how much of some goods is planned or ordered and, in an order, on what terms. */
export function PurchaseLineSheet({ options, line, price, visible, onOk, onClose }: PurchaseLineSheetProps) {
  // Quantity and terms are read from `line` on the first render only. To show another line the
  // sheet has to be mounted anew, for example under another `key`.
  const [quantity, setQuantity] = useState(() => firstQuantity(line, options));
  const [terms, setTerms] = useState<LineTerms>(line);
  const [pane, setPane] = useState<'day' | 'use'>();
  const { deliveryDate, isFree = false, useWay, useWayDesc } = terms;
  // Undefined for a plan, so that each row and check that belongs to an order falls away with it.
  const order = options.isPlan ? undefined : options;
  const hasUse = order?.tenant.forCustomers;
  const isFixed = !!order?.isPlaced;

  // Merges into the old terms, so a chosen day survives a later change of use. It closes the pane
  // as well, which is why the panes' `onOk` needs nothing more.
  const change = (changes: LineTerms) => {
    setTerms((old) => ({ ...old, ...changes }));
    setPane(undefined);
  };
  const confirm = () => {
    const pieces = decimal(quantity).toNumber();
    // A placed order is held to its range, say 3 to 10. Otherwise 0 is refused only for a line
    // that has no pieces yet; on a line of 4 it passes.
    const problem = order?.isPlaced
      ? quantityProblem(quantity, changeRange(line, order.tenant))
      : // Of goods that are there already none is wanted any more.
        !pieces && !line.quantity && '请输入数量';
    if (problem) return Toast.info(problem);
    // For a plan or a placed order the quantity goes back alone, so the caller gets no other terms
    // to write over the line's.
    onOk(
      order && !isFixed
        ? { quantity: pieces, deliveryDate, isFree, useWay, useWayDesc }
        : { quantity: pieces },
    );
  };

  const close = () => setPane(undefined);
  const panes = {
    day: <DeliveryDayPane day={deliveryDate} onClose={close} onOk={(day) => change({ deliveryDate: day })} />,
    use: <UsePane chosen={useWay} onClose={close} onOk={change} />,
  };
  // Asks for `undefined` and not for a falsy value: a catalogue price of 0 is still a price to
  // tell.
  const noPrice = order?.noPrice && price === undefined;
  const unit = shownPrice(line, options, price);
  // Falsy for a plan, for a placed order, for an order that takes nothing from its plan and for an
  // open quantity of 0; the row with the rest is then left out.
  const open = order?.show?.planIn && !isFixed && line.openQuantity;
  // With 5 open and 2 typed, 3 are left. Typing 7 gives -2, which the row shows as 0.
  const left = decimal(open).minus(decimal(quantity)).toNumber();

  return (
    <LineSheet
      visible={visible}
      title={line.name}
      total={noPrice ? undefined : fixedYuan(isFree ? 0 : decimal(unit).times(decimal(quantity)))}
      pane={pane && panes[pane]}
      onConfirm={confirm}
      onClose={onClose}
    >
      {order && (
        <SheetChoice
          label="交货日期"
          value={deliveryDate}
          hint="选择商品交货日期"
          onPress={isFixed ? undefined : () => setPane('day')}
        />
      )}
      {!noPrice && <SheetText label="参考单价">{yuan(unit)}</SheetText>}
      {order && (
        <SheetRow label="免费配提">
          <RadioGroup
            label="免费配提"
            options={yesNo}
            value={isFree}
            onChange={isFixed ? undefined : (free) => change({ isFree: free })}
            style={{ gap: 24 }}
          />
        </SheetRow>
      )}
      {hasUse && (
        <SheetChoice
          label="用途"
          value={labelOfUse(terms)}
          hint={isFixed ? '--' : '请选择用途'}
          onPress={isFixed ? undefined : () => setPane('use')}
        />
      )}
      {!!open && <SheetText label="计划内剩余采购量">{`${Math.max(left, 0)} 台`}</SheetText>}
      {isFixed && <SheetText label="变更前数量">{line.oldQuantity ?? line.quantity}</SheetText>}
      <SheetInput
        label={isFixed ? '变更后数量' : '数\u2003\u2003量'}
        type="money"
        maxLength={9}
        value={quantity}
        onChangeText={setQuantity}
        problemOf={(text) => typingProblem(text, line, options)}
      />
    </LineSheet>
  );
}
