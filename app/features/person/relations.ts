import { useDictionaries } from 'app/features/config/useDictionaries';
import type { Option } from 'framework/ui-kit/option';

/** While the backend's are on their way, or don't come. */
const builtIn: Option<string>[] = [
  { value: '0', label: '亲属' },
  { value: '1', label: '朋友' },
  { value: '2', label: '其他' },
];

/** What an emergency contact can be to somebody. */
export function useRelations(): readonly Option<string>[] {
  const { STORE_MEMBER_RELATION: given } = useDictionaries('STORE_MEMBER_RELATION');
  return given?.length ? given.map(({ value, name }) => ({ value: String(value), label: name })) : builtIn;
}
