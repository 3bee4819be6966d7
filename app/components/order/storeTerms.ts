import type { StoreDetailRecord } from '../../services/storeService';
import type { InstallTerms } from './InstallRequest';
import type { LineLook } from './OrderItem';

const OPEN = 2;
const CHAIN = 2;
const FIRST_LEVEL = 1;
const FACTORY_SUPPLY = 3;

/** Why the store takes no orders; nothing while it does. */
export const closedText = ({ storeBasicDto }: StoreDetailRecord): string | undefined =>
  Number(storeBasicDto.status) === OPEN ? undefined : '门店为非营业状态，不可进行录单操作';

/** What the lines of the store's orders tell. */
export const linesOfStore = ({ storeBasicDto, selectWarehouseOnApp }: StoreDetailRecord): LineLook => ({
  isKAStore: Number(storeBasicDto.channelType) === CHAIN,
  selectWarehouseOnApp: Number(selectWarehouseOnApp) === 1,
});

/** How the store may ask for an install. */
export const installOfStore = ({ storeBasicDto, coopType }: StoreDetailRecord): InstallTerms => ({
  isTypeFixed: Number(storeBasicDto.level) === FIRST_LEVEL && Number(coopType) !== FACTORY_SUPPLY,
  asksForService: Number(storeBasicDto.deliveryInstall) === 1,
});
