import { agent } from 'framework/core/agent';
import { platformName } from 'framework/core/platform';
import { agreed, bodyOf, path } from 'framework/core/request';

/** What the user is in a store: its owner, its manager or a clerk; empty when nothing. */
export type StoreRole = 'shopower' | 'admin' | 'clerk' | '';

/** The login token as the sign-in replies it; kept whole on the device. */
export interface OauthRecord {
  access_token: string;
  token_type: string;
  /** The record's lifetime on the device, in milliseconds. */
  express_in?: number;
}

export interface Captcha {
  captcha_token: string;
  /** The picture's address. */
  captcha_image: string;
}

export interface SignInQuery {
  username: string;
  password: string;
  captcha_answer?: string;
  captcha_token?: string;
}

/** The side of the app that a record is asked for. */
export type Client = 'store' | 'purchase';

export interface Company {
  id: number;
  companyName: string;
  tenantId: number;
  /** The dealer's code in the back office. */
  outId?: string;
  coopType?: string;
}

/** Who is signed in, and for whom they may act. */
export interface UserBaseInfo {
  user?: { userId?: number; realName?: string; avatarUrl?: string };
  /** Missing when the account may not use the side that the record was asked for. */
  currentTenant?: { id?: number } | null;
  tenantList?: { id: number; tenantName: string }[] | null;
  companyList?: Company[] | null;
  currentCompany?: { id: number; organizationId: number; companyName: string };
}

/** What is known of somebody who works in a store. */
export interface PersonProfile {
  /** 1 male, 0 female. */
  gender?: number | string;
  idNumber?: string;
  /** JSON text of the uploaded photo of each side of the identity card. */
  idCopyFront?: string | null;
  idCopyBack?: string | null;
  /** "YYYY-MM-DD" */
  birthday?: string;
  province?: string;
  city?: string;
  region?: string;
  provinceId?: number | string;
  cityId?: number | string;
  regionId?: number | string;
  address?: string;
  longitude?: number | string;
  latitude?: number | string;
  adCode?: string;
  emergencyContact?: string;
  emergencyContactType?: string;
  emergencyContactMobile?: string;
}

/** The user's profile. */
export interface UserDetailInfo
  extends Omit<PersonProfile, 'birthday' | 'provinceId' | 'cityId' | 'regionId'> {
  id?: number;
  name?: string;
  mobile?: string;
  role?: StoreRole;
  /** The user has one store, `skipStoreId`, and is taken straight into it. */
  needSkip?: boolean;
  skipStoreId?: number | null;
}

export interface VersionInfo {
  clientVersion?: string;
  forceUpdate?: boolean;
  downloadUrl?: string;
}

interface Permission {
  key: string;
  children?: Permission[] | null;
}

export const signIn = (query: SignInQuery) =>
  bodyOf<Partial<OauthRecord> | null>(agent.get('/api/login').query(query));

export const getCaptcha = () => bodyOf<Captcha>(agent.get('/api/user/captcha').open());

export function getBaseInfo(client?: Client) {
  const request = agent.get('/api/velmor/usercenter/user_info');
  return bodyOf<UserBaseInfo | undefined>(client ? request.set('clientId', client) : request);
}

export const getDetailUserInfo = () =>
  bodyOf<UserDetailInfo | undefined>(agent.get('/api/admin/mobile/user/view_current_user'));

export const updateUserInfo = (profile: UserDetailInfo) =>
  agreed(agent.put(path`/api/admin/mobile/clerk/${profile.id}/update`).send(profile));

export const updateAvatar = (avatar: string) => agreed(agent.put('/api/app/update/avatar').send({ avatar }));

export const checkVersion = () =>
  bodyOf<VersionInfo | undefined>(
    agent.get('/api/admin/mobile/user/check_version').query({ platform: platformName }).open(),
  );

const FORGOTTEN = '/api/user/forget-password';

export const sendCode = (phone: string) =>
  agreed(agent.post(`${FORGOTTEN}/send-sms-code`).send({ phone_number: phone }).open());

export const checkSmsCode = (phone: string, code: string) =>
  agreed(
    agent
      .post(`${FORGOTTEN}/check-sms-code`)
      .send({ phone_number: phone, sms_verification_code: code })
      .open(),
  );

/** For a phone number that an SMS code has proved. */
export const saveNewPassword = (phone: string, password: string) =>
  agreed(
    agent.post(`${FORGOTTEN}/change-password`).send({ phone_number: phone, new_password: password }).open(),
  );

/** For the signed-in user, who knows the old one. */
export const modifyPassword = (old: string, password: string) =>
  agreed(agent.put(path`/api/velmor/usercenter/changOwnPassword/${old}/${password}`));

const keysOf = (permissions: Permission[]): string[] =>
  permissions.flatMap(({ key, children }) => [key, ...keysOf(children ?? [])]);

async function getPermissions(): Promise<Permission[]> {
  const request = agent.get('/api/tarnwex/mobile/role/view_current_permission');
  return (await bodyOf<Permission[] | null>(request.query({ productKey: 'dealer' }))) ?? [];
}

/** Every permission key that the user holds in the current company. */
export const getPermissionKeys = async () => keysOf(await getPermissions());

/** Of those keys the ones about purchasing and contracts. */
export const getPurchaseKeys = async () =>
  keysOf(
    (await getPermissions()).filter(({ key }) => key === 'purchase-manage' || key === 'contract-manage'),
  );
