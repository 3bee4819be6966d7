/*
 * Offers the figures' requests as effects of one namespace. A null reply becomes an empty list, so
 * the screens can map and count rows; `getSalesTrend` already sees to that in the service.
 */
import { getCategorySales } from 'app/features/home/storeService';
import { withEffects } from 'app/state/model';
import { getItemSales, getSalesOfCategory, getSalesTrend } from './figuresService';

/** What the stores sold. The screens keep the replies. */
export const figures = withEffects(
  { namespace: 'figures' },
  {
    getSalesTrend,
    getCategorySales: async (query: object) => (await getCategorySales(query)) ?? [],
    getItemSales: async (query: Parameters<typeof getItemSales>[0]) => (await getItemSales(query)) ?? [],
    getSalesOfCategory: async (id: number | string) => (await getSalesOfCategory(id)) ?? [],
  },
);
