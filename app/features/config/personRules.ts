import { userNameRegOfKL } from 'framework/core/constants';
import type { Rule } from 'framework/ui-kit/Form';

/** A row of a form about somebody. */
export interface PersonField<Name extends string = string> {
  name: Name;
  label: string;
  maxLength: number;
  rules: Rule[];
  type?: 'number' | 'phone';
  /** The label of the region, which stands before an address. */
  region?: string;
}

const MOBILE = /^1\d{10}$/;
const MOBILE_OR_LANDLINE = /^(0\d{2,3}-\d{7,8}|1\d{10})$/;
const PHONE_HELP = '请输入 11位的手机号码 或 带区号的固话号码(如: 010-22223333)';

export const required = (message: string): Rule => ({ required: true, message });
export const upTo = (max: number, message: string): Rule => ({ max, message });

export const personName = (message: string): Rule => ({ pattern: userNameRegOfKL, message });

export const mobile = {
  pattern: MOBILE,
  maxLength: 11,
  type: 'number',
  rule: (subject: string): Rule => ({ pattern: MOBILE, message: `${subject}: 请输入正确的手机号码` }),
  /** Where the form says by itself whose number it is. */
  plainRule: { pattern: MOBILE, message: '请输入以1开头11位手机号码' } as Rule,
} as const;

/** A second number, which may be a landline's: that holds a dash. */
export const phone = {
  maxLength: 15,
  type: 'phone',
  rule: (subject: string): Rule => ({ pattern: MOBILE_OR_LANDLINE, message: `${subject}${PHONE_HELP}` }),
} as const;

/** A customer's rows, which every form about one has; the names of their values differ. */
export const customerFieldsAs = <Name extends string>(names: {
  name: Name;
  mobile: Name;
  phone: Name;
  address: Name;
}): PersonField<Name>[] => [
  {
    name: names.name,
    label: '客户姓名',
    maxLength: 20,
    rules: [
      required('客户姓名: 请输入姓名'),
      upTo(20, '客户姓名请输入20字以内'),
      personName('客户姓名: 不能包含数字及特殊字符'),
    ],
  },
  {
    name: names.mobile,
    label: '客户手机',
    maxLength: mobile.maxLength,
    type: mobile.type,
    rules: [required('客户手机: 请输入手机号'), mobile.rule('客户手机')],
  },
  {
    name: names.phone,
    label: '备用电话',
    maxLength: phone.maxLength,
    type: phone.type,
    rules: [phone.rule('备用电话：')],
  },
  {
    name: names.address,
    region: '所在地区',
    label: '详细地址',
    maxLength: 100,
    rules: [required('详细地址: 客户的详细地址不能为空'), upTo(100, '客户的详细地址最大长度支持100个字符')],
  },
];
