/*
 * Builds validation rules for phone and password fields, with the caller's text for a missing
 * value. New passwords must also match a pattern: 'abc-123' passes passwordRules but fails
 * newPasswordRules.
 */
import { mobile } from 'app/features/config/personRules';
import type { Rule } from 'framework/ui-kit/Form';

export const phoneRules = (missing: string): Rule[] => [
  { required: true, message: missing },
  mobile.plainRule,
];

export const passwordRules = (missing: string): Rule[] => [
  { required: true, message: missing },
  { min: 6, message: '密码不能少于6位' },
];

export const newPasswordRules = (missing: string): Rule[] => [
  ...passwordRules(missing),
  { pattern: /^\w{6,16}$/, message: '密码为6-16位数字、字母、下划线' },
];
