import { defineModel, dispatch, withEffects } from 'app/state/model';
import { newest } from 'app/state/newest';
import { AgentError } from 'framework/core/agent';
import { PushEventManager } from 'host/push';
import {
  type Client,
  checkSmsCode,
  checkVersion,
  getBaseInfo,
  getDetailUserInfo,
  getPermissionKeys,
  modifyPassword,
  saveNewPassword,
  sendCode,
  signIn,
  type UserBaseInfo,
  type UserDetailInfo,
  updateAvatar,
  updateUserInfo,
} from './userService';

interface UserState {
  baseInfo: UserBaseInfo;
  detailInfo: UserDetailInfo;
  /** The user's permission keys in the dealer account that is open. */
  rolePerminssion: readonly string[];
  /** Those about purchasing and contracts, once `purchasePermission.ts` has been asked for them. */
  purchasePermission: readonly string[];
}

const initial: UserState = { baseInfo: {}, detailInfo: {}, rolePerminssion: [], purchasePermission: [] };

const base = defineModel('user', initial, {
  setBaseInfo: (_state, baseInfo: UserBaseInfo) => ({ baseInfo }),
  setDetailInfo: ({ detailInfo }, info: UserDetailInfo) => ({ detailInfo: { ...detailInfo, ...info } }),
  setRolePermission: (_state, rolePerminssion: readonly string[]) => ({ rolePerminssion }),
  setPurchasePermission: (_state, purchasePermission: readonly string[]) => ({ purchasePermission }),
});

/** The signed-in user. */
export const user = withEffects(base, {
  getBaseInfo: newest(
    async (client?: Client) => (await getBaseInfo(client)) ?? {},
    (info) => {
      const userId = info.user?.userId;
      if (userId) PushEventManager.addAliasPromise({ aliasName: String(userId) });
      dispatch(base.setBaseInfo(info));
    },
  ),
  getDetailInfo: newest(
    async () => (await getDetailUserInfo()) ?? {},
    (info) => dispatch(base.setDetailInfo(info)),
  ),
  /** Saves the profile; it is shown once the backend has taken it. */
  async editInfo(profile: UserDetailInfo) {
    await updateUserInfo(profile);
    dispatch(base.setDetailInfo(profile));
  },
  async updateAvatar(url: string) {
    await updateAvatar(url);
    await dispatch(user.getBaseInfo());
  },
  getUserRoleAndPermission: newest(getPermissionKeys, (keys) => dispatch(base.setRolePermission(keys))),
  checkVersion,
  sendCode,
  checkSmsCode: ({ phone, code }: { phone: string; code: string }) => checkSmsCode(phone, code),
  saveNewPassword: ({ phone, password }: { phone: string; password: string }) =>
    saveNewPassword(phone, password),
  /** Whether somebody could sign in so; on this device nothing changes. */
  async isPassword({ phone, password }: { phone: string; password: string }) {
    try {
      return !!(await signIn({ username: phone, password }))?.access_token;
    } catch (failure) {
      if (failure instanceof AgentError && failure.status === 400) return false;
      throw failure;
    }
  },
  modifyPassword: ({ old, password }: { old: string; password: string }) => modifyPassword(old, password),
});

export const currentUserId = () => user.getState().baseInfo.user?.userId;

/** By which the store's clerks and leads know the user. */
export const currentProfileId = () => user.getState().detailInfo.id;
