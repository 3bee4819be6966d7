/*
 * Builds the form that creates or edits a potential customer. Its values live in two places: typed
 * texts in the form object, and picked values such as channel, region and photos in held. On save
 * the texts are validated, draftOf merges both with the original customer, and the sender submits
 * the result. The rows are prepared by name, and the mode picks which of them appear, in which
 * cards and in what order. The channel steers the source, the medium and the community rules, so a
 * change of it has to clear what hung on the old one.
 */
import { Divider } from 'app/components/Divider';
import { ChoiceRow } from 'app/components/form/ChoiceRow';
import { FloatingLabelInput } from 'app/components/form/FloatingLabelInput';
import { PickRow } from 'app/components/form/PickRow';
import { amongNew, sendOnce } from 'app/components/form/sendOnce';
import { showFormError } from 'app/components/form/showFormError';
import { TextArea } from 'app/components/form/TextArea';
import { useSave } from 'app/components/form/useSave';
import { FormPage } from 'app/components/page/FormPage';
import { PhotoGrid } from 'app/components/photos/PhotoGrid';
import { SectionCard } from 'app/components/record/SectionCard';
import { RegionRow } from 'app/features/config/parts/RegionRow';
import { useGenders } from 'app/features/config/useGenders';
import { CategoryRow } from 'app/features/goods/parts/CategoryRow';
import { useOpenedStore } from 'app/features/home/useOpenedStore';
import { router } from 'app/router/router';
import { dispatch } from 'app/state/model';
import { type Rule, useForm } from 'framework/ui-kit/Form';
import { theme } from 'framework/ui-kit/theme';
import { Fragment, type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { channels, decorationStyles, houseTypes } from '../../codes';
import { DayRow } from '../../parts/DayRow';
import { useTakenWarning } from '../../parts/useTakenWarning';
import type { PotentialCustomer } from '../../resourceTypes';
import type { CustomerEditParams } from '../../routes';
import {
  type CustomerChoices,
  type CustomerTexts,
  choicesOf,
  communityRules,
  draftOf,
  isMedia,
  isResourceKind,
  media,
  OTHER_MEDIUM,
  problemsOf,
  rules,
  textsOf,
} from '../customerForm';
import type { CustomerDraft } from '../customerService';
import { customers, mayEdit } from '../customers';
import { type FormRow, formModes } from '../formModes';
import { LevelRow } from '../parts/LevelRow';
import { SourceDrawer } from '../parts/SourceDrawer';
import { SourceRow } from '../parts/SourceRow';

const PHOTOS = 10;

/**
 * Builds the function that submits drafts for one visit of the form. A draft counts as the one
 * already sent when name and mobile both agree, so the same name with another number is a
 * different customer.
 */
const sender = (opened?: PotentialCustomer) =>
  sendOnce({
    opened,
    send: (draft: CustomerDraft) => dispatch(customers.save(draft)),
    ...amongNew(
      (draft: CustomerDraft) => dispatch(customers.findLike({ ...draft, userId: opened?.userId })),
      ({ name, mobile }, sent) => name === sent.name && mobile === sent.mobile,
    ),
    // Adding the id to the draft directs the save at that existing customer.
    change: ({ id }, draft) => dispatch(customers.save({ ...draft, id })),
  });

interface CustomerFormProps {
  kind: keyof typeof formModes;
  params: Partial<CustomerEditParams>;
}

/** Takes down a potential customer, or changes one. */
export default function CustomerForm({ kind, params: { data, refresh } }: CustomerFormProps) {
  const isNew = kind === 'create';
  // When creating, data is ignored even if it was passed, so texts and choices begin empty.
  const customer: Partial<PotentialCustomer> = (!isNew && data) || {};
  const mode = formModes[kind];
  const { store: entered, may, role } = useOpenedStore();
  // False when the user may go on, otherwise the text that tells why not. An opened customer is
  // judged by mayEdit with the role, a new one by the right to create.
  const refusal =
    data && !isNew
      ? !mayEdit(data, { role }) && '您不能修改该意向客户'
      : !may('intended_customer_create') && '您没有新增意向客户的权限';
  // A customer stays with his store, whichever was entered since.
  const [store] = useState(() => {
    // For an opened customer the stored id and name come first, and the entered store fills the
    // gaps. The name uses || so that an empty string falls back too. Being initial state, the
    // result does not follow a later change of store.
    const { storeId, storeName } = customer;
    return { ...entered, id: storeId ?? entered.id, name: storeName || entered.name };
  });
  // Initial values for the inputs, taken once; what is typed afterwards lives in form.
  const [texts] = useState(() => ({ ...textsOf(customer), storeName: store.name }));
  const [held, setHeld] = useState(() => choicesOf(customer));
  // Merges into the latest state, not that of the render, so two changes in quick succession both
  // survive. A key given as undefined overwrites, which is how a choice is cleared.
  const hold = (change: Partial<CustomerChoices>) => setHeld((now) => ({ ...now, ...change }));
  const [isPicking, setIsPicking] = useState(false);
  const form = useForm<CustomerTexts>();
  const genders = useGenders();
  // Kept in state so that pressing save again after a failure uses the same sender; one made at
  // each render would start without knowing of the earlier attempt.
  const [send] = useState(() => sender(isNew ? undefined : data));
  const { save, isSaving } = useSave(() => router.pop());
  // Receives the customer's own number, which is taken by himself. The check runs when the mobile
  // input loses focus and only warns; it is no condition in submit.
  const checkMobile = useTakenWarning({
    own: customer.mobile,
    isTaken: (mobile) => dispatch(customers.isKnown(mobile)),
    warning: '该手机号已经是意向客户，请不要重复录入',
    isSaving,
  });

  const submit = () =>
    form.validateFields((errors, typed) => {
      // Stops before a draft is built, so nothing is sent while a typed text breaks its rules.
      if (errors) return showFormError(errors);
      // The storeId comes after the spread and so wins over the customer's own, which may be
      // undefined. For a new customer it is the store entered when the form opened.
      const draft = draftOf(typed, held, { ...customer, storeId: store.id });
      // The previous page is told only after send has succeeded; if it throws, refresh is skipped
      // and that page keeps its old values. The refresh is optional, as the form can be opened
      // without one.
      const sendAndTell = async () => {
        await send(draft);
        refresh?.(draft);
      };
      save(sendAndTell, mode.done);
    });

  // Makes a text row whose form field, initial value and default rules share one name, so a new
  // field needs an entry in texts and rules. The needs option replaces the default rules, as the
  // community row does because its rules depend on the channel.
  const text = (
    name: keyof CustomerTexts,
    label: string,
    maxLength: number,
    { type, needs = rules[name] }: { type?: 'money'; needs?: Rule[] } = {},
  ) => (
    <FloatingLabelInput
      holderText={label}
      maxLength={maxLength}
      type={type}
      fieldProps={{ name, initialValue: texts[name], rules: needs }}
    />
  );
  // Handover and check-in may be in the future, a birth date may not. The computed key lets one
  // handler serve all three dates.
  const day = (name: 'bornDate' | 'handoverDate' | 'checkInDate', label: string) => (
    <DayRow
      label={label}
      date={held[name]}
      mayLieAhead={name !== 'bornDate'}
      onChange={(chosen) => hold({ [name]: chosen })}
    />
  );

  const { channel } = held;
  // Worked out from held at each render, so the mark on a picked row goes as soon as its value is
  // filled in.
  const problems = problemsOf(held);
  // All rows are built here, whatever the mode shows. A row that does not apply is false and is
  // skipped when the cards are drawn: with a resource channel there is a source row, with a media
  // channel a medium row. The Record type demands an entry for each FormRow.
  const rows: Record<FormRow, ReactNode> = {
    store: (
      <FloatingLabelInput
        holderText="归属门店"
        editable={false}
        fieldProps={{ name: 'storeName', initialValue: store.name, rules: rules.storeName }}
      />
    ),
    name: text('name', '客户姓名', 50),
    mobile: (
      <FloatingLabelInput
        holderText="手机号/微信号"
        type="contact"
        maxLength={50}
        fieldProps={{ name: 'mobile', initialValue: texts.mobile, rules: rules.mobile }}
        onInputBlur={checkMobile}
      />
    ),
    sex: (
      <ChoiceRow
        label="性别"
        options={genders}
        value={held.sex}
        missing={problems.sex}
        onChange={(sex) => hold({ sex })}
      />
    ),
    bornDate: day('bornDate', '出生日期'),
    level: <LevelRow value={held.level} missing={problems.level} onChange={(level) => hold({ level })} />,
    needs: (
      <CategoryRow
        label="产品需求"
        hint="请选择产品需求"
        title="请选择有需求的品类"
        value={held.needs}
        onChange={(needs) => hold({ needs })}
      />
    ),
    budget: text('budget', '预算(单位：元)', 10, { type: 'money' }),
    channel: (
      <PickRow
        label="获客渠道"
        missing={problems.channel}
        title="请选择获客渠道"
        hint="请选择获客渠道"
        options={channels}
        value={channel}
        onChange={({ value }) => {
          // Source and medium belong to the former channel. If they stayed, a designer picked
          // earlier could be saved with a customer who came through a medium.
          hold({ channel: value, source: undefined, medium: undefined });
          // This text is a form field and not part of held, so hold cannot clear it. It is emptied
          // here for the same reason.
          form.setFieldsValue({ otherMedium: '' });
        }}
      />
    ),
    source: isResourceKind(channel) && (
      <SourceRow
        kind={channel}
        source={held.source}
        missing={problems.source}
        onPress={() => setIsPicking(true)}
      />
    ),
    medium: isMedia(channel) && (
      <ChoiceRow
        label="第三方媒体"
        options={media}
        value={held.medium}
        missing={problems.medium}
        onChange={(medium) => hold({ medium })}
      />
    ),
    otherMedium: held.medium === OTHER_MEDIUM && text('otherMedium', '其他第三方媒体', 50),
    remark: (
      <TextArea
        fieldProps={{ name: 'remark', initialValue: texts.remark }}
        placeholder="描述客户的一些基础情况(最多100个字)"
        maxLength={100}
      />
    ),
    community: text('communityName', mode.communityLabel, 200, { needs: communityRules(channel, isNew) }),
    region: (
      <RegionRow label="所在地区" value={held.region} near={store} onChange={(region) => hold({ region })} />
    ),
    address: text('address', '详细地址', 100),
    handoverDate: day('handoverDate', '交房日期'),
    checkInDate: day('checkInDate', '入住日期'),
    houseType: (
      <PickRow
        label="房屋类型"
        title="请选择房屋类型"
        hint="请选择房屋类型"
        options={houseTypes}
        value={held.houseType}
        onChange={({ value }) => hold({ houseType: value })}
      />
    ),
    kitchenArea: text('kitchenArea', '厨房面积(单位：平方米)', 10, { type: 'money' }),
    decorationStyle: (
      <PickRow
        label="装修风格"
        title="请选择装修风格"
        hint="请选择装修风格"
        options={decorationStyles}
        value={held.decorationStyle}
        onChange={({ value }) => hold({ decorationStyle: value })}
      />
    ),
    decorationProgress: text('decorationProgress', '装修进度', 100),
    photos: (
      <View style={{ paddingHorizontal: theme.padding }}>
        <PhotoGrid
          images={held.photos}
          max={PHOTOS}
          onChangeFile={(photos) => hold({ photos })}
          ossPath="channel-resources_"
          info={isNew ? '与客户的聊天截图或客户进店时的照片等可以证明客户有效的图片' : undefined}
          tips
        />
      </View>
    ),
  };

  // The drawer lies outside FormPage and is keyed by channel, so another channel mounts a fresh
  // one; without the key its list would still show resources of the former kind. It takes the
  // form's store, not the one entered since.
  return (
    <View style={{ flex: 1 }}>
      <FormPage
        title={mode.title}
        refusal={refusal}
        form={form}
        onSave={submit}
        isSaving={isSaving}
        held={held}
      >
        {mode.cards.map((card) => (
          <SectionCard key={card.label} label={card.label}>
            {card.rows.map(
              (name, place) =>
                rows[name] && (
                  <Fragment key={name}>
                    {place > 0 && <Divider />}
                    {rows[name]}
                  </Fragment>
                ),
            )}
          </SectionCard>
        ))}
      </FormPage>
      {isResourceKind(channel) && (
        <SourceDrawer
          key={channel}
          storeId={store.id}
          kind={channel}
          chosen={held.source}
          visible={isPicking}
          onClose={() => setIsPicking(false)}
          onPick={(source) => {
            // The pick goes into held, from where SourceRow shows it, problemsOf sees it and the
            // drawer gets it back as chosen.
            hold({ source });
            setIsPicking(false);
          }}
        />
      )}
    </View>
  );
}
