import { expect, type Page } from '@playwright/test';
import { accessibilityFaults } from './support/accessibilityFaults.ts';
import { BANKING_COMMAND, chooseSourceOf, clearAmount, commandsSent } from './support/addMoney.ts';
import { openMenuItem } from './support/openMenuItem.ts';
import { signIn } from './support/signIn.ts';
import { test } from './support/test.ts';
import { acknowledge } from './support/transferMoney.ts';

test.use({ viewport: { width: 412, height: 915 } });

/** What the checking account holds at first. */
const BEFORE = '$1,242.19';

const CARD_CHECK = '/zarrow/banking/card-checks/:id';

const pocket = (page: Page) => page.getByTestId('add-money-pocket');
const bankPage = (page: Page) => page.frameLocator('[data-testid=checkout-3ds-page]');

async function chooseCard(page: Page, amount: string) {
  await chooseSourceOf(page, amount);
  await page.getByTestId('transfer-speed-card').click();
  await page.getByRole('radio', { name: /Fairway/ }).click();
}

async function addByCard(page: Page, amount: string) {
  await chooseCard(page, amount);
  await page.getByRole('button', { name: `Add $${amount}` }).click();
}

test.beforeEach(async ({ app, page }) => {
  await app.open();
  await signIn(page, 'everything');
});

test('the menu leads to adding money by card, which a second click doesn’t repeat', async ({
  app,
  page,
  standIn,
}) => {
  app.expectError(/Unable to complete Transfer command/);
  await openMenuItem(page, 'Add money');
  await expect(page.getByRole('button', { name: 'Continue' })).toBeDisabled();

  await addByCard(page, '50.06');
  await expect(page.getByText('We couldn’t make this transfer')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(pocket(page)).toContainText(BEFORE);

  await clearAmount(page);
  await chooseCard(page, '50');
  await page.getByRole('button', { name: 'Add $50' }).dblclick();
  await expect(page.getByText('$1,292.19')).toBeVisible();
  const sent = await commandsSent(standIn, 'DEBIT_CARD_TO_POCKET_START_SEND');
  expect(sent).toMatchObject([{ amount: 50.06 }, { amount: 50 }]);
  expect(new Set(sent.map((command) => command?.idempotency_key)).size).toBe(2);
});

test('a link explains how to add money, and isn’t on the way back', async ({ app, page }) => {
  await app.open('/link/banking/how-to-add-money');
  await page.getByText('Add money your way').waitFor();
  await page.getByTestId('interstitial-animation').locator('svg').waitFor();
  await page.getByRole('button', { name: 'Add money' }).click();
  await addByCard(page, '20');
  await expect(page.getByText('$1,262.19')).toBeVisible();
  await expect(page.getByText('Add money your way')).toHaveCount(0);
});

test.describe('from the home screen', () => {
  test.beforeEach(({ page }) => page.getByRole('button', { name: 'Add money' }).first().click());

  test('money from a card comes in once its bank has heard from the customer', async ({ page }) => {
    await addByCard(page, '50.01');
    await bankPage(page).getByRole('button', { name: 'Decline it' }).click();
    await acknowledge(page, 'Your payment wasn’t confirmed');
    await expect(pocket(page)).toContainText(BEFORE);
    await clearAmount(page);

    await addByCard(page, '50.01');
    await bankPage(page).getByRole('button', { name: 'Confirm the payment' }).click();
    await expect(page.getByText('$50.01 added to Checking.')).toBeVisible();
    await expect(page.getByText('$1,292.20')).toBeVisible();
  });

  test('a card is charged once, though its bank’s page is closed and the money takes long', async ({
    page,
    standIn,
  }) => {
    const confirm = bankPage(page).getByRole('button', { name: 'Confirm the payment' });
    const goBack = page.getByRole('button', { name: /^Back/ });
    const addAgain = async () => {
      await page.getByRole('button', { name: 'Continue' }).click();
      await page.getByRole('button', { name: 'Add $50.01' }).click();
    };
    await addByCard(page, '50.01');
    await confirm.waitFor();
    await goBack.click();
    await acknowledge(page, 'Your payment isn’t there yet');

    await addAgain();
    await standIn.fail({ path: CARD_CHECK, method: 'POST', delayMs: 10_000 });
    await confirm.click();
    await goBack.click();
    await acknowledge(page, 'Your payment isn’t there yet');
    await expect(page.getByTestId('add-money-amount')).toContainText('Your $50.01 to Checking');

    // The look has taken most of the time that the money needs.
    await page.waitForTimeout(5000);
    await addAgain();
    await expect(page.getByText('$50.01 added to Checking.')).toBeVisible();
    await expect(page.getByText('$1,292.20')).toBeVisible();
    const sent = await commandsSent(standIn, 'DEBIT_CARD_TO_POCKET_START_SEND');
    expect(new Set(sent.map((command) => command?.idempotency_key)).size).toBe(1);
  });

  test('a picture that its bank’s page waits for keeps nobody from confirming, or from going back', async ({
    page,
  }) => {
    await page.route('**/missing.png', () => {});
    await page.route('**/card-checks/*', async (route) => {
      const response = await route.fetch();
      const body = `${await response.text()}<img src="/missing.png" alt="">`;
      await route.fulfill({ response, body });
    });
    await addByCard(page, '50.01');
    await bankPage(page)
      .getByRole('button', { name: 'Confirm the payment' })
      .click({ trial: true });
    await page.goBack();
    await acknowledge(page, 'Your payment isn’t there yet');
  });

  test('a card that allows only a part is charged that part, or nothing', async ({
    app,
    page,
    standIn,
  }) => {
    app.expectError(/Unable to complete Transfer command/);
    await addByCard(page, '50.05');
    await page.getByTestId('partial-debit').getByRole('button', { name: 'Close' }).click();
    await page.getByRole('button', { name: 'Add $50.05' }).click();
    await page.getByRole('button', { name: 'Enter another amount' }).click();
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await expect(page.getByRole('button', { name: 'Continue' })).toBeDisabled();

    await addByCard(page, '50.05');
    await page.getByText('Your card allows a smaller amount').waitFor();
    await standIn.fail({ path: BANKING_COMMAND, status: 422, body: {}, times: 1 });
    await page.getByRole('button', { name: 'Add $25.02' }).click();
    await expect(page.getByText('Your money hasn’t moved')).toBeVisible();
    await page.getByRole('button', { name: 'OK' }).click();
    await expect(pocket(page)).toContainText(BEFORE);

    await clearAmount(page);
    await addByCard(page, '50.05');
    await page.getByRole('button', { name: 'Add $25.02' }).click();
    await expect(page.getByText('$25.02 added to Checking.')).toBeVisible();
    await expect(page.getByText('$1,267.21')).toBeVisible();
    const answers = await commandsSent(standIn, 'DEBIT_CARD_TO_POCKET_CAPTURE_PARTIAL');
    expect(answers.map((answer) => answer?.capture)).toEqual([false, false, true, true]);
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

    await clearAmount(page);
    await standIn.fail({ path: BANKING_COMMAND, loseReply: true, times: 1 });
    await addByCard(page, '40');
    await expect(page.getByText('$40.00 added to Checking.')).toBeVisible();
    await expect(page.getByText('$1,282.19')).toBeVisible();
  });

  test('money from a bank can come in every month', async ({ page }) => {
    await chooseSourceOf(page, '25');
    expect(await accessibilityFaults(page)).toEqual([]);
    await page.getByTestId('transfer-speed-bank').click();
    await page.getByRole('radio', { disabled: false }).first().click();
    await page.getByRole('switch', { name: 'Repeat this transfer' }).click();
    await page.getByTestId('transfer-sheet-continue').click();
    await page.getByRole('button', { name: 'Set up recurring transfer' }).click();
    await expect(page.getByText('Your recurring transfer is set up.')).toBeVisible();
  });
});
