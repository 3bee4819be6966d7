/*
 * Edits the purchaser of an order and, if wanted, a separate receiver, then hands the result to
 * the caller through onSave. SideOfForm supplies the props of the inner form. Typed text lives in
 * the form object, while the two regions, the chosen potential customer and whether a receiver is
 * shown live in React state, so steps that replace a person must update both. Saving validates,
 * merges the two sources, calls onSave and then leaves the screen.
 */
import { DashSection } from 'app/components/DashSection';
import { FormBody } from 'app/components/form/FormBody';
import { showFormError } from 'app/components/form/showFormError';
import { FootButton } from 'app/components/page/FootButton';
import { HeaderText } from 'app/components/page/HeaderText';
import { PageNavBar } from 'app/components/page/PageNavBar';
import { SectionCard } from 'app/components/record/SectionCard';
import type { Region } from 'app/features/config/configCenterService';
import { PersonFields } from 'app/features/config/parts/PersonFields';
import { currentStoreId } from 'app/features/home/currentStore';
import { router } from 'app/router/router';
import { isSameId } from 'framework/core/ids';
import { useForm } from 'framework/ui-kit/Form';
import { useState } from 'react';
import {
  type CustomerValues,
  customerFields,
  type IntendedCustomer,
  isSomebodyElse,
  placeOf,
  positionOf,
  purchaserOf,
  receiverFields,
  receiverRegion,
} from '../form/customerForm';
import { SideOfForm } from '../form/SideOfForm';
import type { CustomerParams } from '../routes';

const TITLE = '添加客户信息';

/** The customer of the order that is being prepared, and who receives the goods. */
export default function Customer({ params }: { params: CustomerParams }) {
  return (
    <SideOfForm title={TITLE} params={params}>
      {(form) => <CustomerForm {...form} />}
    </SideOfForm>
  );
}

function CustomerForm({ order = {}, store, onSave }: CustomerParams) {
  const form = useForm<CustomerValues>();
  // Stays an empty string until a potential customer is known, which makes take compare by typed
  // values instead of by id.
  const [intentCustomerId, setIntentCustomerId] = useState(order.intentCustomerId ?? '');
  // Copies the six region keys out of the order once, on mount; later changes come from the region
  // picker or from take.
  const [region, setRegion] = useState<Region>(() => {
    const { province, city, region, provinceId, cityId, regionId } = order;
    return { province, city, region, provinceId, cityId, regionId };
  });
  const [hasReceiver, setHasReceiver] = useState(order.receiverInfoType === 1);
  // Supplies the values the receiver fields start from. It is refreshed when the section is folded
  // away, not on every keystroke.
  const [receiver, setReceiver] = useState(order.submittedReceiverInfoDto ?? {});
  const [receiverAt, setReceiverAt] = useState(() => receiverRegion(receiver));

  // Runs when a potential customer is picked from the list. With a known id the ids decide whether
  // it is somebody else; without one the values typed so far are compared. Picking the same
  // customer again therefore keeps the backup number, doorplate and receiver.
  const take = (customer: IntendedCustomer) => {
    const { address, ...place } = placeOf(customer);
    const isOther = intentCustomerId
      ? !isSameId(intentCustomerId, customer.id)
      : isSomebodyElse(form.getFieldsValue(), customer);
    // What was typed for somebody else is nothing of this one's.
    if (isOther) {
      // Must run before the new values are set below: the address is blanked here and filled again
      // only if the picked customer has one. For the same customer without an address, the typed
      // address stays.
      form.setFieldsValue({ backupContract: '', address: '', doorplate: '' });
      setHasReceiver(false);
      setReceiver({});
      setReceiverAt({});
    }
    setIntentCustomerId(customer.id);
    setRegion(place);
    form.setFieldsValue({
      purchaserName: customer.name,
      purchaserContract: customer.mobile,
      ...(address && { address }),
    });
  };

  const resetReceiver = () => {
    // Builds one object with an empty string for each receiver field, so a field added to
    // receiverFields is cleared too. The region is not a form field and needs its own reset; the
    // section stays open.
    form.setFieldsValue(Object.fromEntries(receiverFields.map(({ name }) => [name, ''])));
    setReceiverAt({});
  };
  const hideReceiver = () => {
    // Shown again, the fields hold what was typed.
    setReceiver(form.getFieldsValue());
    setHasReceiver(false);
  };

  const save = () =>
    form.validateFields((errors, values) => {
      // Any validation error ends the save here, so neither onSave nor the navigation runs.
      if (errors) return showFormError(errors);
      // A folded receiver is passed as undefined, so its region does not reach the order even
      // though receiverAt still holds it.
      const customer = purchaserOf(values, region, hasReceiver ? receiverAt : undefined);
      // Later spreads win: keys from positionOf replace equal ones of the customer, and
      // intentCustomerId comes last.
      onSave?.({ ...customer, ...positionOf(order, region), intentCustomerId });
      router.pop();
    });

  // The potential customers are those that the user looks after in the store that was entered.
  const isOfEntered = !!store && isSameId(store.storeBasicDto.id, currentStoreId());
  // Without a province id a region counts as missing and its message is passed on; with one,
  // regionMissing is false. The receiver's fields get the customer's region as their near place,
  // the customer's get the store's.
  return (
    <>
      <PageNavBar
        rightContent={
          isOfEntered && (
            <HeaderText
              onPress={() => router.push('PotentialCustomerList', { fromOrder: true, onSelected: take })}
            >
              意向客户
            </HeaderText>
          )
        }
      >
        {TITLE}
      </PageNavBar>
      <FormBody form={form} held={[region, hasReceiver, receiverAt]}>
        <SectionCard label="客户信息">
          <PersonFields
            fields={customerFields}
            person={order}
            region={region}
            near={store?.storeBasicDto ?? {}}
            regionMissing={!region.provinceId && '所在地区: 请重新选择所在地区'}
            onRegionChange={setRegion}
          />
        </SectionCard>
        {hasReceiver ? (
          <SectionCard
            label="收货人信息"
            operations={[
              { text: '重置', onPress: resetReceiver },
              { text: '收起', onPress: hideReceiver },
            ]}
          >
            <PersonFields
              fields={receiverFields}
              person={receiver}
              region={receiverAt}
              near={region}
              regionMissing={!receiverAt.provinceId && '收货地区: 请重新选择收货地区'}
              onRegionChange={setReceiverAt}
            />
          </SectionCard>
        ) : (
          <DashSection title="收货人信息" onPress={() => setHasReceiver(true)} />
        )}
      </FormBody>
      <FootButton onPress={save}>保存</FootButton>
    </>
  );
}
