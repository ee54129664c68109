/*
 * Checks how the app polls for a new token after an enrollment, with the browser's clock under the
 * test's control. A shared helper steps the clock and returns the number of refreshes, which each
 * test compares with an exact figure.
 */
import type { Page } from '@playwright/test';
import { openGallery } from './support/openGallery.ts';
import { demoCustomer, signIn } from './support/signIn.ts';
import { expect, test } from './support/test.ts';

const outcome = (page: Page) => page.getByTestId('enrollment-outcome');

/** Waits for the wallet while the clock jumps from second to second. */
async function waitForWallet(page: Page) {
  let refreshes = 0;
  let replies = 0;
  const isRefresh = (url: string) => url.endsWith('/auth/oauth/token');
  page.on('request', (request) => isRefresh(request.url()) && refreshes++);
  page.on('requestfinished', (request) => isRefresh(request.url()) && replies++);

  // From here on the page's time moves only when the test runs it, so timers can't fire between
  // the steps.
  await page.clock.pauseAt(Date.now() + 60_000);
  await page.getByRole('button', { name: 'Wait for the wallet' }).click();
  let seconds = 0;
  while ((await outcome(page).innerText()) === 'Waiting') {
    await page.clock.runFor(1000);
    seconds += 1;
    // One refresh may come at once and one more with each second: after 3 seconds at most 4.
    expect(refreshes).toBeLessThanOrEqual(seconds + 1);
    // Replies travel in real time while the clock is stopped. Moving on before they are in would
    // count seconds in which the app was still waiting.
    await expect.poll(() => refreshes - replies, { intervals: [20] }).toBe(0);
  }
  // Five further seconds would reveal a poll that goes on after the outcome is known; its
  // refreshes would raise the returned count.
  await page.clock.runFor(5000);
  await page.clock.resume();
  return refreshes;
}

test.beforeEach(async ({ app, page }) => {
  await app.open();
  await signIn(page, 'checking only');
  await page.clock.install();
  await openGallery(app, 'Session');
  await outcome(page).waitFor();
});

test('a new token is asked for once a second until it carries the new product', async ({
  page,
  standIn,
}) => {
  await standIn.enroll(demoCustomer('checking only').phone, 'vantu_wallet', 3);
  const refreshes = await waitForWallet(page);
  await expect(outcome(page)).toHaveText('The wallet is there');
  expect(refreshes).toBe(5);
});

test('after two minutes without the new product the wait ends with an error', async ({
  app,
  page,
}) => {
  test.slow();
  app.expectError(/Failed to poll for Enrollment: vantu_wallet/);
  const refreshes = await waitForWallet(page);
  await expect(outcome(page)).toHaveText('No wallet: REACHED_MAX_ITERATION');
  expect(refreshes).toBe(120);
});
