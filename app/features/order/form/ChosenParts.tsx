import { DashSection } from 'app/components/DashSection';
import { FloatingLabelInput } from 'app/components/form/FloatingLabelInput';
import { SectionCard } from 'app/components/record/SectionCard';
import { item } from 'app/features/goods/item';
import { orderTotals } from 'app/features/goods/orderLines';
import { GiftEditList } from 'app/features/goods/parts/GiftEditList';
import type { LineLook } from 'app/features/goods/parts/OrderItem';
import { OrderItemsEditSection } from 'app/features/goods/parts/OrderItemsEditSection';
import { router } from 'app/router/router';
import { dispatch, useModel } from 'app/state/model';
import { memo, useMemo } from 'react';

/** What the order in hand comes to, in yuan. */
export function useOrderTotals() {
  const { hasChoose, choosedCampain, giftChoose } = useModel(item);
  return useMemo(
    () => orderTotals(hasChoose, choosedCampain, giftChoose),
    [hasChoose, choosedCampain, giftChoose],
  );
}

const pickGoods = () =>
  router.push('ItemCategory', { getItem: (lines) => void dispatch(item.mergeList(lines)) });
const pickGifts = () => router.push('ItemGift', {});
const exchangeCombo = (changeIndex: number) =>
  router.open('SelectCampainList', { isCreateOrder: true, changeIndex });

/** The goods and combos of the order in hand. */
export const ChosenGoods = memo(function ChosenGoods(look: LineLook) {
  const { goods } = useOrderTotals();
  const hasAny = useModel(
    item,
    ({ hasChoose, choosedCampain }) => !!(hasChoose.length + choosedCampain.length),
  );
  if (!hasAny) return <DashSection title="添加商品" onPress={pickGoods} />;
  return (
    <OrderItemsEditSection
      {...look}
      totalPrice={goods.toFixed(2)}
      onOperate={pickGoods}
      onChangeComboPress={exchangeCombo}
    />
  );
});

/** What the customer gets on top. */
export const ChosenGifts = memo(function ChosenGifts({ selectWarehouseOnApp }: LineLook) {
  const { gifts } = useOrderTotals();
  const hasAny = useModel(item, ({ giftChoose }) => giftChoose.length > 0);
  return (
    <SectionCard
      label="促销信息"
      showIcon
      totalPrice={gifts.toFixed(2)}
      operations={hasAny ? [{ text: '赠品', icon: 'antplus', onPress: pickGifts }] : undefined}
    >
      {!hasAny && <FloatingLabelInput holderText="赠品" triggerFunction={pickGifts} needArrow />}
      <GiftEditList selectWarehouseOnApp={selectWarehouseOnApp} />
    </SectionCard>
  );
});
