import type { Screens } from 'app/router/screen';
import type { MapPlace } from 'host/map';
import type { StationLetter } from './message/messageService';

export interface PasswordParams {
  /** The phone number is that of the stored account. */
  needLogout?: boolean;
  /** A signed-in user also gives the old password. */
  needOrigonPassword?: boolean;
}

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

export interface MessageDetailParams extends Partial<StationLetter> {
  /** A message of the loaded list; of a push notification, whose other fields are the message. */
  msgId?: StationLetter['id'];
  isPush?: boolean;
  /** A message that the search found. */
  detail?: StationLetter;
  from?: 'search';
  /** The search's own route, which is left too once the message is deleted. */
  screenKey?: string;
}

export interface SessionRoutes {
  Login: { needBack?: boolean; reloadBack?: boolean } | undefined;
  ForgetPassword: undefined;
  ChangePassword: PasswordParams;
  UserAgreement: undefined;
  PrivacyAgreement: undefined;
  VersionInfo: undefined;
  FirstGuide: undefined;
  UserInfo: undefined;
  AccountInfo: undefined;
  AccountEdit: undefined;
  Setting: undefined;
  CommonSetting: undefined;
  AddressSetting: AddressParams | undefined;
  AddressEdit: AddressParams | undefined;
  AddressMap: AddressMapParams | undefined;
  Message: undefined;
  MessageDetail: MessageDetailParams;
  MessageSearch: undefined;
}

declare module 'app/router/routes' {
  interface Routes extends SessionRoutes {}
}

export const sessionScreens: Screens<SessionRoutes> = {
  Login: () => import('./screens/Login'),
  ForgetPassword: () => import('./screens/ForgetPassword'),
  ChangePassword: () => import('./screens/ChangePassword'),
  UserAgreement: () => import('./screens/UserAgreement'),
  PrivacyAgreement: () => import('./screens/PrivacyAgreement'),
  VersionInfo: () => import('./screens/VersionInfo'),
  FirstGuide: () => import('./screens/FirstGuide'),
  UserInfo: () => import('./screens/UserInfo'),
  AccountInfo: () => import('./screens/AccountInfo'),
  AccountEdit: () => import('./screens/AccountEdit'),
  Setting: () => import('./screens/Setting'),
  CommonSetting: () => import('./screens/CommonSetting'),
  AddressSetting: () => import('./screens/AddressSetting'),
  AddressEdit: () => import('./screens/AddressEdit'),
  AddressMap: () => import('./screens/AddressMap'),
  Message: () => import('./screens/Message'),
  MessageDetail: () => import('./screens/MessageDetail'),
  MessageSearch: () => import('./screens/MessageSearch'),
};
