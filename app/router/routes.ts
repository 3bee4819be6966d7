import { type BusinessRoutes, businessScreens } from '../pages/business/routes';
import { type CompanyRoutes, companyScreens } from '../pages/company/routes';
import { type ItemRoutes, itemScreens } from '../pages/item/routes';
import { type LoginRoutes, loginScreens } from '../pages/login/routes';
import { type MessageRoutes, messageScreens } from '../pages/message/routes';
import { type OrderRoutes, orderScreens } from '../pages/order/routes';
import { type SettingRoutes, settingScreens } from '../pages/setting/routes';
import { type StoreRoutes, storeScreens } from '../pages/store/routes';
import { type UserRoutes, userScreens } from '../pages/user/routes';
import type { HomeRoutes } from './homes';
import type { ScreenModule } from './screen';

/** Every route that a screen can be opened under, with its parameters. A feature adds its table here. */
export type Routes = HomeRoutes &
  ItemRoutes &
  LoginRoutes &
  BusinessRoutes &
  CompanyRoutes &
  MessageRoutes &
  OrderRoutes &
  SettingRoutes &
  StoreRoutes &
  UserRoutes;
export type RouteName = keyof Routes;

export const screens = {
  ...itemScreens,
  ...loginScreens,
  ...businessScreens,
  ...companyScreens,
  ...messageScreens,
  ...orderScreens,
  ...settingScreens,
  ...storeScreens,
  ...userScreens,
} as Record<string, () => Promise<ScreenModule<object>>>;
