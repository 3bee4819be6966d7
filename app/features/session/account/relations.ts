import type { DictEntry } from 'app/features/config/configCenterService';
import { useDictionaries } from 'app/features/config/useDictionaries';

/** What an emergency contact can be to somebody. */
export const useRelations = () => useDictionaries('STORE_MEMBER_RELATION').STORE_MEMBER_RELATION ?? [];

export const relationName = (relations: DictEntry[], code: unknown) =>
  relations.find(({ value }) => String(value) === String(code))?.name ?? '';
