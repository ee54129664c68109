/*
 * Checks how a payment source is chosen and how new bank accounts get into the picker. Each test
 * starts with the picker open and Checking marked. New accounts come in through a bank session in
 * a frame of its own or through a form with account numbers; either way the account ends up marked
 * and is settled by the shared confirm step. Giving up or failing must leave Checking marked.
 */
import type { Page } from '@playwright/test';
import { bankSession } from './support/linkedAccounts.ts';
import { openGallery } from './support/openGallery.ts';
import { signIn } from './support/signIn.ts';
import { expect, test } from './support/test.ts';

test.use({ viewport: { width: 412, height: 915 } });

const picker = (page: Page) => page.getByTestId('select-financial-devices');
const row = (page: Page, name: RegExp) => picker(page).getByRole('radio', { name });
const source = (page: Page) => page.getByTestId('payment-source-subtitle');
const press = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true }).click();
/**
 * Presses a button inside the bank's session; the helper above presses those of the app itself.
 */
const answer = (page: Page, name: string | RegExp) =>
  bankSession(page).getByRole('button', { name }).click();

test.beforeEach(async ({ app, page }) => {
  await app.open();
  await signIn(page, 'everything');
  await openGallery(app, 'FinancialDevices');
  await expect(source(page)).toContainText('Checking');
  await press(page, 'Change the source');
  await expect(row(page, /^Checking/)).toBeChecked();
});

/** A press on the account that is marked already settles it too. */
async function confirm(page: Page, name: RegExp, told: string) {
  await expect(row(page, name)).toBeChecked();
  await row(page, name).click();
  await expect(picker(page)).toHaveCount(0);
  await expect(source(page)).toHaveText(told);
}

test('a bank account is linked on the way, and found marked in the picker', async ({ page }) => {
  await press(page, /^Link a bank account/);
  await answer(page, /Harbor/);
  await confirm(page, /Harbor Bank/, 'Harbor Bank 1290');
});

test('nothing can be paid from an account until its deposits are confirmed', async ({ page }) => {
  await press(page, /^Link a bank account/);
  await answer(page, /Birchwood/);
  // Linking alone is not enough for this bank: the account is missing from the choices and
  // Checking stays marked until the verification below is done.
  await expect(row(page, /^Checking/)).toBeChecked();
  await expect(row(page, /Birchwood/)).toHaveCount(0);

  await press(page, /Verify Birchwood/);
  await answer(page, 'They are confirmed already');
  await confirm(page, /Birchwood/, 'Birchwood Bank 7041');
});

test('numbers that the bank doesn’t know stay in the form to be put right', async ({ page }) => {
  await press(page, /^Enter account and routing/);
  await page.getByLabel('Account number').fill('123456789');
  await page.getByLabel('Routing number').fill('021000088');
  await press(page, 'Add account');
  const dialog = page.getByTestId('add-device-bank-account-manually-error-dialog');
  await dialog.getByRole('button', { name: 'OK' }).click();

  // Only the routing number is filled in again, so the second attempt succeeds only if the form
  // kept the account number. Its last four digits, 6789, appear in the source.
  await page.getByLabel('Routing number').fill('021000089');
  await press(page, 'Add account');
  await confirm(page, /Hollis Community/, 'Hollis Community Bank 6789');
});

test('whoever links nothing is back at the picker, also after a failure', async ({
  page,
  standIn,
}) => {
  await press(page, /^Link a bank account/);
  await answer(page, 'Cancel');
  await expect(row(page, /^Checking/)).toBeChecked();

  // Set after the cancelled try, so the failure comes once the bank has been picked and the app
  // hands the account over.
  await standIn.fail({ path: '/halden/financial-devices/v1/devices/plaid', status: 500, body: {} });
  await press(page, /^Link a bank account/);
  await answer(page, /Harbor/);
  await press(page, 'OK');
  await expect(row(page, /^Checking/)).toBeChecked();
  // The failed account must not be left among the choices.
  await expect(row(page, /Harbor/)).toHaveCount(0);
  await confirm(page, /^Checking/, 'Checking');
});
