/*
 * Shows a plan with its goods and approval log, and finds what the current user can do next. The
 * plan is loaded first, its serial then asks for the log, and `stepOf` finds the step from plan,
 * log and user. A step with a button puts its actions in the foot, one without puts an edit icon
 * in the header, and without a step neither is shown.
 */
import { DetailPage, FootBar } from 'app/components/page/DetailPage';
import { HeaderIcon } from 'app/components/page/HeaderIcon';
import type { Act } from 'app/components/page/useAct';
import { LoadedPart } from 'app/components/record/LoadedPart';
import { RecordHeader } from 'app/components/record/RecordHeader';
import { SectionCard } from 'app/components/record/SectionCard';
import { useLoaded } from 'app/components/record/useLoaded';
import { useRecord } from 'app/components/record/useRecord';
import { currentUserId } from 'app/features/user/user';
import { router } from 'app/router/router';
import { dispatch } from 'app/state/model';
import { phrase } from 'framework/core/phrase';
import { Button } from 'framework/ui-kit/Button';
import { ApprovalLog } from '../ApprovalLog';
import { stepOf } from '../plans/form/planSteps';
import { PlanInfo, PlanItems, planColor } from '../plans/parts/PlanSections';
import type { TenantParams } from '../routes';
import type { Tenant } from '../tenant';

interface PlanDetailProps {
  tenant: Tenant;
  params: TenantParams['planDetail'];
}

/** A monthly plan with its goods, its approval and the way on from it. */
export default function PlanDetail({ tenant: { plans, planSteps, routes }, params }: PlanDetailProps) {
  const page = useRecord(() => dispatch(plans.getMonthlyPlanDetail(params.id)));
  const plan = page.record?.dravellPurchasePlanVo;
  // The serial is known only once the plan has come, so the log hangs on it; without a plan the
  // loader gives an empty list and asks for nothing.
  const log = useLoaded(
    async () => (plan ? dispatch(plans.getProcessLogs(plan.serial)) : []),
    [plan?.serial],
    plan,
  );
  // Until the log is there an empty one stands in for it, so the step, and with it the buttons,
  // can still change when the entries arrive.
  const step = plan && stepOf(planSteps, plan, log.record ?? [], currentUserId());
  // Takes the place of this screen instead of going on top of it, so that going back from the form
  // doesn't lead to the plan as it was read before the edit.
  const edit = () => router.replace(routes.planForm, params);

  const withdraw = (act: Act) =>
    act({
      ask: '确定取消该订单吗？',
      about: phrase`${plan?.serial}计划变更`,
      yes: '取消变更',
      no: '暂不取消',
      // Both are tested because their types allow undefined. The button that leads here is drawn
      // only with a step, and there is no step without a plan.
      send: async () => plan && step && dispatch(plans.withdraw({ step, plan })),
      done: '成功取消变更',
    });

  return (
    <DetailPage
      title="计划详情"
      record={page}
      headerRight={() =>
        step && !step.button && <HeaderIcon icon="antkeluoic_bianji" label="编辑" onPress={edit} />
      }
      foot={(_, act) =>
        step?.button && (
          <FootBar>
            {step.withdraw && (
              <Button type="default" size="small" onPress={() => withdraw(act)}>
                取消变更
              </Button>
            )}
            <Button size="small" onPress={edit}>
              {step.button}
            </Button>
          </FootBar>
        )
      }
    >
      {({ dravellPurchasePlanVo: shown, dravellPurchasePlanItemVoList: items }) => (
        <>
          <RecordHeader
            rows={[{ label: '计划状态:', value: shown.statusDesc, color: planColor(shown.statusDesc) }]}
          />
          <PlanInfo plan={shown} />
          <PlanItems items={items} />
          <LoadedPart label="流程审批日志" of={log}>
            {(entries) =>
              entries.length > 0 && (
                <SectionCard label="流程审批日志">
                  <ApprovalLog log={entries} isPlan />
                </SectionCard>
              )
            }
          </LoadedPart>
        </>
      )}
    </DetailPage>
  );
}
