import type { Option } from './option';

/** Lists of options side by side, or one tree of them. */
export type PickerColumns = readonly (readonly Option[])[] | readonly Option[];

/** A number equals the text that reads as it: the wheels report texts. */
export function isSameValue(a: unknown, b: unknown): boolean {
  if (Array.isArray(a) && a.length === 1) return isSameValue(a[0], b);
  if (Array.isArray(b) && b.length === 1) return isSameValue(a, b[0]);
  if (typeof a === 'string' && typeof b === 'number') return isSameValue(b, a);
  if (typeof a === 'number' && typeof b === 'string') return b.trim() !== '' && a === Number(b);
  return a === b;
}

const isTree = (columns: PickerColumns): columns is readonly Option[] => !Array.isArray(columns[0]);

interface ShownColumn {
  options: readonly Option[];
  /** The option in the middle of the wheel: the chosen one, else the first. */
  index: number;
}

/** What the wheels show for the chosen values. A tree always fills `cols` columns, the last ones maybe empty. */
export function shownColumns(
  columns: PickerColumns,
  cols: number,
  values: readonly unknown[],
): ShownColumn[] {
  const show = (options: readonly Option[], value: unknown): ShownColumn => {
    const place = options.findIndex((option) => isSameValue(option.value, value));
    return { options, index: Math.max(place, 0) };
  };
  if (!isTree(columns)) return columns.map((options, column) => show(options, values[column]));

  const shown: ShownColumn[] = [];
  let options: readonly Option[] = columns;
  for (let column = 0; column < cols; column += 1) {
    const next = show(options, values[column]);
    shown.push(next);
    options = next.options[next.index]?.children ?? [];
  }
  return shown;
}

/** The options that the wheels show, without those of empty columns. */
export const shownOptions = (columns: PickerColumns, cols: number, values: readonly unknown[]): Option[] =>
  shownColumns(columns, cols, values).flatMap(({ options, index }) => options[index] ?? []);

/** The values after a wheel was turned: in a tree the columns after it begin anew. */
export function turnedValues(
  columns: PickerColumns,
  cols: number,
  values: readonly unknown[],
  column: number,
  index: number,
): string[] {
  const shown = shownColumns(columns, cols, values);
  const next: unknown[] = shown.map(({ options, index }) => options[index]?.value);
  next[column] = shown[column]?.options[index]?.value;
  if (isTree(columns)) next.length = column + 1;
  return shownOptions(columns, cols, next).map(({ value }) => String(value));
}
