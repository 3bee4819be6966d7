import { isChanged } from 'app/components/record/isChanged';
import type { Region } from 'app/features/config/configCenterService';
import {
  customerFieldsAs,
  mobile,
  type PersonField,
  personName,
  phone,
  required,
  upTo,
} from 'app/features/config/personRules';
import { unpacked } from 'framework/core/unpacked';
import type { OrderDraft, PurchaserInfo, RetailOrderReceiver } from '../orderTypes';
import { customerOf } from '../receiver';

type CustomerField = 'purchaserName' | 'purchaserContract' | 'backupContract' | 'address' | 'doorplate';
type ReceiverField =
  'receiverName' | 'receiverContract' | 'receiverBackupContract' | 'receiverAddress' | 'receiverDoorplate';

/** The receiver's fields are on the form only when somebody else than the customer receives the goods. */
export type CustomerValues = Record<CustomerField, string> & Partial<Record<ReceiverField, string>>;

/** From top to bottom. */
export const customerFields: PersonField<CustomerField>[] = [
  ...customerFieldsAs<CustomerField>({
    name: 'purchaserName',
    mobile: 'purchaserContract',
    phone: 'backupContract',
    address: 'address',
  }),
  {
    name: 'doorplate',
    label: '楼栋/门牌号',
    maxLength: 50,
    rules: [required('客户楼栋/门牌号: 请输入具体的楼栋/门牌号'), upTo(50, '门牌号最大长度支持50个字符')],
  },
];

export const receiverFields: PersonField<ReceiverField>[] = [
  {
    name: 'receiverName',
    label: '收货人姓名',
    maxLength: 20,
    rules: [
      required('收货人的姓名: 请输入姓名'),
      upTo(20, '请输入20字以内的姓名'),
      personName('收货人姓名: 姓名不能包含数字及特殊字符'),
    ],
  },
  {
    name: 'receiverContract',
    label: '收货人手机',
    maxLength: mobile.maxLength,
    type: mobile.type,
    rules: [required('收货人手机: 请输入正确的手机号码'), mobile.rule('收货人手机')],
  },
  {
    name: 'receiverBackupContract',
    label: '收货人备用电话',
    maxLength: phone.maxLength,
    type: phone.type,
    rules: [phone.rule('收货人备用电话: ')],
  },
  {
    name: 'receiverAddress',
    region: '收货地区',
    label: '详细地址',
    maxLength: 100,
    rules: [
      required('详细地址: 收货人的详细地址不能为空'),
      upTo(100, '收货人的详细地址最大长度支持100个字符'),
    ],
  },
  {
    name: 'receiverDoorplate',
    label: '楼栋/门牌号',
    maxLength: 50,
    rules: [required('收货楼栋/门牌号: 请输入楼栋/门牌号'), upTo(50, '门牌号最大长度支持50个字符')],
  },
];

export const receiverRegion = (receiver: RetailOrderReceiver): Region => ({
  province: receiver.receiverProvince,
  city: receiver.receiverCity,
  region: receiver.receiverRegion,
  provinceId: receiver.receiverProvinceId,
  cityId: receiver.receiverCityId,
  regionId: receiver.receiverRegionId,
});

const pick = <Name extends keyof CustomerValues>(values: CustomerValues, fields: PersonField<Name>[]) =>
  Object.fromEntries(fields.map(({ name }) => [name, values[name]])) as Pick<CustomerValues, Name>;

/** What the form changes of an order. */
export function purchaserOf(values: CustomerValues, at: Region, receiverAt?: Region): OrderDraft {
  const customer = { ...pick(values, customerFields), ...at } as PurchaserInfo;
  const { provinceId, cityId, regionId } = receiverAt ?? at;
  return {
    ...customer,
    receiverInfoType: receiverAt ? 1 : 0,
    submittedReceiverInfoDto: {
      ...(receiverAt ? { ...customerOf(receiverAt), ...pick(values, receiverFields) } : customerOf(customer)),
      receiverProvinceId: provinceId,
      receiverCityId: cityId,
      receiverRegionId: regionId,
    },
  };
}

/** What the form doesn't show of a place. A region chosen anew has its code, and no position yet. */
export function positionOf(order: OrderDraft, at: Region): Partial<PurchaserInfo> {
  const { adCode, longitude, latitude } = order;
  const isSame = (['province', 'city', 'region'] as const).every((field) => !isChanged(order, at, field));
  return isSame
    ? { adCode, longitude, latitude }
    : { adCode: districtOf(at), longitude: undefined, latitude: undefined };
}

/** A town's code begins with that of its city, which has no districts. */
const districtOf = ({ regionId, cityId }: Region) => String(regionId || cityId || '').slice(0, 6);

/** A potential customer as the picker hands it over. */
export interface IntendedCustomer {
  id: number | string;
  name?: string;
  mobile?: string;
  /** A JSON text of region and address. */
  address?: string | null;
}

/** Whether the form was about another person: by the number that was typed, or by the name without one. */
export const isSomebodyElse = (
  { purchaserName, purchaserContract }: Partial<CustomerValues>,
  { name, mobile }: IntendedCustomer,
) => (purchaserContract ? purchaserContract !== mobile : !!purchaserName && purchaserName !== name);

export function placeOf(customer: IntendedCustomer): Region & { address?: string } {
  const { province, city, region, address } = unpacked<ReturnType<typeof placeOf>>(customer.address, {});
  return { province, city, region, address };
}
