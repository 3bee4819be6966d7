import { useOneRun } from 'app/components/useOneRun';
import { configCenter } from 'app/features/config/configCenter';
import { getFuncList } from 'app/features/home/funcListService';
import { openDealerSide, openStoreSide } from 'app/features/home/openBusiness';
import { returnToWork } from 'app/features/home/returnToWork';
import { endLogin, startLogin } from 'app/features/user/login';
import { type Captcha, getCaptcha } from 'app/features/user/userService';
import { router } from 'app/router/router';
import { failureText, isHandled } from 'app/state/failure';
import { dispatch } from 'app/state/model';
import { forgetUser } from 'app/state/store';
import { AgentError } from 'framework/core/agent';
import { Toast } from 'framework/ui-kit/Toast';
import { useState } from 'react';

const NO_RIGHTS = '您没有使用该APP的功能权限,请联系管理员添加功能权限';

export interface LoginValues {
  username: string;
  password: string;
  captcha_answer?: string;
}

/** Signs in and goes on to where the user works. The captcha is there once the backend has asked for one. */
export function useSignIn(onNewCaptcha: () => void) {
  const [captcha, setCaptcha] = useState<Captcha>();

  const renewCaptcha = () =>
    getCaptcha().then(
      (renewed) => {
        setCaptcha(renewed);
        onNewCaptcha();
      },
      () => {
        // The picture that shows can still be tapped.
      },
    );

  const { run: signIn, busy } = useOneRun(async (values: LoginValues, remember: boolean) => {
    const isHere = router.here();
    try {
      const token = captcha && { captcha_token: captcha.captcha_token };
      if ((await startLogin({ ...values, ...token }, remember)) && isHere()) await goToWork(isHere);
    } catch (failure) {
      if (isHandled(failure)) return;
      const refusal = refusalOf(failure);
      Toast.info(refusal ?? failureText(failure));
      if (refusal && (captcha || refusal === '图形验证码不正确')) renewCaptcha();
    }
  });

  return { busy, captcha, renewCaptcha, signIn };
}

/** Why the backend doesn't let the user in. Its reply may hold a message besides, which says less. */
function refusalOf(failure: unknown): string | undefined {
  if (!(failure instanceof AgentError) || failure.status !== 400) return undefined;
  const body = failure.response?.body;
  return (typeof body === 'object' && body?.error_description) || failureText(failure);
}

/** Only while the login screen shows: who has gone on to another one stays there. */
async function goToWork(isHere: () => boolean) {
  const businesses = await checkedBusinesses(isHere);
  if (!businesses || !isHere()) return;
  if (router.isCovering()) {
    const isBack = await returnToWork();
    if (!isHere()) return;
    if (isBack) return router.uncover();
    router.dropCovered();
    forgetUser();
  }
  const problem = await open(businesses);
  if (problem) {
    Toast.info(problem);
    await endLogin();
  } else if (!configCenter.getState().address.length) {
    dispatch(configCenter.getAddress());
  }
}

async function open([business, ...others]: readonly string[]): Promise<string | undefined> {
  if (others.length) router.reset('FuncList');
  else if (business === 'store') return openStoreSide(NO_RIGHTS);
  else if (business === 'purchase') return openDealerSide();
  else return NO_RIGHTS;
}

/** The user's businesses; nothing when the login is good for no more than a new password. */
async function checkedBusinesses(isHere: () => boolean) {
  Toast.loading('验证登录状态...');
  try {
    return (await getFuncList()) ?? [];
  } catch (failure) {
    const body = failure instanceof AgentError && failure.status === 423 ? failure.response?.body : undefined;
    const code = typeof body === 'object' ? body?.code : undefined;
    if (!isHere()) return;
    if (code === 1001) router.push('ChangePassword', { needLogout: true });
    else if (code === 1002) Toast.info('您的账号已在其它设备登录，请确认账号安全');
    else throw failure;
  } finally {
    Toast.hide();
  }
}
