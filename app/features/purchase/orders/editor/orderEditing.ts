import { withEffects } from 'app/state/model';
import { ifShown } from 'framework/core/request';
import { getProcessLog } from '../../approvalService';
import {
  getItemPrice,
  getOrderDetail,
  getOrderList,
  getProductTeamByOrderType,
  getReceiverList,
} from '../purchaseOrderService';
import type { OrderWrites } from './orderWrites';

/** What the order editors ask for and send. The order itself belongs to the open editor. */
export const defineOrderEditing = (namespace: string, writes: OrderWrites) =>
  withEffects(
    { namespace },
    {
      getOrderDetail,
      /** Nothing comes when the user may order and not see what was ordered. */
      getNewestOrders: async () => {
        const page = await ifShown(getOrderList({ pageNo: 1, pageSize: 20 }));
        return page && (page.data ?? []);
      },
      getProcessLog,
      getOrderProductTeam: (purchaseOrderType: number) =>
        getProductTeamByOrderType({ planType: 20, purchaseOrderType }),
      getReceiverList,
      getItemPrice,
      create: writes.create,
      resubmit: writes.resubmit,
      change: writes.change,
    },
  );
