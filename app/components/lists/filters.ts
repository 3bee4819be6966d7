import type { FilterValue, ListChoice } from 'app/state/pagedModel';
import type { Option } from 'framework/ui-kit/option';

/** Known beforehand, or asked for when the filters open; the user is told when that fails. */
type Options = readonly Option[] | (() => Promise<readonly Option[]>);

interface Named<Key> {
  /** The name under which the value is sent. */
  key: Key;
  label: string;
}

/** A filter of a list: how it is drawn, and what it sends. One that is not set sends nothing. */
export type Filter<Key extends string = string> =
  | (Named<Key> & { kind: 'text'; placeholder?: string })
  /** One of many, on a wheel; of a `cascade` the option of the second wheel. */
  | (Named<Key> & {
      kind: 'choice' | 'cascade';
      options: Options;
      placeholder?: string;
      title?: string;
      /** What the list asks for while nothing is chosen. */
      otherwise?: () => string | number | undefined;
      /** "重置" leaves it as it is. */
      outlivesReset?: boolean;
    })
  /** One of a few, or any number of them. */
  | (Named<Key> & { kind: 'radio' | 'checks'; options: Options })
  /** A year, from that one to this. */
  | (Named<Key> & { kind: 'year'; from: number })
  | DateRange<Key>;

/** Two days or months. The first can't lie after the second. */
export interface DateRange<Key extends string = string> {
  kind: 'range';
  label: string;
  keys: readonly [from: Key, to: Key];
  dateMode?: 'date' | 'month';
  /** The backend takes both ends or none. */
  bothOrNone?: boolean;
}

export type FilterValues = ListChoice['filters'];

const trimmed = (value: FilterValue | undefined) => (typeof value === 'string' ? value.trim() : value);

const isSet = (value: FilterValue | undefined) =>
  value !== undefined && (typeof value === 'number' || value.length > 0);

const keysOf = (filter: Filter) => (filter.kind === 'range' ? filter.keys : [filter.key]);

/** What "重置" leaves of the values. */
export const valuesAfterReset = (filters: readonly Filter[], values: FilterValues): FilterValues =>
  Object.fromEntries(
    Object.entries(values).filter(([name]) =>
      filters.some((filter) => 'outlivesReset' in filter && filter.outlivesReset && filter.key === name),
    ),
  );

/** What the filters ask for. */
export function filterQuery(filters: readonly Filter[], values: FilterValues) {
  const sent = filters.flatMap((filter) => {
    const keys = keysOf(filter).filter((key) => isSet(trimmed(values[key])));
    return filter.kind === 'range' && filter.bothOrNone && keys.length < 2 ? [] : keys;
  });
  return Object.fromEntries(sent.map((key) => [key, trimmed(values[key])]));
}
