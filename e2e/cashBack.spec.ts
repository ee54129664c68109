import type { Page } from '@playwright/test';
import { drag } from './support/drag.ts';
import { demoCustomer, signIn } from './support/signIn.ts';
import { expect, test } from './support/test.ts';

test.use({ hasTouch: true });

const OFFERS = '/link/spend/cashrewards';
const NEARBY = '/link/rewards/near-you';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true });
const toast = (page: Page, text: string) =>
  page.getByTestId('global-toast-toast').filter({ hasText: text });
const chosen = (page: Page) =>
  page.getByTestId('rewards-offers-ChooseOne').getByRole('button', { name: /^Turn off/ });
const sheet = (page: Page) => page.getByRole('dialog');

test.beforeEach(async ({ app, page }) => {
  await app.open();
  await signIn(page, 'collects points');
});

test('of the offers to choose from one is on, and the customer reads which one it replaced', async ({
  app,
  page,
}) => {
  await app.open(OFFERS);
  await button(page, 'Activate, Elm Street Pharmacy').click();
  await expect(toast(page, 'Elm Street Pharmacy is on')).toBeVisible();
  await expect(chosen(page)).toHaveAccessibleName('Turn off, Elm Street Pharmacy');

  await button(page, /^Lark & Loaf Bakery$/).click();
  await expect(sheet(page)).toContainText('It takes the place of Elm Street Pharmacy.');
  await sheet(page).getByRole('button', { name: 'Activate' }).click();
  await expect(toast(page, 'Lark & Loaf Bakery is on')).toContainText('Elm Street Pharmacy is off');

  await app.open(OFFERS);
  await expect(chosen(page)).toHaveCount(1);
  await expect(chosen(page)).toHaveAccessibleName('Turn off, Lark & Loaf Bakery');
  await chosen(page).click();
  await expect(toast(page, 'Lark & Loaf Bakery is off')).toBeVisible();
  await expect(chosen(page)).toHaveCount(0);
});

test('a shop’s offer opens its site, and one for customers with Plus leads to direct deposit', async ({
  app,
  page,
  context,
}) => {
  await app.open(OFFERS);
  const shop = context.waitForEvent('page');
  await button(page, 'Shop, Copper & Kiln').click();
  await (await shop).getByRole('heading', { name: 'www.copperandkiln.example' }).waitFor();
  await button(page, 'Set up direct deposit, Grovane').click();
  await expect(page.getByTestId('rewards-offers-screen')).toBeHidden();
  await expect(page).toHaveURL(/direct-?deposit/i);
});

test('whoever comes from the introduction to points goes back home, not to it', async ({
  page,
}) => {
  await page.getByRole('tab', { name: 'Profile' }).click();
  await page.getByTestId('points-button-press-container').click();
  await button(page, 'See offers').click();
  await expect(page.getByTestId('rewards-offers-screen')).toBeVisible();
  await button(page, /^Back$/).click();
  await expect(page.getByTestId('total-balance')).toBeVisible();
  await expect(page.getByTestId('rewards-offers-screen')).toBeHidden();
});

test.describe('with a location', () => {
  test.use({
    permissions: ['geolocation'],
    geolocation: { latitude: 36.19, longitude: -94.13 },
  });

  test('an offer on gas is claimed, given back, and refused once it’s enough for a day', async ({
    app,
    page,
    standIn,
  }) => {
    await app.open(NEARBY);
    await expect(button(page, /^Corner Pantry/)).toBeVisible();
    await page.getByRole('button', { name: 'Gas', exact: true }).click();
    await expect(button(page, /^Corner Pantry/)).toBeHidden();
    await button(page, /^Harbor Gas/).click();
    await sheet(page).getByRole('button', { name: 'Claim' }).click();
    await expect(toast(page, 'Harbor Gas is on')).toContainText('Use it within 4 hours');
    await sheet(page).getByRole('button', { name: 'Give it back' }).click();
    await expect(toast(page, 'Harbor Gas is off')).toBeVisible();

    await standIn.fail({
      path: '/halden/offers/v1/upside/claim',
      status: 429,
      body: { type: 'DAILY_LIMIT_REACHED' },
    });
    await sheet(page).getByRole('button', { name: 'Claim' }).click();
    await expect(page.getByRole('dialog', { name: 'That’s all for today' })).toBeVisible();
    await button(page, 'Got it').click();
    await expect(sheet(page).getByRole('button', { name: 'Claim' })).toBeVisible();
  });

  test('offers nearby show where there are no others', async ({ app, page, standIn }) => {
    await standIn.changePoints(demoCustomer('collects points').phone, {
      campaigns: { vantu_tap_tiles: [], grovane_promos: [] },
    });
    const none = { client_display: {} };
    await standIn.fail({ path: '/halden/offers/v1/rewards', status: 200, body: none });
    await app.open(OFFERS);
    await expect(button(page, /^Harbor Gas|per gallon/).first()).toBeVisible();
    await expect(page.getByText('No offers right now')).toHaveCount(0);
  });

  test.describe('at noon', () => {
    // Nobody is reminded of anything at night.
    const hoursToNoon = 12 - new Date().getUTCHours();
    test.use({
      permissions: ['geolocation', 'notifications'],
      timezoneId: `Etc/GMT${hoursToNoon > 0 ? '-' : '+'}${Math.abs(hoursToNoon)}`,
    });

    test('after a look at Discover a reminder comes, and leads to an offer nearby', async ({
      page,
    }) => {
      await page.addInitScript(() => {
        class Reminder {
          static permission = 'granted';
          onclick = () => {};
          close = () => {};
          constructor(title: string) {
            Object.assign(window, { reminder: this });
            document.title = title;
          }
        }
        Object.assign(window, { Notification: Reminder });
      });
      await page.clock.install();
      await page.reload();
      await page.getByRole('tab', { name: 'Discover' }).click();
      await expect(page.getByTestId('discover-screen')).toBeVisible();
      await page.keyboard.press('Escape');
      await expect(async () => {
        await page.clock.fastForward('01:00');
        await expect(page).toHaveTitle('Cash back on gas near you', { timeout: 500 });
      }).toPass();
      await page.evaluate(() =>
        (window as unknown as { reminder: Notification }).reminder.onclick?.(new Event('click')),
      );
      await expect(page.getByTestId('upside-rewards-details')).toContainText('per gallon');
    });
  });
});

test('where the browser can’t tell the location, offers are those around home', async ({
  app,
  page,
  context,
}) => {
  await context.grantPermissions(['geolocation']);
  await page.addInitScript(() => {
    // It looks for as long as it may.
    navigator.geolocation.getCurrentPosition = (_, fail, options) => {
      if (options?.timeout) fail?.({ code: 3, PERMISSION_DENIED: 1 } as GeolocationPositionError);
    };
  });
  await app.open(NEARBY);
  await expect(button(page, /^Northline Gas/)).toBeVisible();
});

test('whoever keeps their location to themselves sees offers around their home, or another place', async ({
  app,
  page,
}) => {
  const places: string[] = [];
  page.on('request', (request) => {
    const url = new URL(request.url());
    if (url.pathname.endsWith('/offers/v1/upside')) places.push(url.searchParams.get('q') ?? '');
  });
  await app.open(NEARBY);
  await expect(button(page, /^Northline Gas/)).toBeVisible();
  expect(places).toHaveLength(1);
  await page.getByLabel('Search for a place').fill('77 Ocean Drive');
  await page.keyboard.press('Enter');
  await expect.poll(() => places.at(-1)).toBe('{"latitude":25.7718,"longitude":-80.1341}');
  await expect(button(page, /^Northline Gas/)).toBeVisible();

  await drag(page, 150, 230);
  const latitude = () => JSON.parse(places.at(-1) ?? '{}').latitude;
  await expect.poll(latitude).toBeGreaterThan(25.78);
  expect(places).toHaveLength(3);

  // On a phone that lies on its side, the map leaves no room below it.
  await page.setViewportSize({ width: 740, height: 360 });
  await button(page, /^Northline Gas/).click();
  await expect(sheet(page)).toContainText('Northline Gas');
});
