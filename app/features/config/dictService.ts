import type { DictEntry, DictionaryResult } from './configCenterService';

/** The dictionaries of the given codes, in one call. */
export { getDictValue as getSource } from './configCenterService';

/** From a stored code to its text. */
export const getMap = (result: DictionaryResult | undefined, code: string): Record<string, string> =>
  Object.fromEntries(getList(result, code).map(({ value, name }) => [value, name]));

export const getList = (result: DictionaryResult | undefined, code: string): DictEntry[] =>
  result?.[code] ?? [];
