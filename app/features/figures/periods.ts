/*
 * Turns a tab index into a title and into the range that a query needs.
 */
import type { StoreId } from 'app/features/home/storeService';
import type { PeriodQuery } from './figuresService';

/** A tab of the strip; the last one shows a year. */
export interface Period {
  tab: number;
  year?: number;
}

const spans = [
  { tab: '近30天', title: '近30天', range: 1 },
  { tab: '近三月', title: '近三月', range: 2 },
  { tab: '半年', title: '近半年', range: 3 },
];

export const periodTabs = spans.map(({ tab }) => ({ title: tab }));

export const periodTitle = ({ tab, year }: Period) => spans[tab]?.title ?? `${year}年`;

/**
 * An index past the spans means a year: tab 3 with year 2023 gives range 5 and that year.
 */
export const periodQuery = (storeId: StoreId | undefined, { tab, year }: Period): PeriodQuery => ({
  storeId,
  ...(spans[tab] ? { range: spans[tab].range } : { range: 5, year }),
});
