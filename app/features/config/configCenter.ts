import type { VersionInfo } from 'app/features/user/userService';
import { defineModel, dispatch, withEffects } from 'app/state/model';
import {
  type DictEntry,
  getAddress,
  getAppConfigCarousel,
  getAppConfigSaleFloat,
  getBusinessCategoryList,
  getDictEntries,
  getDictValue,
  getNewProductSample,
  type Picture,
  type Region,
  type RegionNode,
} from './configCenterService';
import { regionPath } from './regionPath';

interface ConfigCenterState {
  /** A version of the app that is newer than this one. */
  newVersion?: VersionInfo;
  appCarouselImg: readonly Picture[];
  newOnSampleImg: readonly Picture[];
  storeSampleImg: readonly Picture[];
  /** How far a sale price may lie from the retail price: a share from 0 to 1; 0 allows any price. Missing until it is known. */
  storeSaleFloat?: number;
  warehouseType: readonly DictEntry[];
  /** Names by code. */
  itemBasicUnit: Readonly<Record<string, string>>;
  dealerCoopType: Readonly<Record<string, string>>;
  address: readonly RegionNode[];
}

const initial: ConfigCenterState = {
  appCarouselImg: [],
  newOnSampleImg: [],
  storeSampleImg: [],
  warehouseType: [],
  itemBasicUnit: {},
  dealerCoopType: {},
  address: [],
};

const base = defineModel('configCenter', initial, {
  set: (_state, settings: Partial<ConfigCenterState>) => settings,
});

const put = (settings: Partial<ConfigCenterState>) => dispatch(base.set(settings));

const namesOf = async (code: string) =>
  Object.fromEntries((await getDictEntries(code)).map(({ value, name }) => [value, name]));

/** What the backend sets for everybody. It outlives a login. */
export const configCenter = withEffects(base, {
  async getAppConfigCarousel() {
    const { appCarouselImg } = (await getAppConfigCarousel()) ?? {};
    if (appCarouselImg?.length) put({ appCarouselImg });
  },
  async getNewProductSample() {
    const { newOnSampleImg, storeSampleImg } = await getNewProductSample();
    put(newOnSampleImg.length ? { newOnSampleImg, storeSampleImg } : { storeSampleImg });
  },
  async getAppConfigSaleFloat() {
    const percentage = (await getAppConfigSaleFloat())?.storeSaleFloat ?? 0;
    const storeSaleFloat = Math.min(Math.max(percentage, 0), 100) / 100;
    put({ storeSaleFloat });
    return storeSaleFloat;
  },
  async getWarehouseType() {
    put({ warehouseType: await getDictEntries('warehouseType') });
  },
  async getItemBasicUnit() {
    put({ itemBasicUnit: await namesOf('ITEM_BASIC_UNIT') });
  },
  async getDealerCoopType() {
    put({ dealerCoopType: await namesOf('DEALER_COOP_TYPE') });
  },
  async getAddress() {
    put({ address: (await getAddress()) ?? [] });
  },
  /** The ids of a region known by its names; none where they can't be found, and then nobody is told. */
  async getRegionIds(at: Region): Promise<Region> {
    const held = base.getState().address;
    const tree = held.length ? held : ((await getAddress().catch(() => null)) ?? []);
    if (!held.length) put({ address: tree });
    const [province, city, region] = regionPath(tree, at);
    return region ? { provinceId: province?.value, cityId: city?.value, regionId: region.value } : {};
  },
  /** The dictionaries by type code; they are handed over and not kept. */
  getDictValue,
  getBusinessCategoryList,
});
