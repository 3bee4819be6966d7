/*
 * Edits the user's own profile and sends it as one change. The data lives in three places: typed
 * text in the form, picked values in held, and a region chosen on the map in place. Submitting
 * validates the form first, then merges all three with the record's id and mobile, and refreshes
 * the base info after the send. FormContent is given held and place too, since the form itself
 * knows nothing of them.
 */
import { Divider } from 'app/components/Divider';
import { FloatingLabelInput } from 'app/components/form/FloatingLabelInput';
import { sendChange } from 'app/components/form/sendChange';
import { showFormError } from 'app/components/form/showFormError';
import { useSave } from 'app/components/form/useSave';
import { FormContent } from 'app/components/page/FormPage';
import { SinglePickerModal } from 'app/components/pickers/SinglePickerModal';
import { SectionCard } from 'app/components/record/SectionCard';
import { required } from 'app/features/config/personRules';
import { useGenders } from 'app/features/config/useGenders';
import { ContactFields, type ContactValues } from 'app/features/person/ContactFields';
import { IdPhotos } from 'app/features/person/IdPhotos';
import { addressRules, idNumberRules, nameRules, regionText } from 'app/features/person/person';
import { useRelations } from 'app/features/person/relations';
import { user } from 'app/features/user/user';
import type { UserDetailInfo } from 'app/features/user/userService';
import { router } from 'app/router/router';
import { dispatch } from 'app/state/model';
import { type Rule, useForm } from 'framework/ui-kit/Form';
import { labelOf } from 'framework/ui-kit/option';
import { createStyles } from 'framework/ui-kit/styles';
import { theme } from 'framework/ui-kit/theme';
import type { MapPlace } from 'host/map';
import { useState } from 'react';
import { View } from 'react-native';

/**
 * Only what is typed belongs here. Gender, photos and the relation are picked, so they are kept in
 * held and never pass through the form's rules.
 */
interface AccountValues extends ContactValues {
  name: string;
  idNumber: string;
  address: string;
}

/**
 * The keys are also the names that field() accepts, so an input can't be bound to a name that has
 * no rules here.
 */
const rules: Record<'name' | 'idNumber' | 'address', Rule[]> = {
  name: [required('请输入姓名'), ...nameRules()],
  idNumber: idNumberRules(),
  address: addressRules,
};

/**
 * Translates the map's names into the profile's: district becomes region, and adcode becomes the
 * text adCode, so 110000 is sent as '110000'. The address is left out on purpose of the merge in
 * submit: it goes into the form, where it can still be edited.
 */
const placeFields = ({
  province,
  city,
  district,
  longitude,
  latitude,
  adcode,
}: MapPlace): UserDetailInfo => ({
  province,
  city,
  region: district,
  longitude,
  latitude,
  adCode: String(adcode),
});

/** Changes the user's own profile. */
export function AccountForm({ record }: { record: UserDetailInfo }) {
  const form = useForm<AccountValues>();
  const genders = useGenders();
  const relations = useRelations();
  const [choosingGender, setChoosingGender] = useState(false);
  // Undefined until a place is chosen on the map; spreading it then adds nothing, so an untouched
  // region isn't part of what is sent.
  const [place, setPlace] = useState<UserDetailInfo>();
  // Filled once from the record; a later record doesn't reset what was picked. An empty or absent
  // photo text becomes null, so "no photo" has a single value.
  const [held, setHeld] = useState<UserDetailInfo>(() => ({
    gender: record.gender,
    idCopyFront: record.idCopyFront || null,
    idCopyBack: record.idCopyBack || null,
    emergencyContactType: record.emergencyContactType,
  }));
  // Merges into the latest state, so a change that carries one key, such as a single photo, keeps
  // the others.
  const hold = (change: UserDetailInfo) => setHeld((now) => ({ ...now, ...change }));
  // The initialiser runs on the first render only, so one sender, with the record as it was
  // opened, lasts as long as the form.
  const [send] = useState(() =>
    sendChange({
      send: (profile: UserDetailInfo) => dispatch(user.editInfo(profile)),
      opened: record,
      load: () => dispatch(user.getDetailInfo()),
    }),
  );
  const { save, isSaving } = useSave(() => router.pop());

  const field = (name: keyof typeof rules) => ({
    fieldProps: { name, rules: rules[name], initialValue: record[name] },
  });
  // All five come from one source. Mixing them field by field could pair a new region with the old
  // coordinates.
  const { province, city, region, longitude, latitude } = place ?? record;

  const choosePlace = () =>
    router.push('AddressMap', {
      fromOthers: true,
      longitude,
      latitude,
      getMapData: (found) => {
        // The region goes to state and the address to the form, which overwrites whatever was
        // typed there before.
        setPlace(placeFields(found));
        form.setFieldsValue({ address: found.address });
      },
    });

  const submit = () =>
    form.validateFields(async (errors, values) => {
      if (errors) return showFormError(errors);
      // Neither is an input of this form, so they are taken from the record.
      const { id, mobile } = record;
      await save(async () => {
        // Later spreads win. An address edited after the map choice is the one sent, because place
        // holds no address that could replace it.
        await send({ id, mobile, ...values, ...place, ...held });
        // Waits for the send, so that it reads the profile after the change; a failed send skips
        // it.
        await dispatch(user.getBaseInfo());
      }, '修改成功');
    });

  return (
    <>
      <FormContent form={form} onSave={submit} isSaving={isSaving} held={[held, place]}>
        <View style={styles.card}>
          <FloatingLabelInput holderText="姓名" maxLength={20} {...field('name')} />
          <Divider />
          <FloatingLabelInput
            holderText="性别"
            textValue={labelOf(genders, held.gender) ?? ''}
            missing={(held.gender ?? '') === '' && '请选择性别'}
            triggerFunction={() => setChoosingGender(true)}
            needArrow
          />
          <Divider />
          <FloatingLabelInput holderText="身份证号" type="code" maxLength={18} {...field('idNumber')} />
          <IdPhotos copies={held} onChange={hold} />
        </View>
        <SectionCard label="家庭住址">
          <FloatingLabelInput
            holderText="所在地区"
            textValue={regionText(province, city, region)}
            triggerFunction={choosePlace}
            needArrow
          />
          <Divider />
          <FloatingLabelInput holderText="详细地址" maxLength={50} {...field('address')} />
        </SectionCard>
        <ContactFields
          person={record}
          relations={relations}
          relation={held.emergencyContactType}
          onRelation={(emergencyContactType) => hold({ emergencyContactType })}
        />
      </FormContent>
      <SinglePickerModal
        title="选择性别"
        visible={choosingGender}
        data={genders}
        defaultValue={held.gender ?? '0'}
        onClose={() => setChoosingGender(false)}
        onOk={({ value }) => {
          // The picker's value has a wider type than the profile's gender, hence the cast. It
          // reaches the record only with the next save.
          hold({ gender: value as string });
          setChoosingGender(false);
        }}
      />
    </>
  );
}

const styles = createStyles({
  card: { marginBottom: theme.margin, borderRadius: theme.radius, backgroundColor: theme.white },
});
