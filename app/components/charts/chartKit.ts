import { phrase } from 'framework/core/phrase';

type Fields = Record<string, unknown>;

interface ChartSeries extends Fields {
  name: string;
  type: 'line' | 'bar' | 'pie';
  data: readonly unknown[];
}

/** What the chart page draws. Where its library takes a function, the name of one of the page's formatters stands. */
export interface ChartOption {
  color?: readonly string[];
  tooltip?: Fields;
  xAxis?: Fields & { data?: readonly string[] };
  yAxis?: Fields & { data?: readonly string[] };
  grid?: Fields;
  series?: readonly ChartSeries[];
  /** The place whose values the tip shows until another is touched; the first without it. */
  openAt?: number;
}

interface Entry {
  name: string;
  data: readonly unknown[];
}
type Named = readonly { name?: string | null }[];

/** A legend of the screen's own takes them in the same order. */
export const chartColors = [
  ...['#47A7ED', '#5BCD31', '#FFD555', '#9B6EEC', '#F08D52', '#F25D50', '#615FF8'],
  ...['#1FA89B', '#C2418F', '#A8B534', '#8A6A4A', '#7C8DA6', '#2F6DB5', '#E39AC0'],
];
const label = { color: '#1e1e1e', fontSize: 10 };
/** A chart of few bars doesn't turn into a wall. */
const bar = { barMaxWidth: 40 };
const line = { lineStyle: { color: '#ddd' } };

const tooltip = (formatter: 'axisTip' | 'axisTipWan') => ({
  show: true,
  trigger: 'axis',
  alwaysShowContent: true,
  position: [0, 0],
  snap: 0,
  textStyle: { color: '#6b6b6b' },
  formatter,
  extraCssText: 'background-color: #fafafa;border-radius: 0;padding: 0;width: 100%;',
  transitionDuration: 0,
});

/**
 * Builds an option step by step: `setData` for each series, the axes, then the step that draws them.
 *
 *     new LineChart().setData([3, 5], '厨电').withAxis(days, 0).setLine(true).basicOpts
 */
class ChartBase {
  basicOpts: ChartOption;

  constructor(
    start: ChartOption,
    private entries: readonly Entry[],
  ) {
    this.basicOpts = { color: chartColors, ...start };
  }

  setData(data: readonly unknown[] | (() => readonly unknown[]), name = ''): this {
    const list = typeof data === 'function' ? data() : data;
    if (!Array.isArray(list)) throw new Error(`except array-type data but get ${typeof list}-type`);
    this.entries = [...this.entries, { name, data: list }];
    return this;
  }

  /** The label of the horizontal axis at the place. */
  getCurrentName(place: number): string | undefined {
    return this.basicOpts.xAxis?.data?.[place];
  }

  /** Moves the plot down to leave room for a tip of so many lines. */
  setTipPosition(lines: number): this {
    return this.change('grid', { top: 55 + 15 * lines });
  }

  protected change(part: 'xAxis' | 'yAxis' | 'grid', fields: Fields): this {
    this.basicOpts = { ...this.basicOpts, [part]: { ...this.basicOpts[part], ...fields } };
    return this;
  }

  /** Turns the data added since the last drawing into series. */
  protected draw(type: ChartSeries['type'], fields: Fields = {}): this {
    const series = this.entries.map(({ name, data }) => ({ name, type, ...fields, data }));
    this.entries = [];
    this.basicOpts = { ...this.basicOpts, series };
    return this;
  }

  protected restyle(fields: (series: ChartSeries) => Partial<ChartSeries>): this {
    const series = this.basicOpts.series?.map((one) => ({ ...one, ...fields(one) }));
    this.basicOpts = { ...this.basicOpts, series };
    return this;
  }
}

export class LineChart extends ChartBase {
  constructor(entries: readonly Entry[] = []) {
    super(
      {
        tooltip: tooltip('axisTipWan'),
        xAxis: { boundaryGap: false, axisLabel: label, axisLine: line },
        yAxis: { type: 'value', axisLabel: label, axisLine: { show: false }, axisTick: { show: false } },
        grid: { top: 85, left: 38, right: 38, height: 150 },
      },
      entries,
    );
  }

  /** Labels from dates "YYYY-MM-DD": month and day in mode 0, the month in any other. */
  withAxis(list: Named, mode: number): this {
    const data = list.map(({ name }) =>
      mode === 0 ? phrase`${name?.slice(5)}` : phrase`${name?.slice(5, 7)}月`,
    );
    return this.change('xAxis', { data });
  }

  /** The tip opens on the newest place with a value. */
  setLine(smooth = false): this {
    this.draw('line', { smooth }).change('xAxis', { boundaryGap: false });
    const newest = (this.basicOpts.series ?? []).map(({ data }) => data.findLastIndex(Number));
    this.basicOpts = { ...this.basicOpts, openAt: Math.max(0, ...newest) };
    return this;
  }

  /** After `setLine`: fills the areas below the lines. */
  setArea(): this {
    return this.restyle(() => ({ areaStyle: { opacity: 0.6 } })).change('xAxis', { boundaryGap: false });
  }

  /** After `setLine`: stacks the series as bars. The total is in the tip only: unseen, it lies over the others. */
  setBar(): this {
    return this.restyle(({ name }) => ({
      type: 'bar',
      ...bar,
      barGap: '-100%',
      ...(name === '总额' ? { itemStyle: { opacity: 0 }, silent: true } : { stack: 'summary' }),
    })).change('xAxis', { boundaryGap: true });
  }
}

export class BarChart extends ChartBase {
  constructor(entries: readonly Entry[] = []) {
    super(
      {
        tooltip: tooltip('axisTip'),
        xAxis: {
          boundaryGap: false,
          axisLabel: { ...label, lineHeight: 14, overflow: 'truncate' },
          axisLine: line,
        },
        yAxis: { type: 'value', axisLabel: label, axisLine: line, axisTick: line },
        grid: { top: 55, left: '2%', right: '4%', bottom: '2%', containLabel: true },
      },
      entries,
    );
  }

  withAxis(list: Named): this {
    return this.change('xAxis', {
      type: 'category',
      boundaryGap: true,
      data: list.map(({ name }) => name),
    });
  }

  /** Lays the bars flat, one row a name, the first at the top. */
  withYAxis(list: Named): this {
    return this.change('yAxis', {
      type: 'category',
      inverse: true,
      data: list.map(({ name }) => name),
      axisLabel: { ...label, overflow: 'truncate', width: 40 },
      axisLine: line,
      axisTick: line,
    });
  }

  setBar(): this {
    const axisLabel = { ...(this.basicOpts.xAxis?.axisLabel as Fields), interval: 'allLabels' };
    return this.draw('bar', bar).change('xAxis', { boundaryGap: true, axisLabel });
  }
}

export class PieChart extends ChartBase {
  constructor(entries: readonly Entry[] = []) {
    super({}, entries);
  }

  setPie(): this {
    return this.draw('pie', {
      radius: '84%',
      label: { show: false },
      itemStyle: { borderColor: '#fff', borderWidth: 1 },
      hoverOffset: 5,
    });
  }
}

/** What a chart with axes shows, in words: each place with the value of every series. Places without any are left out. */
export function chartText({ tooltip: tip, xAxis, yAxis, series = [] }: ChartOption): string {
  const unit = tip?.formatter === 'axisTipWan' ? '万' : '';
  const names = xAxis?.data ?? (yAxis?.data as readonly string[] | undefined) ?? [];
  const places = names.flatMap((name, place) => {
    const values = series
      .filter(({ data }) => data[place])
      .map((one) => `${one.name} ${one.data[place]}${unit}`);
    return values.length ? `${name}：${values.join('，')}` : [];
  });
  return places.join('；') || '暂无数据';
}
