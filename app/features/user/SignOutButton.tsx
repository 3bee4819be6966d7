import { forgetNotice } from 'app/router/push';
import { router } from 'app/router/router';
import { Button } from 'framework/ui-kit/Button';
import { createStyles } from 'framework/ui-kit/styles';
import { endLogin } from './login';

export function signOut() {
  endLogin();
  // After a new password that was set on the login, what was tapped there still waits.
  if (router.isSignedIn()) forgetNotice();
  router.reset('Login');
}

export const SignOutButton = () => (
  <Button type="ghost" style={styles.button} onPress={signOut}>
    退出当前账号
  </Button>
);

const styles = createStyles({ button: { marginTop: 24 } });
