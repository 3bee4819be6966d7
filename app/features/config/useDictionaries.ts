import { dispatch } from 'app/state/model';
import { useEffect, useState } from 'react';
import { configCenter } from './configCenter';
import type { DictionaryResult } from './configCenterService';

/** The dictionaries of the codes, as far as they have come. */
export function useDictionaries(...codes: string[]): DictionaryResult {
  const [held, setHeld] = useState<DictionaryResult>({});
  useEffect(() => {
    dispatch(configCenter.getDictValue(codes)).then(setHeld, () => {});
  }, []);
  return held;
}
