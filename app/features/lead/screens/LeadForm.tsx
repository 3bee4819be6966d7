/*
 * Creates a lead or changes an opened one. Texts typed by the user live in the form object, while
 * sex, place, categories, goods, combos and level are kept in component state; submit joins both
 * into one draft. The draft goes out through a sender built once per screen, so repeated attempts
 * share its operate codes and its record of what was sent. After a successful save the opener's
 * refresh gets the draft and the screen closes. The purpose level is worked out from the number of
 * chosen goods and the deposit until the user sets it.
 */
import { Divider } from 'app/components/Divider';
import { ChoiceRow } from 'app/components/form/ChoiceRow';
import { FloatingLabelInput } from 'app/components/form/FloatingLabelInput';
import { RemarkCard } from 'app/components/form/RemarkCard';
import { RowText } from 'app/components/form/RowText';
import { amongNew, sendOnce } from 'app/components/form/sendOnce';
import { showFormError } from 'app/components/form/showFormError';
import { useSave } from 'app/components/form/useSave';
import { FormPage } from 'app/components/page/FormPage';
import { addressLine } from 'app/components/record/address';
import { SectionCard } from 'app/components/record/SectionCard';
import type { ChosenCampaignCombo, RetailOrderLine } from 'app/features/goods/goodsTypes';
import { orderTotals } from 'app/features/goods/orderLines';
import { useOpenedStore } from 'app/features/home/useOpenedStore';
import { ChosenGoods } from 'app/features/order/form/ChosenParts';
import { currentProfileId } from 'app/features/user/user';
import { router } from 'app/router/router';
import { dispatch } from 'app/state/model';
import { isSameId } from 'framework/core/ids';
import { operateCodes } from 'framework/core/operateCode';
import { useForm } from 'framework/ui-kit/Form';
import { useEffect, useRef, useState } from 'react';
import { type LeadTexts, levelOf, placeIn, placeOf, rules, textsOf } from '../leadForm';
import { leads } from '../leads';
import type { InterestCategory, Lead, LeadDraft, LeadPayload } from '../leadTypes';
import { PurposeRow } from '../parts/PurposeRow';
import type { LeadFormParams } from '../routes';

/** What the form holds goes out under one id however often it is sent. */
function leadSender(opened?: Lead) {
  // The codes belong to this one sender. A sender built anew for each attempt would start with
  // fresh codes, and a repeat would no longer be known as the same save.
  const codeOf = operateCodes();
  const send = (lead: LeadPayload) => dispatch(leads.save({ ...lead, operateCode: codeOf(lead) }));
  // For a new lead, one found by mobile counts as the one already sent only if name and mobile are
  // equal and the current user created it; a colleague's lead for the same customer doesn't match.
  return sendOnce({
    opened,
    send,
    ...amongNew(
      (lead: LeadPayload) => dispatch(leads.findByMobile(lead)),
      ({ name, mobile, createById }, sent) =>
        name === sent.name && mobile === sent.mobile && isSameId(createById, currentProfileId()),
    ),
    // Puts the id of the lead already there into the payload, so the save is addressed to that
    // lead and not to a new one.
    change: ({ id }, lead) => send({ ...lead, id }),
  });
}

const sexes = [
  { value: '1', label: '男' },
  { value: '0', label: '女' },
];

/** Takes down a lead, or changes one. */
export default function LeadForm({ params: { opportunity, start, refresh } }: { params: LeadFormParams }) {
  // A new lead starts as an empty object, so the states below fall back to start or to their
  // defaults.
  const lead: Partial<LeadDraft> = opportunity ?? {};
  const texts = textsOf(lead);
  // Kept as text because the options' values are text. A stored 0 becomes '0' and stays, since ??
  // replaces only null and undefined; a lead without a sex starts with '1'.
  const [sex, setSex] = useState(String(lead.sex ?? '1'));
  const [place, setPlace] = useState(() => placeIn(lead));
  const [categories, setCategories] = useState<readonly InterestCategory[]>(lead.opportunityCategories ?? []);
  // An opened lead's own goods come first, then those handed over in start, then none. The combos
  // follow the same order.
  const [items, setItems] = useState<readonly RetailOrderLine[]>(lead.items ?? start?.items ?? []);
  const [combos, setCombos] = useState<readonly ChosenCampaignCombo[]>(lead.acts ?? start?.combos ?? []);
  const wishes = items.length + combos.length;
  // The stored level wins if there is one. Here || is used, so an empty level is also replaced by
  // the computed one.
  const [level, setLevel] = useState(lead.purposeLevel || levelOf(wishes, lead.deposit));
  const form = useForm<LeadTexts>();
  const entered = useOpenedStore();
  // Held in state for its lazy initializer: the sender is built on the first render and kept for
  // every later attempt to save.
  const [send] = useState(() => leadSender(opportunity));
  const { save, isSaving } = useSave(() => router.pop());

  // The level follows what the customer wants; one that was set by hand holds until that changes.
  const counted = useRef(`${items.length} ${combos.length}`);
  // The ref starts with the counts of the first render, so the run after mounting finds no
  // difference and leaves a stored level alone. Going from 2 goods and 1 combo to 3 and 1 turns "2
  // 1" into "3 1", and the level is computed again. The two counts are kept apart in the text so
  // that swapping a good for a combo is noticed too.
  useEffect(() => {
    const count = `${items.length} ${combos.length}`;
    // The deposit is read from the form because its text isn't in component state.
    if (count !== counted.current) setLevel(levelOf(wishes, form.getFieldValue('deposit')));
    counted.current = count;
  }, [items.length, combos.length]);

  const submit = () =>
    form.validateFields((errors, typed) => {
      // With errors nothing is sent; typed is used only after this check.
      if (errors) return showFormError(errors);
      // The place is spread after the typed texts, so its fields win over any of the same name.
      // The arrays are copied because the state holds them as readonly.
      const draft = {
        ...typed,
        ...place,
        sex,
        items: [...items],
        acts: [...combos],
        opportunityCategories: [...categories],
        purposeLevel: level,
      };
      // An opened lead stays in its own store; only a lead without one takes the store that is
      // open now.
      const storeId = opportunity?.storeId ?? entered.storeId;
      const sendAndTell = async () => {
        await send({ ...draft, id: opportunity?.id, storeId, category: '' });
        // Runs only if the send has succeeded, since a rejected send skips it. A new lead may have
        // no refresh.
        refresh?.(draft);
      };
      save(sendAndTell, '保存成功');
    });

  const openMap = () => {
    // Most customers live near the store.
    const { latitude, longitude } = place.latitude ? place : entered.store;
    // The map starts at the chosen place if that has a latitude, otherwise at the store. The
    // address is not a form field: the picked point comes back through getMapData into the place
    // state, from which the address row is drawn.
    router.push('AddressMap', {
      latitude,
      longitude,
      fromOthers: true,
      getMapData: (found) => setPlace(placeOf(found)),
    });
  };

  // A change of the deposit passes its new text straight to levelOf, and so replaces a level set
  // by hand. The held list names the values that live in state, outside the form's fields.
  return (
    <FormPage
      title={opportunity ? '商机详情' : '新增商机'}
      refusal={!entered.may('opportunity_edit') && '您没有编辑商机的权限'}
      form={form}
      onSave={submit}
      isSaving={isSaving}
      held={[sex, place, categories, items, combos, level]}
    >
      <SectionCard label="客户信息">
        <FloatingLabelInput
          holderText="客户姓名"
          maxLength={20}
          fieldProps={{ name: 'name', initialValue: texts.name, rules: rules.name }}
        />
        <Divider />
        <ChoiceRow label="性别" options={sexes} value={sex} onChange={setSex} />
        <Divider />
        <FloatingLabelInput
          holderText="手机号"
          type="number"
          maxLength={11}
          fieldProps={{ name: 'mobile', initialValue: texts.mobile, rules: rules.mobile }}
        />
        <Divider />
        <FloatingLabelInput
          holderText="家庭住址"
          textValue={addressLine(place)}
          triggerFunction={openMap}
          needArrow
        />
        <Divider />
        <FloatingLabelInput
          holderText="楼栋/门牌号"
          maxLength={50}
          fieldProps={{ name: 'doorplate', initialValue: texts.doorplate, rules: rules.doorplate }}
        />
      </SectionCard>
      <SectionCard label="客户意向">
        <FloatingLabelInput
          holderText="定金金额"
          type="money"
          maxLength={9}
          onChangeText={(deposit) => setLevel(levelOf(wishes, deposit))}
          fieldProps={{ name: 'deposit', initialValue: texts.deposit, rules: rules.deposit }}
        />
        <Divider />
        <Interests chosen={categories} onChange={setCategories} />
        <Divider />
        <PurposeRow level={level} onChange={setLevel} />
      </SectionCard>
      <ChosenGoods
        store={entered.detail}
        items={items}
        onItems={setItems}
        combos={combos}
        onCombos={setCombos}
        total={orderTotals(items, combos, []).goods}
        fromOpportunity
      />
      <SectionCard label="介绍人">
        <FloatingLabelInput
          holderText="介绍人姓名"
          maxLength={20}
          fieldProps={{ name: 'introducer', initialValue: texts.introducer, rules: rules.introducer }}
        />
        <Divider />
        <FloatingLabelInput
          holderText="介绍人手机"
          type="number"
          maxLength={11}
          fieldProps={{
            name: 'introducerMobile',
            initialValue: texts.introducerMobile,
            rules: rules.introducerMobile,
          }}
        />
      </SectionCard>
      <RemarkCard remark={texts.remark} />
    </FormPage>
  );
}

interface InterestsProps {
  chosen: readonly InterestCategory[];
  onChange: (chosen: InterestCategory[]) => void;
}

const Interests = ({ chosen, onChange }: InterestsProps) => {
  // The category screen gets the current choice and hands the new one to onChange, which sets the
  // form's state directly.
  const open = () => router.push('ItemCategories', { chosen, onSave: onChange });
  // Chosen categories are listed one name to a line; without any, the row shows just its label and
  // still opens the choice.
  return chosen.length ? (
    <FloatingLabelInput
      holderText="意向品类"
      customContent={<RowText>{chosen.map(({ name }) => name).join('\n')}</RowText>}
      customTrigger={open}
      needArrow
    />
  ) : (
    <FloatingLabelInput holderText="意向品类" triggerFunction={open} needArrow />
  );
};
