import { agent } from 'framework/core/agent';
import { bodyOf, Refusal } from 'framework/core/request';
import { getFirstLog, type WorkItem } from '../../approvalService';
import { createPlan, type PlanSending, type PlanSteps, sendPlan } from './planSteps';

const DEALER = '/api/misc_trade_center/bps/mobile/dealer/purchase_plan';

const saveDealerPlan = ({ plan, draft, check }: PlanSending, id = plan?.id) =>
  sendPlan(`${DEALER}/saveEditCreate`, { id, check, ...draft });

/** Hands a plan whose month is settled on to the approval that it is in. */
const submitDealerPlan = (
  call: string,
  { plan, draft: { planYearTime: _, ...draft }, check }: PlanSending,
  task: object,
) => sendPlan(`${DEALER}/${call}`, { id: plan?.id, check, ...draft, approveStatus: 1, ...task });

/** Submits a rejected plan anew, by the step of its approval that waits for the dealer. */
const resubmitDealerPlan = (lookUp: string, call: string) => async (sending: PlanSending) => {
  const task = await bodyOf<Partial<WorkItem> | null>(
    agent.get(`${DEALER}/${lookUp}`).query({ businessNumber: sending.plan?.serial }),
  );
  if (!task?.workItemID) return saveDealerPlan(sending);
  return submitDealerPlan(call, sending, { workItemId: task.workItemID, processInstId: task.processInstID });
};

export const dealerPlanSteps: PlanSteps = {
  new: {
    hasDraft: true,
    done: '成功',
    send: (sending) => createPlan(`${DEALER}/create`, sending, (id) => saveDealerPlan(sending, id)),
  },
  of: {
    待提交: { hasDraft: true, done: '成功', send: (sending) => saveDealerPlan(sending) },
    已创建: {
      goodsOnly: true,
      done: '变更计划内容已提交审批',
      async send(sending) {
        const last = (await getFirstLog(sending.plan?.serial ?? '')).at(-1);
        if (!last) throw new Refusal('系统出错，请联系开发人员');
        const { processInstanceId, workItemId } = last;
        return submitDealerPlan('planBgTime', sending, { processInstanceId, workItemId });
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
