import type { Page } from '@playwright/test';
import { leavePage, returnToPage } from './support/comeBack.ts';
import { menuButton } from './support/openMenuItem.ts';
import { askForCode, demoCustomer, enterCode, enterPasscode, signIn } from './support/signIn.ts';
import { expect, test } from './support/test.ts';
import { tryAgain } from './support/tryAgain.ts';

const POCKETS = '/zarrow/banking/pockets';

const card = (page: Page) => page.getByTestId('banking-card');
const skeleton = (page: Page) => page.getByTestId('banking-card-skeleton');

/** Signs in without waiting for the balance. */
async function openHome(page: Page) {
  const { phone, passcode } = demoCustomer('checking only');
  await askForCode(page, phone);
  await enterCode(page);
  await enterPasscode(page, passcode);
  await page.getByTestId('balance-screen').waitFor();
}

test('the balance takes the place that was kept for it', async ({ app, page, standIn }) => {
  await standIn.fail({ path: POCKETS, delayMs: 2000 });
  await app.open();
  await openHome(page);
  await skeleton(page).waitFor();
  const place = await skeleton(page).boundingBox();
  await expect(card(page)).toContainText('$4,492.19');
  await expect(card(page)).toContainText('Checking$1,242.19');
  await expect(card(page)).toContainText('Savings$3,250.00');
  expect(await card(page).boundingBox()).toEqual(place);
});

test('without its balance the home screen goes on, and tries again when asked', async ({
  app,
  page,
  standIn,
}) => {
  await standIn.fail({ path: POCKETS, status: 403 });
  await app.open();
  await openHome(page);
  await expect(page.getByTestId('banking-card-error')).toContainText('Your money is safe');
  await page.getByRole('tab', { name: 'Profile' }).click();
  await page.getByRole('tab', { name: 'Home' }).click();

  await tryAgain(standIn, page.getByRole('button', { name: 'Try again' }));
  await expect(card(page)).toContainText('$4,492.19');
});

test('what has happened meanwhile shows to who comes back, and on the pages that they open', async ({
  app,
  page,
  standIn,
}) => {
  const { phone } = demoCustomer('everything');
  await app.open();
  await signIn(page, 'everything');
  const balance = page.getByTestId('total-balance');
  const owed = page.getByTestId('credit-card-card');
  await owed.waitFor();
  await expect(owed).toContainText('$53.75');
  await expect(balance).toContainText('$5,132.69');

  await leavePage(page);
  await standIn.changeBanking(phone, {
    bookings: [{ description: 'Pay', category: 'Income', trn_code: '1', cents: 184_000 }],
  });
  await page.clock.setSystemTime(Date.now() + 60_000);
  await returnToPage(page);
  await expect(balance).toContainText('$6,972.69');

  await standIn.changeCreditCard(phone, { account: { total_balance: 500 } });
  await owed.click({ position: { x: 30, y: 30 } });
  await expect(page.getByTestId('credit-card-balance-card-balance')).toHaveText('$500.00');
});

test('what was opened on another device shows to who comes back', async ({
  app,
  page,
  standIn,
}) => {
  await app.open();
  await signIn(page, 'checking only');
  await page.getByText('Discover more').waitFor();
  await leavePage(page);
  await standIn.enroll(demoCustomer('checking only').phone, 'vantu_credit_insights');
  await page.clock.setSystemTime(Date.now() + 60_000);
  await returnToPage(page);
  await expect(page.getByTestId('credit-insights-card')).toBeVisible();
});

test('a product whose service is down leaves the others in their places', async ({
  app,
  page,
  standIn,
}) => {
  await standIn.fail({ path: '/halden/credit-card/*', status: 403 });
  await app.open();
  await signIn(page, 'everything');
  const failed = page.getByTestId('credit-card-card-error');
  await failed.waitFor();
  await expect(page.getByTestId('credit-insights-card')).toBeVisible();
  await tryAgain(standIn, failed.getByRole('button', { name: 'Try again' }));
  await expect(page.getByTestId('credit-card-card')).toBeVisible();
  await card(page).click();
  await page.getByTestId('banking-screen').waitFor();
});

test('a feature out of service is told above the balance until the customer closes it', async ({
  app,
  page,
  standIn,
}) => {
  const { phone } = demoCustomer('checking only');
  const codes = { MAIL_A_CHECK: 'VENDOR_OUTAGE', RDC: 'ACCOUNT_LOCKED' };
  await standIn.changeBanking(phone, { codes });
  await app.open();
  await signIn(page, 'checking only');
  const banner = page.getByTestId('balance-feature-unavailable');
  await expect(banner).toContainText('Some features are unavailable');
  await banner.getByRole('button', { name: 'Close' }).click();
  await expect(banner).toHaveCount(0);
  await expect(page.getByTestId('balance-feature-unusual-activity')).toHaveCount(0);
});

test('in the menu, what is out of service says why and what is paused is gone', async ({
  app,
  page,
  standIn,
}) => {
  const codes = { VANTU_TO_VANTU: 'VENDOR_OUTAGE', RECURRING_TRANSFERS: 'ACCOUNT_LOCKED' };
  await standIn.changeBanking(demoCustomer('checking only').phone, { codes });
  await app.open();
  await signIn(page, 'checking only');
  await expect(page.getByTestId('balance-feature-unavailable')).toBeVisible();
  await menuButton(page).click();
  const outOfService = page.getByRole('button', { name: /^Send to people.*Unavailable/ });
  await outOfService.waitFor();
  await expect(page.getByRole('button', { name: /^Recurring transfers/ })).toHaveCount(0);
  await outOfService.click();
  const dialog = page.getByRole('dialog').filter({ hasText: 'Got it' });
  await expect(dialog).toContainText('“Send to people” is unavailable');
  await dialog.getByRole('button', { name: 'Got it' }).click();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(card(page)).toBeVisible();
});

test('a paused account says what can’t be used', async ({ app, page, standIn }) => {
  const { phone } = demoCustomer('checking only');
  const codes = { MOVE_MONEY_ACH_OUT: 'ACCOUNT_LOCKED', RDC: 'ACCOUNT_SUSPICIOUS_ACTIVITY' };
  await standIn.changeBanking(phone, { codes });
  await app.open();
  await signIn(page, 'checking only');
  await page.getByRole('button', { name: 'Learn more' }).click();
  const sheet = page.getByRole('dialog');
  await sheet.waitFor();
  await expect(sheet).toContainText('Transfer money');
  await expect(sheet).toContainText('Deposit checks');
  await sheet.getByRole('button', { name: 'Close' }).last().click();
  await expect(sheet).toHaveCount(0);
});

test('points that can’t be had are told of, and the balance stays', async ({
  app,
  page,
  standIn,
}) => {
  await standIn.fail({ path: '/halden/rewards/v1/ledger/summary', status: 403 });
  await app.open();
  await signIn(page, 'checking only');
  await expect(page.getByTestId('points-unavailable-bulletin')).toContainText(
    'Your points can’t be shown right now',
  );
  await expect(card(page)).toContainText('$4,492.19');
});

test('who enlarges the page to twice its size reads all balances and gets to every tab', async ({
  app,
  page,
}) => {
  await page.setViewportSize({ width: 206, height: 457 });
  await app.open();
  await signIn(page, 'everything');
  const edge = await card(page).boundingBox();
  for (const amount of await card(page).getByText(/^\$/).all()) {
    const box = await amount.boundingBox();
    expect((box?.x ?? Infinity) + (box?.width ?? 0)).toBeLessThan(
      (edge?.x ?? 0) + (edge?.width ?? 0),
    );
  }
  for (const name of ['Wallet', /^Discover/, 'Profile', 'Home']) {
    const tab = page.getByRole('tab', { name });
    await tab.click();
    await expect(tab).toHaveAttribute('aria-selected', 'true');
  }
});
