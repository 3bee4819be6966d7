import { fixedWan, formatMoney } from 'app/components/formatMoney';

/** An amount in units of 10,000 yuan, as short as it goes: "1,205.6". */
export const shortWan = (yuan: number) => formatMoney(fixedWan(yuan));

/** What a list shows of a store's or category's deals; a dash for none. */
export const dealsOr = (yuan: number, show: (yuan: number) => string) => (yuan > 0 ? show(yuan) : '-');

/** What sold for most comes first; equals keep their order. */
export const bestFirst = <Row extends { monthlyCount: number }>(rows: readonly Row[]) =>
  [...rows].sort((one, other) => other.monthlyCount - one.monthlyCount);
