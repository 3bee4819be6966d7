/*
 * Holds the field names, value types and validation rules of the clerk form, along with the
 * function that reads a birthday from an identity number.
 */
import { mobile, required } from 'app/features/config/personRules';
import type { ContactValues } from 'app/features/person/ContactFields';
import { addressRules, idNumberRules, nameRules } from 'app/features/person/person';
import { dayOf } from 'framework/core/day';
import type { Rule } from 'framework/ui-kit/Form';

type ClerkField = 'name' | 'mobile' | 'idNumber' | 'address';
export type ClerkValues = Record<ClerkField, string> & ContactValues;

export const NO_BIRTHDAY = '员工身份证号格式错误';

/**
 * The last idNumber rule lets an empty value pass, so it never makes the field required by itself.
 */
export const clerkRules: Record<ClerkField, Rule[]> = {
  name: [required('请输入员工姓名'), ...nameRules('员工')],
  mobile: [required('请输入员工手机号'), mobile.plainRule],
  idNumber: [
    ...idNumberRules('员工'),
    { validator: (idNumber) => !idNumber || !!birthdayIn(idNumber), message: NO_BIRTHDAY },
  ],
  address: addressRules,
};

/** The day of birth within an identity number, unless it is none. */
export function birthdayIn(idNumber: string): string | undefined {
  // Takes the eight characters from index 6 on: "19900307" becomes "1990-03-07". Other text stays
  // unchanged, and the day counts only if dayOf gives back the very same text.
  const day = idNumber.slice(6, 14).replace(/^(\d{4})(\d\d)(\d\d)$/, '$1-$2-$3');
  return dayOf(day) === day ? day : undefined;
}
