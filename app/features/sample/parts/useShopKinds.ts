import { getMap } from 'app/features/config/dictService';
import { useDictionaries } from 'app/features/config/useDictionaries';
import { useMemo } from 'react';
import type { DealerSample } from '../sampleService';

const CHANNEL = 'STORE_CHANNEL_TYPE';
const TYPE = 'STORE_TYPE';

/** Says what kind of store a report comes from, as far as the dictionaries know it. */
export function useShopKinds() {
  const codes = useDictionaries(TYPE, CHANNEL);
  return useMemo(() => {
    const [channels, types] = [getMap(codes, CHANNEL), getMap(codes, TYPE)];
    return ({ channelType = '', storeType = '' }: DealerSample) => ({
      channel: channels[channelType],
      type: types[storeType],
    });
  }, [codes]);
}
