/*
 * Defines, by plan status, how a kitchen plan is created, saved, resubmitted, changed or
 * withdrawn. Saving a plan and moving its approval on are separate calls, so several steps chain
 * the two, with the save first. Steps that would interfere with a running approval look for an
 * open task beforehand: some refuse when there is one, while resubmitting and withdrawing need it.
 */
import { agent } from 'framework/core/agent';
import { confirmedOf, Refusal } from 'framework/core/request';
import { getUndoTask, type WorkItem } from '../../approvalService';
import type { MonthlyPlan, PlanDraft } from '../planTypes';
import { type PlanSending, type PlanStep, type PlanSteps, type PlanTarget, sendPlan } from './planSteps';

const KITCHEN = '/api/misc_trade_center/bps/dealer/purchase_plan/v2';
const KITCHEN_APPROVAL = '/api/misc_trade_center/bps/qx/dealer/purchase_plan';

/** A plan that somebody has to decide about can't be submitted over their head. */
async function needNoTask(plan: MonthlyPlan | undefined) {
  // A plan that doesn't exist yet passes, as it can't have a task.
  if (plan && (await getUndoTask(plan.serial))) throw new Refusal('该计划正在审批中，请稍后再提交');
}

/** What the plan's creator answers the step that waits for them. */
const approvalOf = (task: WorkItem, { productTeamIds, purchaserId }: PlanDraft, id: number) => ({
  activityInstId: task.activityInstID,
  approveStatus: 1,
  businessId: task.businessId,
  check: true,
  comment: '同意',
  id,
  processDefName: task.processDefName,
  processInstId: task.processInstID,
  processInstName: task.processInstName,
  productGroup: task.productGroup ?? '',
  productTeamIds,
  purchaserId,
  workItemID: task.workItemID,
  workItemId: task.workItemID,
  workItemName: task.workItemName,
});

function addressOf(actionURL: string | undefined): { actionUrl?: string; url?: string } {
  // A missing text is parsed as "{}" and gives two undefined fields. Broken JSON throws in the
  // parser, and the text "null" throws on destructuring; both end in the catch, so a bad address
  // doesn't stop the withdrawal.
  try {
    const { actionUrl, url } = JSON.parse(actionURL || '{}');
    return { actionUrl, url };
  } catch {
    return {};
  }
}

/** What takes back the change that a step waits for. */
export const withdrawalOf = ({ actionURL, processInstID, workItemID, ...task }: WorkItem) => ({
  ...task,
  ...addressOf(actionURL),
  initiateNode: true,
  processInstId: processInstID,
  workItemId: workItemID,
});

async function saveKitchenPlan({ draft }: PlanSending, { id, plan }: PlanTarget) {
  await needNoTask(plan);
  return sendPlan(`${KITCHEN}/saveEditCreate`, { id, check: true, ...draft });
}

async function resubmitKitchenPlan(sending: PlanSending, target: PlanTarget) {
  const { draft } = sending;
  const { plan } = target;
  const task = plan && (await getUndoTask(plan.serial));
  // With no open task there is no approval to answer, so the plan is just saved.
  if (!task) return saveKitchenPlan(sending, target);
  const { id, status: planStatus } = plan;
  // The edited content has to be stored before the approval moves on; if this save fails, the
  // approval isn't sent.
  await sendPlan(`${KITCHEN}/saveEditCreate`, { id, ...draft, isKorlo: false, planId: id, planStatus });
  return sendPlan(`${KITCHEN_APPROVAL}/firstActivity/approve`, approvalOf(task, draft, id));
}

async function createKitchenPlan({ draft, check }: PlanSending, { id: made, onMade }: PlanTarget) {
  // `made` is the id from an earlier attempt. Say the first try creates plan 7 and the submission
  // then fails: the next try gets 7, saves the edited draft to it and submits it, instead of
  // creating a second plan.
  const id = made ?? (await sendPlan(`${KITCHEN}/create`, { check, ...draft }));
  if (!id) throw new Refusal('系统出错了');
  if (made) await sendPlan(`${KITCHEN}/saveEditCreate`, { id, ...draft });
  else onMade(id);
  // Comes after `onMade`, so the id is already handed over should the submission fail.
  return confirmedOf(agent.post(`${KITCHEN_APPROVAL}/submit`).query({ id }), '系统出错了');
}

/**
 * Shared by the statuses below. Keys written after the spread win, which is how 已创建 gets its own
 * `done` and `send`.
 */
const resubmission: PlanStep = {
  button: '重新编辑提交',
  ownOnly: true,
  goodsOnly: true,
  done: '已成功提交',
  send: resubmitKitchenPlan,
};

export const kitchenPlanSteps: PlanSteps = {
  new: { unsent: ['待提交', '已创建'], done: '新建计划成功', send: createKitchenPlan },
  of: {
    待提交: { done: '成功', send: saveKitchenPlan },
    已创建: { ...resubmission, done: '成功', send: saveKitchenPlan },
    已驳回: resubmission,
    变更已驳回: {
      ...resubmission,
      async withdraw({ serial }) {
        // Looked up at the time of withdrawing, because the request is built from the work item
        // itself.
        const task = await getUndoTask(serial);
        if (!task) throw new Refusal('没有可以取消的变更');
        return sendPlan(`${KITCHEN}/cancel/change`, withdrawalOf(task));
      },
    },
    已审核: {
      button: '变更',
      needsReason: true,
      changes: true,
      done: '变更计划内容已提交审批',
      async send({ draft, reason }, { id, plan }) {
        // Refuses before the change is submitted if the plan still has an open task.
        await needNoTask(plan);
        return sendPlan(`${KITCHEN_APPROVAL}/change/submit`, { id, ...draft, changeLog: reason });
      },
    },
  },
};
