/*
 * Defines, by plan status, how a dealer's plan is sent. New plans and drafts are created or saved
 * as a whole, month included. A plan already in approval is sent without its month but with the
 * ids of the work item it answers, which have to be looked up first.
 */
import { agent } from 'framework/core/agent';
import { bodyOf, Refusal } from 'framework/core/request';
import { getFirstLog, type WorkItem } from '../../approvalService';
import { type PlanSending, type PlanSteps, type PlanTarget, sendPlan } from './planSteps';

const DEALER = '/api/misc_trade_center/bps/mobile/dealer/purchase_plan';

const saveDealerPlan = ({ draft, check }: PlanSending, { id }: PlanTarget) =>
  sendPlan(`${DEALER}/saveEditCreate`, { id, check, ...draft });

/** Hands a plan whose month is settled on to the approval that it is in. */
const submitDealerPlan = (
  call: string,
  { draft: { planYearTime: _, ...draft }, check }: PlanSending,
  { id }: PlanTarget,
  task: object,
) => sendPlan(`${DEALER}/${call}`, { id, check, ...draft, approveStatus: 1, ...task });

/** Submits a rejected plan anew, by the step of its approval that waits for the dealer. */
const resubmitDealerPlan =
  (lookUp: string, call: string) => async (sending: PlanSending, target: PlanTarget) => {
    const task = await bodyOf<Partial<WorkItem> | null>(
      agent.get(`${DEALER}/${lookUp}`).query({ businessNumber: target.plan?.serial }),
    );
    // Without a waiting work item there is nothing to answer, so the plan is saved like a draft,
    // month included and without `approveStatus`.
    if (!task?.workItemID) return saveDealerPlan(sending, target);
    // The lookup spells these fields with "ID", the submission with "Id".
    const { workItemID: workItemId, processInstID: processInstId } = task;
    return submitDealerPlan(call, sending, target, { workItemId, processInstId });
  };

export const dealerPlanSteps: PlanSteps = {
  new: {
    hasDraft: true,
    unsent: ['待提交'],
    done: '成功',
    // An id in the target means that the plan exists already, so it is saved again instead of
    // being created twice.
    send: (sending, target) =>
      target.id
        ? saveDealerPlan(sending, target)
        : sendPlan(`${DEALER}/create`, { check: sending.check, ...sending.draft }),
  },
  of: {
    待提交: { hasDraft: true, done: '成功', send: saveDealerPlan },
    已创建: {
      goodsOnly: true,
      changes: true,
      done: '变更计划内容已提交审批',
      async send(sending, target) {
        // The last log entry supplies the ids for the change. An empty log ends in a refusal
        // before anything is sent.
        const last = (await getFirstLog(target.plan?.serial ?? '')).at(-1);
        if (!last) throw new Refusal('系统出错，请联系开发人员');
        const { processInstanceId, workItemId } = last;
        return submitDealerPlan('planBgTime', sending, target, { processInstanceId, workItemId });
      },
    },
    已驳回: {
      goodsOnly: true,
      done: '成功提交订单',
      send: resubmitDealerPlan('getCreateWorkItemIdData', 'planStartProcessNext'),
    },
    变更已驳回: {
      goodsOnly: true,
      done: '成功提交订单',
      send: resubmitDealerPlan('getProcessInstIdObtainWorkItemIdData', 'planBgTime'),
    },
  },
};
