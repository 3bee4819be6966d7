import { dispatch } from 'app/state/model';
import { useEffect, useState } from 'react';
import { configCenter } from './configCenter';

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
  const [genders, setGenders] = useState(builtIn);
  useEffect(() => {
    dispatch(configCenter.getDictValue(['GENDER'])).then(
      ({ GENDER }) =>
        GENDER?.length && setGenders(GENDER.map(({ value, name }) => ({ value: String(value), text: name }))),
      () => {},
    );
  }, []);
  return genders;
}

export const genderName = (genders: readonly Gender[], code: unknown) =>
  genders.find(({ value }) => value === String(code))?.text;
