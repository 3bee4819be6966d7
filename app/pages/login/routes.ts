import type { Screens } from '../../router/screen';

export interface PasswordParams {
  /** The phone number is that of the stored account. */
  needLogout?: boolean;
  /** A signed-in user also gives the old password. */
  needOrigonPassword?: boolean;
}

export interface LoginRoutes {
  Login: { needBack?: boolean; reloadBack?: boolean } | undefined;
  ForgetPassword: undefined;
  ChangePassword: PasswordParams;
  UserAgreement: undefined;
  PrivacyAgreement: undefined;
  VersionInfo: undefined;
  FirstGuide: undefined;
}

export const loginScreens: Screens<LoginRoutes> = {
  Login: () => import('./Login'),
  ForgetPassword: () => import('./ForgetPassword'),
  ChangePassword: () => import('./ChangePassword'),
  UserAgreement: () => import('./UserAgreement'),
  PrivacyAgreement: () => import('./PrivacyAgreement'),
  VersionInfo: () => import('./VersionInfo'),
  FirstGuide: () => import('./FirstGuide'),
};
