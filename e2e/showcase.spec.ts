import type { Page } from '@playwright/test';
import { accessibilityFaults } from './support/accessibilityFaults.ts';
import { button, heading } from './support/apply.ts';
import { askForCode, demoCustomer, enterCode, enterPasscode, signIn } from './support/signIn.ts';
import { expect, test } from './support/test.ts';

const tab = (page: Page, name: string | RegExp) => page.getByRole('tab', { name, exact: true });

/** The tiles that the device remembers as seen, with the time of each. */
const seenTiles = (page: Page): Promise<Record<string, number>> =>
  page.evaluate(() => {
    const key = Object.keys(localStorage).find((each) => each.endsWith(':SEEN_SHOWCASE_TILES'));
    return JSON.parse((key && localStorage.getItem(key)) ?? '{}');
  });

test('Discover begins with three tiles at most, which count as seen once the customer has left', async ({
  app,
  page,
  standIn,
}) => {
  const { phone, passcode = '' } = demoCustomer('wallet only');
  await standIn.changePoints(phone, { earned: 25 });
  await app.open();
  await askForCode(page, phone);
  await enterCode(page);
  await enterPasscode(page, passcode);
  await expect(heading(page, 'How our checking compares')).toBeVisible();
  await button(page, 'Close').click();
  await tab(page, /Discover/).click();
  await expect(heading(page, 'Discover')).toBeVisible();
  await expect(page.getByTestId('featured-grovane-tile').first()).toBeVisible();
  await expect(page.getByTestId('featured-cashback-tile')).toHaveCount(0);
  expect(await accessibilityFaults(page)).toEqual([]);
  expect(await seenTiles(page)).toEqual({});

  await tab(page, 'Wallet').click();
  await expect.poll(async () => Object.keys(await seenTiles(page))).toHaveLength(3);
  const seen = await seenTiles(page);

  await standIn.changePoints(phone, { earned: 1 });
  await app.open('/', { e2eShouldDisplayAllFeaturedTiles: true });
  await tab(page, /Discover/).click();
  await expect(page.getByTestId('featured-grovane-plus-tile').first()).toBeAttached();
  await button(page, 'Your points are worth $0.26').click();
  await expect(button(page, 'Open an account')).toBeVisible();
  expect(await seenTiles(page)).toMatchObject(seen);
});

test('a birthday is celebrated before anything else on Discover, and one press switches on its offer', async ({
  app,
  page,
  standIn,
}) => {
  await app.open();
  await signIn(page, 'collects points');
  await standIn.reachMilestone(demoCustomer('collects points').phone, 'VANTU_BIRTHDAY');
  // It names no campaign, and so leads to Discover without the way by home.
  app.expectError(/Campaign interstitial deeplink failed/);
  await app.open('/link/points/campaign');
  const celebration = page.getByRole('dialog', { name: 'Happy birthday!' });
  await expect(celebration).toBeVisible();
  await expect(page.getByRole('dialog')).toHaveCount(1);
  expect(await accessibilityFaults(page)).toEqual([]);
  await celebration.getByRole('button', { name: 'Turn it on' }).click();
  await expect(page.getByText('Your birthday reward is on')).toBeVisible();
  await expect(celebration).toHaveCount(0);
  await expect(page.getByRole('dialog')).toContainText('What do you spend the most on?');

  await app.open('/link/spend/cashrewards');
  await expect(button(page, 'Turn off, Cinema Lumen')).toBeVisible();
});

test('another year together is celebrated at home, once, and leads to its offer', async ({
  app,
  page,
  standIn,
}) => {
  await standIn.reachMilestone(demoCustomer('collects points').phone, 'VANTU_ANNIVERSARY');
  await app.open();
  await signIn(page, 'collects points');
  const celebration = page.getByRole('dialog', { name: 'Another year together' });
  await celebration.getByRole('button', { name: 'See the offer' }).click();
  await expect(page.getByRole('dialog')).toContainText('Lark & Loaf Bakery');
  await expect(celebration).toHaveCount(0);
});

test('who has earned Plus hears of it at home, once, though no note can be taken of it', async ({
  app,
  page,
  standIn,
}) => {
  await app.open();
  await signIn(page, 'collects points');
  await standIn.reachMilestone(demoCustomer('collects points').phone, 'VANTU_PLUS_STATUS_GRANTED');
  await standIn.fail({ path: '/halden/*/v1', method: 'PUT', status: 400 });
  await app.open();
  const news = page.getByTestId('plus-unlocked-interstitial');
  await expect(news).toBeVisible();
  await page.getByTestId('close-nav-icon').click();
  await expect(page.getByTestId('total-balance')).toBeVisible();
  await expect(news).toHaveCount(0);
});

test('who isn’t interested in crypto is offered it no more', async ({ app, page }) => {
  await app.open();
  await signIn(page, 'new to crypto');
  const offer = page.getByTestId('crypto-welcome-promo-card');
  await offer.scrollIntoViewIfNeeded();
  await offer.click();
  await expect(heading(page, 'Your first coins')).toBeVisible();
  await expect(page.getByTestId('crypto-cross-sell-card-3')).toBeAttached();
  expect(await accessibilityFaults(page)).toEqual([]);
  await button(page, 'Not interested').click();
  await expect(heading(page, 'Discover more')).toBeVisible();
  await expect(offer).toHaveCount(0);
});
