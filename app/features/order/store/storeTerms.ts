/*
 * Derives a store's install terms from its record; Number lets codes that arrive as text, such as
 * '1', match the numeric constants.
 */
import type { StoreDetailRecord } from 'app/features/home/storeService';
import type { InstallTerms } from '../installs/InstallRequest';

const FIRST_LEVEL = 1;
const FACTORY_SUPPLY = 3;

/** How the store may ask for an install. */
export const installOfStore = ({ storeBasicDto, coopType }: StoreDetailRecord): InstallTerms => ({
  isTypeFixed: Number(storeBasicDto.level) === FIRST_LEVEL && Number(coopType) !== FACTORY_SUPPLY,
  asksForService: Number(storeBasicDto.deliveryInstall) === 1,
});
