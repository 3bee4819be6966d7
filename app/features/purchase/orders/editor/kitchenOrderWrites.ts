/*
 * Sends new, corrected and changed orders to the backend and turns a failed answer into a message
 * for the user. A correction takes two requests in a fixed order: first the order's new content,
 * then the creator's approval of the waiting step. A first change has no step yet and needs one
 * request only.
 */
import { agent } from 'framework/core/agent';
import { isSameId } from 'framework/core/ids';
import { confirmedOf, given, Refusal } from 'framework/core/request';
import type { WorkItem } from '../../approvalService';
import type { OrderLine } from '../../lines/purchaseLine';
import { allParts, changeBase, changedLine, lineBase, type OrderWrites, orderHead } from './orderWrites';

const BPS = '/api/misc_trade_center/bps';
const OWN = `${BPS}/qx/dealer/purchase_order`;

const NOT_TAKEN = '提交失败,请联系运维人员';
const NOT_CHANGED = '提交变更失败';
const NOT_KEPT = '数据提交失败';
const NOT_PASSED_ON = '流程提交失败，请联系运维人员';

/** Passes the creator's own step, so that the approval goes on. */
const approval = (item: WorkItem | undefined) => {
  // Without a work item there is nothing to approve, so this throws instead of building a body
  // with empty ids.
  if (!item) throw new Refusal(NOT_PASSED_ON);
  return {
    activityInstId: item.activityInstID,
    approveStatus: 1,
    businessId: item.businessId,
    comment: '同意',
    processInstId: item.processInstID,
    processInstName: item.processInstName,
    workItemID: item.workItemID,
    workItemId: item.workItemID,
    workItemName: item.workItemName,
  };
};

/**
 * Goods are matched to the plan anew by `itemId`, and those that it lacks get null. An
 * `oldQuantity` of 0 counts as not set and falls through to the stored one, then to an empty text.
 */
const resubmittedLine = (line: OrderLine, planLines: readonly OrderLine[]) => ({
  ...lineBase(line),
  id: null,
  oldQuantity: line.oldQuantity || line.stored?.oldQuantity || '',
  planItemId: planLines.find(({ itemId }) => isSameId(itemId, line.itemId))?.planItemId ?? null,
  projectType: line.stored?.projectType,
  sapLine: line.stored?.sapLine,
  useWay: line.useWay ?? null,
  useWayDesc: line.useWayDesc ?? null,
});

export const kitchenOrderWrites: OrderWrites = {
  partsOf: () => allParts,
  done: { resubmit: '已成功提交', change: '提交变更成功', changeAgain: '流程提交成功' },

  create: (order) => confirmedOf(agent.post(`${OWN}/create`).send(order), NOT_TAKEN),

  async resubmit({ order, lines, planLines, customer, step }) {
    // Built before the first request: if the work item is missing, it throws while the order is
    // still untouched.
    const pass = approval(step?.workItem);
    // Takes `isAccess` out of what is sent back. In the body below, the customer is spread after
    // the record so that the edited delivery members win.
    const { isAccess: _, ...record } = order;
    await confirmedOf(
      agent.post(`${BPS}/dealer/purchase_order/v2/updateAfterReject`).send({
        ...record,
        planType: '',
        purchaserId: order.dealerId,
        subType: '',
        ...customer,
        newPurchaseItems: lines.map((line) => resubmittedLine(line, planLines)),
      }),
      NOT_TAKEN,
    );
    // Runs only once the new content is confirmed, so the approval never goes on with the old
    // goods.
    await confirmedOf(agent.post(`${OWN}/creatorApprove`).send(pass), NOT_PASSED_ON);
  },

  async change(edit) {
    const { order, lines, customer, reason, step } = edit;
    // No step means that the change is asked for the first time, so there is no approval to pass
    // on.
    if (!step) {
      const { shipmentType } = order;
      const sent = { ...customer, shipmentType, ...changeBase(edit), check: false, ...orderHead(order) };
      await given(confirmedOf(agent.post(`${OWN}/change`).send(sent), NOT_CHANGED), NOT_CHANGED);
      return;
    }
    // As in `resubmit`, a missing work item stops the change before anything is sent.
    const pass = approval(step.workItem);
    await given(
      confirmedOf(
        agent.post(`${BPS}/dealer/purchase_order/v2/change/updateAfterReject`).send({
          ...order,
          ...customer,
          newPurchaseItems: lines.map(changedLine),
          changeLog: reason,
        }),
        NOT_KEPT,
      ),
      NOT_KEPT,
    );
    await confirmedOf(agent.post(`${OWN}/change/creatorApprove`).send(pass), NOT_PASSED_ON);
  },
};
