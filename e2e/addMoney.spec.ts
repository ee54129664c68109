import { expect, type Page } from '@playwright/test';
import { accessibilityFaults } from './support/accessibilityFaults.ts';
import { signIn } from './support/signIn.ts';
import { test } from './support/test.ts';

test.use({ viewport: { width: 412, height: 915 } });

const COMMAND = '/zarrow/banking/command';
/** What the checking account holds at first. */
const BEFORE = '$1,242.19';

const pocket = (page: Page) => page.getByTestId('add-money-pocket');
const bankPage = (page: Page) => page.frameLocator('[data-testid=checkout-3ds-page]');

async function type(page: Page, amount: string) {
  const keypad = page.getByTestId('add-money-keypad');
  await keypad.waitFor();
  for (const key of amount) await page.getByTestId(`add-money-keypad-${key}`).click();
  await page.getByRole('button', { name: 'Continue' }).click();
}

async function addByCard(page: Page, amount: string) {
  await type(page, amount);
  await page.getByTestId('transfer-speed-card').click();
  await page.getByRole('radio', { name: /Fairway/ }).click();
  await page.getByRole('button', { name: `Add $${amount}` }).click();
}

async function clear(page: Page) {
  for (let key = 0; key < 5; key += 1) await page.keyboard.press('Backspace');
}

test.beforeEach(async ({ app, page }) => {
  await app.open();
  await signIn(page, 'everything');
  await page.getByRole('button', { name: 'Add money' }).first().click();
});

test('money from a card comes in once its bank has heard from the customer', async ({ page }) => {
  await addByCard(page, '50.01');
  await bankPage(page).getByRole('button', { name: 'Decline it' }).click();
  await expect(page.getByText('Your payment wasn’t confirmed')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(pocket(page)).toContainText(BEFORE);

  await clear(page);
  await addByCard(page, '50.01');
  await bankPage(page).getByRole('button', { name: 'Confirm the payment' }).click();
  await expect(page.getByText('$50.01 added to Debit.')).toBeVisible();
  await expect(page.getByText('$1,292.20')).toBeVisible();
});

test('a card that allows only a part is charged that part, or nothing', async ({
  app,
  page,
  standIn,
}) => {
  app.expectError(/Unable to complete Transfer command/);
  await addByCard(page, '50.05');
  await page.getByRole('button', { name: 'Enter another amount' }).click();
  await expect(page.getByRole('button', { name: 'Continue' })).toBeDisabled();

  await addByCard(page, '50.05');
  await standIn.fail({ path: COMMAND, status: 422, body: {}, times: 1 });
  await page.getByRole('button', { name: 'Add $25.02' }).click();
  await expect(page.getByText('Your money hasn’t moved')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(pocket(page)).toContainText(BEFORE);

  await clear(page);
  await addByCard(page, '50.05');
  await page.getByRole('button', { name: 'Add $25.02' }).click();
  await expect(page.getByText('$25.02 added to Debit.')).toBeVisible();
  await expect(page.getByText('$1,267.21')).toBeVisible();
});

test('a refusal names the card’s bank, and a lost reply adds the money once', async ({
  app,
  page,
  standIn,
}) => {
  app.expectError(/Unable to complete Transfer command/);
  await addByCard(page, '50.03');
  await expect(page.getByText(/^Fairway Bank declined/)).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();

  await clear(page);
  await standIn.fail({ path: COMMAND, loseReply: true, times: 1 });
  await addByCard(page, '40');
  await expect(page.getByText('$40.00 added to Debit.')).toBeVisible();
  await expect(page.getByText('$1,282.19')).toBeVisible();
});

test('money from a bank can come in every month', async ({ page }) => {
  await type(page, '25');
  expect(await accessibilityFaults(page)).toEqual([]);
  await page.getByTestId('transfer-speed-bank').click();
  await page.getByRole('radio', { disabled: false }).first().click();
  await page.getByTestId('transfer-sheet-recurrence-frequency').click();
  await page.getByText('Every month').click();
  await page.getByRole('button', { name: 'Add $25' }).click();
  await expect(page.getByText('Your recurring transfer is set up.')).toBeVisible();
});
