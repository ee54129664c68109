import type { Page } from '@playwright/test';
import { openOtherDevice } from './support/openOtherDevice.ts';
import type { StandIn } from './support/StandIn.ts';
import { demoCustomer, signIn } from './support/signIn.ts';
import type { TestedApp } from './support/TestedApp.ts';
import { expect, test } from './support/test.ts';

const { phone } = demoCustomer('everything');
const LOAN = 'Trailhead Cycles';
const COMMAND = '/zarrow/*/command';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true });
const amount = (page: Page, name: string | RegExp) => page.getByRole('checkbox', { name });
const dialog = (page: Page, name: string | RegExp) => page.getByRole('dialog', { name });
const toast = (page: Page) => page.getByTestId('global-toast-header').first();
const balance = (page: Page) =>
  page.getByTestId('loan-details').getByTestId('loans-card-balance').filter({ visible: true });

/** From home to the details of the loan, and from there to its payment. */
async function openPayment(app: TestedApp, page: Page) {
  await app.open();
  await signIn(page, 'everything');
  await goToPayment(page);
}

async function goToPayment(page: Page) {
  await page.getByTestId('loans-card-balance').click();
  await button(page, new RegExp(`^${LOAN}`)).click();
  await balance(page).waitFor();
  await expect(balance(page)).toHaveText('$125.00');
  await button(page, `Pay for ${LOAN}`).click();
  await button(page, /^Pay from: /).waitFor();
}

async function payFrom(page: Page, account: string | RegExp) {
  await button(page, /^Pay from: /).click();
  await dialog(page, 'Pay from').getByRole('radio', { name: account }).click();
  await expect(dialog(page, 'Pay from')).toHaveCount(0);
}

async function payOther(page: Page, dollars: string) {
  await page.getByLabel('Amount in dollars').fill(dollars);
  await button(page, `Pay $${dollars}`).click();
}

const commandsSent = async (standIn: StandIn, name: string) =>
  (await standIn.requests())
    .map(({ body }) => body as Record<string, unknown> | undefined)
    .filter((body) => body?.command_name === name);

test('the first payment of a loan is made once, and leads to autopay', async ({
  app,
  page,
  standIn,
}) => {
  await standIn.changeBanking(phone, { loans: [{ name: LOAN, isNew: true }] });
  await openPayment(app, page);
  await expect(amount(page, /^Amount due, \$62.50, Due in 3 days/)).toBeChecked();
  await expect(button(page, /^Pay from: Checking, \$/)).toBeVisible();

  await standIn.fail({ path: COMMAND, method: 'POST', loseReply: true, times: 1 });
  await button(page, 'Pay $62.50').click();
  const celebration = page.getByTestId('celebration');
  await expect(celebration).toContainText('You paid $62.50');
  await expect(balance(page)).toHaveText('$62.50');
  expect(await commandsSent(standIn, 'TRANSFER_FUNDS_OWNED_POCKET_ONE_TIME')).toHaveLength(1);

  await button(page, 'Set up autopay').click();
  const autopay = page.getByRole('switch', { name: 'Autopay' });
  await standIn.fail({ path: '/zarrow/*/**', method: 'POST', status: 422, times: 1 });
  await autopay.click();
  await dialog(page, 'Your autopay hasn’t changed').getByRole('button', { name: 'OK' }).click();
  await expect(autopay).not.toBeChecked();
  expect(await commandsSent(standIn, 'ENABLE_POCKET_AUTOPAY')).toHaveLength(0);

  await autopay.click();
  await expect(toast(page)).toContainText(/^Autopay is on. Your first payment is \w+ \d+/);
  await expect(page.getByTestId('AutopayStatusWidgetCard')).toContainText('Autopay on');
  const [saved] = await commandsSent(standIn, 'ENABLE_POCKET_AUTOPAY');
  expect(saved).toMatchObject({ payment_source: 'Pocket', tc_version: 1 });
});

test('a card that is declined isn’t charged, and one whose bank doesn’t answer leaves it open', async ({
  app,
  page,
}) => {
  await openPayment(app, page);
  await payFrom(page, /^Fairway debit card/);
  await amount(page, 'Another amount').click();
  await page.getByLabel('Amount in dollars').fill('125.01');
  await expect(page.getByText(/^You have \$125.00 left to pay/).first()).toBeVisible();
  await expect(button(page, 'Pay $125.01')).toBeDisabled();

  await payOther(page, '10.04');
  await dialog(page, 'Your card was declined').getByRole('button', { name: 'Go back' }).click();
  await expect(page.getByLabel('Amount in dollars')).toHaveValue('10.04');
  await payOther(page, '10.07');
  await dialog(page, 'We can’t see your payment yet').getByRole('button', { name: 'OK' }).click();
  await payOther(page, '10.00');
  await expect(toast(page)).toHaveText('You paid $10.00');
  await expect(balance(page)).toHaveText('$115.00');
});

test('money from another bank is on its way for a day, and isn’t paid twice', async ({
  app,
  page,
  standIn,
}) => {
  await openPayment(app, page);
  await payFrom(page, /^Fairway Bank checking/);
  await amount(page, 'Another amount').click();
  await payOther(page, '20.00');
  await expect(toast(page)).toHaveText('Your $20.00 is on its way');

  await button(page, `Pay for ${LOAN}`).click();
  // What is due may count the first payment or not, so that the customer says what else to pay.
  await payFrom(page, /^Fairway Bank checking/);
  await expect(page.getByRole('checkbox', { checked: true })).toHaveCount(0);
  await expect(page.getByTestId('loan-repayment-pay')).toBeDisabled();
  await amount(page, /^Pay off the loan/).click();
  await button(page, 'Pay $105.00').click();
  await expect(toast(page)).toHaveText('Your $105.00 is on its way');
  await expect(page.getByTestId('loan-activity-card')).toContainText('$105.00 on its way');

  await button(page, `Pay for ${LOAN}`).click();
  await expect(page.getByText(/^Your payment of \$125.00 is on its way/)).toBeVisible();
  await expect(page.getByTestId('loan-repayment-pay')).toHaveCount(0);
  await standIn.moveClock({ advanceMs: 25 * 60 * 60_000 });
  await page.reload();
  await page.getByTestId('total-balance').waitFor();
  await expect(page.getByTestId('loans-card-balance')).toHaveText('$416.25');
});

test('what was paid on another device isn’t paid again, and another payment can be chosen', async ({
  app,
  browser,
  page,
  standIn,
}) => {
  app.expectError(/Unable to complete Transfer command/);
  await openPayment(app, page);
  const other = await openOtherDevice(browser, 'everything');
  await goToPayment(other);
  await button(other, 'Pay $62.50').click();
  await expect(balance(other)).toHaveText('$62.50');
  await standIn.postLate();

  await button(page, 'Pay $62.50').click();
  const refusal = dialog(page, 'Your money hasn’t moved');
  await expect(refusal).toContainText('What you owe has changed');
  await refusal.getByRole('button', { name: 'OK' }).click();
  expect(await commandsSent(standIn, 'TRANSFER_FUNDS_OWNED_POCKET_ONE_TIME')).toHaveLength(1);
  await expect(page.getByText(/^What you owe has changed/)).toBeVisible();
  await expect(page.getByTestId('loan-repayment-pay')).toBeDisabled();
  await amount(page, 'Another amount').click();
  await payOther(page, '10.00');
  await expect(balance(page)).toHaveText('$52.50');
});

test('the line that says what is next of several loans opens that payment', async ({
  app,
  page,
}) => {
  await app.open();
  await signIn(page, 'everything');
  await page.getByTestId('loans-card-balance').click();
  await page
    .getByText(/^\$62\.50 for /)
    .filter({ visible: true })
    .click();
  await button(page, 'Pay $62.50').waitFor();
});

test('a link to a payment opens it once, over the loan that it pays', async ({ app, page }) => {
  await app.open();
  const reply = page.waitForResponse(/\/loan-pockets\?/);
  await signIn(page, 'everything');
  const [{ pocket_id }] = await (await reply).json();
  const link = `https://link.tamlo.example/link/loan/${pocket_id}/repayment`;
  await page.evaluate((received) => window.postMessage({ link: received }), link);
  await button(page, 'Pay $62.50').waitFor();
  await button(page, 'Back').click();
  await balance(page).waitFor();
  await expect(balance(page)).toHaveText('$125.00');
  await expect(button(page, 'Pay $62.50')).toHaveCount(0);
});
