import type { PurchaseConfig } from 'app/features/home/purchaseConfigService';

const wholeMonth = { startDay: 1, endDay: 31 };
const allSupplied = ['1', '2', '3'];

/** Plans and orders may be made on every day, so that the practice works on each. */
export const seedPurchaseConfig = (): PurchaseConfig => ({
  purchasePlanDay: { endDay: 31, endDayHour: 24 },
  planInRule: { currentMonthRule: [wholeMonth], nextMonthRule: [wholeMonth] },
  planOutRule: wholeMonth,
  orderCurrentMonthPlanIn: true,
  orderNextMonthPlanOut: true,
  saleTypes: [
    { type: 10, coopType: ['1', '2'], orderType: 'ZOR1' },
    { type: 10, coopType: ['3'], orderType: 'ZOR3' },
    { type: 20, coopType: allSupplied, orderType: 'ZGX1' },
    { type: 30, coopType: allSupplied, orderType: 'ZTT1' },
    { type: 40, coopType: allSupplied, orderType: 'ZXD1' },
  ],
});
