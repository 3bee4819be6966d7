import { useMemo } from 'react';
import { useDictionaries } from './useDictionaries';

export interface Gender {
  value: string;
  text: string;
}

const builtIn: readonly Gender[] = [
  { value: '1', text: '男' },
  { value: '0', text: '女' },
];

/** The genders as the forms offer them and records name them. */
export function useGenders(): readonly Gender[] {
  const { GENDER } = useDictionaries('GENDER');
  return useMemo(
    () =>
      GENDER?.length ? GENDER.map(({ value, name }) => ({ value: String(value), text: name })) : builtIn,
    [GENDER],
  );
}

export const genderName = (genders: readonly Gender[], code: unknown) =>
  genders.find(({ value }) => value === String(code))?.text;
