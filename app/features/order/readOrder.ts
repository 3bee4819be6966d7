import { readCombo } from 'app/features/goods/readCombo';
import { withLists } from 'framework/core/lists';
import type { OrderDraft } from './orderTypes';

/** An order as a reply brings it, with all of its lists: one that is missing or null is empty. */
export function readOrder<Order extends OrderDraft>(reply: Order) {
  const { items, gift, acts, attachmentList }: OrderDraft = reply;
  const lists = withLists({ items, gift, acts, attachmentList }, 'items', 'gift', 'acts', 'attachmentList');
  return { ...reply, ...lists, acts: lists.acts.map(readCombo) };
}
