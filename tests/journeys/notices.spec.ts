import type { Page, Request } from '@playwright/test';
import { entrances, homes } from 'app/router/homes';
import { screens } from 'app/screens';
import { expect, openNotice, signIn, skipGuide, test, text } from './app';

// These open by the sign-in alone.
const closed = new Set<string>([...entrances, ...Object.values(homes).map(([work]) => work)]);

/** What has changed by now shows, and has asked for what it needs. */
const drawn = (page: Page) =>
  page.evaluate(async () => {
    for (let frame = 0; frame < 2; frame += 1) await new Promise(requestAnimationFrame);
  });

for (const [who, phone] of [
  ['clerk', '13800000002'],
  ['dealer', '13800000006'],
] as const) {
  test(`a notification can send a ${who} to any screen, whatever it forgets to tell`, async ({ page }) => {
    test.slow();
    const faults: string[] = [];
    const underWay = new Set<Request>();
    page.on('request', (request) => underWay.add(request));
    for (const end of ['requestfinished', 'requestfailed'] as const)
      page.on(end as 'requestfinished', (request) => underWay.delete(request));
    await skipGuide(page);
    await signIn(page, phone);
    for (const name of Object.keys(screens).filter((screen) => !closed.has(screen))) {
      await openNotice(page, name);
      await drawn(page);
      await expect.poll(() => underWay.size).toBe(0);
      await drawn(page);
      if (await text(page, '页面无法显示').count()) faults.push(name);
      // The browser steps back for a user who touches the page now and then.
      await page.keyboard.press('Shift');
      await page.goBack();
    }
    expect(faults).toEqual([]);
  });
}
