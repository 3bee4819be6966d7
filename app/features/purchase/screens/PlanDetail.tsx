import { DetailPage, FootBar } from 'app/components/page/DetailPage';
import { HeaderIcon } from 'app/components/page/HeaderIcon';
import { RecordHeader } from 'app/components/record/RecordHeader';
import { SectionCard } from 'app/components/record/SectionCard';
import { useRecord } from 'app/components/record/useRecord';
import { currentUserId } from 'app/features/user/user';
import { router } from 'app/router/router';
import { dispatch } from 'app/state/model';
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
  const page = useRecord(async () => {
    const found = await dispatch(plans.getMonthlyPlanDetail(params.id));
    const plan = found.dravellPurchasePlanVo;
    const log = await dispatch(plans.getProcessLogs(plan.serial));
    const step = stepOf(planSteps, plan, log, currentUserId());
    return { plan, items: found.dravellPurchasePlanItemVoList, log, step };
  });
  const edit = () => router.replace(routes.planForm, params);

  return (
    <DetailPage
      title="计划详情"
      record={page}
      headerRight={({ step }) =>
        step && !step.button && <HeaderIcon icon="antkeluoic_bianji" label="编辑" onPress={edit} />
      }
      foot={({ plan, step }, act) =>
        step?.button && (
          <FootBar>
            {step.withdraw && (
              <Button
                type="default"
                size="small"
                onPress={() =>
                  act({
                    ask: '确定取消该订单吗？',
                    send: () => dispatch(plans.withdraw({ step, plan })),
                    done: '成功取消变更',
                  })
                }
              >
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
      {({ plan, items, log }) => (
        <>
          <RecordHeader
            rows={[{ label: '计划状态:', value: plan.statusDesc, color: planColor(plan.statusDesc) }]}
          />
          <PlanInfo plan={plan} />
          <PlanItems items={items} />
          {log.length > 0 && (
            <SectionCard label="流程审批日志">
              <ApprovalLog log={log} isPlan />
            </SectionCard>
          )}
        </>
      )}
    </DetailPage>
  );
}
