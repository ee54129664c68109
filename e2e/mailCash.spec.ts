import type { Page } from '@playwright/test';
import { accessibilityFaults } from './support/accessibilityFaults.ts';
import { BANKING_COMMAND, clearAmount, commandsSent } from './support/addMoney.ts';
import { openMenuItem } from './support/openMenuItem.ts';
import { readBarcodes } from './support/readBarcodes.ts';
import { demoCustomer, signIn } from './support/signIn.ts';
import { expect, test } from './support/test.ts';
import { acknowledge } from './support/transferMoney.ts';

const EVELYN = demoCustomer('everything').phone;
const MAIL = 'MAIL_A_CHECK';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true });
const goOn = (page: Page) => button(page, 'Continue').click();
const dialog = (page: Page) => page.getByRole('dialog').filter({ visible: true });
const told = (page: Page, text: string | RegExp) => page.getByText(text).first().waitFor();
const checkAmount = (page: Page) =>
  page.getByTestId('mail-a-check-amount').filter({ visible: true });

async function typeAmount(page: Page, amount: string) {
  await page
    .getByTestId(/-pocket$/)
    .filter({ visible: true })
    .waitFor();
  await page.keyboard.type(amount);
}

const nameField = (page: Page) =>
  page.getByLabel('Name of a person or business').filter({ visible: true });

async function typeName(page: Page, name: string) {
  await expect(nameField(page)).toBeFocused();
  await page.keyboard.type(name);
}

async function enterAddress(page: Page) {
  await page.getByLabel('Street address').pressSequentially('maple st');
  await page.getByRole('option', { name: '218 Maple Street' }).click();
  await expect(page.getByLabel('City', { exact: true })).toHaveValue('Springdale');
  await goOn(page);
  await dialog(page).getByRole('button', { name: 'Confirm' }).click();
}

/** As far as the review. */
async function fillInCheck(page: Page, amount = '40') {
  await openMenuItem(page, 'Mail a check');
  await typeAmount(page, amount);
  await goOn(page);
  await typeName(page, 'Ozark Lawn Care');
  await goOn(page);
  await enterAddress(page);
}

test.beforeEach(async ({ app, page }) => {
  app.expectError(/Unable to mail a check/);
  await app.open();
  await signIn(page, 'everything');
});

test('a check is mailed once, and its way can be followed in the activity', async ({
  page,
  standIn,
}) => {
  await openMenuItem(page, 'Mail a check');
  await typeAmount(page, '1243');
  await expect(checkAmount(page)).toContainText('more than this account');
  await expect(button(page, 'Continue')).toBeDisabled();
  await clearAmount(page);
  await page.keyboard.type('40');
  await goOn(page);

  await typeName(page, '   ');
  await expect(button(page, 'Continue')).toBeDisabled();
  await nameField(page).fill('Ozark Lawn Care');
  await page.keyboard.press('Enter');
  await enterAddress(page);

  await page.getByLabel('Memo').fill('Invoice 7');
  expect(await accessibilityFaults(page)).toEqual([]);
  await standIn.fail({ path: BANKING_COMMAND, delayMs: 800 });
  await button(page, 'Send $40.00 check').dblclick();
  await told(page, 'Your check is on its way');
  await expect(button(page, /Total balance/)).toContainText('$1,202.19');
  expect(await commandsSent(standIn, MAIL)).toEqual([
    {
      command_name: MAIL,
      amount: 40,
      pocket_id: expect.stringContaining('checking'),
      recipient_name: 'Ozark Lawn Care',
      recipient_address: expect.objectContaining({
        address1: '218 Maple St',
        postal_code: '72764',
      }),
      memo: 'Invoice 7',
      idempotency_key: expect.any(String),
    },
  ]);

  await button(page, /Total balance/).click();
  await page.getByTestId('spend-activity').getByText('Ozark Lawn Care').first().click();
  await expect(page.getByTestId('check-recipient')).toContainText('218 Maple St');
  await expect(page.getByTestId('check-memo')).toContainText('Invoice 7');
});

test('each part of a check can be changed, and leaving it asks first', async ({ page }) => {
  await fillInCheck(page);
  await button(page, /^Amount/).click();
  await typeAmount(page, '55.5');
  await goOn(page);
  await button(page, /^Pay to/).click();
  await page.getByRole('button', { name: 'Close' }).filter({ visible: true }).click();
  await button(page, /^Pay to/).click();
  await typeName(page, 'Maple Street Dentist');
  await goOn(page);
  await expect(button(page, /^Pay to/)).toContainText('Maple Street Dentist');
  await expect(button(page, 'Send $55.50 check')).toBeEnabled();

  const close = button(page, 'Close');
  await close.click();
  await dialog(page).getByRole('button', { name: 'Keep going' }).click();
  await expect(button(page, 'Send $55.50 check')).toBeEnabled();
  await close.click();
  await dialog(page).getByRole('button', { name: 'Leave' }).click();
  await expect(button(page, /Total balance/)).toContainText('$1,242.19');

  await openMenuItem(page, 'Mail a check');
  await typeAmount(page, '10');
  await goOn(page);
  await typeName(page, 'Someone else');
  await goOn(page);
  await expect(page.getByLabel('Street address')).toHaveValue('');
});

test('a check that is refused isn’t sent, and one whose reply is lost isn’t sent twice', async ({
  page,
  standIn,
}) => {
  await standIn.changeBanking(EVELYN, {
    fees: { MAIL_A_CHECK: { eligible: true, outcome: { value: 1.5 } } },
  });
  await fillInCheck(page, '30.06');
  await expect(page.getByTestId('mail-a-check-costs')).toContainText(/\$1\.50.*\$31\.56/);
  await button(page, 'Send $30.06 check').click();
  await acknowledge(page, 'we stopped this check');

  await button(page, /^Amount/).click();
  await typeAmount(page, '1241');
  await expect(checkAmount(page)).toContainText('With the $1.50 fee, that’s more');
  await clearAmount(page);
  await page.keyboard.type('30');
  await goOn(page);
  await standIn.fail({ path: BANKING_COMMAND, loseReply: true, times: 1 });
  await button(page, 'Send $30.00 check').click();
  await told(page, 'Your check is on its way');
  await expect(button(page, /Total balance/)).toContainText('$1,210.69');
});

const barcode = (page: Page) => page.getByRole('img', { name: 'Barcode for the cashier' });

test('cash is taken out once a cashier scans the barcode, within what the day allows', async ({
  page,
  standIn,
}) => {
  await openMenuItem(page, 'Get cash');
  await typeAmount(page, '600');
  await expect(page.getByTestId('withdraw-cash-amount')).toContainText('$500.00 left of today’s');
  await expect(button(page, 'Continue')).toBeDisabled();
  await clearAmount(page);
  await page.keyboard.type('60');
  await expect(page.getByTestId('withdraw-cash-amount')).toContainText('The fee is $2.50.');
  await goOn(page);

  await expect(barcode(page)).toBeVisible();
  const number = await page.getByTestId('cash-barcode-value').innerText();
  await expect
    .poll(async () => readBarcodes(await page.screenshot()))
    .toEqual([`Code128 ${number}`]);
  await expect(page.getByTestId('cash-barcode-amount')).toHaveText('$60.00');
  await expect(page.getByText('up to $500 at a time')).toBeVisible();
  expect(await accessibilityFaults(page)).toEqual([]);
  await standIn.changeBanking(EVELYN, { scan: {} });
  await told(page, '$60.00 in cash');
  await expect(button(page, /Total balance/)).toContainText('$1,179.69');
});

test('who has the page without a keypad picks the pocket from a menu below it', async ({
  app,
  page,
  standIn,
}) => {
  await standIn.changeBanking(EVELYN, {
    features: { user_can_access_new_withdraw_cash_experience: 'UNAVAILABLE' },
  });
  await app.open('/', { platform: 'android', e2eDisplayAllNBATiles: true });
  await page.getByRole('tab', { name: /Discover/ }).click();
  const card = page.getByTestId('discover-card-cash-in-out');
  await card.getByRole('button', { name: 'Withdraw' }).click();
  const pocket = page.getByTestId('cash-out-pocket');
  const menu = page.getByTestId('cash-out-pocket-menu');
  await pocket.click();
  await menu.waitFor();
  await page.keyboard.press('Escape');
  await expect(menu).toHaveCount(0);
  await pocket.click();
  expect(await accessibilityFaults(page)).toEqual([]);
  await button(page, /^Evie’s Savings/).click();
  await expect(pocket).toContainText('Evie’s Savings');
  await page.getByLabel('Cash to take out').fill('60');
  await goOn(page);
  await expect(page.getByTestId('cash-barcode-amount')).toHaveText('$60.00');
});

test('whoever closes the barcode while the register is at work still hears of their cash', async ({
  page,
  standIn,
}) => {
  await openMenuItem(page, 'Get cash');
  await typeAmount(page, '60');
  await goOn(page);
  await expect(barcode(page)).toBeVisible();
  await button(page, 'Back').click();
  await standIn.changeBanking(EVELYN, { scan: {} });
  await told(page, '$60.00 in cash');
  await expect(button(page, /^From Checking/)).toContainText('$1,179.69');
});

test('cash is deposited in the pocket that was picked, by a barcode that still works', async ({
  page,
  standIn,
}) => {
  await standIn.fail({ path: BANKING_COMMAND, status: 503, body: {}, times: 1 });
  await openMenuItem(page, 'Deposit cash');
  await button(page, 'Try again').click();
  await expect(barcode(page)).toBeVisible();
  await page.getByTestId('cash-barcode-pocket').click();
  await page.getByRole('radio', { name: /Holiday/ }).click();
  await expect(button(page, /To Holiday/)).toBeVisible();
  await expect(barcode(page)).toBeVisible();

  await standIn.moveClock({ advanceMs: 31 * 60_000 });
  await button(page, 'Get a new barcode').click();
  await expect(barcode(page)).toBeVisible();
  await standIn.changeBanking(EVELYN, { scan: { amount: 80 } });
  await told(page, '$80.00 deposited');
  await expect(button(page, /Total balance/)).toContainText(/\$1,242\.19.*\$3,970\.50/);
});
