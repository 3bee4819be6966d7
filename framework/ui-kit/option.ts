import { isSameValue } from './pickerColumns';

/** Something to choose: what records hold, and how people read it. Forms, wheels and filters all offer these. */
export interface Option<Value = string | number> {
  value: Value;
  label: string;
  /** The next column's options, when this one is chosen. */
  children?: readonly Option<Value>[];
}

export const optionOf = <Chosen extends Option>(options: readonly Chosen[], value: unknown) =>
  options.find((option) => isSameValue(option.value, value));

/** How a value reads; nothing for one that is missing or unknown. */
export const labelOf = (options: readonly Option[], value: unknown) => optionOf(options, value)?.label;
