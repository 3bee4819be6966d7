import { agent } from 'framework/core/agent';
import { confirmedOf, replyOf } from 'framework/core/request';
import type { OrderLine } from '../../lines/purchaseLine';
import {
  allParts,
  type CreatorStep,
  changeBase,
  lineBase,
  type OrderEdit,
  type OrderPart,
  type OrderWrites,
  orderHead,
} from './orderWrites';

const BPS = '/api/misc_trade_center/bps';
const NOT_SUBMITTED = '提交失败,请联系运维人员';
const NOT_CHANGED = '提交变更失败';

const resubmittedLine = (line: OrderLine, part?: OrderPart) => {
  const { stored = {} } = line;
  const { price, ...base } = lineBase(line);
  return {
    ...base,
    // Goods that were added have no line of their own yet.
    id: stored.id ?? null,
    inventoryQuantity: stored.inventoryQuantity ?? null,
    isFreeOrder: stored.isFreeOrder ?? (part ? null : false),
    planItemId: line.planItemId ?? null,
    // Without a plan the backend knows the price by itself.
    price: part && price,
    projectType: stored.projectType,
    sapLine: stored.sapLine,
    useWay: stored.useWay ?? null,
  };
};

/** The order as it was, with its new lines. The backend fills in what it merges itself. */
const resubmission = ({ order, lines, dealerId, step }: OrderEdit, part?: OrderPart) => ({
  ...order,
  approveStatus: 1,
  check: true,
  newPurchaseItems: lines.map((line) => resubmittedLine(line, part)),
  processInstId: step?.processInstId,
  productGroup: String(order.productGroup || order.prodTeamId),
  purchaseOrderMergeSkuVoList: null,
  purchaseOrderSkuVoList: null,
  purchaserId: dealerId,
  workItemId: step?.workItemId,
});

/** An approval of a dealer's order says in its name whether it is about goods within the plan or beyond it. */
const words = { planIn: '计划内', planOut: '计划外' };

function namedPart({ processName }: CreatorStep = {}) {
  const [part, other] = allParts.filter((one) => processName?.includes(words[one]));
  return other ? undefined : part;
}

const paths = {
  planIn: 'inner/createFrom',
  planOut: 'outside/createFrom',
  all: 'mobile/dealer/purchase_order/update',
};

export const dealerOrderWrites: OrderWrites = {
  done: { resubmit: '已提交', change: '已提交变更', changeAgain: '已提交变更' },
  partsOf(step) {
    const part = namedPart(step);
    return part ? [part] : allParts;
  },

  create: (order) => replyOf(agent.post(`${BPS}/mobile/dealer/purchase_order/create`).send(order)),

  resubmit(edit) {
    const part = namedPart(edit.step);
    return confirmedOf(
      agent.post(`${BPS}/${part ? paths[part] : paths.all}`).send(resubmission(edit, part)),
      NOT_SUBMITTED,
    );
  },

  async change(edit) {
    const { order, step } = edit;
    const request = step
      ? agent.post(`${BPS}/dealer/purchase_order/changeUpdate`).send({
          ...changeBase(edit),
          productGroup: order.prodTeamId.join(','),
          check: true,
          processInstId: step.processInstId,
          workItemId: step.workItemId,
        })
      : agent
          .put(`${BPS}/dealer/purchase_order/change`)
          .send({ ...changeBase(edit), check: false, ...orderHead(order) });
    await confirmedOf(request, NOT_CHANGED);
  },
};
