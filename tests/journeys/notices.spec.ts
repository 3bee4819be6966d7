import { entrances, homes } from 'app/router/homes';
import { screens } from 'app/screens';
import { expect, openNotice, signIn, skipGuide, test, text } from './app';

// These open by the sign-in alone.
const closed = new Set<string>([...entrances, ...Object.values(homes).map(([work]) => work)]);

for (const [who, phone] of [
  ['clerk', '13800000002'],
  ['dealer', '13800000006'],
] as const) {
  test(`a notification can send a ${who} to any screen, whatever it forgets to tell`, async ({ page }) => {
    test.slow();
    const faults: string[] = [];
    await skipGuide(page);
    await signIn(page, phone);
    for (const name of Object.keys(screens).filter((screen) => !closed.has(screen))) {
      await openNotice(page, name);
      await page.waitForTimeout(60);
      if (await text(page, '页面无法显示').count()) faults.push(name);
      // The browser steps back for a user who touches the page now and then.
      await page.keyboard.press('Shift');
      await page.goBack();
    }
    expect(faults).toEqual([]);
  });
}
