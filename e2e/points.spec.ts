import type { Page } from '@playwright/test';
import type { RecordedRequest } from '../sandbox/framework/recordedRequest.ts';
import { accessibilityFaults } from './support/accessibilityFaults.ts';
import { comeBack } from './support/comeBack.ts';
import { demoCustomer, signIn } from './support/signIn.ts';
import { expect, test } from './support/test.ts';
import { tryAgain } from './support/tryAgain.ts';

const SERVICE = '/halden/rewards/v1';

const tile = (page: Page) => page.getByTestId('points-balance-tile');
const ledger = (page: Page) => page.getByTestId('points-transactions-infinite-list');
const rows = (page: Page) => page.getByTestId('points-cell');
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });

/** Hands the running app a link, as the system does when one is tapped elsewhere. */
const receive = (page: Page, path: string) =>
  page.evaluate(
    (link) => window.postMessage({ link }, window.location.origin),
    `https://link.tamlo.example/${path}`,
  );

/** By the points in its header. Newcomers are first asked something there, and told of points. */
async function openFromDiscover(page: Page, { isNew = true } = {}) {
  await page.getByRole('tab', { name: /Discover/ }).click();
  if (isNew) {
    const poll = page.getByRole('dialog').filter({ hasText: 'What do you think?', visible: true });
    await poll.getByRole('button', { name: 'Close' }).click();
  }
  await page.getByTestId('points-button-press-container').filter({ visible: true }).click();
  if (isNew) await button(page, 'Not now').click();
}

const totalBalance = async (page: Page) =>
  Number((await page.getByTestId('total-balance').innerText()).replace(/[^\d.]/g, ''));

async function chooseWhatToRedeemTo(page: Page, product: 'cash' | 'credit-card') {
  await button(page, 'Redeem points').click();
  await page.getByTestId(`redeem-product-${product}`).click();
  await page.getByTestId('redeem-points-amount').waitFor();
}

test('points become cash in a pocket, once', async ({ app, page, standIn }) => {
  await app.open();
  await signIn(page, 'collects points');
  const before = await totalBalance(page);
  await openFromDiscover(page);
  await expect(tile(page)).toContainText('2,500 points');
  await expect(page.getByTestId('points-redemption-task-cell')).toBeAttached();
  expect(await accessibilityFaults(page)).toEqual([]);

  await chooseWhatToRedeemTo(page, 'cash');
  const amount = page.getByTestId('redeem-points-amount');
  await page.keyboard.type('0.10');
  await expect(amount).toContainText('Redeem at least $0.25, which is 25 points');
  await expect(button(page, 'Redeem $0.10')).toBeDisabled();
  for (let key = 0; key < 4; key += 1) await page.keyboard.press('Backspace');
  await page.keyboard.type('999');
  await expect(amount).toContainText('Your points are worth $25.00');
  for (let key = 0; key < 3; key += 1) await page.keyboard.press('Backspace');
  await page.keyboard.type('5');
  await page.getByTestId('redeem-points-pocket').click();
  await page.getByRole('radio', { name: /Savings/ }).click();
  await expect(page.getByTestId('redeem-points-pocket')).toContainText('Savings');
  expect(await accessibilityFaults(page)).toEqual([]);

  await standIn.fail({ path: `${SERVICE}/redemptions/pocket`, status: 500, times: 9 });
  await button(page, 'Redeem $5.00').click();
  await page.getByRole('dialog').getByRole('button').first().click();
  await standIn.endFaults();
  await button(page, 'Redeem $5.00').dblclick();
  await expect(page.getByTestId('redeem-points-success-screen')).toContainText('$5.00');
  expect(await accessibilityFaults(page)).toEqual([]);
  await button(page, 'Done').click();

  for (const visit of ['at once', 'after a reload']) {
    await test.step(visit, async () => {
      await expect(tile(page)).toContainText('2,000 points');
      await expect(rows(page).first()).toContainText(/Redeemed points.*-500 points/);
      await expect(rows(page).nth(1)).not.toContainText('Redeemed points');
      await expect(page.getByTestId('points-redemption-task-cell')).toHaveCount(0);
    });
    if (visit === 'at once') {
      await app.open();
      await expect.poll(() => totalBalance(page)).toBeCloseTo(before + 5);
      await receive(page, 'link/points/screen');
    }
  }
});

test('points lower what is owed on the credit card', async ({ app, page }) => {
  await app.open();
  await signIn(page, 'everything');
  await openFromDiscover(page, { isNew: false });
  await expect(tile(page)).toContainText('1,250 points');
  await expect(page.getByTestId('points-redemption-task-cell')).toHaveCount(0);
  await chooseWhatToRedeemTo(page, 'credit-card');
  await button(page, 'Enter $12.50').click();
  await button(page, 'Redeem $12.50').click();
  const success = page.getByTestId('redeem-points-success-screen');
  await expect(success).toContainText('$12.50 off your credit card');
  await expect(success).toContainText('doesn’t count as your monthly payment');
  await button(page, 'Done').click();
  await expect(tile(page)).toContainText('0 points');
  await expect(button(page, 'You can redeem 25 points or more')).toBeDisabled();
  // Who has it on must be able to turn it off, however few there are.
  await expect(page.getByRole('switch', { name: 'Redeem every month' })).toBeEnabled();
});

test('the ledger is read page by page, and each entry in full', async ({ app, page, standIn }) => {
  await app.open();
  await signIn(page, 'collects points');
  await openFromDiscover(page);
  await expect(rows(page)).toHaveCount(10);
  for (const count of [20, 25]) {
    await expect(async () => {
      await page.mouse.move(200, 500);
      await page.mouse.wheel(0, 5000);
      await expect(rows(page)).toHaveCount(count, { timeout: 500 });
    }).toPass();
  }
  await expect(ledger(page).getByText('Welcome to points')).toHaveCount(1);
  const isLaterPage = ({ path, query }: RecordedRequest) =>
    path.endsWith('/ledger/entries') && query.cursor !== undefined;
  expect((await standIn.requests()).filter(isLaterPage)).toHaveLength(2);

  await rows(page).filter({ hasText: 'Double points' }).first().click();
  const details = page.getByTestId('points-entry-details-screen');
  await expect(details).toContainText(/\+90 points.*Double points\+45 points.*FromRidgeway Fuel/);
  expect(await accessibilityFaults(page)).toEqual([]);
  await button(page, 'Close').click();
  await expect(tile(page)).toBeVisible();
});

test('who has no points, or can’t see them, is told so', async ({ app, page, standIn }) => {
  await standIn.fail({ path: `${SERVICE}/ledger/summary`, status: 500 });
  await app.open();
  await signIn(page, 'checking only');
  await receive(page, 'link/points/screen');
  const screen = page.getByTestId('points-screen');
  await expect(screen.getByTestId('points-unavailable-bulletin')).toBeVisible();
  await expect(page.getByTestId('start-earning-points-card')).toBeVisible();
  await expect(tile(page)).not.toContainText('0');
  await tryAgain(standIn, button(page, 'Try again'));
  await expect(tile(page)).toContainText('0 points');
  await expect(screen.getByTestId('points-unavailable-bulletin')).toHaveCount(0);
  // There is nothing to learn how to redeem yet.
  await expect(page.getByTestId('points-redemption-task-cell')).toHaveCount(0);
});

test('newcomers are told of points once, and of how to earn more', async ({
  app,
  page,
  standIn,
}) => {
  await app.open();
  await signIn(page, 'collects points');
  await page.getByRole('tab', { name: 'Profile' }).click();
  const pill = page.getByTestId('points-button-press-container');
  await expect(pill).toHaveText('2,500 points');
  await pill.click();
  const introduction = page.getByTestId('points-ftux-interstitial').first();
  await expect(introduction).toContainText('Earn points as you spend');
  expect(await accessibilityFaults(page)).toEqual([]);
  await button(page, 'Not now').click();
  await expect(tile(page)).toBeVisible();
  const activations = async () =>
    (await standIn.requests()).filter(({ path }) => path.endsWith('/campaigns/activate'));
  await expect.poll(async () => (await activations()).length).toBe(1);

  await button(page, 'How points work').click();
  const carousel = page.getByTestId('rewards-info-carousel-screen').first();
  await expect(carousel).toContainText('Earn points at Grovane');
  expect(await accessibilityFaults(page)).toEqual([]);
  await button(page, 'Got it').click();
  await button(page, 'Back').click();
  await pill.click();
  await expect(tile(page)).toBeVisible();
  await expect(introduction).toHaveCount(0);
});

test('points that come from elsewhere show as soon as the customer is back', async ({
  app,
  page,
  standIn,
}) => {
  const { phone } = demoCustomer('collects points');
  await app.open();
  await signIn(page, 'collects points');
  await page.getByRole('tab', { name: 'Profile' }).click();
  const pill = page.getByTestId('points-button-press-container').filter({ visible: true });
  await expect(pill).toHaveText('2,500 points');
  await standIn.changePoints(phone, { earned: 100 });
  await comeBack(page);
  await expect(pill).toHaveText('2,600 points');

  await receive(page, 'link/points/screen');
  await expect(rows(page).first()).toContainText('+100 points');
  await standIn.changePoints(phone, { earned: 300 });
  await comeBack(page);
  await expect(tile(page)).toContainText('2,900 points');
  await expect(rows(page).first()).toContainText('+300 points');
});

test('points are redeemed every month for those who want it', async ({ app, page }) => {
  await app.open();
  await signIn(page, 'collects points');
  await receive(page, 'link/points/screen');
  await button(page, 'Redeem points').click();
  const everyMonth = page.getByRole('switch', { name: 'Redeem every month' });
  await everyMonth.click();
  await expect(everyMonth).toBeEnabled();
  expect(await accessibilityFaults(page)).toEqual([]);
  await app.open();
  await page.getByTestId('total-balance').waitFor();
  await receive(page, 'link/points/screen');
  await button(page, 'Redeem points').click();
  await expect(everyMonth).toBeChecked();
});

test('the points in the header celebrate a power-up once', async ({ app, page, standIn }) => {
  const powerUp = { campaign_id: 'power-up', is_active: true, tile: { title: 'Twice the points' } };
  const { phone } = demoCustomer('collects points');
  await standIn.changePoints(phone, { campaigns: { power_up_tiles: [powerUp] } });
  await app.open();
  await signIn(page, 'collects points');
  const pill = page.getByTestId('points-button-press-container');
  await page.getByRole('tab', { name: 'Profile' }).click();
  await pill.click();
  await page.getByTestId('points-ftux-interstitial').first().waitFor();
  // As switching a power-up on does.
  const marker = await page.evaluate(() => {
    const introduction = ':SEEN_POINTS_REWARDS_INTERSTITIAL';
    const seen = Object.keys(localStorage).find((key) => key.endsWith(introduction)) ?? '';
    const key = seen.replace(introduction, ':SEEN_POWER_UP_POINTS_BUTTON_ANIMATION');
    localStorage.setItem(key, 'true');
    return key;
  });
  await app.open();
  await page.getByRole('tab', { name: 'Profile' }).click();
  await expect(pill).toBeVisible();
  await expect.poll(() => page.evaluate((key) => localStorage.getItem(key), marker)).toBe('false');
  await expect(page.getByTestId('animated-power-up-celebration')).toHaveCount(0);
});
