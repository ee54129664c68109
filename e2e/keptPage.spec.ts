/*
 * Checks what a page shows when the browser's Back brings it up again: a checkout in a partner's
 * frame, a checkout with the whole window, and the balance at home. The tests sign in, leave for
 * another address and return, then look for traces of the earlier session. Where the page itself
 * can't tell enough, they read the requests standIn received or a record the page kept of itself.
 */
import { chromiumOptions, findChromium } from '../scripts/support/chromium.ts';
import { appUrl, standInUrl } from './support/appUrl.ts';
import { openCheckout, press, proveNumber } from './support/openCheckout.ts';
import { demoCustomer, enterCode, enterPasscode, signIn } from './support/signIn.ts';
import { expect, test } from './support/test.ts';

// Only the whole browser keeps a page for "Back" as it was, and tests usually switch that off.
test.use({
  launchOptions: {
    ...chromiumOptions(),
    executablePath: findChromium(),
    ignoreDefaultArgs: ['--disable-back-forward-cache'],
  },
});

// The app fixture is named though not used, because Playwright sets up a fixture only when a test
// asks for it.
test('whoever goes back to the partner’s checkout begins anew, with nobody signed in', async ({
  app: _app,
  page,
  standIn,
}) => {
  const { phone, passcode } = demoCustomer('wallet only');
  const frame = await openCheckout(page, { code: phone });
  await proveNumber(frame);
  await press(frame, 'Continue');
  await enterPasscode(frame, passcode);
  await expect(frame.getByRole('radio', { name: /4417/ })).toBeVisible();

  const lastCommand = async () =>
    (await standIn.requests()).findLast(({ path }) => path === '/zarrow/onboarding/command');
  // Shows that commands carried a token before leaving. Without this, its absence at the end would
  // prove nothing.
  expect(await lastCommand()).toMatchObject({ tokenId: expect.any(String) });

  // A page that is loaded anew would forget this.
  await page.evaluate(() => document.documentElement.setAttribute('data-kept', ''));
  const shop = page.url();
  await page.evaluate(() => window.location.assign('/sandbox'));
  await page.waitForURL('**/sandbox');
  await page.evaluate(() => window.history.back());
  // A kept page doesn't load a second time, so waiting for its load event could go on for good.
  await page.waitForURL(shop, { waitUntil: 'commit' });
  await expect(page.locator('html[data-kept]')).toBeAttached();
  // The frames of a kept page are out of the test's sight, but the back end sees who asks.
  await expect.poll(async () => (await lastCommand())?.tokenId).toBeUndefined();
});

test('so does whoever goes back to a checkout that had the whole window', async ({ app, page }) => {
  const { phone, passcode } = demoCustomer('wallet only');
  await app.open(`/link/wallet/v2/checkout?code=${phone}`, { platform: 'web' });
  await press(page, 'Continue');
  await enterCode(page);
  await press(page, 'Continue');
  await enterPasscode(page, passcode);
  const card = page.getByRole('radio', { name: /4417/ });
  await card.waitFor();
  await page.goto(`${standInUrl()}/sandbox`);
  await page.goBack();
  // Awaited first, since the card would also be missing from a page that is still blank.
  await expect(page.getByRole('button', { name: 'Continue' })).toBeVisible();
  await expect(card).toHaveCount(0);
});

test('whoever goes back after signing out never sees the balance, and who hasn’t sees it again', async ({
  app,
  page,
}) => {
  await page.emulateMedia({ reducedMotion: 'no-preference' });
  await app.open();
  await signIn(page, 'everything');
  const balance = page.getByTestId('total-balance');
  // Outside the app but of the same origin, so what is written to localStorage there reaches the
  // app.
  const elsewhere = new URL('/favicon.ico', appUrl()).href;
  const leave = async () => {
    await page.evaluate((url) => window.location.assign(url), elsewhere);
    await page.waitForURL(elsewhere);
  };
  const goBack = async () => {
    await page.evaluate(() => window.history.back());
    await page.waitForURL((url) => url.href !== elsewhere, { waitUntil: 'commit' });
  };
  await page.evaluate(() => {
    const sights: boolean[] = [];
    Object.assign(window, { sights });
    // Notes in every frame whether the balance can be seen. Missing or fully transparent both
    // count as unseen, so even a brief flash leaves a true behind.
    const look = () => {
      const shown = document.querySelector('[data-testid=total-balance]');
      sights.push(shown?.checkVisibility({ checkOpacity: true }) ?? false);
      requestAnimationFrame(look);
    };
    // Emptied on leaving, so the list holds just the frames since the return. The array stays the
    // same one that window.sights points to.
    window.addEventListener('pagehide', () => {
      sights.length = 0;
    });
    look();
  });
  const sights = () => page.evaluate(() => (window as unknown as { sights?: boolean[] }).sights);

  await leave();
  await goBack();
  await expect.poll(async () => (await sights())?.at(-1)).toBe(true);

  await leave();
  // So a page that closes leaves word that nobody is signed in any more.
  await page.evaluate(() => localStorage.setItem('deleted:vantu_user_session', 'true'));
  await goBack();
  await expect(balance).toHaveCount(0);
  await expect(page.locator('html')).toHaveCSS('opacity', '1');
  // The false proves that frames were recorded at all: an empty list would pass the next check as
  // well.
  expect(await sights()).toContain(false);
  expect(await sights()).not.toContain(true);
});
