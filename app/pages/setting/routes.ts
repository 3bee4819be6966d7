import type { MapPlace } from 'host/map';
import type { Screens } from '../../router/screen';

export interface AddressParams {
  /** The store list asks for the address before it opens the store. */
  from?: string;
  /** The store list's own route. */
  key?: string;
  reloadBack?: boolean;
}

export interface AddressMapParams {
  getMapData?: (place: MapPlace) => void;
  /** Where the map starts. */
  longitude?: number | string;
  latitude?: number | string;
  /** The place is an address and not a store. */
  fromOthers?: boolean;
}

export interface SettingRoutes {
  Setting: undefined;
  CommonSetting: undefined;
  AddressSetting: AddressParams | undefined;
  AddressEdit: AddressParams | undefined;
  AddressMap: AddressMapParams | undefined;
}

export const settingScreens: Screens<SettingRoutes> = {
  Setting: () => import('./Setting'),
  CommonSetting: () => import('./CommonSetting'),
  AddressSetting: () => import('./AddressSetting'),
  AddressEdit: () => import('./AddressEdit'),
  AddressMap: () => import('./AddressMap'),
};
