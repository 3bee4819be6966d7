import { readCombo } from 'app/features/goods/readCombo';
import { toldApart } from 'app/features/goods/sameLine';
import { withLists } from 'framework/core/lists';
import type { OrderDraft } from './orderTypes';

/** An order as a reply brings it, with all of its lists: one that is missing or null is empty. */
export function readOrder<Order extends OrderDraft>(reply: Order) {
  const { items, gift, acts, attachmentList }: OrderDraft = reply;
  const lists = withLists({ items, gift, acts, attachmentList }, 'items', 'gift', 'acts', 'attachmentList');
  return {
    ...reply,
    ...lists,
    items: toldApart(lists.items),
    gift: toldApart(lists.gift),
    acts: lists.acts.map(readCombo),
  };
}
