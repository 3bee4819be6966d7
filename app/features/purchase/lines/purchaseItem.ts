import { defineCart } from 'app/state/cart';
import { withEffects } from 'app/state/model';
import { definePagedModel } from 'app/state/pagedModel';
import {
  type DealerGoods,
  type DealerGoodsQuery,
  getCategoriesByTeamIds,
  getItemsByProductTeamIdsPaging,
} from './purchaseItemService';
import { lineId, type OrderLine, type PurchaseLine } from './purchaseLine';

export const purchaseItem = withEffects(
  { namespace: 'purchaseItem' },
  {
    /** The goods categories of product groups. */
    getCategoriesByTeamIds,
    /** A page of the goods found by a search. */
    getItemBySearchKeyword: getItemsByProductTeamIdsPaging,
  },
);

/** The goods that the picker shows. */
export const dealerGoods = definePagedModel<DealerGoods, DealerGoodsQuery>(
  'dealerGoods',
  10,
  getItemsByProductTeamIdsPaging,
  ({ id }) => id,
);

/** What the open picker of a plan has collected. */
export const planCart = defineCart<PurchaseLine>('planCart', {
  keyOf: lineId,
  priceOf: ({ price }) => price,
  taken: ['quantity'],
});

/** What the open picker of an order has collected. */
export const orderCart = defineCart<OrderLine>('orderCart', {
  keyOf: lineId,
  priceOf: ({ price }) => price,
  taken: ['quantity', 'price', 'fee', 'deliveryDate', 'isFree', 'useWay', 'useWayDesc'],
});
