/*
 * Reads the dictionaries behind an account's codes, finds the name for a code, and turns entries
 * into picker options.
 */
import type { DictEntry } from 'app/features/config/configCenterService';
import { useDictionaries } from 'app/features/config/useDictionaries';

/** The codes that an account record holds, with their names. */
export function useAccountCodes() {
  // A dictionary that isn't there yet counts as empty.
  const { GENDER = [], STORE_MEMBER_RELATION = [] } = useDictionaries('GENDER', 'STORE_MEMBER_RELATION');
  return { genders: GENDER, relations: STORE_MEMBER_RELATION };
}

/**
 * Compares as text, so code 1 finds '1'.
 */
const isEntry = (code: unknown) => (entry: DictEntry) => String(entry.value) === String(code);
export const nameOf = (entries: DictEntry[], code: unknown) => entries.find(isEntry(code))?.name ?? '';

export const optionsOf = (entries: DictEntry[]) =>
  entries.map(({ value, name }) => ({ value: String(value), text: name }));
