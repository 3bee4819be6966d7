import { defineCart } from 'app/state/cart';
import { withEffects } from 'app/state/model';
import { definePagedModel } from 'app/state/pagedModel';
import type { GoodsRow, RetailOrderLine } from './goodsTypes';
import {
  type CategoryGoodsQuery,
  type GiftQuery,
  getCategories,
  getGiftList,
  getItemCategoryByOp,
  getItemCategoryListByPage,
  getItemList,
} from './itemService';
import { netPrice } from './orderLines';

export const item = withEffects(
  { namespace: 'item' },
  {
    /** The goods categories that a store sells. */
    getItemCategoryByOp: async (ids?: string) => (await getItemCategoryByOp({ ids })) ?? [],
    getCategories: (ids?: string) => getCategories(ids),
    /** A page of the goods found by a search. */
    getItemList,
    getGiftSearchList: getGiftList,
  },
);

export const keyOfGoods = ({ itemId }: Pick<GoodsRow, 'itemId'>) => itemId;

/** The goods of the category that the picker shows. */
export const categoryGoods = definePagedModel<GoodsRow, CategoryGoodsQuery>(
  'categoryGoods',
  20,
  getItemCategoryListByPage,
  keyOfGoods,
);

/** The gifts that the store may give. */
export const giftGoods = definePagedModel<GoodsRow, GiftQuery>('giftGoods', 10, getGiftList, keyOfGoods);

/** What the open goods or gift picker has collected. */
export const shopCart = defineCart<RetailOrderLine>('shopCart', {
  keyOf: keyOfGoods,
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
