import { withEffects } from 'app/state/model';
import {
  getItemPrice,
  getOrderDetail,
  getProductTeamByOrderType,
  getReceiverList,
  getUse,
} from '../purchaseOrderService';
import { type Creation, createOnce } from './createOnce';
import type { NewOrderPayload, OrderWrites } from './orderWrites';

/** What the order editors ask for and send. The order itself belongs to the open editor. */
export const defineOrderEditing = (namespace: string, writes: OrderWrites) =>
  withEffects(
    { namespace },
    {
      getOrderDetail,
      getOrderProductTeam: (purchaseOrderType: number) =>
        getProductTeamByOrderType({ planType: 20, purchaseOrderType }),
      getReceiverList,
      getItemPrice,
      getUse,
      create: ({ order, creation }: { order: NewOrderPayload; creation: Creation }) =>
        createOnce(writes, order, creation),
      resubmit: writes.resubmit,
      change: writes.change,
    },
  );
