/*
 * Collects a right-or-wrong answer for each table of a month, with a remark where something is
 * wrong, and sends them together with the figures shown. The tables are computed from the figures
 * and loans; MonthStatement draws them and calls back for the answer lines. On submit the form is
 * validated first, then the confirmation is built from the figures, the check and the answers in
 * state. It goes out through `confirmOnce`, whose callbacks count matching entries in the month's
 * log, and `useSave` holds the step to the detail screen.
 */
import { CheckedPart } from 'app/components/form/CheckedPart';
import { FormBody } from 'app/components/form/FormBody';
import { RadioGroup } from 'app/components/form/RadioGroup';
import { sendOnce } from 'app/components/form/sendOnce';
import { showFormError } from 'app/components/form/showFormError';
import { starred } from 'app/components/form/starred';
import { TextArea } from 'app/components/form/TextArea';
import { useSave } from 'app/components/form/useSave';
import { FootButton } from 'app/components/page/FootButton';
import { LoadingMark } from 'app/components/page/LoadingMark';
import { router } from 'app/router/router';
import { dispatch } from 'app/state/model';
import { useForm } from 'framework/ui-kit/Form';
import { createStyles } from 'framework/ui-kit/styles';
import { useState } from 'react';
import type { Confirmation, DebtCheck, Loans, StatementFigures, Verdicts } from './debtCheckService';
import { dealerReconciliation } from './debtChecks';
import { MonthStatement } from './MonthStatement';
import { currentTables, type StatementTable, type TableName, verdictOn } from './statement';
import { TableLine } from './TableCard';

/**
 * These codes are sent as the three statuses; verdictOn takes 1 as right and any other value as
 * wrong.
 */
const RIGHT = 1;
const WRONG = 2;
const verdicts = [
  { value: RIGHT, label: '无误' },
  { value: WRONG, label: '有误' },
];
/**
 * 0 is neither RIGHT nor WRONG, so no option is selected at first and `!answers[name]` gives
 * CheckedPart its problem text until the dealer chooses.
 */
const unanswered: Record<TableName, number> = { payable: 0, deposit: 0, writeOff: 0 };

/**
 * A payable table with status 2 and the remark "少货" gives "应收贷款有误（少货）"; with status 1 and an empty
 * remark it gives "应收贷款无误", since the empty string drops the brackets too.
 */
const wordsOn = ({ name, title }: StatementTable, verdicts: Verdicts) => {
  const { isRight, remark } = verdictOn(name, verdicts);
  return `${title}${isRight ? '无误' : '有误'}${remark && `（${remark}）`}`;
};

/** The month's history tells whether the dealer's answers have arrived. */
const confirm = (tables: readonly StatementTable[]) => {
  // This sentence is both what the dealer reads and the key by which a log entry is matched, so
  // verdicts and remarks count in the match and amounts do not.
  const wordsOf = (verdicts: Verdicts) => tables.map((table) => wordsOn(table, verdicts)).join('，');
  // A count is needed because the log may already hold an entry with the same answers: finding one
  // match does not prove that this confirmation arrived.
  const countSame = async (sent: Confirmation) => {
    const log = await dispatch(dealerReconciliation.getLogList(sent.debtCheckId));
    return log.filter((entry) => wordsOf(entry) === wordsOf(sent)).length;
  };
  return sendOnce({
    send: (confirmation: Confirmation) => dispatch(dealerReconciliation.create(confirmation)),
    before: countSame,
    // With 1 known, a count of 2 gives true, while a count of 1 gives undefined rather than false.
    find: async (sent, known) => (await countSame(sent)) > known || undefined,
    stands: (_made, sent) => `已提交的对帐是：${wordsOf(sent)}`,
  });
};

interface ConfirmFormProps {
  check: DebtCheck;
  figures: StatementFigures;
  /**
   * Source of the loan rows and also, unchanged, the `extraMap` that is sent, so what is confirmed
   * is what was shown.
   */
  loans: Loans;
}

/** The dealer says of each table of a month whether it is right. */
export function ConfirmForm({ check, figures, loans }: ConfirmFormProps) {
  const form = useForm<Partial<Record<TableName, string>>>();
  const [answers, setAnswers] = useState(unanswered);
  /** They outlive their fields, which are there only while the table is wrong. */
  const [remarks, setRemarks] = useState({ payable: '', deposit: '', writeOff: '' });
  // After a switch from wrong back to right the typed text stays in `remarks`, but '' is sent.
  const remarkOn = (name: TableName) => (answers[name] === WRONG ? remarks[name].trim() : '');
  const tables = currentTables(figures, loans);
  // The initializer's result is kept for as long as the form is mounted, so repeated submits share
  // one sendOnce. It holds the tables of the first render, of which only name and title are used.
  const [confirmOnce] = useState(() => confirm(tables));
  const { save, isSaving } = useSave(() => router.replace('DealerReconciliationDetail', { detail: check }));

  // The callback needs only the errors: answers and remarks are read from state, which the fields
  // update on every change.
  const submit = () =>
    form.validateFields((errors) => {
      if (errors) return showFormError(errors);
      // Amounts go out as they came, undefined included; the 0 that currentTables puts in for a
      // missing amount is for display only.
      const { payable, payableKorlo, deposit, depositRisk, depositEmpower } = figures;
      void save(
        () =>
          confirmOnce({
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
            payableRemark: remarkOn('payable'),
            depositStatus: answers.deposit,
            depositRemark: remarkOn('deposit'),
            writeOffStatus: answers.writeOff,
            writeOffRemark: remarkOn('writeOff'),
          }),
        '提交成功',
      );
    });

  return (
    <>
      <FormBody form={form} isSaving={isSaving} held={[answers, remarks]}>
        <MonthStatement
          of={check}
          tables={tables}
          verdict={(name) => (
            <>
              <TableLine title={starred('是否有误', true)}>
                <CheckedPart problem={!answers[name] && '请确认该月的往来帐是否正确'}>
                  <RadioGroup
                    label="是否有误"
                    options={verdicts}
                    value={answers[name]}
                    onChange={(answer) => setAnswers((now) => ({ ...now, [name]: answer }))}
                    style={styles.verdict}
                  />
                </CheckedPart>
              </TableLine>
              {answers[name] === WRONG && (
                <TableLine title="备注">
                  <TextArea
                    fieldProps={{
                      name,
                      initialValue: remarks[name],
                      // Copied to state so that `initialValue` can restore the text when the field
                      // is mounted again; the other tables' remarks are carried over by the
                      // spread.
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
      {tables.length > 0 && (
        <FootButton disabled={isSaving} onPress={submit}>
          确定提交
        </FootButton>
      )}
      <LoadingMark visible={isSaving} text="正在提交..." />
    </>
  );
}

/**
 * The -6 takes back the 6 of vertical padding in a TableLine cell, so the options do not make the
 * line taller by it.
 */
const styles = createStyles({
  verdict: { gap: 24, marginVertical: -6 },
});
