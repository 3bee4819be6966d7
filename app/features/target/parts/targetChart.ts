import { BarChart } from 'app/components/charts/chartKit';
import type { Amount } from 'framework/core/decimal';

export interface TargetRow {
  name: string;
  target: Amount;
  value: Amount;
}

/** The targets beside what was done of them; the axis and the bars are still to be added. */
export const targetChart = (rows: readonly TargetRow[]) =>
  new BarChart()
    .setData(
      rows.map(({ target }) => target),
      '目标值',
    )
    .setData(
      rows.map(({ value }) => value),
      '完成值',
    );

/** A table's cells, row by row. */
export const targetCells = (rows: readonly TargetRow[]) =>
  rows.map(({ name, target, value }) => [name, String(target), String(value)]);

export const targetColumns = (head: string) => [
  { head, width: 2 },
  { head: '目标值', width: 1 },
  { head: '完成值', width: 1 },
];
