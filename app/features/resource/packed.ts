import { unpacked } from 'framework/core/unpacked';
import type { HouseAddress } from './resourceTypes';

export const addressIn = (text: string | null | undefined) => unpacked<Partial<HouseAddress>>(text, {});

/** An address as records hold it: with all that is known of the place. */
export const packedAddress = (place: Partial<HouseAddress>, address: string) => {
  const { provinceId, cityId, regionId, province, city, region, ...others } = place;
  return JSON.stringify({ provinceId, cityId, regionId, province, city, region, ...others, address });
};
