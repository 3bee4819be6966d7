/*
 * Checks gestures on a touch screen: a swipe that closes the filters, and a tap directly after a
 * swipe between photos. Swipes are sent as raw touch events through the browser's devtools
 * protocol, so the browser itself decides what becomes of them.
 */
import type { Page } from '@playwright/test';
import { button, dialog, expect, signIn, skipGuide, test } from './app';

// Playwright's `tap` fails in a context without touch.
test.use({ hasTouch: true, isMobile: true });

/** Swipes sideways as quickly as a thumb: the browser does with it what it does with a real one. */
async function swipeOn(page: Page) {
  // Such sessions exist in Chromium-based browsers only.
  const devtools = await page.context().newCDPSession(page);
  return async (from: number, to: number) => {
    // Seconds, as the protocol expects. Starting 0.1 in the past lets the last event, at start +
    // 0.1, carry a time that has already come.
    const start = Date.now() / 1000 - 0.1;
    // `step` is the part of the way covered: from 100 to 350, step 0.25 gives x = 162.5 at 0.025
    // seconds.
    const tell = (type: 'touchStart' | 'touchMove' | 'touchEnd', step: number) =>
      devtools.send('Input.dispatchTouchEvent', {
        type,
        touchPoints: type === 'touchEnd' ? [] : [{ x: from + step * (to - from), y: 400 }],
        // It is as quick on a slow machine.
        timestamp: start + step / 10,
      });
    await tell('touchStart', 0);
    for (const step of [0.25, 0.5, 0.75, 1]) await tell('touchMove', step);
    // An ending touch must carry no points, hence the empty list above.
    await tell('touchEnd', 1);
  };
}

test('a swipe shuts the filters, and the list stays', async ({ page }) => {
  await signIn(page, '13800000004');
  await page.getByText('杭州晟和厨电有限公司').tap();
  await button(page, '批发订单').tap();
  const swipe = await swipeOn(page);
  await button(page, '筛选').tap();
  // A trial tap waits until the button could be tapped but doesn't tap it, so the swipe begins
  // once the panel has come to rest.
  await button(dialog(page, '筛选'), '确定').tap({ trial: true });
  await swipe(100, 350);
  await expect(dialog(page, '筛选')).toHaveCount(0);
  // The swipe must close the panel only, without also going back from the list behind it.
  await expect(button(page, '筛选')).toBeVisible();
});

test('the tap after a swipe between photos counts', async ({ page }) => {
  await skipGuide(page);
  await signIn(page, '13800000002');
  await button(page, '新品上样').tap();
  await button(page, '新增').tap();
  await button(page, /照片示例/)
    .first()
    .tap();
  const swipe = await swipeOn(page);
  await expect(page.getByText('1/2')).toBeVisible();
  await swipe(300, 100);
  // Tapped straight after the swipe, with no wait between: the gesture must not swallow it.
  await button(page, '关闭').tap();
  await expect(dialog(page, '查看图片')).toHaveCount(0);
});
