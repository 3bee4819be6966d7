import type { DictEntry } from 'app/features/config/configCenterService';
import { useDictionaries } from 'app/features/config/useDictionaries';

/** While the backend's are on their way, or don't come. */
const builtIn: DictEntry[] = [
  { value: '0', name: '亲属' },
  { value: '1', name: '朋友' },
  { value: '2', name: '其他' },
];

/** What an emergency contact can be to somebody. */
export function useRelations() {
  const { STORE_MEMBER_RELATION: given } = useDictionaries('STORE_MEMBER_RELATION');
  return given?.length ? given : builtIn;
}

export const relationName = (relations: DictEntry[], code: unknown) =>
  relations.find(({ value }) => String(value) === String(code))?.name ?? '';
