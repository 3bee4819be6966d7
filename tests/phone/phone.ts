/*
 * Gives tests a `phone` fixture on top of the practice backend: the bundle for `system` is
 * started, handed to the test and switched off afterwards. `system` holds for a whole worker,
 * while `host` can differ from test to test.
 */
import { ahead, test as base, expect } from '../practice';
import type { System } from './player/bridge';
import { type Phone, startPhone } from './player/phone';

export interface PhoneSettings {
  system: System;
}

interface Fixtures {
  /** Stand-ins for modules of the host shell. */
  host: Record<string, object>;
  phone: Phone;
}

export const test = base.extend<Fixtures, PhoneSettings>({
  system: ['android', { option: true, scope: 'worker' }],
  host: [{}, { option: true }],
  phone: async ({ system, host, backend }, use) => {
    // The guide for store users has been seen.
    const kept = new Map([['korlo/notFirst', '{"data":true,"until":null}']]);
    const phone = await startPhone({
      system,
      bundle: `build/${system}.bundle`,
      backend: backend.address,
      ahead,
      kept,
      host,
    });
    await use(phone);
    phone.switchOff();
    // Runs after the test body, so a fault met on the way fails a test whose own steps passed.
    expect(phone.faults).toEqual([]);
  },
});

export { expect };

export async function signIn(phone: Phone, mobile: string) {
  await phone.type('登录手机号', mobile);
  await phone.type('密码', 'korlo123');
  await phone.tap(/^同意并已阅读/);
  await phone.tap('登录');
}
