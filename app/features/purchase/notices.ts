/*
 * Turns the loosely typed extras of a notice into the params of the purchase screens, by a table
 * from route to reader. The readers take values through helpers such as `numberIn` and `textIn`,
 * since nothing vouches for their shape. What a screen can't do without ends in `missing` with the
 * name of what is lacking; the rest falls back to undefined, an empty text or an empty list.
 */
import { type Extra, idIn, missing, type Notices, numberIn, recordIn, textIn } from 'app/router/noticeParams';
import type { WorkItem } from './approvalService';
import type { AllPurchaseRoutes } from './routes';

const idOf = (record: unknown) => numberIn(recordIn<{ id?: unknown }>(record)?.id);

/**
 * The id inside the plan's record goes before the bare `id`.
 */
const planDetail = ({ plan, id }: Extra) => ({ id: idOf(plan) ?? numberIn(id) ?? missing('计划') });

/**
 * Having no id is fine for a form that starts a new plan; it is an error only when the notice says
 * that it comes from a plan's detail.
 */
const planForm = ({ planDetail, isFromPlanDetail }: Extra) => {
  const id = idOf(recordIn<{ plan?: object }>(planDetail, { plan: {} })?.plan);
  return { id: id ?? (isFromPlanDetail ? missing('计划') : undefined) };
};

const order = ({ orderSerial }: Extra) => ({ orderSerial: textIn(orderSerial) ?? missing('订单') });

const orderChange = ({ id, createdName, reason, updatedAt }: Extra) => ({
  id: numberIn(id) ?? missing('变更记录'),
  createdName: textIn(createdName) ?? '',
  reason: textIn(reason) ?? '',
  updatedAt: idIn(updatedAt) ?? '',
});

/** The step of a dealer's approval that waits for the order's creator. */
function dealerStep({ otherParam }: Extra) {
  // An `otherParam` that is no record leaves both ids undefined, which ends in `missing`. The
  // flags count only as a real `true`; with both set the name is '计划内计划外'.
  const { planIn, planOut, processId, workId } = recordIn<Record<string, unknown>>(otherParam) ?? {};
  return {
    processInstId: idIn(processId) ?? missing('审批流程'),
    workItemId: idIn(workId) ?? missing('审批流程'),
    processName: `${planIn === true ? '计划内' : ''}${planOut === true ? '计划外' : ''}`,
  };
}

/**
 * The screen needs the work item as a whole; one whose `workItemID` is empty or 0 counts as
 * missing.
 */
function kitchenStep({ task }: Extra) {
  const workItem = recordIn<WorkItem>(task);
  return { workItem: workItem?.workItemID ? workItem : missing('审批流程') };
}

/**
 * Anything but an array gives an empty list, and entries without a number are dropped, so the
 * groups never contain undefined.
 */
const teamsIn = (value: unknown) =>
  (Array.isArray(value) ? value : []).map(numberIn).filter((id) => id !== undefined);

/** Without a form there are no lines yet, and nobody takes those that are picked. */
const goods = ({ teamIds, productGroups, orderType, type }: Extra) => ({
  lines: [],
  teamIds: teamsIn(teamIds ?? productGroups),
  orderType: numberIn(orderType),
  type: numberIn(type),
});

const planLines = () => ({ lines: [], planLines: [] });

export const purchaseNotices: Notices<AllPurchaseRoutes> = {
  ChangeLogDetail: ({ item, id }) => ({ id: idOf(item) ?? idIn(id) ?? missing('变更记录') }),
  PlanDetail: planDetail,
  QXPlanDetail: planDetail,
  CreatePlan: planForm,
  QXCreatePlan: planForm,
  PlanItem: goods,
  QXPlanItem: goods,
  QXCategoryItemList: goods,
  PlanItemSearch: goods,
  QXPlanItemSearch: goods,
  PurchaseItem: goods,
  QXPurchaseItem: goods,
  PurchaseItemSearch: goods,
  QXPurchaseItemSearch: goods,
  PlanItems: planLines,
  QXPlanItems: planLines,
  PurchaseOrderDetail: order,
  QXPurchaseOrderDetail: order,
  PurchaseOrderChangeDetail: orderChange,
  QXPurchaseOrderChangeDetail: orderChange,
  EditPurChaseOrder: order,
  QXEditPurchaseOrder: order,
  // The order's number and the step's params have no names in common, so neither spread overwrites
  // the other.
  ChangePurChaseOrder: (extra) => ({ ...order(extra), ...dealerStep(extra) }),
  QXChangePurchaseOrder: (extra) => ({ ...order(extra), ...kitchenStep(extra) }),
  // Without a step that waits a new change is asked for.
  ModifyPurchaseOrder: (extra) => ({ ...order(extra), ...(extra.otherParam ? dealerStep(extra) : {}) }),
  // Only a rejected change has a step to carry on; otherwise the order's number is enough.
  QXModifyPurchaseOrder: (extra) => ({ ...order(extra), ...(extra.isReject ? kitchenStep(extra) : {}) }),
};
