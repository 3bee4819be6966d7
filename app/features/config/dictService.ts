import { type DictEntry, type DictionaryResult, getDictEntries, getDictValue } from './configCenterService';

/** The dictionaries of the given codes, in one call. */
export const getSource = getDictValue;

/** From a stored code to its text. */
export const getMap = (result: DictionaryResult | undefined, code: string): Record<string, string> =>
  Object.fromEntries(getList(result, code).map(({ value, name }) => [value, name]));

export const getList = (result: DictionaryResult | undefined, code: string): DictEntry[] =>
  result?.[code] ?? [];

/** A dictionary as the options of a filter or picker. */
export const getOptions = async (code: string) =>
  (await getDictEntries(code)).map(({ value, name }) => ({ value, label: name }));
