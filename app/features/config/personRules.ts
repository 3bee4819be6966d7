import { userNameRegOfKL } from 'framework/core/constants';
import type { Rule } from 'framework/ui-kit/Form';

/** A row of a form about somebody. */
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

export const required = (message: string): Rule => ({ required: true, message });
export const upTo = (max: number, message: string): Rule => ({ max, message });

export const personName = (message: string): Rule => ({ pattern: userNameRegOfKL, message });

export const mobile = {
  maxLength: 11,
  keyboardType: 'numeric',
  rule: (subject: string): Rule => ({ pattern: MOBILE, message: `${subject}: 请输入正确的手机号码` }),
} as const;

/** A second number, which may be a landline's: that holds a dash. */
export const phone = {
  maxLength: 15,
  keyboardType: 'numbers-and-punctuation',
  rule: (subject: string): Rule => ({ pattern: MOBILE_OR_LANDLINE, message: `${subject}${PHONE_HELP}` }),
} as const;
