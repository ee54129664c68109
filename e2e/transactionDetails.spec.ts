import type { Page } from '@playwright/test';
import type { Booking } from '../sandbox/services/banking/ledger/ledger.ts';
import { TRN_CODE } from '../src/domain/transactions/trnCodes.ts';
import type { StandIn } from './support/StandIn.ts';
import { demoCustomer, signIn } from './support/signIn.ts';
import type { TestedApp } from './support/TestedApp.ts';
import { expect, test } from './support/test.ts';
import { tryAgain } from './support/tryAgain.ts';

const COMMANDS = '/zarrow/banking/command';
const DETAILS = '/zarrow/banking/transactions/:id/:sequence';

const details = (page: Page) => page.getByTestId('transaction-details').filter({ visible: true });
const activity = (page: Page) => page.getByTestId('spend-activity');
const dialog = (page: Page) => page.getByRole('dialog').filter({ visible: true });
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name }).filter({ visible: true });
const heading = (page: Page) => details(page).getByRole('heading').first();
const goBack = (page: Page) => button(page, 'Back').click();

const payment = (name: string, cents: number, more: Partial<Booking> = {}): Booking => ({
  description: `${cents < 0 ? 'To' : 'From'} ${name}`,
  category: 'Transfer',
  trn_code: cents < 0 ? TRN_CODE.VANTU_TO_VANTU_SEND : TRN_CODE.VANTU_TO_VANTU_RECEIVE,
  source_type: 'VANTU_TO_VANTU',
  vantu_to_vantu_details: {
    vantu_to_vantu_id: name,
    counter_party_full_name: name,
    counter_party_first_name: name,
    note: 'Lunch',
  },
  cents,
  ...more,
});

const toBank = (description: string): Booking => ({
  description,
  category: 'Transfer',
  trn_code: TRN_CODE.BANK_TRANSFER_OUT,
  source_type: 'ACH_TRANSFER',
  type: 'PendingTransaction',
  is_cancelable: true,
  cents: -100_00,
});

/** The checking account, with $1,242.19 before the bookings. */
async function openChecking(app: TestedApp, page: Page, standIn: StandIn, bookings: Booking[]) {
  await app.open();
  await standIn.changeBanking(demoCustomer('checking only').phone, { bookings });
  await signIn(page, 'checking only');
  await button(page, /Total balance/).click();
}

const sent = async (standIn: StandIn, command: string) =>
  (await standIn.requests())
    .map(({ body }) => body)
    .filter((body) => JSON.stringify(body)?.includes(command));

test('a pending payment says whether it waits for the answer to a text message', async ({
  app,
  page,
  standIn,
}) => {
  const pending = { type: 'PendingTransaction' } as const;
  await openChecking(app, page, standIn, [
    payment('Bob', -20_00, pending),
    payment('Priya', -30_00, pending),
  ]);
  await standIn.fail({
    path: '/zarrow/banking/vantu-to-vantu/Bob/status',
    status: 200,
    body: { status: 'MOVE_FUND_VERIFICATION_REQUIRED' },
  });
  await button(page, /^To Bob/).click();
  await expect(details(page)).toContainText('We sent you a text message.');
  await expect(details(page)).toContainText(/\$20\.00Pending.*ToBobForLunch/);
  await expect(page.getByLabel(/^Your reply/)).toHaveCount(0);

  // Its status can't be read, which is no reason to trouble the customer.
  await goBack(page);
  await button(page, /^To Priya/).click();
  await expect(details(page)).toContainText('This transfer is on its way');
  await expect(dialog(page)).toHaveCount(0);
});

test('the recipient of a payment replies once, and keeps the words when that fails', async ({
  app,
  page,
  standIn,
}) => {
  await openChecking(app, page, standIn, [payment('Ana', 32_50), payment('Joanna', 5_00)]);
  await button(page, /^From Ana/).click();
  const line = page.getByLabel('Your reply to Ana');
  await line.fill('   ');
  await expect(button(page, 'Send reply')).toBeDisabled();
  await line.clear();
  await line.pressSequentially('Thank you so very much, my dear');
  await expect(line).toHaveValue('Thank you so very much, my dea');

  await line.fill('Thank you!');
  await standIn.fail({ path: COMMANDS, status: 500, body: {}, times: 1 });
  await button(page, 'Send reply').click();
  await expect(details(page)).toContainText('It may have worked anyway');
  await expect(line).toHaveValue('Thank you!');

  await standIn.fail({ path: COMMANDS, delayMs: 500, times: 1 });
  await button(page, 'Send reply').dblclick();
  await expect(details(page)).toContainText('You replied to Ana "Thank you!"');
  await expect(button(page, 'Send reply')).toHaveCount(0);
  expect(await sent(standIn, 'RECIPIENT_MESSAGE')).toHaveLength(2);

  await goBack(page);
  await button(page, /^From Joanna/).click();
  await standIn.fail({ path: COMMANDS, loseReply: true, times: 1 });
  await page.getByLabel('Your reply to Joanna').fill('Got it');
  await page.keyboard.press('Enter');
  await expect(details(page)).toContainText('You replied to Joanna "Got it"');
  await expect(details(page)).not.toContainText('may have worked');
});

test('who paid sees the reply that came since the last look', async ({ app, page, standIn }) => {
  await openChecking(app, page, standIn, [payment('Bob', -20_00)]);
  const reply = page.waitForResponse((response) =>
    /\/transactions\/[^/]+\/\d+/.test(response.url()),
  );
  await button(page, /^To Bob/).click();
  const body = await (await reply).json();
  await expect(details(page)).toContainText('Lunch');
  await goBack(page);

  body.vantu_to_vantu_details.recipient_message = 'Any time!';
  await standIn.fail({ path: DETAILS, status: 200, body });
  await button(page, /^To Bob/).click();
  await expect(details(page)).toContainText('Bob replied "Any time!"');
});

test('a fee explains itself, and related transactions are left one by one', async ({
  app,
  page,
}) => {
  await app.open();
  await signIn(page, 'everything');
  await button(page, /Total balance/).click();
  await button(page, 'See all').click();
  await button(page, /^ATM fee/).click();
  await button(page, /About this fee/).click();
  await expect(page.getByTestId('about-fee')).toContainText('an ATM outside our network');
  await page.context().route('**/fees/*', (route) => route.fulfill({ body: '' }));
  const opened = page
    .context()
    .waitForEvent('request', (request) => /\/fees\//.test(request.url()));
  await button(page, /Learn more/).click();
  expect((await opened).url()).toMatch(/\/fees\/atm$/);
  await page.bringToFront();
  await goBack(page);

  await button(page, /^Lakeside ATM/).click();
  await expect(heading(page)).toHaveText('Lakeside ATM');
  await button(page, /^ATM fee/).click();
  await expect(heading(page)).toHaveText('ATM fee');
  for (const title of ['Lakeside ATM', 'ATM fee']) {
    await button(page, 'Close').click();
    await expect(heading(page)).toHaveText(title);
  }
  await goBack(page);
  await expect(page.getByLabel('Search transactions')).toBeVisible();
});

test('details that can’t be loaded say so, and come with another try', async ({
  app,
  page,
  standIn,
}) => {
  await openChecking(app, page, standIn, []);
  await standIn.fail({ path: DETAILS, status: 500, body: {} });
  await button(page, /^Harbor Gas.*Pending/).click();
  await expect(details(page)).toContainText('We couldn’t load this transaction');
  await expect(dialog(page)).toHaveCount(0);

  await tryAgain(standIn, button(page, 'Try again'));
  await expect(details(page)).toContainText('Gas stations hold more at first');
  await expect(details(page)).toContainText('Rogers, AR 72756');
});

test('a transfer is called canceled only when it is', async ({ app, page, standIn }) => {
  await openChecking(app, page, standIn, [toBank('Ridgeway'), toBank('Summit')]);
  const cancel = async () => {
    await button(page, 'Cancel transfer').click();
    await dialog(page).getByRole('button', { name: 'Cancel transfer' }).click();
  };
  await button(page, /^Ridgeway/).click();
  await button(page, 'Cancel transfer').click();
  await button(page, 'Keep it').click();
  await expect(dialog(page)).toHaveCount(0);
  expect(await sent(standIn, 'CANCEL_TRANSACTION')).toEqual([]);

  for (const [status, message] of [
    [409, 'We couldn’t cancel this transfer'],
    [503, 'Check your activity before you try again.'],
  ] as const) {
    await standIn.fail({ path: COMMANDS, status, body: {}, times: 1 });
    await cancel();
    await expect(page.getByText(message)).toBeVisible();
    await button(page, 'OK').click();
    await expect(dialog(page)).toHaveCount(0);
  }

  await cancel();
  await expect(page.getByText('Transfer canceled').first()).toBeVisible();
  await expect(activity(page)).not.toContainText('Ridgeway');

  await button(page, /^Summit/).click();
  await standIn.fail({ path: COMMANDS, loseReply: true, times: 1 });
  await cancel();
  await expect(activity(page)).toBeVisible();
  await expect(activity(page)).not.toContainText('Summit');
  await expect(page.getByText('$1,242.19').filter({ visible: true })).toBeVisible();
});
