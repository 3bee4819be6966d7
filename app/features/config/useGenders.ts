import type { Option } from 'framework/ui-kit/option';
import { useMemo } from 'react';
import { useDictionaries } from './useDictionaries';

const builtIn: readonly Option<string>[] = [
  { value: '1', label: '男' },
  { value: '0', label: '女' },
];

/** The genders as the forms offer them and records name them. */
export function useGenders(): readonly Option<string>[] {
  const { GENDER } = useDictionaries('GENDER');
  return useMemo(
    () =>
      GENDER?.length ? GENDER.map(({ value, name }) => ({ value: String(value), label: name })) : builtIn,
    [GENDER],
  );
}
