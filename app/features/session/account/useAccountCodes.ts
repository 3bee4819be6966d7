import { configCenter } from 'app/features/config/configCenter';
import type { DictEntry, DictionaryResult } from 'app/features/config/configCenterService';
import { dispatch } from 'app/state/model';
import { useEffect, useState } from 'react';

/** The codes that an account record holds, with their names. */
export function useAccountCodes() {
  const [codes, setCodes] = useState<DictionaryResult>({});
  useEffect(() => {
    dispatch(configCenter.getDictValue(['GENDER', 'STORE_MEMBER_RELATION'])).then(setCodes, () => {});
  }, []);
  return { genders: codes.GENDER ?? [], relations: codes.STORE_MEMBER_RELATION ?? [] };
}

const isEntry = (code: unknown) => (entry: DictEntry) => String(entry.value) === String(code);
export const nameOf = (entries: DictEntry[], code: unknown) => entries.find(isEntry(code))?.name ?? '';

export const optionsOf = (entries: DictEntry[]) =>
  entries.map(({ value, name }) => ({ value: String(value), text: name }));
