import type { Page } from '@playwright/test';
import { accessibilityFaults } from './support/accessibilityFaults.ts';
import { BANKING_COMMAND, chooseSourceOf, clearAmount, commandsSent } from './support/addMoney.ts';
import { demoCustomer, signIn } from './support/signIn.ts';
import type { TestedApp } from './support/TestedApp.ts';
import { expect, test } from './support/test.ts';

test.use({ viewport: { width: 412, height: 915 } });

const FUNDING = 'DEBIT_CARD_TO_POCKET_START_SEND';
const WALLETS = [
  { platform: 'android', name: 'Google Pay', type: 'GOOGLE_PAY' },
  { platform: 'ios', name: 'Apple Pay', type: 'APPLE_PAY' },
];

const inWallet = (page: Page, name: string) =>
  page.frameLocator('iframe[title="Your phone’s wallet"]').getByRole('button', { name });

async function openAddMoney(app: TestedApp, page: Page, platform = 'android') {
  await app.open('/', { platform });
  await signIn(page, 'checking only');
  await page.getByRole('button', { name: 'Add money' }).first().click();
}

for (const { platform, name, type } of WALLETS) {
  test(`${name} adds what its sheet showed, and nothing when it is closed`, async ({
    app,
    page,
    standIn,
  }) => {
    app.expectError(new RegExp(`Unable to .* ${name}`));
    await openAddMoney(app, page, platform);
    await chooseSourceOf(page, '25.5');
    await page.getByRole('radio', { name }).click();
    expect(await accessibilityFaults(page)).toEqual([]);

    await page.getByRole('button', { name }).click();
    await inWallet(page, 'Cancel').click();
    await expect(page.getByText('nothing was charged')).toBeVisible();
    expect(await commandsSent(standIn, FUNDING)).toEqual([]);

    await page.getByRole('button', { name }).click();
    await inWallet(page, 'Pay $25.50').click();
    await expect(page.getByText('$25.50 added to Checking.')).toBeVisible();
    await expect(page.getByText('$1,267.69')).toBeVisible();
    expect(await commandsSent(standIn, FUNDING)).toMatchObject([
      { payment_type: type, amount: 25.5 },
    ]);
  });

  test(`${name} isn’t offered while it is out of service`, async ({ app, page, standIn }) => {
    const { phone } = demoCustomer('checking only');
    await standIn.changeBanking(phone, { codes: { [`DEBIT_AFT_${type}`]: 'VENDOR_OUTAGE' } });
    await openAddMoney(app, page, platform);
    await chooseSourceOf(page, '25');
    await expect(page.getByRole('radio')).toHaveText([/^Fairway/]);
    await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
    await expect(page.getByRole('dialog')).toHaveCount(0);
  });
}

test('the wallet keeps to the limits of cards, and an unanswered payment is made once', async ({
  app,
  page,
  standIn,
}) => {
  const row = page.getByRole('radio', { name: 'Google Pay' });
  const pay = page.getByRole('button', { name: 'Google Pay' });
  await openAddMoney(app, page);
  await chooseSourceOf(page, '5');
  await expect(row).toBeDisabled();
  await expect(row).toContainText('Add at least $10.00');
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toHaveCount(0);

  await clearAmount(page);
  await chooseSourceOf(page, '40');
  await row.click();
  await standIn.fail({ path: BANKING_COMMAND, loseReply: true });
  await pay.click();
  await inWallet(page, 'Pay $40.00').click();
  // The app asks again three times, with pauses, before it looks at the account.
  await expect(page.getByText('$40.00 added to Checking.').first()).toBeVisible();
  await expect(page.getByText('$1,282.19')).toBeVisible();
});
