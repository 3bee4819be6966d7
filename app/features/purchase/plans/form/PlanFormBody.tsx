/*
 * Lets a user fill in a monthly plan and sends it by the rules of the given `step`. Month and
 * product groups live in `usePlanScope`, the goods in `lines` here, and the reason in the form.
 * From these `chosen` is derived, which feeds the task figures, the sums per group and the total
 * in the submit bar. The step decides whether the scope is fixed, a reason is asked for or a draft
 * can be saved, and `send` carries the result out.
 */
import { DashSection } from 'app/components/DashSection';
import { Divider } from 'app/components/Divider';
import { CheckedPart } from 'app/components/form/CheckedPart';
import { FloatingLabelInput } from 'app/components/form/FloatingLabelInput';
import { FormBody } from 'app/components/form/FormBody';
import { SubmitBar } from 'app/components/form/SubmitBar';
import { showFormError } from 'app/components/form/showFormError';
import { TextCard } from 'app/components/form/TextCard';
import { useSave } from 'app/components/form/useSave';
import { yuanInWan } from 'app/components/formatMoney';
import { LoadingMark } from 'app/components/page/LoadingMark';
import { useToday } from 'app/components/page/useToday';
import { SectionCard } from 'app/components/record/SectionCard';
import type { PlanDeadline } from 'app/features/home/purchaseConfigService';
import { router } from 'app/router/router';
import { sum } from 'framework/core/decimal';
import { hasId } from 'framework/core/ids';
import { phrase } from 'framework/core/phrase';
import { useForm } from 'framework/ui-kit/Form';
import { Toast } from 'framework/ui-kit/Toast';
import { useMemo, useState } from 'react';
import { mergeLines, type PurchaseLine } from '../../lines/purchaseLine';
import type { Tenant } from '../../tenant';
import type { MonthlyPlan } from '../planTypes';
import { PlannedGoods } from './PlannedGoods';
import { PlanScope } from './PlanScope';
import { PlanTasks } from './PlanTasks';
import { groupPlans, planMonths } from './planDraft';
import { planSender } from './planSender';
import type { PlanStep } from './planSteps';
import { useMonthTasks } from './useMonthTasks';
import { type PlanScopeStart, usePlanScope } from './usePlanScope';

/**
 * Read as starting values: `lines` seeds state once, so handing in another start to a mounted form
 * doesn't replace the goods on it.
 */
export interface PlanFormStart extends PlanScopeStart {
  step: PlanStep;
  /** The plan that is written on; missing for a new one. */
  plan?: MonthlyPlan;
  /** See `planMonths`. */
  deadline: PlanDeadline;
  lines: readonly PurchaseLine[];
}

interface PlanFormBodyProps {
  tenant: Tenant;
  start: PlanFormStart;
  onSent?: () => void;
}

/** The form of a plan. It holds all that is filled in; the goods pickers hand back what was picked. */
export function PlanFormBody({ tenant, start, onSent }: PlanFormBodyProps) {
  const { company, routes } = tenant;
  const { step, plan } = start;
  const { dealerId: purchaserId = 0, dealerName = '', outId } = company;
  const [lines, setLines] = useState(start.lines);
  // The callback gets a test for the product groups that stay, and lines of the others are
  // dropped. Without it, goods of a group that is no longer chosen would still be submitted, as
  // `submit` sends all lines.
  const { month, changeMonth, isLoading, groups, noGroups, teamIds, changeTeams } = usePlanScope(
    tenant,
    start,
    (isKept) => setLines((held) => held.filter(({ productTeamId }) => isKept(productTeamId))),
  );
  // Built once through the state initializer and kept for the life of the form, so repeated
  // attempts go through the same sender. A later change of `tenant`, `step` or `plan` doesn't
  // reach it.
  const [send] = useState(() => planSender(tenant, step, plan));
  const form = useForm<{ reason?: string }>();
  useToday();
  const tasks = useMonthTasks(tenant, month, teamIds);
  // Joins groups, lines and tasks into one entry for each chosen group. A group without lines
  // stays in with an amount of 0, so its task is still shown.
  const chosen = useMemo(
    () =>
      groupPlans(
        groups.filter(({ id }) => hasId(teamIds, id)),
        lines,
        tasks,
      ),
    [groups, teamIds, lines, tasks],
  );
  // What is handed over here is the way back to the previous page.
  const { save, isSaving } = useSave(() => router.pop());

  const pick = () => {
    // What the month's contracts cover is on its way.
    if (isLoading) return;
    // The first reason that applies is shown: why there are no groups, then a missing choice of
    // groups if a month is set, then the missing month. With no month and `noGroups` false, the
    // user is told to pick the month first.
    if (!teamIds.length) return Toast.info(noGroups || (month ? '请先选择产品组' : '请先选择计划月份'));
    // Merges into the lines held at the time the picker answers, not into the `lines` of this
    // render, which may be outdated by then.
    const getItem = (picked: PurchaseLine[]) => setLines((held) => mergeLines(held, picked));
    router.push(routes.planGoods, { teamIds, lines, getItem });
  };

  // `check` is true for a real submission and false for saving a draft. Both run the same
  // validation, so a draft needs complete fields too.
  const submit = (check: boolean) => {
    // While the scope loads, month, groups and lines may not match each other yet.
    if (isLoading) return;
    // `reason` is undefined for steps that don't show the reason field.
    form.validateFields((errors, { reason }) => {
      if (errors) return showFormError(errors);
      // Just the id and quantity of a line are sent; its price serves the amounts on screen.
      const items = lines.map(({ itemId, quantity }) => ({ itemId, quantity }));
      const draft = { purchaserId, planYearTime: month, productTeamIds: teamIds, items };
      save(async () => {
        await send({ draft, check, reason });
        // Reached after `send` has succeeded, as a rejection leaves the callback earlier. A new
        // plan has no `plan`, so nobody is notified for it.
        if (plan) onSent?.();
      }, step.done);
    });
  };

  // The amounts in `chosen` are in units of 10,000 yuan, so the total is multiplied by 10,000 to
  // get yuan before `yuanInWan` formats it: 1.5 and 2 make 3.5, passed on as 35000.
  return (
    <>
      <FormBody form={form} isSaving={isSaving} held={[month, teamIds, lines]}>
        <SectionCard label="基本信息">
          {plan && (
            <>
              <FloatingLabelInput holderText="* 计划编号" value={plan.serial} editable={false} />
              <Divider />
            </>
          )}
          <FloatingLabelInput
            holderText="* 经销商名称"
            value={outId ? phrase`${dealerName}(${outId})` : dealerName}
            editable={false}
          />
          <Divider />
          <PlanScope
            isFixed={step.goodsOnly}
            months={planMonths(start.deadline)}
            month={month}
            onMonth={changeMonth}
            groups={groups}
            noGroups={noGroups}
            teamIds={teamIds}
            onTeams={changeTeams}
          />
        </SectionCard>
        {lines.length > 0 && <PlanTasks groups={chosen} />}
        <CheckedPart problem={!lines.length && '请选择最少一件商品'}>
          {lines.length > 0 ? (
            <PlannedGoods lines={lines} onLines={setLines} groups={chosen} onAdd={pick} />
          ) : (
            <DashSection title="添加商品" onPress={pick} />
          )}
        </CheckedPart>
        {step.needsReason && (
          <TextCard
            label="变更原因"
            fieldProps={{ name: 'reason', rules: [{ required: true, message: '请输入变更原因' }] }}
            placeholder="请输入变更原因(最多100个字)"
            maxLength={100}
          />
        )}
      </FormBody>
      <SubmitBar
        amount={yuanInWan(sum(chosen.map(({ amount }) => amount)).times(10_000))}
        disabled={isSaving}
        onDraft={step.hasDraft ? () => submit(false) : undefined}
        onPress={() => submit(true)}
      />
      <LoadingMark visible={isLoading || isSaving} text={isSaving ? '正在提交...' : undefined} />
    </>
  );
}
