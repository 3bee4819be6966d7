/*
 * Starts the app and waits for the login form.
 */
import { test } from './phone';

test('the app starts', async ({ phone }) => {
  await phone.see('登录手机号');
});
