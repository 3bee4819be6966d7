import { resolve } from 'node:path';
import type { Locator, Page, Route } from '@playwright/test';
import { test as base, expect, now } from '../practice';

/** Messages go by themselves: the page keeps what they said. */
const listen = (page: Page) =>
  page.addInitScript(() => {
    const messages: string[] = [];
    Object.assign(window, { messages });
    new MutationObserver((changes) => {
      for (const { target, addedNodes } of changes) {
        if ((target as Element).role !== 'status') continue;
        for (const { textContent } of addedNodes) if (textContent) messages.push(textContent);
      }
    }).observe(document, { childList: true, subtree: true });
  });

/** A page whose errors fail the journey. */
async function watched(page: Page, errors: string[]) {
  page.on('pageerror', (error) => errors.push(error.stack ?? error.message));
  await listen(page);
  await page.clock.setSystemTime(now());
  return page;
}

interface Fixtures {
  /** Opens the app on the phone of somebody else. */
  newPhone: () => Promise<Page>;
}

export const test = base.extend<Fixtures>({
  site: [resolve('dist'), { scope: 'worker' }],
  page: async ({ page }, use) => {
    const errors: string[] = [];
    await use(await watched(page, errors));
    expect(errors, 'errors in the page').toEqual([]);
  },
  newPhone: async ({ browser }, use) => {
    const errors: string[] = [];
    const pages: Page[] = [];
    await use(async () => {
      const page = await (await browser.newContext()).newPage();
      pages.push(page);
      return watched(page, errors);
    });
    for (const page of pages) await page.context().close();
    expect(errors, 'errors in the other pages').toEqual([]);
  },
});

export type { Practice } from '../practice';
export { expect, now };

/** Signs in and waits until the login screen has gone. */
export async function signIn(page: Page, phone: string, password = 'korlo123') {
  await page.goto('/');
  await page.getByRole('textbox', { name: '登录手机号' }).fill(phone);
  await page.getByRole('textbox', { name: '密码' }).fill(password);
  const consent = page.getByRole('checkbox', { name: /同意/ });
  if ((await consent.getAttribute('aria-checked')) !== 'true') await consent.click();
  await page.getByRole('button', { name: '登录' }).click();
  await expect(page.getByRole('button', { name: '登录' })).toHaveCount(0);
}

/** A device on which the guide for store users has been seen. */
export const skipGuide = (page: Page) =>
  page.addInitScript(() => {
    // The charts' frames have no storage.
    if (window === window.top) localStorage.setItem('korlo/notFirst', '{"data":true,"until":null}');
  });

/** A button of the screen on top (those beneath have no role), or of a dialog over it. A duplicate fails the journey. */
export const button = (on: Page | Locator, name: string | RegExp) =>
  on.getByRole('button', { name, exact: true });
export const dialog = (page: Page, name: string) => page.getByRole('dialog', { name });
/** A text of the screen on top. */
export const text = (page: Page, words: string | RegExp) =>
  page.getByText(words).filter({ visible: true }).last();

/** The user was told so, since the last message that the journey has asked for; it may be gone from the screen. */
export const told = (page: Page, words: string | RegExp) =>
  expect
    .poll(
      () =>
        page.evaluate((wanted) => {
          const { messages } = window as unknown as { messages: string[] };
          const place = messages.findIndex((one) =>
            typeof wanted === 'string' ? one.includes(wanted) : wanted.test(one),
          );
          return place < 0 ? [...messages] : !!messages.splice(0, place + 1);
        }, words),
      { message: `the message "${words}"` },
    )
    .toBe(true);

/** What the user was told since. */
export const messages = (page: Page) =>
  page.evaluate(() => (window as unknown as { messages: string[] }).messages);

/** Two taps of an impatient finger, so quick that no reply comes between them. */
export async function tapTwice(target: Locator) {
  await target.click({ trial: true });
  await target.evaluate(async (element) => {
    const { x, y, width, height } = element.getBoundingClientRect();
    const [clientX, clientY] = [x + width / 2, y + height / 2];
    const tap = () =>
      document
        .elementFromPoint(clientX, clientY)
        ?.dispatchEvent(new MouseEvent('click', { bubbles: true, cancelable: true, clientX, clientY }));
    tap();
    // The page draws what the first tap has changed.
    for (let turn = 0; turn < 10; turn += 1) await null;
    tap();
  });
}

function gate() {
  let open = () => {};
  const opened = new Promise<void>((resolve) => {
    open = resolve;
  });
  return { open, opened };
}

/**
 * The next call that the pattern means arrives, and its reply comes when the journey releases it. `arrived` ends when
 * the backend has answered. `changes` are made to its reply.
 */
export async function hold(page: Page, calls: string | RegExp, changes?: Parameters<Route['fulfill']>[0]) {
  const [arrival, release, end] = [gate(), gate(), gate()];
  await page.route(
    calls,
    async (route) => {
      const response = await route.fetch();
      arrival.open();
      await release.opened;
      await route.fulfill({ response, ...changes });
      end.open();
    },
    { times: 1 },
  );
  return {
    arrived: arrival.opened,
    release: () => {
      release.open();
      return end.opened;
    },
  };
}

/** The next call that the pattern means arrives, and only its reply is lost. */
export const loseReply = (page: Page, calls: string | RegExp) =>
  page.route(
    calls,
    async (route) => {
      await route.fetch();
      await route.abort();
    },
    { times: 1 },
  );

/** So long after a call that got no answer it can't be on its way any more. */
export const outwait = (page: Page) => page.clock.setSystemTime(now().getTime() + 2 * 60_000);

/** Types by an input method: `compose` shows its steps, `choose` ends them. */
export async function inputMethod(page: Page) {
  const keyboard = await page.context().newCDPSession(page);
  return {
    async compose(...steps: string[]) {
      for (const text of steps)
        await keyboard.send('Input.imeSetComposition', {
          text,
          selectionStart: text.length,
          selectionEnd: text.length,
        });
    },
    choose: (text: string) => keyboard.send('Input.insertText', { text }),
  };
}

/** A tap on a notification that opens a route. */
export const openNotice = (page: Page, url: string, extra = {}) =>
  page.evaluate((to) => (window as unknown as { practice: { push(to: object): void } }).practice.push(to), {
    url,
    extra,
  });

/** A picture of one point. */
export const dot = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mNk+M9QDwADhgGAWjR9awAAAABJRU5ErkJggg==',
  'base64',
);

/** Hands over a photo at the form's tile of that name; it may still be on its way afterwards. */
export async function addPhoto(page: Page, tile: string, from: '拍照上传' | '选择相册' = '拍照上传') {
  await page.getByRole('button', { name: tile, exact: true }).click();
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: from }).click();
  await (await chooser).setFiles({ name: 'a.png', mimeType: 'image/png', buffer: dot });
}
