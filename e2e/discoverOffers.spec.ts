import type { Page } from '@playwright/test';
import { pollCard } from '../sandbox/services/milestones/poll.ts';
import { accessibilityFaults } from './support/accessibilityFaults.ts';
import { button, heading } from './support/apply.ts';
import type { StandIn } from './support/StandIn.ts';
import { askForCode, demoCustomer, enterCode, enterPasscode, signIn } from './support/signIn.ts';
import type { TestedApp } from './support/TestedApp.ts';
import { expect, test } from './support/test.ts';
import { tryAgain } from './support/tryAgain.ts';

const promotion = (page: Page, name: string) =>
  page.getByTestId(`discover-card-promotion-${name}-card-button`);

const openDiscover = (page: Page) => page.getByRole('tab', { name: /Discover/ }).click();

async function openWithWalletOnly(app: TestedApp, page: Page, standIn: StandIn) {
  const { phone, passcode = '' } = demoCustomer('wallet only');
  await standIn.setFlags({ 'wallet-home-tab-enabled': true });
  await app.open();
  await askForCode(page, phone);
  await enterCode(page);
  await enterPasscode(page, passcode);
  await openDiscover(page);
}

async function openAccount(page: Page) {
  await button(page, 'Open an account').click();
  await expect(heading(page, 'Do you still live here?')).toBeVisible();
  await button(page, 'Next').click();
  await button(page, 'Continue').click();
  await page.getByLabel('SSN or ITIN').filter({ visible: true }).fill('123454321');
  await page.getByLabel('Date of birth (MM/DD/YYYY)').filter({ visible: true }).fill('01/31/1990');
  await button(page, 'Next').click();
  await button(page, 'Agree and submit').click();
}

test.describe('who opens an account for the cash back', () => {
  test.slow();

  test('comes back to Discover, and is led to fund it', async ({ app, page, standIn }) => {
    await openWithWalletOnly(app, page, standIn);
    expect(await accessibilityFaults(page)).toEqual([]);
    await page.getByTestId('add-debit-rewards-button').click();
    await standIn.changeCampaigns(demoCustomer('wallet only').phone, { cards: [pollCard] });
    await openAccount(page);
    const sheet = page.getByRole('dialog', { name: 'Your account is open' });
    await expect(sheet).toContainText('Add money from a debit card', { timeout: 30_000 });
    expect(await accessibilityFaults(page)).toEqual([]);
    await button(page, 'Not now').click();
    await expect(sheet).toHaveCount(0);
    const poll = page.getByRole('dialog', { name: 'What do you think?' });
    await poll.getByRole('button', { name: 'Close' }).click();
    await expect(poll).toHaveCount(0);

    // Nothing can be sent from an empty account.
    await promotion(page, 'first-friend').click();
    await button(page, 'Add money').click();
    await expect(heading(page, 'Add money')).toBeVisible();
  });

  test('finds the offer switched on that brought them, also after a failure', async ({
    app,
    page,
    standIn,
  }) => {
    await openWithWalletOnly(app, page, standIn);
    await page.getByTestId('trending-offer-tile').filter({ hasText: 'Lark & Loaf' }).click();
    await standIn.fail({ path: '/halden/rewards/v1/campaigns/activate', status: 500, times: 9 });
    await openAccount(page);
    await expect(page.getByText('Your offer isn’t on yet')).toBeVisible({ timeout: 30_000 });
    await tryAgain(standIn, button(page, 'Retry'));
    await expect(page.getByText('Lark & Loaf Bakery is on')).toBeVisible();
  });
});

test('a promotion says what it takes, and leads there', async ({ app, page }) => {
  await app.open();
  await signIn(page, 'collects points');
  await openDiscover(page);
  const sheet = page.getByRole('dialog').filter({ visible: true });
  await expect(sheet).toContainText('What do you think?');
  await sheet.getByRole('button', { name: 'Close' }).click();
  await promotion(page, 'paycheck').click();
  await expect(sheet).toContainText(/get two paychecks.*\$500.00 or more\$75.00.*0 of 2/s);
  expect(await accessibilityFaults(page)).toEqual([]);
  await sheet.getByRole('button', { name: 'Close' }).click();
  await promotion(page, 'first-friend').click();
  await button(page, 'Send money').click();
  await expect(page.getByTestId('vantu-to-vantu-landing-headline')).toBeVisible();
});

test('a link opens one offer on Discover, of whatever kind', async ({ app, page }) => {
  await app.open();
  await signIn(page, 'everything');
  const sheet = page.getByRole('dialog').filter({ visible: true });
  for (const [path, text] of [
    ['points/campaign-sheet?id=tap-bakery', /Lark & Loaf Bakery.*10% cash back.*Activate/s],
    ['rewards/tile-sheet?id=five-purchases', /\$5 for five purchases.*2 of 5 done/s],
    ['rewards/tile-sheet?id=promotion-first-friend', /first payment to a friend.*Send money/s],
  ] as const) {
    await page.evaluate(
      (link) => window.postMessage({ link }, window.location.origin),
      `https://link.tamlo.example/link/${path}`,
    );
    await expect(sheet).toContainText(text);
    await sheet.getByRole('button', { name: 'Close' }).click();
    await expect(sheet).toHaveCount(0);
  }
});
