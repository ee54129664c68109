import type { Page } from '@playwright/test';
import { button, heading } from './support/apply.ts';
import { askForCode, demoCustomer, enterCode, enterPasscode } from './support/signIn.ts';
import { expect, test } from './support/test.ts';

const { phone, passcode } = demoCustomer('identity on file');

const homeRow = (page: Page) => page.getByRole('button', { name: /^Checking/ });
const bankLine = (page: Page) =>
  page.getByTestId('dda-cross-sell-interstitial-disclaimer').filter({ visible: true });

async function signInToHome(page: Page) {
  await askForCode(page, phone);
  await enterCode(page);
  await enterPasscode(page, passcode);
}

test('the offer names the customer’s bank and its terms, also where the bank was chosen before', async ({
  app,
  page,
  standIn,
}) => {
  await app.open();
  await signInToHome(page);
  await homeRow(page).click();
  await expect(bankLine(page)).toContainText(
    /held at (Cresswell Community|Lead) Bank, Member FDIC/,
  );
  // Either bank may be assigned, so the wording is kept here to compare it with that of the second
  // visit.
  const bank = await bankLine(page).innerText();
  await expect(page.getByRole('link', { name: /Deposit Account Agreement/ })).toBeVisible();

  // Another device, or the same one after the app was closed, knows of no bank.
  await page.reload();
  await homeRow(page).click();
  await expect(bankLine(page)).toHaveText(bank);
  await expect(page.getByRole('dialog')).toHaveCount(0);
  const assignments = (await standIn.requests()).filter((request) =>
    JSON.stringify(request).includes('ASSIGN_DDA_PARTNER_BANK'),
  );
  // One assignment for the visit before the reload and one after it. The text must stay the same
  // all the same.
  expect(assignments).toHaveLength(2);
});

test('an offer that can’t start says so once and can be pressed again, and closing it leads home', async ({
  app,
  page,
  standIn,
}) => {
  await app.open();
  await signInToHome(page);
  await homeRow(page).click();
  // Set only once the offer is open, and with no limit on how often it fails, so it lasts until
  // endFaults.
  await standIn.fail({ path: '/zarrow/profile/*', status: 500 });
  await button(page, 'Open an account').click();
  await page.getByRole('dialog').getByRole('button', { name: 'OK', exact: true }).click();
  // After OK no second dialog may follow for the same failure.
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await standIn.endFaults();
  await button(page, 'Open an account').click();
  await expect(heading(page, 'Where should we send your card?')).toBeVisible();
  await page.goBack();
  await page.getByRole('button', { name: 'Close' }).click();
  await expect(homeRow(page)).toBeVisible();
});
