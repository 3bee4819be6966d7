/*
 * Edits the answers of a store inspection and saves them as one packed record. Choices live in the
 * `inspection` state, while typed texts live in the form and are copied into a ref, so that they
 * outlast rows that get hidden. Saving lays these sources over each other, the newest on top, and
 * puts the result over the answers already stored. The first section is drawn apart from the
 * others because it also holds the choice of the store's trading status.
 */
import { Divider } from 'app/components/Divider';
import { ChoiceRow } from 'app/components/form/ChoiceRow';
import { FloatingLabelInput } from 'app/components/form/FloatingLabelInput';
import { RowText } from 'app/components/form/RowText';
import { showFormError } from 'app/components/form/showFormError';
import { useToday } from 'app/components/page/useToday';
import { SectionCard } from 'app/components/record/SectionCard';
import { personName, required, upTo } from 'app/features/config/personRules';
import { useOpenedStore } from 'app/features/home/useOpenedStore';
import { useForm } from 'framework/ui-kit/Form';
import { useRef, useState } from 'react';
import { type Answers, answersOf, pack, unpack } from '../inspection';
import { sections, storeStates, TRADING } from '../inspectionQuestions';
import { QuestionSection } from '../parts/QuestionSection';
import { RecordFormPage } from '../parts/RecordFormPage';
import { useRecordSave } from '../parts/useRecordSave';
import { inspections } from '../records';
import type { CollectionRoutes } from '../routes';

/**
 * The limit of 20 matches the maxLength of the name field below.
 */
const nameRules = [
  required('检查人员: 请输入检查人员姓名'),
  upTo(20, '检查人员： 请输入20字以内的姓名'),
  personName('检查人员: 不能包含数字及特殊字符'),
];

/**
 * The state's text is both what shows and what is stored.
 */
const states = storeStates.map((state) => ({ value: state, label: state }));
/**
 * Lies beneath the stored answers, so a record's own storeStatus wins over this one.
 */
const newAnswers: Answers = { storeStatus: TRADING };

/** Files how a store was found at an inspection, or corrects it. */
export default function InspectionForm({ params }: { params: CollectionRoutes['StoreInspectionCreate'] }) {
  // Held from the first render on, so the record being corrected can't change under the user's
  // input.
  const [item] = useState(params.item);
  const form = useForm<{ name: string; [question: string]: string }>();
  // Stored answers are unpacked once, at the first render; later changes go through `change`.
  const [inspection, setInspection] = useState(() =>
    unpack({ ...newAnswers, ...answersOf(item?.extraJson) }),
  );
  /** Also what is typed into rows that the user has hidden since. */
  const typed = useRef<Record<string, string>>({}).current;
  const now = useToday();
  // Today is just the fallback: a record that already has a checkDate keeps it when corrected.
  const texts: Answers = { checkDate: now, ...inspection.texts };
  const { storeId } = useOpenedStore();
  const { save, isSaving } = useRecordSave(inspections, item);

  // Merges into the latest state, so two changes in a row both count. The merge is shallow:
  // whoever changes `texts` must spread the old ones, as the status row does.
  const change = (part: (held: typeof inspection) => Partial<typeof inspection>) =>
    setInspection((held) => ({ ...held, ...part(held) }));

  // The order of the spreads matters. For one question with 'a' stored, 'b' in `typed` and 'c' in
  // the visible field, pack gets 'c'; if the row is hidden, it gets 'b'.
  const submit = () =>
    form.validateFields((errors, { name, ...shown }) => {
      // With an error nothing is saved, and the user's input stays.
      if (errors) return showFormError(errors);
      // Answers to what isn't asked here stay.
      const extraJson = {
        ...answersOf(item?.extraJson),
        ...pack({ ...inspection, texts: { ...texts, ...typed, ...shown } }),
      };
      const { activityId } = params;
      // A corrected record stays with the store that filed it; a new one goes to the opened store.
      save({ name, extraJson, activityId, id: item?.id, storeId: item?.storeId ?? storeId });
    });

  // A row that comes back after being hidden starts from what was typed last. With ?? an emptied
  // field stays empty, as '' doesn't fall back to the stored text.
  const field = (key: string) => ({
    name: key,
    initialValue: typed[key] ?? texts[key],
    // Writing to the ref causes no render; the form itself shows the text.
    onChange: (text: string) => {
      typed[key] = text;
    },
  });
  const asking = { inspection, field, onChange: change };
  // Relies on the order of `sections`: the first is the one that takes the status row.
  const [management, ...others] = sections;

  // `typed` is one object changed in place, so `held` gets a copy that later typing can't alter.
  return (
    <RecordFormPage
      title={`${item ? '编辑' : '创建'}终端检查资料收集`}
      records={inspections}
      params={params}
      form={form}
      onSave={submit}
      isSaving={isSaving}
      held={[inspection, { ...typed }]}
    >
      <SectionCard label="检查人员信息">
        <FloatingLabelInput
          holderText="检查人员"
          maxLength={20}
          fieldProps={{ name: 'name', initialValue: item?.name, rules: nameRules }}
        />
        <Divider />
        <FloatingLabelInput holderText="检查日期" customContent={<RowText>{texts.checkDate}</RowText>} />
      </SectionCard>
      <QuestionSection {...asking} section={management}>
        <ChoiceRow
          label="门店经营状态"
          missing={false}
          options={states}
          value={texts.storeStatus}
          onChange={(storeStatus) => change((held) => ({ texts: { ...held.texts, storeStatus } }))}
        />
      </QuestionSection>
      {others.map((section) => (
        <QuestionSection key={section.title} section={section} {...asking} />
      ))}
    </RecordFormPage>
  );
}
