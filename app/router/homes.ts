/** The three homes and their tabs; the first is the one they open on. */
export const homes = {
  HomeNavigatorStore: ['StoreDetail', 'Summary', 'Message', 'User'],
  HomeNavigatorCompany: ['Workbench', 'Message', 'User'],
  HomeNavigatorSmartCompany: ['SmartWorkbench', 'Message', 'User'],
} as const;

export type HomeName = keyof typeof homes;
export type TabName = (typeof homes)[HomeName][number];

export interface HomeRoutes {
  HomeNavigatorStore: { storeId: number | string; needSkip?: boolean; reloadBack?: boolean };
  HomeNavigatorCompany: { companyId: number | string; reloadBack?: boolean };
  HomeNavigatorSmartCompany: { companyId: number | string; reloadBack?: boolean };
}

/** Screens that a user comes to by the sign-in or a switch, and from which no way leads back. */
export const entrances: ReadonlySet<string> = new Set(['Login', 'FirstGuide', 'CompanyList', 'StoreList']);

/** Screens about the user alone, whatever store or account is open. */
export const personal: ReadonlySet<string> = new Set([
  ...['Message', 'MessageDetail', 'MessageSearch', 'UserInfo', 'AccountInfo', 'AccountEdit'],
  ...['Setting', 'CommonSetting', 'VersionInfo', 'UserAgreement', 'PrivacyAgreement'],
  ...['ChangePassword', 'ForgetPassword'],
]);

export const isHome = (name: string): name is HomeName => Object.hasOwn(homes, name);
