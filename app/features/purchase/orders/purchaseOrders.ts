/*
 * Sets up the purchase order model of one tenant, keyed by the `namespace` it is given.
 * `defineList` gets the query side: the fetch, the status tabs and the filters, whose keys are
 * fields of the order query. `withEffects` then adds the reads and actions of a single order on
 * top of that list. Nearly all calls go straight to the order service; the approvals are put
 * together here from two calls.
 */
import { defineList } from 'app/components/lists/defineList';
import { statusTabs } from 'app/components/record/codes';
import { withEffects } from 'app/state/model';
import { getProcesses, getProcessLog, getUndoTask } from '../approvalService';
import { dealerOrderTypes } from './editor/orderTypes';
import { purchaseOrderStatusTable } from './orderStatus';
import * as service from './purchaseOrderService';
import type { PurchaseOrderRecord } from './purchaseOrderTypes';

/** A tenant's purchase orders: the list, and all that is read and done at an order's page. */
export function definePurchaseOrders(namespace: string) {
  const list = defineList<PurchaseOrderRecord, service.PurchaseOrderQuery>({
    namespace,
    pageSize: 6,
    // Orders are told apart by `id`, while the detail and approval calls may want the serial, so
    // the two must not be mixed up.
    keyOf: ({ id }) => id,
    fetch: service.getOrderList,
    tabs: statusTabs(purchaseOrderStatusTable),
    resetsTab: true,
    filters: [
      { kind: 'text', key: 'orderSerial', label: '订单编号', placeholder: '请输入要搜索的订单编号' },
      { kind: 'text', key: 'purchaserName', label: '经销商', placeholder: '请输入要搜索的经销商名称' },
      { kind: 'text', key: 'itemCode', label: '商品编码', placeholder: '请输入要搜索的商品编码' },
      { kind: 'text', key: 'itemName', label: '商品名称', placeholder: '请输入要搜索的商品名称' },
      { kind: 'range', keys: ['planStart', 'planEnd'], label: '计划月份', dateMode: 'month' },
      {
        kind: 'radio',
        key: 'purchaseOrderType',
        label: '订单类型',
        options: dealerOrderTypes,
      },
      {
        kind: 'checks',
        key: 'prodTeam',
        label: '产品组',
        // The groups come from the backend, so the options are a function instead of a fixed list
        // like the order types above.
        options: async () =>
          (await service.getProductTeams()).map(({ id, name }) => ({ value: id, label: name })),
      },
      { kind: 'range', keys: ['startAt', 'endAt'], label: '创建日期' },
    ],
  });

  // `getApprovals` needs the processes first, as their `processInstId` leads to the logs. The logs
  // are then read side by side and keep the order of the processes. One failed log fails the whole
  // call, and an order without processes gives an empty array.
  return withEffects(list, {
    getOrderDetail: service.getOrderDetail,
    /** The approvals that the order went through, each with its steps. */
    getApprovals: async (orderSerial: string) =>
      Promise.all(
        (await getProcesses(orderSerial)).map(async (process) => ({
          ...process,
          log: await getProcessLog(process.processInstId),
        })),
      ),
    getUndoTask,
    getChangeList: service.getChangeList,
    getChangeDetail: service.getChangeDetail,
    getSAPLog: service.getSAPLog,
    deleteOrder: service.deleteOrder,
    cancelOrder: service.cancelOrder,
    cancelChangeOrder: service.cancelChangeOrder,
  });
}
