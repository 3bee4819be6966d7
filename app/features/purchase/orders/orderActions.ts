import { isSameId } from 'framework/core/ids';
import { Refusal } from 'framework/core/request';
import type { ApprovalLogEntry, WorkItem } from '../approvalService';
import { isSynced } from './orderTexts';
import type { PurchaseOrderRecord } from './purchaseOrderTypes';

const DRAFT = 10;
const REJECTED = 30;
const CHANGE_REJECTED = 22;
/** With a change that was not submitted, placed, and shipped in part. */
const CHANGEABLE = [11, 40, 50];
/** With a step that may wait for who asked for it. */
const RETURNED = [11, CHANGE_REJECTED, REJECTED];

const editable = { draft: [DRAFT], returned: RETURNED, placed: CHANGEABLE };

/** The order for an editor, which a notification opens at any time. */
export function toEdit(order: PurchaseOrderRecord, as: keyof typeof editable) {
  if (!editable[as].includes(order.status)) throw new Refusal('该订单现在不能修改');
  return order;
}

/** What can be done with an order at its page, in the order of the buttons. */
export function orderActions(order: PurchaseOrderRecord, needsSapNumber: boolean, task?: WorkItem) {
  const { status, sapOrderSerial } = order;
  const step = task?.workItemName;
  const can = {
    edit: status === DRAFT,
    change: CHANGEABLE.includes(status) && isSynced(order) && (!needsSapNumber || !!sapOrderSerial),
    delete: status === DRAFT,
    resubmit: status === REJECTED && step === '创建订单',
    cancel: status === REJECTED,
    resubmitChange: status === CHANGE_REJECTED && step === '发起变更申请',
    cancelChange: status === CHANGE_REJECTED,
  };
  return (Object.keys(can) as (keyof typeof can)[]).filter((action) => can[action]);
}

/** The steps at which an approval waits for who asked for it, with the editor that answers them. */
const ownSteps: Record<string, 'rejectedOrder' | 'placedOrder'> = {
  创建订单: 'rejectedOrder',
  淘汰品申请: 'rejectedOrder',
  广宣品申请: 'rejectedOrder',
  星灯申请: 'rejectedOrder',
  等待: 'rejectedOrder',
  广宣品变更申请: 'placedOrder',
  申请订单变更: 'placedOrder',
};

/** How the order or the change goes back into its approval; only who asked for it can send it. */
export function resubmission(
  { status }: PurchaseOrderRecord,
  log: readonly ApprovalLogEntry[],
  userId?: number | string,
) {
  const first = log[0];
  const editor = ownSteps[log.at(-1)?.workItemName ?? ''];
  const isOwn = isSameId(first?.createdBy, userId);
  if (!first || !editor || !isOwn || !RETURNED.includes(status)) return undefined;
  const { processInstanceId, workItemId, processInstanceName } = first;
  return { editor, processInstId: processInstanceId, workItemId, processName: processInstanceName };
}
