import type { Page } from '@playwright/test';
import { bankSession } from './support/linkedAccounts.ts';
import { openOtherDevice } from './support/openOtherDevice.ts';
import type { StandIn } from './support/StandIn.ts';
import { demoCustomer, signIn, signInByHand } from './support/signIn.ts';
import type { TestedApp } from './support/TestedApp.ts';
import { expect, test } from './support/test.ts';
import { tryAgain } from './support/tryAgain.ts';

const ACCOUNT = '/halden/credit-card/v1/accounts/:accountId';
const PAYMENTS = `${ACCOUNT}/payments`;
const { phone } = demoCustomer('everything');

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true });
const amount = (page: Page, name: string | RegExp) => page.getByRole('radio', { name });
const dialog = (page: Page, name: string | RegExp) => page.getByRole('dialog', { name });
const balance = (page: Page) => page.getByTestId('credit-card-balance-card-balance');
const activity = (page: Page) => page.getByTestId('credit-card-balance-activity');

async function openCardHome(app: TestedApp, page: Page) {
  await app.open();
  await signIn(page, 'everything');
  await openCard(page);
}

async function openCard(page: Page) {
  await button(page, /^tamlo credit card|^Credit card/i)
    .first()
    .click();
  await page.getByTestId('credit-card-balance-scroll-layout').waitFor();
}

const paymentsSent = async (standIn: StandIn) =>
  (await standIn.requests())
    .filter(({ method, path }) => method === 'POST' && path.endsWith('/payments'))
    .map(({ body }) => body as Record<string, unknown>);

test('the statement is paid once, although the bank didn’t answer at first', async ({
  app,
  page,
  standIn,
}) => {
  await openCardHome(app, page);
  await expect(balance(page)).toHaveText('$53.75');
  await button(page, 'Make a payment').click();

  await amount(page, 'Another amount').click();
  await page.getByLabel('Amount in dollars').fill('53.76');
  await expect(page.getByRole('dialog')).toContainText('You owe $53.75. Enter that or less.');
  await expect(button(page, 'Use this amount')).toBeDisabled();
  // It waits with the sheet while a link leads to another page.
  const link = 'https://link.tamlo.example/link/banking/linked-accounts';
  await page.evaluate((address) => postMessage({ link: address }, '*'), link);
  await page.getByRole('heading', { name: 'Linked accounts' }).waitFor();
  await expect(page.getByLabel('Amount in dollars')).toBeHidden();
  await page.goBack();
  await page.getByLabel('Amount in dollars').press('Escape');

  await amount(page, /Statement balance/).click();
  await expect(button(page, /^From Checking/)).toBeVisible();
  await button(page, 'Continue').click();

  await standIn.fail({ path: PAYMENTS, method: 'POST', status: 422, times: 1 });
  await button(page, 'Pay $42.00').click();
  await dialog(page, 'Your money hasn’t moved').getByRole('button', { name: 'OK' }).click();
  await standIn.fail({ path: PAYMENTS, method: 'POST', status: 500 });
  await button(page, 'Pay $42.00').click();
  await expect(page.getByRole('heading', { name: 'Checking on your payment' })).toBeVisible();
  // Nobody can leave before the end is known.
  await page.keyboard.press('Escape');
  await dialog(page, 'We can’t see your payment yet').getByRole('button', { name: 'OK' }).click();
  await standIn.endFaults();
  // It may still come.
  await button(page, 'Pay $42.00').click();
  await dialog(page, 'We can’t see your payment yet').getByRole('button', { name: 'OK' }).click();
  await standIn.moveClock({ advanceMs: 6 * 60_000 });
  await button(page, 'Pay $42.00').click();
  await dialog(page, 'You paid $42.00').getByRole('button', { name: 'Done' }).click();

  await expect(balance(page)).toHaveText('$11.75');
  await expect(activity(page).getByText('+$42.00')).toHaveCount(1);
  const [, ...tries] = await paymentsSent(standIn);
  expect(tries[0]).toMatchObject({ payment_type: 'ONE_TIME', amount: 42 });
  expect(tries[0]).not.toHaveProperty('date');
  expect(tries).toHaveLength(2);
});

for (const left of [0, 3.75]) {
  test(`a bill of which $${left} is left on another device isn’t paid again`, async ({
    app,
    page,
    standIn,
  }) => {
    app.expectError(/Failed to make a credit card payment/);
    await openCardHome(app, page);
    await button(page, 'Make a payment').click();
    await amount(page, /Current balance/).click();
    await button(page, 'Continue').click();
    await expect(button(page, 'Pay $53.75')).toBeEnabled();

    await standIn.changeCreditCard(phone, { account: { total_balance: left } });
    await button(page, 'Pay $53.75').click();
    const refusal = dialog(page, 'Your money hasn’t moved');
    await expect(refusal).toContainText('What you owe has changed');
    await refusal.getByRole('button', { name: 'OK' }).click();
    expect(await paymentsSent(standIn)).toEqual([]);
    await expect(button(page, 'Pay $53.75')).toBeDisabled();
    await expect(page.getByText('Choose the amount again.').last()).toBeVisible();
    await button(page, /^Amount, /).click();
    await expect(amount(page, /Another amount/)).toBeVisible();
    await expect(button(page, 'Continue')).toBeDisabled();
  });
}

test('a payment that the card has yet to list isn’t made again unasked', async ({
  app,
  page,
  standIn,
}) => {
  app.expectError(/Failed to make a credit card payment/);
  await openCardHome(app, page);
  await standIn.postLate(60_000);
  const pay = async () => {
    await button(page, 'Make a payment').click();
    await amount(page, /Statement balance/).click();
    await button(page, 'Continue').click();
    await button(page, 'Pay $42.00').click();
  };
  await pay();
  await dialog(page, 'You paid $42.00').getByRole('button', { name: 'Done' }).click();
  await pay();
  const notice = dialog(page, 'This payment wasn’t sent');
  await expect(notice).toContainText('You paid $42.00 at');
  await notice.getByRole('button', { name: 'OK' }).click();
  expect(await paymentsSent(standIn)).toHaveLength(1);
});

for (const isScheduled of [false, true]) {
  const how = isScheduled ? 'scheduled' : 'made';
  test(`an amount of the customer’s own that was ${how} on another device isn’t paid again`, async ({
    app,
    browser,
    page,
    standIn,
  }) => {
    app.expectError(/Failed to make a credit card payment/);
    const chooseAmount = async (device: Page, dollars: string) => {
      await button(device, 'Make a payment').click();
      await amount(device, 'Another amount').click();
      await device.getByLabel('Amount in dollars').fill(dollars);
      await button(device, 'Use this amount').click();
      await button(device, 'Continue').click();
    };
    await openCardHome(app, page);
    const other = await openOtherDevice(browser, 'everything');
    await openCard(other);
    await chooseAmount(page, '20.00');
    await chooseAmount(other, '20.00');
    if (isScheduled) {
      await button(other, /^Date, /).click();
      await other.getByTestId('credit-card-pay-calendar-next').click();
      await other.getByTestId(/^credit-card-pay-calendar-.*-05$/).click();
    }
    await button(other, isScheduled ? 'Schedule $20.00' : 'Pay $20.00').click();
    await dialog(other, /^(You paid \$20.00|\$20.00 is scheduled)$/).waitFor();
    await standIn.postLate();
    if (!isScheduled) {
      // What was bought meanwhile hides that something was paid.
      const account = { total_balance: 200 };
      await standIn.changeCreditCard(demoCustomer('everything').phone, { account });
    }

    await button(page, 'Pay $20.00').click();
    const refusal = dialog(page, 'Your money hasn’t moved');
    await expect(refusal).toContainText('What you owe has changed');
    await refusal.getByRole('button', { name: 'OK' }).click();
    expect(await paymentsSent(standIn)).toHaveLength(1);
    // Whoever wants to pay more says so, and isn't kept from it.
    await button(page, /^Amount, /).click();
    await expect(amount(page, /Another amount/)).not.toBeChecked();
    await amount(page, /Another amount/).click();
    await page.getByLabel('Amount in dollars').fill('20.00');
    await button(page, 'Use this amount').click();
    await button(page, 'Continue').click();
    await button(page, 'Pay $20.00').click();
    await dialog(page, 'You paid $20.00').getByRole('button', { name: 'Done' }).click();
  });
}

test('a payment whose reply is lost is found in the card’s activity, and made once', async ({
  app,
  page,
  standIn,
}) => {
  await openCardHome(app, page);
  await button(page, 'Make a payment').click();
  await amount(page, 'Another amount').click();
  await page.getByLabel('Amount in dollars').fill('20');
  await button(page, 'Use this amount').click();
  await button(page, 'Continue').click();
  await standIn.fail({ path: PAYMENTS, method: 'POST', loseReply: true, times: 1 });
  await button(page, 'Pay $20.00').click();
  await dialog(page, 'You paid $20.00').getByRole('button', { name: 'Done' }).click();
  await expect(balance(page)).toHaveText('$33.75');
  await expect(activity(page).getByText('+$20.00')).toHaveCount(1);
});

test('whoever takes until after the bank’s closing time hears that the payment counts for the next day', async ({
  app,
  page,
  standIn,
}) => {
  // It closes at six. The clock is moved to twenty minutes before that, on the next day.
  const there = new Date(new Date().toLocaleString('en-US', { timeZone: 'America/New_York' }));
  const minutes = (24 + 18 - there.getHours()) * 60 - there.getMinutes() - 20;
  await standIn.moveClock({ advanceMs: minutes * 60_000 });
  await openCardHome(app, page);
  await button(page, 'Make a payment').click();
  await amount(page, /Statement balance/).click();
  await button(page, 'Continue').click();
  await expect(button(page, 'Date, Today')).toBeVisible();

  await standIn.moveClock({ advanceMs: 40 * 60_000 });
  await expect(button(page, 'Date, Tomorrow')).toBeVisible({ timeout: 15_000 });
  await expect(page.getByText('Payments after 6 PM Eastern time count')).toBeVisible();
});

test('a payment is scheduled from an account that is linked on the way', async ({
  app,
  page,
  standIn,
}) => {
  await openCardHome(app, page);
  await button(page, 'Make a payment').click();
  await amount(page, 'Another amount').click();
  await page.getByLabel('Amount in dollars').pressSequentially('30,00');
  await button(page, 'Use this amount').click();
  await button(page, /^From Checking/).click();
  await button(page, /^Link a bank account/).click();
  await bankSession(page)
    .getByRole('button', { name: /Harbor/ })
    .click();

  await expect(amount(page, '$30.00')).toBeChecked();
  await expect(button(page, /^From Harbor Bank/)).toBeVisible();
  await button(page, 'Continue').click();
  // After the bank's closing time the first day is tomorrow.
  await button(page, /^Date, /).click();
  await page.getByTestId('credit-card-pay-calendar-next').click();
  const day = page.getByTestId(/^credit-card-pay-calendar-.*-05$/);
  const date = (await day.getAttribute('data-testid'))?.slice(-'2027-01-05'.length);
  await day.click();
  await button(page, 'Schedule $30.00').click();
  await dialog(page, '$30.00 is scheduled').getByRole('button', { name: 'Done' }).click();

  await expect(balance(page)).toHaveText('$53.75');
  expect(await paymentsSent(standIn)).toMatchObject([
    { payment_type: 'SCHEDULED', amount: 30, date },
  ]);
  // What was spent meanwhile, and what is scheduled already, is reckoned with.
  await standIn.changeCreditCard(phone, { account: { total_balance: 60 } });
  await standIn.fail({ path: ACCOUNT, status: 500 });
  await button(page, 'Make a payment').click();
  await expect(page.getByText('We couldn’t load what you owe')).toBeVisible();
  await tryAgain(standIn, button(page, 'Try again').last());
  await expect(amount(page, /^\$30\.00, Current balance/)).toBeVisible();
  await expect(page.getByText(/^\$30\.00 is scheduled for/)).toBeVisible();
  await button(page, 'Close').click();

  await button(page, /^Scheduled payment/).click();
  await expect(page.getByTestId('credit-card-transaction-details')).toContainText('+$30.00');
});

test('a bill past due says what to pay first, once the account can be read', async ({
  app,
  page,
  standIn,
}) => {
  await standIn.changeCreditCard(phone, {
    account: { past_due: { past_due_amount: 25, past_due_days: 31 } },
  });
  await standIn.fail({ path: ACCOUNT, status: 500 });
  await app.open();
  // Home has read what there is of it by the end of a whole sign-in.
  await signInByHand(page, 'everything');
  const link = 'https://link.tamlo.example/link/landing/home/credit-card';
  await page.evaluate((address) => postMessage({ link: address }, '*'), link);
  const failure = page.getByTestId('credit-card-balance-load-failed');
  await expect(failure).toContainText('We couldn’t load your credit card');
  await tryAgain(standIn, failure.getByRole('button', { name: 'Try again' }));

  await expect(page.getByText('$25.00 is 31 days past due')).toBeVisible();
  await expect(page.getByText(/^This is an attempt to collect a debt/)).toBeVisible();
  await button(page, 'Pay now').click();
  await expect(page.getByText('31 days past due', { exact: true })).toBeVisible();
  await expect(amount(page, /Past due/)).toBeVisible();
});

test('a first step that is done elsewhere is ticked off', async ({ app, page }) => {
  await app.open();
  await signIn(page, 'everything');
  await page.getByTestId('activation-checklist-button').click();
  await button(page, /^Set up autopay/).click();
  await button(page, 'Turn on autopay').click();
  await dialog(page, 'Autopay is on').getByRole('button', { name: 'Done' }).click();
  await expect(page.getByLabel('Set up autopay, Done')).toBeVisible();
  await expect(button(page, /^Set up autopay/)).toHaveCount(0);
});
