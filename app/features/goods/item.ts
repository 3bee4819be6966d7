import { defineCart } from 'app/state/cart';
import { defineModel, withEffects } from 'app/state/model';
import { definePagedModel } from 'app/state/pagedModel';
import type { PageQuery } from 'framework/core/request';
import type { ChosenCampaignCombo, GoodsRow, RetailOrderLine } from './goodsTypes';
import {
  type CategoryGoodsQuery,
  type GiftQuery,
  type GoodsQuery,
  getCategories,
  getGiftList,
  getItemCategoryByOp,
  getItemCategoryListByPage,
  getItemList,
} from './itemService';
import { joinGoods, netPrice } from './orderLines';

interface ItemState {
  /** What has been chosen for the order or the lead in hand: goods, combos and gifts. */
  hasChoose: readonly RetailOrderLine[];
  choosedCampain: readonly ChosenCampaignCombo[];
  giftChoose: readonly RetailOrderLine[];
}

const initial: ItemState = { hasChoose: [], choosedCampain: [], giftChoose: [] };

const base = defineModel('item', initial, {
  setChosen: (_state, chosen: Partial<ItemState>) => chosen,
  setHasChoose: (_state, hasChoose: readonly RetailOrderLine[]) => ({ hasChoose }),
  setGiftChoose: (_state, giftChoose: readonly RetailOrderLine[]) => ({ giftChoose }),
  /** Joins goods from a picker with those chosen before. */
  mergeList: ({ hasChoose }, picked: readonly RetailOrderLine[]) => ({
    hasChoose: joinGoods(hasChoose, picked),
  }),
  setChoosedCampain: (_state, choosedCampain: readonly ChosenCampaignCombo[]) => ({ choosedCampain }),
  addChoosedCampain: ({ choosedCampain }, combos: readonly ChosenCampaignCombo[]) => ({
    choosedCampain: [...choosedCampain, ...combos],
  }),
  changeChoosedCampain: (
    { choosedCampain },
    { index, item }: { index: number; item: ChosenCampaignCombo },
  ) => ({
    choosedCampain: choosedCampain.map((combo, place) => (place === index ? item : combo)),
  }),
  deleteChoosedCampaignByIndex: ({ choosedCampain }, index: number) => ({
    choosedCampain: choosedCampain.filter((_combo, place) => place !== index),
  }),
});

export const item = withEffects(base, {
  /** The goods categories that a store sells. */
  getItemCategoryByOp: async (ids?: string) => (await getItemCategoryByOp({ ids })) ?? [],
  getCategories: (ids?: string) => getCategories(ids),
  /** A page of the goods found by a search. */
  async getItemList(query: GoodsQuery & PageQuery): Promise<GoodsRow[]> {
    return (await getItemList(query))?.data ?? [];
  },
  async getGiftSearchList(query: GiftQuery & PageQuery): Promise<GoodsRow[]> {
    return (await getGiftList(query))?.data ?? [];
  },
});

/** The goods of the category that the picker shows. */
export const categoryGoods = definePagedModel<GoodsRow, CategoryGoodsQuery>(
  'categoryGoods',
  20,
  getItemCategoryListByPage,
);

/** The gifts that the store may give. */
export const giftGoods = definePagedModel<GoodsRow, GiftQuery>('giftGoods', 10, getGiftList);

/** What the open goods or gift picker has collected. */
export const shopCart = defineCart<RetailOrderLine>('shopCart', {
  key: 'itemId',
  priceOf: netPrice,
  taken: [
    'quantity',
    'discount',
    'posOrderSerial',
    'outOrderSerial',
    'verificationCode',
    'warehouseCode',
    'warehouseName',
  ],
  changed: ['retailPrice'],
});
