/*
 * Checks the chart builders by the options they leave in `basicOpts`, then sends one tooltip
 * through JSON and `parseOption`, as happens on its way to the chart page.
 */
import { expect, test } from 'vitest';
import { BarChart, LineChart, PieChart } from './chartKit';
import { parseOption } from './page/formatters';

const days = [{ name: '2024-03-01' }, { name: '2024-03-02' }];

test('a trend as stacked bars keeps the total unseen and out of the stack, which it would make twice as high', () => {
  const chart = new LineChart().setData([1, 2], '厨电').setData(() => [3, 4], '总额');
  // `lines` still holds line series after `setBar`, because each step replaces `basicOpts` instead
  // of changing it in place. The tip position gives a top of 55 + 15 × 2 = 85.
  const lines = chart.withAxis(days, 0).setTipPosition(2).setLine(true).basicOpts;
  const bars = chart.setBar().basicOpts;
  expect(lines.series?.map(({ type }) => type)).toEqual(['line', 'line']);
  expect(bars.xAxis).toMatchObject({ data: ['03-01', '03-02'], boundaryGap: true });
  expect(bars.grid).toMatchObject({ top: 85, left: 38 });
  expect(bars.series).toMatchObject([
    { name: '厨电', type: 'bar', stack: 'summary', data: [1, 2] },
    { name: '总额', type: 'bar', data: [3, 4], itemStyle: { opacity: 0 } },
  ]);
  // `toMatchObject` ignores extra fields, so the absence of `stack` needs its own check.
  expect(bars.series?.[1]).not.toHaveProperty('stack');
  // Any mode but 0 keeps characters 5 and 6 of the date: "2024-03-02" gives "03".
  expect(chart.withAxis(days, 1).getCurrentName(1)).toBe('03月');
});

test('targets as flat bars, and a second drawing starts without the first one’s data', () => {
  const chart = new BarChart()
    .setData([9], '目标值')
    .withYAxis([{ name: '东城店' }])
    .setBar();
  expect(chart.basicOpts).toMatchObject({
    yAxis: { type: 'category', data: ['东城店'] },
    xAxis: { axisLabel: { interval: 'allLabels' } },
    grid: { containLabel: true },
  });
  // Drawing empties the collected entries, so only the 5 is left and not the 9.
  expect(chart.setData([5], '完成值').setBar().basicOpts.series).toMatchObject([
    { name: '完成值', type: 'bar', data: [5] },
  ]);
});

test('shares as a pie', () => {
  const { series, tooltip, xAxis } = new PieChart().setData([0.4, 0.6]).setPie().basicOpts;
  expect(series).toMatchObject([{ name: '', type: 'pie', data: [0.4, 0.6], label: { show: false } }]);
  expect([tooltip, xAxis]).toEqual([undefined, undefined]);
  // The cast gets a number past the type check to reach the one at run time.
  expect(() => new PieChart().setData(3 as never)).toThrow('except array-type data but get number-type');
});

test('the page puts its own formatters in place of their names, and the tip shows names as text', () => {
  const { tooltip, other } = parseOption(
    JSON.stringify({ tooltip: new LineChart().basicOpts.tooltip, other: { formatter: 'toString' } }),
  ) as { tooltip: { formatter: (items: object[]) => string }; other: object };
  // The marker stays HTML while the series name is escaped.
  const tip = tooltip.formatter([{ marker: '<i></i>', seriesName: '<b>厨电', value: 3 }]);
  expect(tip).toContain('<i></i>&lt;b&gt;厨电:');
  expect(tip).toContain('3万</span>');
  // The item has no `axisValueLabel`, so a dash stands in its place.
  expect(tip).toContain('>-</div>');
  // `toString` is inherited by every plain object; a lookup without `Object.hasOwn` would have
  // found it and put a function here.
  expect(other).toEqual({ formatter: 'toString' });
});
