/*
 * Creates, shows and edits the targets of a store or a user for the current week or month.
 * TargetForm checks the right and mounts PlanForm, which loads the plan of one period and moves
 * between three stages: shown, editing and saving. A missing plan opens the form at once; a stored
 * one opens by the edit button, unless it is an approved personal plan. The period gives way to a
 * new one only when no save is running and nothing half filled would be lost.
 */
import { InputRow } from 'app/components/form/InputRow';
import { showFormError } from 'app/components/form/showFormError';
import { useLeaveGuard } from 'app/components/form/useLeaveGuard';
import { DetailPage, FootBar } from 'app/components/page/DetailPage';
import { EditorFrame } from 'app/components/page/EditorFrame';
import { HeaderIcon } from 'app/components/page/HeaderIcon';
import type { Act } from 'app/components/page/useAct';
import { useToday } from 'app/components/page/useToday';
import { Fact } from 'app/components/record/Fact';
import { InfoList } from 'app/components/record/InfoList';
import { SectionCard } from 'app/components/record/SectionCard';
import { useLoaded } from 'app/components/record/useLoaded';
import { useOpenedStore } from 'app/features/home/useOpenedStore';
import { approval } from 'app/features/resource/approval';
import { dispatch } from 'app/state/model';
import type { Amount } from 'framework/core/decimal';
import { Button } from 'framework/ui-kit/Button';
import { Form, type FormInstance, useForm } from 'framework/ui-kit/Form';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { type Figure, figures, isAbove0, ruleOf } from '../figures';
import { APPROVED, type PlanTexts, type TargetPlan } from '../targetService';
import { type PlanKind, periodOf, type StorePlan, targets } from '../targets';

/** The targets of the store or the user for the time that runs: set once, then shown until they are edited. */
export default function TargetForm({ kind }: { kind: PlanKind }) {
  const title = `设置${kind.isPersonal ? '个人' : '门店'}${kind.span === 'week' ? '周' : '月'}目标`;
  const { role, storeId, may } = useOpenedStore();
  // Personal targets hang on a granted right, the store's on the role alone.
  const mayPlan = kind.isPersonal ? may('personal_target_create') : role === 'shopower';
  return mayPlan ? (
    <PlanForm title={title} kind={{ ...kind, storeId }} />
  ) : (
    <EditorFrame title={title} refusal="您没有设置该目标的权限" />
  );
}

function PlanForm({ title, kind }: { title: string; kind: StorePlan }) {
  const now = periodOf(kind.span, useToday());
  /** What is filled in is for this one, whenever it is sent. */
  const [period, setPeriod] = useState(now);
  const record = useLoaded(() => dispatch(targets.getPlan({ ...kind, period })), [period]);
  const [stage, setStage] = useState<'shown' | 'editing' | 'saving'>('shown');
  const form = useForm<PlanTexts>();

  // What was typed stays until the stored plan shows it, and after a failure. A slow phone may never draw it as busy.
  useEffect(() => {
    // Runs when the record turns busy or changes. During editing it leaves the typed text alone;
    // otherwise, once the load has ended, it closes the form of a stored plan and resets the
    // fields.
    if (record.busy || stage === 'editing') return;
    setStage('shown');
    form.resetFields();
  }, [record.busy, record.record]);

  // Approval fixes personal plans only; a store's plan can be edited whatever its status.
  const isFixed = (plan: TargetPlan | null) => !!kind.isPersonal && plan?.auditStatus === APPROVED;
  // Without a plan the form is open in each stage; with one, from the press on edit until saving
  // is over.
  const isOpen = (plan: TargetPlan | null) => !isFixed(plan) && (!plan || stage !== 'shown');
  // An undefined record is not loaded yet and cannot be half filled; null is loaded, without a
  // plan, and can.
  const isHalfFilled = () => record.record !== undefined && isOpen(record.record) && form.isFilled();
  useLeaveGuard(isHalfFilled, stage === 'saving' ? 'saving' : 'filling');

  useEffect(() => {
    // A form opened in May and half filled when June begins stays with May. Otherwise the period
    // moves on; the stage and the busy flag are watched so that this is tried again after a save.
    if (now === period || stage === 'saving' || isHalfFilled()) return;
    setStage('shown');
    setPeriod(now);
  }, [now, stage, record.busy]);

  const edit = () => {
    // Asks for the period at the press rather than using the last render's. If it has changed, the
    // new one is loaded instead of opening the old plan for editing.
    const current = periodOf(kind.span);
    if (current === period) setStage('editing');
    else setPeriod(current);
  };

  const save = (plan: TargetPlan | null, act: Act) =>
    form.validateFields((errors, texts) => {
      if (errors) return showFormError(errors);
      act({
        send: async () => {
          // Set before the request, which locks the inputs and the button. After success it is
          // left standing, for the effect on the record to end.
          setStage('saving');
          try {
            await dispatch(targets.save({ kind: { ...kind, period }, plan, texts }));
          } catch (failure) {
            // Back to editing, so that the typed text survives and can be sent again; the failure
            // is thrown on so that act learns of it.
            setStage('editing');
            throw failure;
          }
        },
        done: plan ? '更新成功' : '创建成功',
        isOnce: true,
      });
    });

  return (
    <DetailPage
      title={title}
      record={record}
      headerRight={(plan) =>
        !isOpen(plan) && !isFixed(plan) && <HeaderIcon icon="korlo_edit" label="编辑" onPress={edit} />
      }
      foot={(plan, act) =>
        isOpen(plan) && (
          <FootBar>
            <Button style={styles.button} disabled={stage === 'saving'} onPress={() => save(plan, act)}>
              保 存 目 标
            </Button>
          </FootBar>
        )
      }
    >
      {(plan) => (
        <>
          {(kind.span === 'month' || (kind.isPersonal && plan)) && (
            <InfoList style={styles.head}>
              {kind.span === 'month' && <Fact label="月份：">{period}</Fact>}
              {kind.isPersonal && plan && (
                <Fact label="审批状态：" color={approval(plan.auditStatus).color}>
                  {approval(plan.auditStatus).text}
                </Fact>
              )}
            </InfoList>
          )}
          <SectionCard label={title}>
            <Form form={form}>
              {figures.map((figure) => (
                <FigureRow
                  key={figure.key}
                  figure={figure}
                  form={form}
                  target={plan?.planDetailDto[figure.key]}
                  isFixed={isFixed(plan)}
                  isOpen={isOpen(plan)}
                  editable={isOpen(plan) && stage !== 'saving'}
                />
              ))}
            </Form>
          </SectionCard>
        </>
      )}
    </DetailPage>
  );
}

interface FigureRowProps {
  figure: Figure;
  form: FormInstance<PlanTexts>;
  /** As it is stored. */
  target?: Amount;
  /** What was typed no longer counts. */
  isFixed: boolean;
  isOpen: boolean;
  editable: boolean;
}

/**
 * The form holds the text, starting from the stored target. In a fixed plan the stored target is
 * passed as the value instead, and the rule applies only while the plan is open.
 */
function FigureRow({ figure, form, target, isFixed, isOpen, editable }: FigureRowProps) {
  const { key, label, unit } = figure;
  return (
    <View style={styles.row}>
      <InputRow
        label={label}
        unit={unit}
        type="money"
        decimals={4}
        maxLength={6}
        editable={editable}
        value={isFixed ? String(target ?? '') : undefined}
        fieldProps={{ name: key, initialValue: target, rules: isOpen ? [ruleOf(figure)] : [] }}
        onBlur={() => {
          const text = form.getFieldValue(key);
          // A text such as 0 is not above 0 and is emptied on leaving the field; an empty one is
          // left for the rule to report on saving.
          if (text && !isAbove0(text)) form.setFieldsValue({ [key]: '' });
        }}
      />
    </View>
  );
}

const styles = createStyles({
  head: { marginBottom: theme.margin },
  row: { borderBottomWidth: theme.border_width_md, borderBottomColor: theme.color_border },
  button: { flex: 1 },
});
