/*
 * Edits the receiver of an order and hands the result to the caller through `onSave`; nothing is
 * sent from here. The person's fields live in the form, the region in a state of its own. Saving
 * joins the two into one CustomerDeliveryInfo and then leaves the screen.
 */
import { showFormError } from 'app/components/form/showFormError';
import { FormPage } from 'app/components/page/FormPage';
import { SectionCard } from 'app/components/record/SectionCard';
import type { Region } from 'app/features/config/configCenterService';
import { PersonFields } from 'app/features/config/parts/PersonFields';
import { router } from 'app/router/router';
import { useForm } from 'framework/ui-kit/Form';
import { useState } from 'react';
import { deliveryFields } from '../orders/editor/customerDelivery';
import type { CustomerDeliveryInfo } from '../orders/purchaseOrderTypes';
import type { PurchaseRoutes } from '../routes';

/**
 * Turns an id of the region state into what the order keeps: '12' and 12 both become 12, while
 * undefined and 0 become null.
 */
const code = (id: Region['provinceId']) => (id ? Number(id) : null);

/** The end customer of an order that goes by express. */
export default function CustomerDelivery({ params }: { params: PurchaseRoutes['QXCustomer'] }) {
  const { customer = {}, onSave } = params;
  const form = useForm<CustomerDeliveryInfo>();
  // Null ids of the customer become undefined here; `code` turns them back into null on saving.
  const [region, setRegion] = useState<Region>({
    province: customer.receiverProvince,
    city: customer.receiverCity,
    region: customer.receiverRegion,
    provinceId: customer.receiverProvinceId ?? undefined,
    cityId: customer.receiverCityId ?? undefined,
    regionId: customer.receiverRegionId ?? undefined,
  });

  const save = () =>
    form.validateFields((errors, values) => {
      // With errors nothing is handed over and the screen stays open.
      if (errors) return showFormError(errors);
      // The region comes after the spread, so its names and ids win over those of the same name
      // among the form's values.
      onSave?.({
        ...values,
        receiverProvince: region.province,
        receiverCity: region.city,
        receiverRegion: region.region ?? '',
        receiverProvinceId: code(region.provinceId),
        receiverCityId: code(region.cityId),
        receiverRegionId: code(region.regionId),
      });
      router.pop();
    });

  return (
    <FormPage
      title="添加客户信息"
      refusal={!onSave && '没有正在填写的订单'}
      form={form}
      held={region}
      onSave={save}
    >
      <SectionCard label="客户信息">
        <PersonFields
          fields={deliveryFields}
          person={customer}
          region={region}
          near={region}
          regionMissing={!region.provinceId && '所在地区: 请重新选择所在地区'}
          onRegionChange={setRegion}
        />
      </SectionCard>
    </FormPage>
  );
}
