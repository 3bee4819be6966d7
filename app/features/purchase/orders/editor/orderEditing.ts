import { withEffects } from 'app/state/model';
import {
  getItemPrice,
  getOrderDetail,
  getProductTeamByOrderType,
  getReceiverList,
  getUse,
} from '../purchaseOrderService';
import type { ItemPriceQuery } from '../purchaseOrderTypes';
import { type Creation, createOnce } from './createOnce';
import type { NewOrderPayload, OrderEdit, OrderWrites } from './orderWrites';

/** What the order editors ask for and send. The order itself belongs to the open editor. */
export const defineOrderEditing = (namespace: string, writes: OrderWrites) =>
  withEffects(
    { namespace },
    {
      getOrderDetail: (orderSerial: string) => getOrderDetail(orderSerial),
      getOrderProductTeam: (purchaseOrderType: number) =>
        getProductTeamByOrderType({ planType: 20, purchaseOrderType }),
      getReceiverList: (query: { companyId: number; orderType: number }) => getReceiverList(query),
      getItemPrice: (query: ItemPriceQuery) => getItemPrice(query),
      getUse: (dealerCode: string) => getUse(dealerCode),
      create: ({ order, creation }: { order: NewOrderPayload; creation: Creation }) =>
        createOnce(writes, order, creation),
      resubmit: (edit: OrderEdit) => writes.resubmit(edit),
      change: (edit: OrderEdit) => writes.change(edit),
    },
  );
