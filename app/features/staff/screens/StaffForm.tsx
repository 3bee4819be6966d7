/*
 * Fills in a clerk's profile, new or existing, with the id deciding which. Typed text lives in the
 * form under clerkRules; choices, dates, photos and the relation live in held, and the area in
 * region. On saving, submit validates the text, merges these sources into one ClerkDraft and gives
 * it to the sender made when the form opened. Typing an ID number also replaces the birthday in
 * held.
 */
import { Divider } from 'app/components/Divider';
import { ChoiceRow } from 'app/components/form/ChoiceRow';
import { DateRow } from 'app/components/form/DateRow';
import { FloatingLabelInput } from 'app/components/form/FloatingLabelInput';
import { amongNew, sendOnce } from 'app/components/form/sendOnce';
import { showFormError } from 'app/components/form/showFormError';
import { useSave } from 'app/components/form/useSave';
import { FormPage } from 'app/components/page/FormPage';
import { useToday } from 'app/components/page/useToday';
import { SectionCard } from 'app/components/record/SectionCard';
import type { Region } from 'app/features/config/configCenterService';
import { RegionRow } from 'app/features/config/parts/RegionRow';
import { useGenders } from 'app/features/config/useGenders';
import { useOpenedStore } from 'app/features/home/useOpenedStore';
import { ContactFields } from 'app/features/person/ContactFields';
import { IdPhotos } from 'app/features/person/IdPhotos';
import { useRelations } from 'app/features/person/relations';
import type { PersonProfile } from 'app/features/user/userService';
import { router } from 'app/router/router';
import { dispatch } from 'app/state/model';
import { useForm } from 'framework/ui-kit/Form';
import { Toast } from 'framework/ui-kit/Toast';
import { useState } from 'react';
import { birthdayIn, type ClerkValues, clerkRules, NO_BIRTHDAY } from '../clerkForm';
import type { StaffRoutes } from '../routes';
import { staff } from '../staff';
import type { ClerkDraft, StoreClerk } from '../staffService';

const MALE = '1';

/**
 * A new clerk's draft has no id, so saveClerk posts it; a change puts the opened clerk's id over
 * the draft's own, so saveClerk updates that one. With no id to compare, a new clerk is recognised
 * in the store's staff by idNumber.
 */
const sender = (opened?: StoreClerk) =>
  sendOnce({
    opened,
    send: (clerk: ClerkDraft) => dispatch(staff.editStaff(clerk)),
    ...amongNew(
      ({ storeId }: ClerkDraft) => dispatch(staff.getStaffList(storeId)),
      ({ idNumber }, sent) => idNumber === sent.idNumber,
    ),
    change: ({ id }, clerk) => dispatch(staff.editStaff({ ...clerk, id })),
  });

/** Takes on a new clerk, or changes the profile of one who is there. */
export default function StaffForm({ params }: { params: Partial<StaffRoutes['StaffEdit']> }) {
  // Has no setter, so the initial values and isNew stay the same while the form is filled in. For
  // a new clerk it is an empty object, whose fields all read as undefined.
  const [clerk] = useState<Partial<StoreClerk>>(params.staffInfo ?? {});
  const isNew = !clerk.id;
  const form = useForm<ClerkValues>();
  const genders = useGenders();
  const relations = useRelations();
  // An empty joinDate becomes undefined, because '' would pass the ?? below and keep today from
  // standing in.
  const [held, setHeld] = useState<PersonProfile & Pick<StoreClerk, 'joinDate'>>(() => ({
    gender: isNew ? MALE : clerk.gender,
    idCopyFront: clerk.idCopyFront,
    idCopyBack: clerk.idCopyBack,
    birthday: clerk.birthday,
    joinDate: clerk.joinDate || undefined,
    emergencyContactType: clerk.emergencyContactType,
  }));
  const now = useToday();
  // Today stands in until a day is picked. It isn't written to held, so submit has to send
  // joinDate separately.
  const joinDate = held.joinDate ?? now;
  // Merges into the latest state, so that two changes in a row don't undo each other; the inner
  // now is that state, not today.
  const hold = (change: Partial<typeof held>) => setHeld((now) => ({ ...now, ...change }));
  const [region, setRegion] = useState<Region>();
  const { store, storeId, may } = useOpenedStore();
  const [send] = useState(() => sender(params.staffInfo));
  const { save, isSaving } = useSave(() => router.pop());

  // One name picks the rule, the initial value and the key in values: field('mobile') takes
  // clerkRules.mobile and clerk.mobile.
  const field = (name: keyof typeof clerkRules) => ({
    fieldProps: { name, rules: clerkRules[name], initialValue: clerk[name] },
  });

  // Only informs, and doesn't hold up saving; an empty number passes in silence.
  const checkBirthday = (idNumber: string) => {
    if (idNumber && !birthdayIn(idNumber)) Toast.info(NO_BIRTHDAY);
  };

  const submit = () =>
    form.validateFields((errors, values) => {
      if (errors) return showFormError(errors);
      // Matters for a clerk opened with an ID number but no birthday: onChangeText hasn't run, so
      // held has none yet.
      const birthday = held.birthday ?? birthdayIn(values.idNumber);
      // Later entries win, so birthday and joinDate must follow held, whose own values may still
      // be undefined.
      const draft = { id: clerk.id, ...values, ...held, ...region, birthday, joinDate, storeId };
      save(() => send(draft), '保存成功');
    });

  // An unset gender turns into the text 'undefined', which matches no option, and so brings up the
  // prompt to choose one.
  return (
    <FormPage
      title={isNew ? '新增店员' : '编辑店员'}
      refusal={!may('staff_edit') && '您没有管理店员的权限'}
      form={form}
      onSave={submit}
      isSaving={isSaving}
      held={[held, region]}
    >
      <SectionCard label="身份信息">
        <FloatingLabelInput holderText="姓名" maxLength={20} {...field('name')} />
        <Divider />
        <FloatingLabelInput holderText="手机号" type="number" maxLength={11} {...field('mobile')} />
        <Divider />
        <ChoiceRow
          label="性别"
          options={genders}
          value={String(held.gender)}
          missing={!genders.some(({ value }) => value === String(held.gender)) && '请选择性别'}
          onChange={(gender) => hold({ gender })}
        />
        <Divider />
        <FloatingLabelInput
          holderText="身份证号"
          type="code"
          maxLength={18}
          onChangeText={(idNumber) => hold({ birthday: birthdayIn(idNumber) })}
          onInputBlur={checkBirthday}
          {...field('idNumber')}
        />
        <Divider />
        <DateRow
          label="出生日期"
          title="出生日期"
          hint="请选择出生日期"
          minDate="1900-01-01"
          day={held.birthday}
          onChange={(birthday) => hold({ birthday })}
        />
        <Divider />
        <DateRow
          label="入职日期"
          title="入职日期"
          hint="请选择入职日期"
          day={joinDate}
          onChange={(joinDate) => hold({ joinDate })}
        />
        <Divider />
        <IdPhotos copies={held} onChange={hold} />
      </SectionCard>
      <SectionCard label="家庭住址">
        <RegionRow label="所在地区" value={region ?? clerk} near={store} onChange={setRegion} />
        <Divider />
        <FloatingLabelInput holderText="详细地址" maxLength={50} {...field('address')} />
      </SectionCard>
      <ContactFields
        person={clerk}
        relations={relations}
        relation={held.emergencyContactType}
        onRelation={(emergencyContactType) => hold({ emergencyContactType })}
      />
    </FormPage>
  );
}
