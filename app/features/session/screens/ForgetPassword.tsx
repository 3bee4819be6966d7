/*
 * Opens the shared password form for somebody who isn't signed in, so no stored account is asked
 * for.
 */
import { SetPassword } from './SetPassword';

export default function ForgetPassword() {
  return <SetPassword title="忘记密码" />;
}
