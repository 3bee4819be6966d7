import { Divider } from 'app/components/Divider';
import { SectionCard } from 'app/components/record/SectionCard';
import { memo, useCallback, useRef } from 'react';
import type { ChosenCampaignCombo, RetailOrderLine } from '../goodsTypes';
import { changeCombo, comboOf, repriceCombo } from '../orderLines';
import { askToDelete } from './askToDelete';
import { type ChangeLines, ChosenLines } from './ChosenLines';
import { ComboItem } from './ComboItem';
import type { LineRules } from './ItemModal';
import { useLineEditor } from './useLineEditor';

interface OrderItemsEditSectionProps
  extends Pick<LineRules, 'storeId' | 'selectWarehouseOnApp' | 'isKAStore' | 'fromOpportunity'> {
  items: readonly RetailOrderLine[];
  onItems: ChangeLines;
  combos: readonly ChosenCampaignCombo[];
  onCombos: ChangeLines<ChosenCampaignCombo>;
  /** Goods and combos together, in yuan. */
  totalPrice: string;
  /** Opens the goods picker. Without it nothing is added, and what is taken away can't be put back. */
  onOperate?: () => void;
  /** Exchanges the combo at this place. Without it combos are only changed and deleted. */
  onChangeComboPress?: (index: number) => void;
}

/** The goods and combos of a form: of an order, or those that a lead is interested in. */
export function OrderItemsEditSection({
  items,
  onItems,
  combos,
  onCombos,
  totalPrice,
  onOperate,
  onChangeComboPress,
  fromOpportunity,
  ...store
}: OrderItemsEditSectionProps) {
  const isFinal = !onOperate;
  /** An order without goods is none. */
  const min = isFinal && items.length + combos.length === 1 ? 1 : 0;
  const { open, editor } = useLineEditor({ ...store, fromOpportunity, min: isFinal ? 1 : 0 });

  /** A combo of which none is left is gone. */
  const set = useCallback(
    (index: number, combo: ChosenCampaignCombo, count = 1) =>
      onCombos((held) =>
        count > 0
          ? held.map((other, place) => (place === index ? combo : other))
          : held.filter((_combo, place) => place !== index),
      ),
    [onCombos],
  );
  const exchange = useRef(onChangeComboPress);
  exchange.current = onChangeComboPress;
  const change = useCallback((index: number) => exchange.current?.(index), []);
  const edit = useCallback(
    (combo: ChosenCampaignCombo, index: number) => {
      const { comboName = '', comboPrice, comboCount } = comboOf(combo) ?? {};
      open({
        item: {
          ...combo,
          name: comboName,
          retailPrice: comboPrice,
          quantity: comboCount,
          discount: '0',
        },
        isCombo: true,
        onOk: ({ name: _, quantity, ...edited }) =>
          set(index, repriceCombo(edited, edited.retailPrice, quantity), quantity),
        onWarehouse: ({ warehouseCode, warehouseName }) =>
          set(index, { ...combo, warehouseCode, warehouseName }),
      });
    },
    [open, set],
  );

  return (
    <SectionCard
      label={fromOpportunity ? '意向商品' : '商品信息'}
      totalPrice={totalPrice}
      operations={onOperate && [{ text: '商品', icon: 'antplus', onPress: onOperate }]}
    >
      <ChosenLines lines={items} onChange={onItems} open={open} isFinal={isFinal} min={min} {...store} />
      {combos.map((combo, index) => (
        <Combo
          // Combos have no number of their own: the same one may be chosen twice. Those after one that is taken away stay.
          key={`${combo.activityId} ${combos.length - index}`}
          combo={combo}
          index={index}
          isFirst={!items.length && index === 0}
          isFinal={isFinal}
          min={min}
          onPress={edit}
          onSet={set}
          onChangePress={onChangeComboPress && change}
        />
      ))}
      {editor}
    </SectionCard>
  );
}

interface ComboProps {
  combo: ChosenCampaignCombo;
  index: number;
  isFirst: boolean;
  isFinal: boolean;
  min: number;
  onPress: (combo: ChosenCampaignCombo, index: number) => void;
  onSet: (index: number, combo: ChosenCampaignCombo, count: number) => void;
  onChangePress?: (index: number) => void;
}

const Combo = memo(function Combo({
  combo,
  index,
  isFirst,
  isFinal,
  min,
  onPress,
  onSet,
  onChangePress,
}: ComboProps) {
  const remove = () => askToDelete('套餐', comboOf(combo)?.comboName, () => onSet(index, combo, 0));
  return (
    <>
      {!isFirst && <Divider />}
      <ComboItem
        data={combo}
        onPress={() => onPress(combo, index)}
        edit={{
          min,
          onCount: (count) =>
            isFinal && count <= 0 ? remove() : onSet(index, changeCombo(combo, { comboCount: count }), count),
          onDelete: min ? undefined : remove,
          onExchange: onChangePress && (() => onChangePress(index)),
        }}
      />
    </>
  );
});
