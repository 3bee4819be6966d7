import { decimal } from 'framework/core/decimal';
import { formatMoney } from '../../components/formatMoney';

const tenThousands = (yuan: number) => decimal(yuan).div(10_000);

/** An amount in units of 10,000 yuan, always with two decimals: "5.60". */
export const fixedWan = (yuan: number) => tenThousands(yuan).toFixed(2);

/** The same as short as it goes: "1,205.6". */
export const shortWan = (yuan: number) => formatMoney(fixedWan(yuan));

/** What a list shows of a store's or category's deals; a dash for none. */
export const dealsOr = (yuan: number, show: (yuan: number) => string) => (yuan > 0 ? show(yuan) : '-');
