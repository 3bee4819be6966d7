import { useRecord } from 'app/components/record/useRecord';
import { configCenter } from 'app/features/config/configCenter';
import { getMap } from 'app/features/config/dictService';
import { dispatch } from 'app/state/model';
import { useMemo } from 'react';
import type { DealerSample } from '../sampleService';

const CHANNEL = 'STORE_CHANNEL_TYPE';
const TYPE = 'STORE_TYPE';

/** Says what kind of store a report comes from. */
export function useShopKinds() {
  const { record } = useRecord(() => dispatch(configCenter.getDictValue([TYPE, CHANNEL])));
  return useMemo(() => {
    const [channels, types] = [getMap(record, CHANNEL), getMap(record, TYPE)];
    return ({ channelType = '', storeType = '' }: DealerSample) => ({
      channel: channels[channelType] ?? '--',
      type: types[storeType] ?? '--',
    });
  }, [record]);
}
