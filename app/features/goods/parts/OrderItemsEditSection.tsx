import { Divider } from 'app/components/Divider';
import { SectionCard } from 'app/components/record/SectionCard';
import { dispatch, useModel } from 'app/state/model';
import { Modal } from 'framework/ui-kit/Modal';
import { theme } from 'framework/ui-kit/theme';
import { memo, useCallback, useEffect, useRef } from 'react';
import type { ChosenCampaignCombo } from '../goodsTypes';
import { item } from '../item';
import { changeCombo, comboOf, repriceCombo } from '../orderLines';
import { ChosenLines } from './ChosenLines';
import { ComboItem } from './ComboItem';
import type { LineRules } from './ItemModal';
import { useLineEditor } from './useLineEditor';

interface OrderItemsEditSectionProps
  extends Pick<LineRules, 'selectWarehouseOnApp' | 'isKAStore' | 'fromOpportunity'> {
  /** Goods and combos together, in yuan. */
  totalPrice: string;
  /** Opens the goods picker. */
  onOperate: () => void;
  /** Exchanges the combo at this place. */
  onChangeComboPress: (index: number) => void;
}

/** The goods and combos of the order that is being prepared, or the goods that a lead is interested in. */
export function OrderItemsEditSection({
  totalPrice,
  onOperate,
  onChangeComboPress,
  fromOpportunity,
  ...store
}: OrderItemsEditSectionProps) {
  const hasLines = useModel(item, ({ hasChoose }) => hasChoose.length > 0);
  const combos = useModel(item, ({ choosedCampain }) => choosedCampain);
  const { open, editor } = useLineEditor({ ...store, fromOpportunity, min: 0 });
  useCombosOfThisForm(combos);

  const exchange = useRef(onChangeComboPress);
  exchange.current = onChangeComboPress;
  const change = useCallback((index: number) => exchange.current(index), []);
  const edit = useCallback(
    (combo: ChosenCampaignCombo, index: number) => {
      const { comboName = '', comboPrice, comboCount } = comboOf(combo) ?? {};
      open({
        item: { ...combo, name: comboName, retailPrice: comboPrice, quantity: comboCount },
        onOk: ({ name: _, quantity, ...edited }) =>
          setCombo(index, repriceCombo(edited, edited.retailPrice, quantity), quantity),
        onWarehouse: ({ warehouseCode, warehouseName }) =>
          setCombo(index, { ...combo, warehouseCode, warehouseName }),
      });
    },
    [open],
  );

  return (
    <SectionCard
      label={fromOpportunity ? '意向商品' : '商品信息'}
      showIcon={!fromOpportunity}
      totalPrice={totalPrice}
      operations={[{ text: '商品', icon: 'antplus', onPress: onOperate }]}
    >
      <ChosenLines of="hasChoose" open={open} {...store} />
      {combos.map((combo, index) => (
        <Combo
          // Combos have no number of their own: the same one may be chosen twice.
          key={`${combo.activityId} ${index}`}
          combo={combo}
          index={index}
          isFirst={!hasLines && index === 0}
          onPress={edit}
          onChangePress={change}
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
  onPress: (combo: ChosenCampaignCombo, index: number) => void;
  onChangePress: (index: number) => void;
}

const Combo = memo(function Combo({ combo, index, isFirst, onPress, onChangePress }: ComboProps) {
  return (
    <>
      {!isFirst && <Divider />}
      <ComboItem
        data={combo}
        onPress={() => onPress(combo, index)}
        edit={{
          onCount: (count) => setCombo(index, changeCombo(combo, { comboCount: count }), count),
          onDelete: () => askToDelete(index),
          onExchange: () => onChangePress(index),
        }}
      />
    </>
  );
});

/** A combo of which none is left is gone. */
const setCombo = (index: number, combo: ChosenCampaignCombo, count = 1) =>
  dispatch(
    count > 0 ? item.changeChoosedCampain({ index, item: combo }) : item.deleteChoosedCampaignByIndex(index),
  );

const askToDelete = (index: number) =>
  Modal.alert('确认删除该套餐?', '', [
    { text: '取消', style: 'cancel' },
    {
      text: '确认',
      style: { color: theme.color_primary },
      onPress: () => dispatch(item.deleteChoosedCampaignByIndex(index)),
    },
  ]);

/** Combos leave with the form that holds them, unless the next form has brought its own by then. */
function useCombosOfThisForm(combos: readonly ChosenCampaignCombo[]) {
  const held = useRef(combos);
  held.current = combos;
  useEffect(
    () => () => {
      if (item.getState().choosedCampain === held.current) dispatch(item.setChoosedCampain([]));
    },
    [],
  );
}
