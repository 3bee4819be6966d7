import type { Rule } from './Form';

/** Patterns for the fields of forms. */
export const mobileRule = /^(1[3-9]|92|98)\d{9}$/;
/** A landline, with its area code. */
export const phoneRule = /^0?\d{2,3}[- ]?\d{7,8}$/;
export const telephoneRule = new RegExp(`${mobileRule.source}|${phoneRule.source}`);
export const taxNumRule = /^([a-z\d]{15}|[a-z\d]{18}|[a-z\d]{20})$/i;
/** Yuan, with two decimals at most. */
export const priceRule = /^(0|[1-9]\d*)(\.\d{0,2})?$/;

export const valiMaxLength = (max: number): Rule => ({ max, message: `最多不能超过${max}字符` });
