import { agent, standingHeaders } from 'framework/core/agent';
import { version } from 'framework/core/constants';
import { type Environment, envDomains, isEnvironment } from 'framework/core/domains';
import { isSameId } from 'framework/core/ids';
import { getStore, setStore } from 'framework/core/storage';
import { DefaultEnv, EnvRegister } from 'host/environment';
import { Platform } from 'react-native';
import { isAnythingFilled } from './components/form/useLeaveGuard';
import { endLogin } from './features/user/login';
import type { OauthRecord } from './features/user/userService';
import { loadAllScreens, provideScreens } from './router/loadScreen';
import { keepNotice, provideNotices } from './router/push';
import { router } from './router/router';
import { screens } from './screens';
import { onLostLogin } from './state/failure';

const environments: { id: Environment; name: string }[] = [
  { id: 'dev', name: '开发环境' },
  { id: 'prepub', name: '预发环境' },
  { id: 'production', name: '生产环境' },
];

let chosen: string | undefined;

/** Gives the agent the environment's host and the stored login. */
async function initAgent(): Promise<void> {
  const oauth = await getStore<OauthRecord>('oauth');
  const key = [chosen, DefaultEnv].find(isEnvironment) ?? 'production';
  agent.init({ ...envDomains[key], header: standingHeaders(oauth) });
}

/** Leaves a mark on the device for each version of the app that was launched. */
async function markLaunch() {
  const key = `isEnter${version[Platform.OS as keyof typeof version]}` as const;
  if (!(await getStore(key))) await setStore(key, true);
}

/** The login screen comes first. */
const OTHERS_AFTER_MS = 1000;

/** What has to stand before the first screen. */
export function start() {
  provideScreens(screens);
  provideNotices(() => import('./notices'));
  // A screen that is missing then loads when it is opened.
  setTimeout(() => loadAllScreens().catch(() => {}), OTHERS_AFTER_MS);
  initAgent();
  markLaunch().catch(() => {});
  EnvRegister(
    environments.map((entry) => ({ ...entry, default: isSameId(entry.id, DefaultEnv) })),
    ({ id }) => {
      chosen = id;
      initAgent();
    },
  );
  onLostLogin(() => {
    const isKept = router.isSignedIn() && isAnythingFilled();
    return {
      note: isKept ? '填写的内容已保留，登录后可继续' : undefined,
      go() {
        if (isKept) router.cover();
        endLogin();
        if (!router.isSignedIn()) return;
        keepNotice();
        router.reset('Login', { needBack: true, reloadBack: true });
      },
    };
  });
  if (!__DEV__) {
    for (const name of ['log', 'error', 'info', 'debug', 'warn'] as const) console[name] = () => {};
  }
}
