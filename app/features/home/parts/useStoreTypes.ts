import { getDictEntries } from 'app/features/config/configCenterService';
import { theme } from 'framework/ui-kit/theme';
import { useEffect, useState } from 'react';

const CODE = 'STORE_CHANNEL_TYPE';
const colors = [theme.brown, theme.green, theme.blue];
/** Kinds past the ninth have no colour of their own. */
const COLOURED = 9;

export interface StoreType {
  text: string;
  color: string;
}

const unknown: StoreType = { text: 'none', color: theme.brown };

/** Gives the tag of a store's kind. Until the kinds are known a tag is blank. */
export function useStoreTypes(): (type: number | string) => StoreType {
  const [types, setTypes] = useState<Map<string, StoreType>>();
  useEffect(() => {
    getDictEntries(CODE)
      .then((source) =>
        source.map(({ value, name }, place): [string, StoreType] => [
          String(value),
          { text: name, color: (place < COLOURED && colors[place % colors.length]) || unknown.color },
        ]),
      )
      .catch(() => [])
      .then((entries) => setTypes(new Map(entries)));
  }, []);
  return (type) => (types ? (types.get(String(type)) ?? unknown) : { ...unknown, text: '' });
}
