import { LineChart, PieChart } from 'app/components/charts/chartKit';
import type { Sales } from 'app/features/home/storeService';
import { decimal, sum } from 'framework/core/decimal';
import type { SalesTrendSeries } from './figuresService';

export type TrendForm = 'line' | 'area' | 'bars';

/** The turnover in the period's points; in the first period they are days, else months. */
export function trendChart(series: readonly SalesTrendSeries[], tab: number, form: TrendForm) {
  const chart = new LineChart(
    series.map(({ name, groups }) => ({ name, data: groups.map(({ count }) => count) })),
  )
    .withAxis(series[0]?.groups ?? [], tab)
    .setTipPosition(series.length - 1)
    .setLine(true);
  if (form === 'area') chart.setArea();
  if (form === 'bars') chart.setBar();
  return chart.basicOpts;
}

/** Each row's share of the turnover in percent. They add up to 100.00: the last one that sold takes the rest. */
export function sharesOf(rows: readonly Sales[]): number[] {
  const all = sum(rows.map(({ monthlyCount }) => monthlyCount));
  if (all.eq(0)) return rows.map(() => 0);
  const last = rows.findLastIndex(({ monthlyCount }) => monthlyCount > 0);
  const shares = rows.map(({ monthlyCount }) => decimal(monthlyCount).div(all).times(100).round(2));
  const others = sum(shares.filter((_share, place) => place !== last));
  return shares.map((share, place) => (place === last ? decimal(100).minus(others) : share).toNumber());
}

export const pieChart = (shares: readonly number[]) => new PieChart().setData(shares).setPie().basicOpts;
