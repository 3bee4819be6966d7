import type { Region } from 'app/features/config/configCenterService';
import { userNameRegOfKL } from 'framework/core/constants';
import type { Rule } from 'framework/ui-kit/Form';
import type { OrderDraft, PurchaserInfo, RetailOrderReceiver } from '../orderTypes';
import { customerOf } from '../receiver';

type CustomerField = 'purchaserName' | 'purchaserContract' | 'backupContract' | 'address' | 'doorplate';
type ReceiverField =
  'receiverName' | 'receiverContract' | 'receiverBackupContract' | 'receiverAddress' | 'receiverDoorplate';

/** The receiver's fields are on the form only when somebody else than the customer receives the goods. */
export type CustomerValues = Record<CustomerField, string> & Partial<Record<ReceiverField, string>>;

export interface PersonField<Name extends string = string> {
  name: Name;
  label: string;
  maxLength: number;
  rules: Rule[];
  keyboardType?: 'numeric' | 'numbers-and-punctuation';
  /** The label of the region, which stands before an address. */
  region?: string;
}

const MOBILE = /^1\d{10}$/;
const MOBILE_OR_LANDLINE = /^(0\d{2,3}-\d{7,8}|1\d{10})$/;
const PHONE_HELP = '请输入 11位的手机号码 或 带区号的固话号码(如: 010-22223333)';

const required = (message: string): Rule => ({ required: true, message });
const upTo = (max: number, message: string): Rule => ({ max, message });
const digits = { keyboardType: 'numeric' } as const;
/** A landline's number holds a dash. */
const phone = { maxLength: 15, keyboardType: 'numbers-and-punctuation' } as const;

/** From top to bottom. */
export const customerFields: PersonField<CustomerField>[] = [
  {
    name: 'purchaserName',
    label: '客户姓名',
    maxLength: 20,
    rules: [
      required('客户姓名: 请输入姓名'),
      upTo(20, '客户姓名请输入20字以内'),
      { pattern: userNameRegOfKL, message: '客户姓名: 不能包含数字及特殊字符' },
    ],
  },
  {
    name: 'purchaserContract',
    label: '客户手机',
    maxLength: 11,
    ...digits,
    rules: [
      required('客户手机: 请输入手机号'),
      { pattern: MOBILE, message: '客户手机: 请输入正确的手机号码' },
    ],
  },
  {
    name: 'backupContract',
    label: '备用电话',
    ...phone,
    rules: [{ pattern: MOBILE_OR_LANDLINE, message: `备用电话：${PHONE_HELP}` }],
  },
  {
    name: 'address',
    region: '* 所在地区',
    label: '详细地址',
    maxLength: 100,
    rules: [required('详细地址: 客户的详细地址不能为空'), upTo(100, '客户的详细地址最大长度支持100个字符')],
  },
  {
    name: 'doorplate',
    label: '* 楼栋/门牌号',
    maxLength: 50,
    rules: [upTo(50, '门牌号最大长度支持50个字符')],
  },
];

export const receiverFields: PersonField<ReceiverField>[] = [
  {
    name: 'receiverName',
    label: '* 收货人姓名',
    maxLength: 20,
    rules: [
      upTo(20, '请输入20字以内的姓名'),
      { pattern: userNameRegOfKL, message: '收货人姓名: 姓名不能包含数字及特殊字符' },
    ],
  },
  {
    name: 'receiverContract',
    label: '* 收货人手机',
    maxLength: 11,
    ...digits,
    rules: [{ pattern: MOBILE, message: '收货人手机: 请输入正确的手机号码' }],
  },
  {
    name: 'receiverBackupContract',
    label: '收货人备用电话',
    ...phone,
    rules: [{ pattern: MOBILE_OR_LANDLINE, message: `收货人备用电话: ${PHONE_HELP}` }],
  },
  {
    name: 'receiverAddress',
    region: '* 收货地区',
    label: '详细地址',
    maxLength: 100,
    rules: [upTo(100, '收货人的详细地址最大长度支持100个字符')],
  },
  {
    name: 'receiverDoorplate',
    label: '* 楼栋/门牌号',
    maxLength: 50,
    rules: [upTo(50, '门牌号最大长度支持50个字符')],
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

/** What is still missing once every field passes its own rules. `receiverAt` is given with a receiver. */
export function missingOf(values: CustomerValues, at: Region, receiverAt?: Region): string | undefined {
  const needed: [given: unknown, message: string][] = [
    [at.provinceId, '所在地区: 请重新选择所在地区'],
    [values.doorplate, '客户楼栋/门牌号: 请输入具体的楼栋/门牌号'],
  ];
  if (receiverAt)
    needed.push(
      [values.receiverName, '收货人的姓名: 请输入姓名'],
      [values.receiverContract, '收货人手机: 请输入正确的手机号码'],
      [receiverAt.provinceId, '收货地区: 请重新选择收货地区'],
      [values.receiverAddress, '详细地址: 收货人的详细地址不能为空'],
      [values.receiverDoorplate, '收货楼栋/门牌号: 请输入楼栋/门牌号'],
    );
  return needed.find(([given]) => !given)?.[1];
}

const pick = <Name extends keyof CustomerValues>(values: CustomerValues, fields: PersonField<Name>[]) =>
  Object.fromEntries(fields.map(({ name }) => [name, values[name]])) as Pick<CustomerValues, Name>;

/** What the form changes of an order. */
export function purchaserOf(values: CustomerValues, at: Region, receiverAt?: Region): OrderDraft {
  const customer = { ...pick(values, customerFields), ...at } as PurchaserInfo;
  return {
    ...customer,
    receiverInfoType: receiverAt ? 1 : 0,
    submittedReceiverInfoDto: receiverAt
      ? { ...customerOf(receiverAt), ...pick(values, receiverFields) }
      : customerOf(customer),
  };
}

/** A potential customer as the picker hands it over. */
export interface IntendedCustomer {
  id: number | string;
  name?: string;
  mobile?: string;
  /** A JSON text of region and address. */
  address?: string | null;
}

export function placeOf({ address }: IntendedCustomer): Region & { address?: string } {
  try {
    const { province, city, region, address: street } = JSON.parse(address || '{}') ?? {};
    return { province, city, region, address: street };
  } catch {
    return {};
  }
}
