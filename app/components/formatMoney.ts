import Big from 'big.js';
import { decimal } from 'framework/core/decimal';

/** Takes away the noise that sums of fractions leave behind the last real digit. */
const DIGITS = 12;

/** An amount with thousands separators, and "0" for what is no amount. The caller adds sign or unit. */
export function formatMoney(amount: unknown): string {
  const [whole = '0', fraction] = read(amount).split('.');
  const grouped = whole.replace(/\B(?=(\d{3})+$)/g, ',');
  return fraction ? `${grouped}.${fraction}` : grouped;
}

/** An amount in yuan with its cents: "1899.00". */
export const fixedYuan = (amount: unknown) => decimal(amount).toFixed(2);

function read(amount: unknown): string {
  try {
    const number = new Big(String(amount).trim());
    return number.eq(0) ? '0' : number.prec(DIGITS).toFixed();
  } catch {
    return '0';
  }
}

/** An amount in units of 10,000 yuan, always with two decimals: "5.60". */
export const fixedWan = (yuan: unknown) => decimal(yuan).div(10_000).toFixed(2);

/** The same to read: "1,205.60". */
export const wanText = (yuan: unknown) => fixedWan(yuan).replace(/\B(?=(\d{3})+\.)/g, ',');

/** An amount as people read it: "￥3,999.80", and "￥1,999" when it is whole. */
export function yuan(amount: unknown): string {
  const value = decimal(amount);
  const [whole, cents] = value.abs().toFixed(2).split('.');
  return `${value.lt(0) ? '-' : ''}￥${formatMoney(whole)}${cents === '00' ? '' : `.${cents}`}`;
}

/** An amount that is kept in units of 10,000 yuan: "￥46.95万元". */
export const wan = (amount: unknown) => `${yuan(amount)}万元`;

/** A large amount in yuan in units of 10,000: "￥46.95万元". A smaller one keeps its yuan. */
export const yuanInWan = (amount: unknown) =>
  decimal(amount).abs().lt(10_000) ? yuan(amount) : wan(decimal(amount).div(10_000));
