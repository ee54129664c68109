import { chromiumOptions, findChromium } from '../scripts/support/chromium.ts';
import { openCheckout, press, proveNumber } from './support/openCheckout.ts';
import { demoCustomer, enterPasscode } from './support/signIn.ts';
import { expect, test } from './support/test.ts';

// Only the whole browser keeps a page for "Back" as it was, and tests usually switch that off.
test.use({
  launchOptions: {
    ...chromiumOptions(),
    executablePath: findChromium(),
    ignoreDefaultArgs: ['--disable-back-forward-cache'],
  },
});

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
  expect(await lastCommand()).toMatchObject({ tokenId: expect.any(String) });

  // A page that is loaded anew would forget this.
  await page.evaluate(() => document.documentElement.setAttribute('data-kept', ''));
  const shop = page.url();
  await page.evaluate(() => window.location.assign('/sandbox'));
  await page.waitForURL('**/sandbox');
  await page.evaluate(() => window.history.back());
  await page.waitForURL(shop, { waitUntil: 'commit' });
  await expect(page.locator('html[data-kept]')).toBeAttached();
  // The frames of a kept page are out of the test's sight, but the back end sees who asks.
  await expect.poll(async () => (await lastCommand())?.tokenId).toBeUndefined();
});
