import { createOnce } from 'app/components/form/createOnce';
import { FormBody } from 'app/components/form/FormBody';
import { RadioGroup } from 'app/components/form/RadioGroup';
import { TextArea } from 'app/components/form/TextArea';
import { useSave } from 'app/components/form/useSave';
import { FootButton } from 'app/components/page/FootButton';
import { LoadingMark } from 'app/components/page/LoadingMark';
import { router } from 'app/router/router';
import { dispatch } from 'app/state/model';
import { useForm } from 'framework/ui-kit/Form';
import { createStyles } from 'framework/ui-kit/styles';
import { Toast } from 'framework/ui-kit/Toast';
import { useState } from 'react';
import type { Confirmation, DebtCheck, Loans, StatementFigures } from './debtCheckService';
import { CONFIRMED, DISPUTED, dealerReconciliation } from './debtChecks';
import { MonthStatement } from './MonthStatement';
import { currentTables, type TableName } from './statement';
import { TableLine } from './TableCard';

const RIGHT = 1;
const WRONG = 2;
const verdicts = [
  { value: RIGHT, text: '无误' },
  { value: WRONG, text: '有误' },
];
const unanswered: Record<TableName, number> = { payable: 0, deposit: 0, writeOff: 0 };

const sendOnce = () =>
  createOnce(
    async ({ debtCheckId }: Confirmation & { id?: number }) => {
      const status = await dispatch(dealerReconciliation.getItemStatus(debtCheckId));
      return status === CONFIRMED || status === DISPUTED ? debtCheckId : undefined;
    },
    async ({ id, ...confirmation }) => {
      // What arrived before may say something else than the form does now.
      if (id) return '该月的对帐已经提交';
      await dispatch(dealerReconciliation.create(confirmation));
      return '提交成功';
    },
  );

interface ConfirmFormProps {
  check: DebtCheck;
  figures: StatementFigures;
  loans: Loans;
}

/** The dealer says of each table of a month whether it is right. */
export function ConfirmForm({ check, figures, loans }: ConfirmFormProps) {
  const form = useForm<Partial<Record<TableName, string>>>();
  const [answers, setAnswers] = useState(unanswered);
  // A remark outlives its field, which is there only while the table is wrong.
  const [remarks, setRemarks] = useState({ payable: '', deposit: '', writeOff: '' });
  const [send] = useState(sendOnce);
  const { save, isSaving } = useSave(() => router.replace('DealerReconciliationDetail', { detail: check }));

  const submit = () => {
    if (Object.values(answers).includes(0)) return Toast.info('请确认该月的往来帐是否正确');
    const { payable, payableKorlo, deposit, depositRisk, depositEmpower } = figures;
    void save(
      () =>
        send({
          extraMap: loans,
          companyId: check.companyId,
          debtCheckId: check.id,
          payable,
          payableKorlo,
          deposit,
          depositRisk,
          depositEmpower,
          depositSalesman: figures.depositSalesman,
          depositFairfax: figures.depositFairfax,
          writeOff: figures.writeOff,
          companyName: check.companyName,
          checkMonth: check.checkMonth,
          remark: figures.remark,
          payableStatus: answers.payable,
          payableRemark: remarks.payable,
          depositStatus: answers.deposit,
          depositRemark: remarks.deposit,
          writeOffStatus: answers.writeOff,
          writeOffRemark: remarks.writeOff,
        }),
      (told) => told,
    );
  };

  return (
    <>
      <FormBody form={form} isSaving={isSaving}>
        <MonthStatement
          of={check}
          tables={currentTables(figures, loans)}
          verdict={(name) => (
            <>
              <TableLine title="是否有误">
                <RadioGroup
                  label="是否有误"
                  options={verdicts}
                  value={answers[name]}
                  onChange={(answer) => setAnswers((now) => ({ ...now, [name]: answer }))}
                  style={styles.verdict}
                />
              </TableLine>
              {answers[name] === WRONG && (
                <TableLine title="备注">
                  <TextArea
                    fieldProps={{
                      name,
                      initialValue: remarks[name],
                      onChange: (text) => setRemarks((now) => ({ ...now, [name]: text })),
                    }}
                    placeholder="备注信息(最多255个字)"
                    maxLength={255}
                    height={80}
                  />
                </TableLine>
              )}
            </>
          )}
        />
      </FormBody>
      <FootButton disabled={isSaving} onPress={submit}>
        确定提交
      </FootButton>
      <LoadingMark visible={isSaving} text="正在提交..." />
    </>
  );
}

const styles = createStyles({
  verdict: { gap: 24, marginVertical: -6 },
});
