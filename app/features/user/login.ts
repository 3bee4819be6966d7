import { router } from 'app/router/router';
import { forgetUser } from 'app/state/store';
import { agent, standingHeaders } from 'framework/core/agent';
import { clearStore, getStore, setStore } from 'framework/core/storage';
import { credentials } from 'host/credentials';
import { PushEventManager } from 'host/push';
import { type SignInQuery, signIn } from './userService';

/**
 * Ends the login on this device: its record, its headers and everything that was loaded under it. While the sign-in
 * stands over a form that stays, until it is known who signs in.
 */
export async function endLogin(): Promise<void> {
  agent.endSession();
  agent.updateConfig({ header: standingHeaders() });
  if (!router.isCovering()) forgetUser();
  PushEventManager.deleteAllAliasPromise();
  await clearStore('oauth');
}

interface Remembered {
  account: string;
  password: string;
  remember: boolean;
  consent: boolean;
}

/** What the login form starts with. */
export async function getRemembered(): Promise<Remembered> {
  const [account = '', remember = false, consent = false] = await Promise.all([
    getStore<string>('account'),
    getStore<boolean>('remeberMe'),
    getStore<boolean>('privacyChecked'),
  ]);
  const password = remember ? await credentials.read().catch(() => undefined) : undefined;
  return { account, password: password ?? '', remember, consent };
}

async function keep({ account, password, remember, consent }: Remembered) {
  await Promise.all([
    setStore('account', account),
    setStore('remeberMe', remember),
    setStore('privacyChecked', consent),
    remember ? credentials.save(password) : credentials.clear(),
  ]);
}

/** The remembered password is no longer the account's. */
export async function forgetPassword(phone: string) {
  if (phone === (await getStore('account'))) await credentials.clear().catch(() => {});
}

/** Signs in under a new login; yields false when the backend granted none. */
export async function startLogin(query: SignInQuery, remember: boolean): Promise<boolean> {
  await endLogin();
  const oauth = await signIn(query);
  if (!oauth?.access_token) return false;
  const { access_token, token_type = 'Bearer', express_in } = oauth;
  agent.updateConfig({ header: standingHeaders({ access_token, token_type }) });
  await setStore('oauth', oauth, express_in);
  // A device that can't keep the account still lets the user in.
  await keep({ account: query.username, password: query.password, remember, consent: true }).catch(() => {});
  return true;
}
