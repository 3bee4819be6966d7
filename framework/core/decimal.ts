import Big from 'big.js';

/** Yuan; a text while somebody types it. */
export type Amount = number | string;

/** The exact value of an amount, also while it is a typed text; 0 for what is no number. */
export function decimal(amount: unknown): Big {
  try {
    return new Big(amount as string);
  } catch {
    return new Big(0);
  }
}

/** The sum of amounts, exact. */
export const sum = (amounts: unknown[]): Big =>
  amounts.reduce<Big>((total, amount) => total.plus(decimal(amount)), new Big(0));
