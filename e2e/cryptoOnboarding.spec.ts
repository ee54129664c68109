import type { Page } from '@playwright/test';
import { accessibilityFaults } from './support/accessibilityFaults.ts';
import { demoCustomer, enterCode, enterPasscode, passcodeBoxes, signIn } from './support/signIn.ts';
import { expect, test } from './support/test.ts';

const APPLICATIONS = '/halden/crypto/v1/applications';
const WHO = 'new to crypto';

const at = (page: Page, testID: string) => page.getByTestId(testID).filter({ visible: true });
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });

const openCoin = (page: Page, symbol: string) =>
  page.evaluate(
    (link) => window.postMessage({ link }, window.location.origin),
    `https://link.tamlo.example/link/crypto/${symbol}`,
  );

async function buy(page: Page, from?: RegExp) {
  await at(page, 'asset-buy-button').click();
  if (from) {
    await at(page, 'asset-transfer-amount-source').click();
    await page.getByRole('radio', { name: from }).click();
  }
  await page.getByRole('radio', { name: '$10', exact: true }).click();
  await at(page, 'asset-transfer-amount-continue').click();
}

/** Goes from a buy to the agreements, which take a verified address. */
async function applyUpToAgreements(page: Page) {
  await buy(page);
  await button(page, 'Next').click();
  await enterCode(page);
  await at(page, 'crypto-agreements-screen').waitFor();
}

async function changeEmail(page: Page, email: string) {
  await enterPasscode(page, demoCustomer(WHO).passcode);
  await expect(passcodeBoxes(page)).toHaveCount(0);
  await page.getByLabel('Email address').filter({ visible: true }).fill(email);
  await button(page, 'Continue').click();
  await expect(at(page, 'crypto-email-otp-screen')).toBeVisible();
}

test('a first buy opens an account on its way, and goes on as it was chosen', async ({
  app,
  page,
  standIn,
}) => {
  await app.open();
  await signIn(page, WHO);
  await openCoin(page, 'ETH');
  await buy(page, /Fairway/);
  await expect(at(page, 'crypto-onboarding-entrance-interstitial').first()).toBeVisible();
  expect(await accessibilityFaults(page)).toEqual([]);
  await button(page, 'Next').click();

  await test.step('an address must be the customer’s, and nobody else’s', async () => {
    await enterCode(page, '000000');
    await expect(at(page, 'crypto-email-otp-screen-tooltip')).toContainText('code');
    await button(page, 'Use a different email').click();
    await changeEmail(page, 'evelyn.brooks@example.com');
    await enterCode(page);
    await expect(at(page, 'edit-email-form-input-tooltip')).toContainText('Another account uses');
    await changeEmail(page, 'greta@example.com');
    await enterCode(page);
  });

  const agree = at(page, 'crypto-agreements-screen-button');
  const consents = page.getByRole('checkbox').filter({ visible: true });
  await expect(consents).toHaveCount(2);
  expect(await accessibilityFaults(page)).toEqual([]);
  await consents.first().click();
  await expect(agree).toBeDisabled();
  await consents.first().click();
  await agree.click();

  await expect(at(page, 'crypto-review-account')).toContainText('Fairway', { timeout: 30_000 });
  await expect(at(page, 'crypto-review-coins')).toContainText('ETH');
  await expect(at(page, 'crypto-purchase-summary-total-cost-cell')).toContainText('$10.00');
  const sent = (await standIn.requests())
    .filter(({ method, path }) => method === 'POST' && path.startsWith(APPLICATIONS))
    .map(({ path }) => path.split('/')[6]);
  expect(sent).toEqual([undefined, 'agreements', 'submission']);

  // Nothing leads back into the application.
  await page.goBack();
  await expect(at(page, 'crypto-details-screen')).toBeVisible();
});

test('a right code needs no other one where the address shows late', async ({
  app,
  page,
  standIn,
}) => {
  await app.open();
  await signIn(page, WHO);
  await openCoin(page, 'BTC');
  await buy(page);
  await button(page, 'Next').click();
  await at(page, 'crypto-email-otp-screen').waitFor();
  await standIn.fail({ path: '/zarrow/authentication/users/:id', status: 503 });
  await enterCode(page);
  const dialog = page.getByRole('dialog');
  await expect(dialog).toContainText('couldn’t confirm your email yet', { timeout: 30_000 });
  await standIn.endFaults();
  await dialog.getByRole('button', { name: 'OK' }).click();
  await button(page, 'Try again').click();
  await expect(at(page, 'crypto-agreements-screen')).toBeVisible();
});

test('whoever is declined is told so, now and at the next buy', async ({ app, page, standIn }) => {
  await standIn.changeProfile(demoCustomer(WHO).phone, { last_four_ssn: '0001' });
  await app.open();
  await signIn(page, WHO);
  await openCoin(page, 'ETH');
  await applyUpToAgreements(page);

  await test.step('closing asks first, and leads back to the coin', async () => {
    await button(page, 'Close').click();
    await page.getByRole('button', { name: 'Keep going' }).click();
    await button(page, 'Close').click();
    await page.getByRole('button', { name: 'Leave' }).click();
    await expect(at(page, 'crypto-details-screen')).toContainText('Ether');
  });

  await buy(page);
  await button(page, 'Next').click();
  await at(page, 'crypto-agreements-screen-button').click();
  const declined = page.getByText('We can’t open a crypto account for you');
  await expect(declined).toBeVisible({ timeout: 20_000 });
  await expect(page.getByRole('link', { name: /Help Center/ })).toBeVisible();
  expect(await accessibilityFaults(page)).toEqual([]);
  await button(page, 'Done').click();
  await buy(page);
  await expect(declined).toBeVisible();
});

test('an application that takes long is looked at again with the next buy', async ({
  app,
  page,
  standIn,
}) => {
  await standIn.changeProfile(demoCustomer(WHO).phone, { last_four_ssn: '0010' });
  await app.open();
  await signIn(page, WHO);
  await openCoin(page, 'BTC');
  await applyUpToAgreements(page);

  await test.step('without the agreements on record nothing is sent', async () => {
    await standIn.fail({ path: `${APPLICATIONS}/:id/agreements`, method: 'POST', status: 422 });
    await at(page, 'crypto-agreements-screen-button').click();
    await expect(page.getByText('We couldn’t open your crypto account')).toBeVisible();
    const requests = await standIn.requests();
    expect(requests.filter(({ path }) => path.endsWith('/submission'))).toEqual([]);
    await standIn.endFaults();
    await button(page, 'Done').click();
  });

  await buy(page);
  await button(page, 'Next').click();
  await at(page, 'crypto-agreements-screen-button').click();
  const pending = page.getByText('Your application is still being checked');
  await expect(pending).toBeVisible({ timeout: 40_000 });
  await button(page, 'Done').click();
  await buy(page);
  await expect(pending).toBeVisible();
});

test('who comes by a promotion ends at the coin that they picked', async ({ app, page }) => {
  await app.open();
  await signIn(page, WHO);
  const offer = page.getByTestId('crypto-welcome-promo-card');
  await offer.scrollIntoViewIfNeeded();
  await offer.click();
  await button(page, 'Choose a coin').click();
  await at(page, 'crypto-ethereum-graph').click();
  await button(page, 'Next').click();
  await enterCode(page);
  await at(page, 'crypto-agreements-screen-button').click();
  await expect(at(page, 'crypto-details-screen')).toContainText('Ether', { timeout: 30_000 });
  await buy(page);
  await expect(at(page, 'crypto-review-coins')).toContainText('ETH');
  await at(page, 'crypto-review-confirm-button').click();
  await button(page, 'Done').click();
  // Not to the choice of a first coin.
  await at(page, 'crypto-details-screen').waitFor();
  await page.goBack();
  await expect(page.getByTestId('crypto-card')).toContainText('$');
});

test('who has nothing to pay with adds a card, and the order goes on', async ({ app, page }) => {
  await app.open();
  await signIn(page, 'invests without money');
  await openCoin(page, 'ETH');
  await buy(page);
  await button(page, 'Next').click();
  await at(page, 'crypto-agreements-screen-button').click();
  await page.getByLabel('Card number').fill('4000 0000 0009 0003');
  await page.getByLabel('Expires').fill('12/31');
  await page.getByLabel('Security code').fill('123');
  await button(page, 'Add card').click();
  await enterCode(page);
  await button(page, 'Confirm').last().click();
  await expect(at(page, 'crypto-review-account')).toContainText('Debit card', { timeout: 20_000 });
  await expect(at(page, 'crypto-purchase-summary-total-cost-cell')).toContainText('$10.00');
});

test('who closed their account opens another with their next buy, and has it from then on', async ({
  app,
  page,
  standIn,
}) => {
  await standIn.leave(demoCustomer('trades crypto').phone, 'vantu_crypto');
  await app.open();
  await signIn(page, 'trades crypto');
  await openCoin(page, 'BTC');
  await buy(page);
  await button(page, 'Next').click();
  await at(page, 'crypto-agreements-screen-button').click();
  const total = at(page, 'crypto-purchase-summary-total-cost-cell');
  await expect(total).toContainText('$10.00', { timeout: 30_000 });
  await page.goBack();
  await buy(page);
  await expect(total).toContainText('$10.00');
});
