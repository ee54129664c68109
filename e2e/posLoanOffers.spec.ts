import { heardByPartner } from './support/hostPage.ts';
import { field, press } from './support/openCheckout.ts';
import {
  addCard,
  applyAsCustomer,
  applyForLoan,
  chooseOffer,
  openLoan,
  proveShopper,
} from './support/posLoan.ts';
import type { StandIn } from './support/StandIn.ts';
import { expect, test } from './support/test.ts';

/** With a down payment of the same amount. */
const THREE_PAYMENTS = /^\$112\.50 a month, 3 times/;
const SIX_PAYMENTS = /^\$77\.87 a month, 6 times/;

const sentTo = async (standIn: StandIn, path: string) =>
  (await standIn.requests()).filter((request) => request.path.endsWith(path));

test('a new shopper takes a loan once, by the terms that were shown, and the partner hears it once', async ({
  app: _app,
  page,
  standIn,
}) => {
  test.slow();
  const frame = await openLoan(page, { loanId: 'loan-450', keep: true });
  await proveShopper(frame);
  await applyForLoan(frame);
  await chooseOffer(frame, SIX_PAYMENTS);
  await press(frame, 'Add a debit card');
  await addCard(frame);
  const disclosure = frame.frameLocator('[title="Truth in lending disclosure"]');
  await expect(disclosure.getByText('6 payments of $77.87')).toBeVisible();

  // Another offer brings terms of its own.
  await press(frame, 'Back');
  await chooseOffer(frame, THREE_PAYMENTS);
  await expect(disclosure.getByText('3 payments of $112.50')).toBeVisible();
  await expect(frame.getByText('Ending in 4242')).toBeVisible();

  await standIn.fail({ path: '*/accept', loseReply: true, times: 1 });
  await frame.getByRole('button', { name: 'Accept and pay $112.50 today' }).dblclick();
  await expect(frame.getByRole('heading', { name: 'Your loan is ready' })).toBeVisible();
  const keys = (await sentTo(standIn, '/accept')).map(({ headers }) => headers['idempotency-key']);
  expect(keys).toHaveLength(2);
  expect(new Set(keys).size).toBe(1);

  await press(frame, 'Continue');
  await expect(frame.getByRole('button', { name: 'Create an account' })).toBeVisible();
  await expect
    .poll(() => heardByPartner(page))
    .toEqual([
      { application_status: 'APPROVED', term_length: 3, monthly_installment_amount: 112.5 },
    ]);
});

test('what the review shows unasked pays the loan, which is found after the line was lost', async ({
  app: _app,
  page,
  standIn,
}) => {
  const frame = await applyAsCustomer(page, 'loan-450-saved');
  await chooseOffer(frame, SIX_PAYMENTS);
  await expect(frame.getByText('First Rogers Bank')).toBeVisible();
  await frame.getByRole('switch', { name: 'Autopay' }).click();
  await press(frame, 'Turn off');
  let isLineLost = false;
  await page.route('**/halden/**', async (route) => {
    if (route.request().url().endsWith('/accept') && !isLineLost) {
      isLineLost = true;
      await route.fetch();
    }
    await (isLineLost ? route.abort() : route.fallback());
  });
  await press(frame, 'Accept loan');
  await expect(frame.getByText(/^We got no clear answer when you accepted it/)).toBeVisible({
    timeout: 30_000,
  });
  await press(frame, 'Close');
  await expect(frame.getByRole('dialog')).toContainText('you may have your loan');
  await press(frame, 'Keep going');
  await page.unroute('**/halden/**');
  await press(frame, 'Check again');
  await expect(frame.getByRole('heading', { name: 'Your loan is ready' })).toBeVisible();
  const [accepted] = await sentTo(standIn, '/accept');
  expect(accepted?.body).toMatchObject({
    payment_method: { funding_source_id: 'source-bank' },
    autopay_enabled: false,
  });
});

test('a bank account that can’t pay gives way to one that can', async ({ app: _app, page }) => {
  const frame = await applyAsCustomer(page, 'loan-450-bank');
  await chooseOffer(frame, SIX_PAYMENTS);
  const addAccount = async (accountNumber: string) => {
    await field(frame, 'Routing number').fill('021000021');
    await field(frame, 'Account number').fill(accountNumber);
    await press(frame, 'Add account');
  };
  await addAccount('000123459');
  await expect(frame.getByRole('heading', { name: 'This account can’t pay' })).toBeVisible();
  await press(frame, 'Choose another way to pay');
  await press(frame, 'Add a bank account');
  await addAccount('000123456');
  await expect(frame.getByText('Ending in 3456')).toBeVisible();
  await press(frame, 'Accept loan');
  await expect(frame.getByRole('heading', { name: 'Your loan is ready' })).toBeVisible();
});

test('a card that is refused for the down payment makes room for another', async ({
  app: _app,
  page,
  standIn,
}) => {
  const frame = await applyAsCustomer(page, 'loan-450-refused');
  await chooseOffer(frame, THREE_PAYMENTS);
  await press(frame, 'Add a debit card');
  await addCard(frame);
  await press(frame, /^Accept/);
  await expect(frame.getByText('Nothing was charged.')).toBeVisible();
  await press(frame, 'Use another card');
  await addCard(frame, '5555555555554444');
  await expect(frame.getByText('Ending in 4444')).toBeVisible();
  await press(frame, /^Accept/);
  await expect(frame.getByRole('heading', { name: 'Your loan is ready' })).toBeVisible();
  expect(await sentTo(standIn, '/recoverable-rejection')).toHaveLength(1);
});
