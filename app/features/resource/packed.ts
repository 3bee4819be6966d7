import { unpacked } from 'framework/core/unpacked';
import type { HouseAddress } from './resourceTypes';

export const addressIn = (text: string | null | undefined) => unpacked<Partial<HouseAddress>>(text, {});

/** An address as records hold it. */
export const packedAddress = (region: Omit<HouseAddress, 'address'>, address: string) => {
  const { provinceId, cityId, regionId, province, city, region: district } = region;
  return JSON.stringify({ provinceId, cityId, regionId, province, city, region: district, address });
};
