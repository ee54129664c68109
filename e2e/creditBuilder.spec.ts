import type { Page } from '@playwright/test';
import { accessibilityFaults } from './support/accessibilityFaults.ts';
import type { StandIn } from './support/StandIn.ts';
import { demoCustomer, signIn } from './support/signIn.ts';
import type { TestedApp } from './support/TestedApp.ts';
import { expect, test } from './support/test.ts';
import { tryAgain } from './support/tryAgain.ts';

const COMMAND = '/zarrow/*/command';
const PAYMENT = 'TRANSFER_FUNDS_CREDIT_BUILDER_V2_ONE_TIME';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true });
const dialog = (page: Page, name: string | RegExp) => page.getByRole('dialog', { name });
const toast = (page: Page) => page.getByTestId('global-toast-header').first();
const saved = (page: Page) => page.getByTestId('credit-builder-tab-balance');
const warning = (page: Page) => page.getByTestId('credit-builder-payment-cta');

async function openAccount(
  app: TestedApp,
  page: Page,
  situation: Parameters<typeof signIn>[1],
  balance: string,
) {
  await app.open();
  await signIn(page, situation);
  await page.getByTestId('credit-builder-card-balance').click();
  await expect(saved(page)).toHaveText(balance);
}

async function chooseAmount(page: Page, dollars: string) {
  await page.getByRole('radio', { name: 'Another amount' }).click();
  await page.getByLabel('Amount in dollars').fill(dollars);
  await button(page, 'Use this amount').click();
}

const commandsSent = async (standIn: StandIn, name: string) =>
  (await standIn.requests())
    .map(({ body }) => body as Record<string, unknown> | undefined)
    .filter((body) => body?.command_name === name);

test('a late payment is made once, though its reply is lost, and the account is on time again', async ({
  app,
  page,
  standIn,
}) => {
  await openAccount(app, page, 'credit builder overdue', '$100.00');
  await expect(warning(page)).toContainText('Your payment is 3 days late');
  expect(await accessibilityFaults(page)).toEqual([]);

  await button(page, 'Make a payment').click();
  await expect(button(page, /^From Checking/)).toBeVisible();
  await chooseAmount(page, '10.06');
  await button(page, 'Pay $10.06').click();
  await dialog(page, /./).getByRole('button', { name: 'OK' }).click();
  await expect(page.getByTestId('credit-builder-repayment-sheet')).toHaveCount(0);
  await expect(saved(page)).toHaveText('$100.00');

  await button(page, 'Make a payment').click();
  await standIn.fail({ path: COMMAND, method: 'POST', loseReply: true, times: 1 });
  await button(page, 'Pay $25.00').click();
  await dialog(page, 'Thanks for your payment').getByRole('button', { name: 'Done' }).click();
  await expect(saved(page)).toHaveText('$125.00');
  await expect(page.getByRole('listitem').getByRole('img', { name: /: paid$/ })).toHaveCount(5);
  await expect(warning(page)).toHaveCount(0);
  expect(await commandsSent(standIn, PAYMENT)).toHaveLength(2);

  await button(page, 'Credit Builder settings').click();
  await button(page, 'Payment activity').click();
  await expect(page.getByTestId('credit-builder-transactions')).toHaveCount(5);
  await page.getByTestId('credit-builder-transactions').first().click();
  await expect(page.getByText('+$25.00')).toBeVisible();
});

test('a payment that the browser sends again by itself is made once', async ({
  app,
  page,
  standIn,
}) => {
  await openAccount(app, page, 'credit builder overdue', '$100.00');
  await button(page, 'Make a payment').click();
  await standIn.fail({ path: COMMAND, method: 'POST', cutConnection: true, times: 1 });
  await button(page, 'Pay $25.00').click();
  await dialog(page, 'Thanks for your payment').getByRole('button', { name: 'Done' }).click();
  expect(await commandsSent(standIn, PAYMENT)).toHaveLength(2);
  await expect(saved(page)).toHaveText('$125.00');
});

test('a month that was paid on another device isn’t followed by the next one unasked', async ({
  app,
  page,
  standIn,
}) => {
  app.expectError(/Unable to complete Transfer command/);
  await openAccount(app, page, 'credit builder overdue', '$100.00');
  const reading = page.waitForRequest(/credit-builder-pockets\?/);
  await button(page, 'Make a payment').click();
  await expect(button(page, 'Pay $25.00')).toBeEnabled();

  const read = await reading;
  const headers = { authorization: (await read.headerValue('authorization')) ?? '' };
  const banking = read.url().replace(/credit-builder-pockets.*/, '');
  const [checking] = await (await page.request.get(`${banking}pockets`, { headers })).json();
  const paid = await page.request.post(`${banking}command`, {
    headers,
    data: {
      command_name: PAYMENT,
      origin_pocket_id: checking.pocket_id,
      destination_pocket_id: new URL(read.url()).searchParams.get('pocket_ids'),
      amount: 25,
    },
  });
  expect(paid.ok()).toBe(true);
  await standIn.postLate();
  await button(page, 'Pay $25.00').click();
  const refusal = dialog(page, 'Your money hasn’t moved');
  await expect(refusal).toContainText('What you owe has changed');
  await refusal.getByRole('button', { name: 'OK' }).click();
  await expect(saved(page)).toHaveText('$125.00');
  expect(await commandsSent(standIn, PAYMENT)).toHaveLength(1);
});

test('a payment that the bank has yet to post isn’t made again unasked', async ({
  app,
  page,
  standIn,
}) => {
  app.expectError(/Unable to complete Transfer command/);
  await openAccount(app, page, 'credit builder overdue', '$100.00');
  await standIn.postLate(60_000);
  const pay = async () => {
    await button(page, 'Make a payment').click();
    await button(page, 'Pay $25.00').click();
  };
  await pay();
  await dialog(page, 'Thanks for your payment').getByRole('button', { name: 'Done' }).click();
  await pay();
  const notice = dialog(page, 'This payment wasn’t sent');
  await expect(notice).toContainText('You paid $25.00 at');
  await notice.getByRole('button', { name: 'OK' }).click();
  expect(await commandsSent(standIn, PAYMENT)).toHaveLength(1);
  await pay();
  await dialog(page, 'Thanks for your payment').getByRole('button', { name: 'Done' }).click();
  expect(await commandsSent(standIn, PAYMENT)).toHaveLength(2);
});

test('balances that follow long after the activity show, and no second payment is asked for', async ({
  app,
  page,
  standIn,
}) => {
  await standIn.postLate(0);
  const balances = /\/banking\/(credit-builder-)?pockets\?/;
  const told = new Map<string, string>();
  page.on('response', async (reply) => {
    if (balances.test(reply.url())) told.set(reply.url(), await reply.text());
  });
  await openAccount(app, page, 'credit builder overdue', '$100.00');
  await button(page, 'Make a payment').click();
  await expect(button(page, 'Pay $25.00')).toBeEnabled();
  await page.route(balances, (route) =>
    route.fulfill({ body: told.get(route.request().url()), contentType: 'application/json' }),
  );
  await button(page, 'Pay $25.00').click();
  await dialog(page, 'Thanks for your payment').getByRole('button', { name: 'Done' }).click();
  await page.waitForTimeout(8000);
  await page.unroute(balances);
  await expect(saved(page)).toHaveText('$125.00');
  await expect(button(page, 'Pay now')).toHaveCount(0);
});

test('a card’s bank is asked before the customer is thanked for the first payment by hand', async ({
  app,
  page,
}) => {
  // The sheet is asked for while it still goes down.
  await page.emulateMedia({ reducedMotion: 'no-preference' });
  await openAccount(app, page, 'everything', '$125.00');
  await button(page, 'Autopay on').click();
  await page.getByRole('switch', { name: 'Autopay' }).click();
  await dialog(page, 'Turn off autopay?').getByRole('button', { name: 'Turn off' }).click();
  await expect(toast(page)).toHaveText('Autopay is off');
  await page.goBack();
  const payByCard = async () => {
    await button(page, 'Pay now').click();
    await chooseAmount(page, '25.01');
    await button(page, /^From Checking/).click();
    await button(page, 'Another bank or a card').click();
    await page.getByRole('radio', { name: /^Fairway debit card/ }).click();
    await expect(button(page, /^From Fairway debit card/)).toBeVisible();
    await button(page, 'Pay $25.01').click();
  };
  const bank = page.frameLocator('[data-testid=checkout-3ds-page]');
  await payByCard();
  await bank.getByRole('button', { name: 'Decline it' }).click();
  await dialog(page, 'Your payment wasn’t confirmed').getByRole('button', { name: 'OK' }).click();
  await expect(saved(page)).toHaveText('$125.00');

  await payByCard();
  await bank.getByRole('button', { name: 'Confirm the payment' }).click();
  await dialog(page, 'Your payment went through').getByRole('button', { name: 'Done' }).click();
  await expect(saved(page)).toHaveText('$150.01');
  await expect(button(page, 'Set up autopay')).toBeVisible();
});

test('a first payment that began at home ends there, with the offer to do it by itself', async ({
  app,
  page,
}) => {
  await openAccount(app, page, 'everything', '$125.00');
  await button(page, 'Autopay on').click();
  await page.getByRole('switch', { name: 'Autopay' }).click();
  await dialog(page, 'Turn off autopay?').getByRole('button', { name: 'Turn off' }).click();
  await expect(toast(page)).toHaveText('Autopay is off');
  await page.goBack();
  await expect(saved(page)).toBeVisible();
  await page.goBack();
  await page.getByTestId('credit-builder-undercard-pay-button').click();
  await button(page, /^Pay \$/).click();
  await dialog(page, 'Your payment went through').getByRole('button', { name: 'Done' }).click();
  await expect(page.getByTestId('balance-screen')).toBeVisible();
  await dialog(page, 'Want it done for you?').getByRole('button', { name: 'Maybe later' }).click();
  await expect(page.getByTestId('credit-builder-card-balance')).toHaveText('$150.00');
  await expect(saved(page)).toHaveCount(0);
});

test('who closes what home opened and pays later stays on the page where they did', async ({
  app,
  page,
}) => {
  await app.open();
  await signIn(page, 'everything');
  await page.getByTestId('credit-builder-undercard-pay-button').click();
  await button(page, /^Pay \$/).waitFor();
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('credit-builder-repayment-sheet')).toHaveCount(0);
  await page.getByTestId('credit-builder-activity-card-pay-button').click();
  await button(page, /^Pay \$/).click();
  await dialog(page, 'Your payment went through').getByRole('button', { name: 'Done' }).click();
  await expect(saved(page)).toHaveText('$150.00');
});

test('after the last payment the savings come back, and the next account leads to the one before', async ({
  app,
  page,
  standIn,
}) => {
  await openAccount(app, page, 'everything', '$125.00');
  await page.getByTestId('credit-builder-activity-card-pay-button').click();
  await page.getByRole('radio', { name: /All that’s left/ }).click();
  await button(page, 'Pay $175.00').click();
  await dialog(page, 'Thanks for your payment').getByRole('button', { name: 'Done' }).click();
  await expect(page.getByText('Your savings are on their way')).toBeVisible();

  await standIn.changeBanking(demoCustomer('everything').phone, {
    creditBuilder: { payoutStatus: 'COMPLETED' },
  });
  await page.goBack();
  await page.getByTestId('credit-builder-card-balance').click();
  await expect(saved(page)).toHaveText('$300.00');
  await expect(page.getByText(/^We sent your \$300.00 to Checking/)).toBeVisible();
  await button(page, 'Get started').click();
  await expect(button(page, 'How it works')).toBeVisible();
  await button(page, 'Get started').click();
  await button(page, 'Open my account').click();
  await dialog(page, /./).getByRole('button', { name: 'Done' }).click();
  await button(page, 'Credit Builder settings').click();
  await button(page, 'Earlier accounts').click();
  await button(page, /\(closed\)/).click();
  await expect(page.getByText('$300.00 back to you')).toBeVisible();
});

test('money on its way from another bank isn’t asked for again, but the rest of what is late', async ({
  app,
  page,
}) => {
  // The sheet is asked for while it still goes down.
  await page.emulateMedia({ reducedMotion: 'no-preference' });
  await openAccount(app, page, 'credit builder overdue', '$100.00');
  const chooseBank = async () => {
    await button(page, /^From Checking/).click();
    await button(page, 'Another bank or a card').click();
    await page.getByRole('radio', { name: /^Fairway Bank checking/ }).click();
  };
  const thanks = dialog(page, 'Thanks for your payment');
  await button(page, 'Make a payment').click();
  await chooseBank();
  await chooseAmount(page, '10.00');
  await button(page, 'Pay $10.00').click();
  await expect(thanks).toContainText('up to 3 business days');
  await thanks.getByRole('button', { name: 'Done' }).click();
  await expect(page.getByText('Your $15.00 payment is late')).toBeVisible();

  await button(page, 'Make a payment').click();
  await expect(page.getByText('Your payment of $10.00 is on its way.')).toBeVisible();
  await chooseBank();
  await button(page, 'Pay $15.00').click();
  await thanks.getByRole('button', { name: 'Done' }).click();
  await expect(page.getByText('Your $25.00 payment is on its way')).toBeVisible();
  await expect(warning(page)).toHaveCount(0);
  await app.open();
  const card = page.getByTestId('credit-builder-card').first();
  await expect(card).toContainText('Thanks for your payment');
  await expect(card).not.toContainText('past due');
});

test('autopay is on once it is agreed to, takes another amount, and savings go where they are told', async ({
  app,
  page,
  standIn,
}) => {
  await openAccount(app, page, 'credit builder overdue', '$100.00');
  await button(page, 'Credit Builder settings').click();
  await button(page, 'Autopay off').click();
  const autopay = page.getByRole('switch', { name: 'Autopay' });
  await standIn.fail({ path: '/zarrow/banking/command', method: 'POST', status: 422, times: 1 });
  await autopay.click();
  await dialog(page, /./).getByRole('button').last().click();
  await expect(autopay).not.toBeChecked();

  await autopay.click();
  await expect(toast(page)).toHaveText('Autopay is on');
  await expect(autopay).toBeChecked();
  await button(page, /^Each month/).click();
  await page.getByLabel('Amount in dollars').fill('20');
  await expect(button(page, 'Save')).toBeDisabled();
  await page.getByLabel('Amount in dollars').fill('40');
  await button(page, 'Save').click();
  await expect(toast(page)).toHaveText('Your autopay amount was changed');
  await expect(button(page, /^Each month.*\$40.00/)).toBeVisible();
  const [changed] = await commandsSent(standIn, 'UPDATE_CREDIT_BUILDER_AUTOPAY');
  expect(changed).toMatchObject({
    payment_source: 'Pocket',
    amount_type: { type: 'CUSTOM', amount: 40 },
    schedule_type: 'DUE_DATE',
  });

  await page.goBack();
  await expect(button(page, /^Autopay on, Checking balance/)).toBeVisible();
  // The day of the late payment is past.
  await expect(page.getByTestId('autopay-next-date-cell')).toHaveCount(0);
  await button(page, /^Goes to: Checking/).click();
  await page.getByRole('radio', { name: /^Fairway Bank checking/ }).click();
  await expect(toast(page)).toHaveText('Your savings will go to Fairway Bank checking');
  await expect(button(page, /^Goes to: Fairway Bank checking/)).toBeVisible();
});

test('before autopay fails, money can be added to the account that it draws on', async ({
  app,
  page,
}) => {
  await openAccount(app, page, 'credit builder at risk', '$175.00');
  await expect(warning(page)).toContainText('too low for the automatic payment in 4 days');
  await warning(page).getByRole('button', { name: 'Add money' }).click();
  await expect(page.getByText('To Checking').filter({ visible: true })).toBeVisible();
});

test('a closed account says why, and a link to pay opens the sheet of one that is open', async ({
  app,
  page,
  standIn,
}) => {
  await app.open();
  await signIn(page, 'credit builder overdue');
  await app.open('/link/credit-builder/payment');
  await expect(button(page, 'Pay $25.00')).toBeVisible();

  await standIn.changeBanking('2125550130', {
    creditBuilder: { cancellationReason: 'UNPAID_BALANCE' },
  });
  await standIn.fail({
    path: '/zarrow/banking/credit-builder-pockets',
    method: 'GET',
    status: 200,
    body: [],
  });
  await app.open('/link/credit-builder/progress');
  await page.getByText('We couldn’t load your credit builder').waitFor();
  await tryAgain(standIn, button(page, 'Try again'));
  // The payment can't be made any more.
  await expect(button(page, 'Learn more')).toBeVisible();
  await expect(warning(page)).toHaveCount(0);
  await button(page, 'Learn more').click();
  await expect(
    page.getByText(/^The payment due \w+ \d+ wasn’t .* Your \$100.00 is on its way to Checking/),
  ).toBeVisible();
  await button(page, 'OK').click();
  await expect(saved(page)).toHaveText('$100.00');
});
