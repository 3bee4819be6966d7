/*
 * Shows the goods, combos and gifts chosen on a form and opens the screens where more are picked.
 * The lists belong to the parent: both parts get them as props and change them only through the
 * setters passed in. Each picking screen is given a callback in its route parameters, and what it
 * returns is joined to the list held at that moment.
 */
import { DashSection } from 'app/components/DashSection';
import { FloatingLabelInput } from 'app/components/form/FloatingLabelInput';
import { SectionCard } from 'app/components/record/SectionCard';
import type { ChosenCampaignCombo, RetailOrderLine } from 'app/features/goods/goodsTypes';
import { isBelowDiscount, joinGifts, joinGoods } from 'app/features/goods/orderLines';
import type { ChangeLines } from 'app/features/goods/parts/ChosenLines';
import { GiftEditList } from 'app/features/goods/parts/GiftEditList';
import type { LineLook } from 'app/features/goods/parts/OrderItem';
import { OrderItemsEditSection } from 'app/features/goods/parts/OrderItemsEditSection';
import type { StoreDetailRecord } from 'app/features/home/storeService';
import { router } from 'app/router/router';
import { Toast } from 'framework/ui-kit/Toast';
import { memo } from 'react';

interface Chosen extends LineLook {
  /** The store that sells; without it the one that was entered. */
  store?: StoreDetailRecord;
}

interface ChosenGoodsProps extends Chosen {
  /**
   * Also compared with newly picked lines, to tell when an old discount no longer fits.
   */
  items: readonly RetailOrderLine[];
  onItems: ChangeLines;
  combos: readonly ChosenCampaignCombo[];
  /**
   * Called with a function of the held list, as the callbacks run later, from another screen.
   */
  onCombos: ChangeLines<ChosenCampaignCombo>;
  /** Of goods and combos, in yuan. */
  total: number;
  /** There is no store whose goods could be added. */
  isWholesale?: boolean;
  /** They are what a lead is interested in, and not ordered yet. */
  fromOpportunity?: boolean;
}

/** The goods and combos of an order's or a lead's form. */
export const ChosenGoods = memo(function ChosenGoods({
  store,
  total,
  isWholesale,
  ...chosen
}: ChosenGoodsProps) {
  const { items, onItems, combos, onCombos, fromOpportunity } = chosen;
  // Leads to the goods screen, from the empty section as well as from the filled one.
  const pick = () =>
    router.push('ItemCategory', {
      store,
      fromOpportunity,
      getItem(lines) {
        // `find` stops at the first match, so one message appears even if several picked lines are
        // affected. It only informs; the lists are joined by `joinGoods` either way.
        const cheaper = lines.find((line) => isBelowDiscount(items, line));
        if (cheaper) Toast.info(`${cheaper.name}的原优惠高于新单价，已取消原优惠`);
        onItems((held) => joinGoods(held, lines));
      },
    });
  // Swaps one combo for another in the same place: with `index` 1 of three combos, the first and
  // third stay as they are.
  const exchange = (index: number) =>
    router.push('SelectCampainList', {
      store: store?.storeBasicDto,
      isCreateOrder: !fromOpportunity,
      onSelected: (combo) =>
        onCombos((held) => held.map((other, place) => (place === index ? combo : other))),
    });
  // A wholesale order skips this shortcut even when empty, since it offers no way to add goods.
  if (!items.length && !combos.length && !isWholesale) return <DashSection title="添加商品" onPress={pick} />;
  return (
    <OrderItemsEditSection
      {...chosen}
      totalPrice={total.toFixed(2)}
      onOperate={isWholesale ? undefined : pick}
      onChangeComboPress={isWholesale ? undefined : exchange}
    />
  );
});

interface ChosenGiftsProps extends Chosen {
  gifts: readonly RetailOrderLine[];
  onGifts: ChangeLines;
  /** In yuan. */
  total: number;
  /**
   * Takes away the button for more gifts and marks the list as final.
   */
  isWholesale?: boolean;
}

/** What the customer gets on top. */
export const ChosenGifts = memo(function ChosenGifts({
  store,
  gifts,
  onGifts,
  total,
  isWholesale,
  ...look
}: ChosenGiftsProps) {
  // The gift screen's lines are joined to the gifts held on return, so earlier ones aren't lost.
  const pick = () =>
    router.push('ItemGift', { store, getGift: (lines) => onGifts((held) => joinGifts(held, lines)) });
  // There is one way to add at a time: the input row while the list is empty, the button in the
  // header once it holds something.
  return (
    <SectionCard
      label="促销信息"
      totalPrice={total.toFixed(2)}
      operations={
        gifts.length && !isWholesale ? [{ text: '赠品', icon: 'antplus', onPress: pick }] : undefined
      }
    >
      {!gifts.length && <FloatingLabelInput holderText="赠品" triggerFunction={pick} needArrow />}
      <GiftEditList gifts={gifts} onChange={onGifts} isFinal={isWholesale} {...look} />
    </SectionCard>
  );
});
