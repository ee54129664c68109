import { afterAll, beforeAll, expect, test } from '@jest/globals';
import type { CreditCardTransaction } from '@/domain/creditCard/endpoints';
import { customerWho, openSandbox } from '../../testing/openSandbox.ts';

const ACCOUNT = '/halden/credit-card/v1/accounts/vantu_credit_card-2125550101';
const DAY_IN_MS = 86_400_000;

let sandbox: Awaited<ReturnType<typeof openSandbox>>;
let token: string;

const signIn = async () => {
  token = (await sandbox.signIn('checking only')).access_token;
};
const read = async (path: string) => (await sandbox.get(path, { token })).body;
const readAccount = async () => (await read(ACCOUNT)).account;
const readStatements = async () => (await read(`${ACCOUNT}/statements`)).statements;
const pass = async (advanceMs: number) => {
  await sandbox.post('/sandbox/clock', { advanceMs });
  await signIn();
};

async function giveCard() {
  const { phone } = customerWho('checking only');
  await sandbox.post('/sandbox/enrollments', { phone, enrollment: 'vantu_credit_card' });
  await signIn();
}

beforeAll(async () => {
  sandbox = await openSandbox();
  await giveCard();
});
afterAll(() => sandbox.close());

const payAtRegister = async () => {
  const order = { card_id: 'wallet-card-credit', qr_code: 'GROVANEPAY.1.PS.0417' };
  const { payment } = (await sandbox.post('/halden/payments/v1/payment', order, { token })).body;
  return async () =>
    (await read(`/halden/payments/v1/payment/${payment.session_id}`)).payment.session_status;
};

test('a new card’s purchases use up its limit, come on its first bill, and are late if unpaid', async () => {
  const before = await readAccount();
  expect(before).toMatchObject({ available_credit: before.credit_limit, total_balance: 0 });
  expect([before.statement, await readStatements()]).toEqual([undefined, []]);

  await payAtRegister();
  await pass(2 * DAY_IN_MS);
  expect(await readAccount()).toMatchObject({
    available_credit: before.credit_limit - 23.87,
    total_balance: 23.87,
  });

  await pass(30 * DAY_IN_MS);
  expect(await readStatements()).toHaveLength(1);
  const billed = await readAccount();
  // All of it, which is less than the least that is paid otherwise.
  expect(billed.statement).toMatchObject({ statement_balance: 23.87, minimum_due: 23.87 });
  expect(billed.user_features.can_view_past_due_bulletin).toBe(false);

  await pass(28 * DAY_IN_MS);
  const late = await readAccount();
  expect(late.past_due).toMatchObject({ past_due_amount: 23.87 });
  expect(late.user_features.can_view_past_due_bulletin).toBe(true);
  // By now the account is set up.
  expect(late.credit_limit).toBe(late.approved_credit_limit);

  const [{ pocket_id: financial_device_id }] = await read('/zarrow/banking/pockets');
  const payment = { payment_type: 'ONE_TIME', amount: 23.87, financial_device_id };
  await sandbox.post(`${ACCOUNT}/payments`, payment, { token });
  await pass(1000);
  expect((await readAccount()).user_features.can_view_past_due_bulletin).toBe(false);
});

test('the card pays for no more than its limit leaves', async () => {
  const { phone } = customerWho('checking only');
  await sandbox.post('/sandbox/credit-card', { phone, account: { credit_limit: 30 } });
  const endings = [];
  for (const _ of ['within the limit', 'above it']) {
    const readEnding = await payAtRegister();
    await pass(5000);
    endings.push(await readEnding());
  }
  expect(endings).toEqual(['CONFIRMED', 'REFUSED']);
});

test('purchases bring what the card’s offer promises, and enough of them the welcome bonus', async () => {
  sandbox.startAfresh();
  await giveCard();
  const { phone } = customerWho('checking only');
  const buy = (merchant: string, amount: number) =>
    sandbox.post('/sandbox/credit-card', { phone, purchase: { merchant, amount } });
  await buy('Grovane #218', 100);
  await buy('Luma Coffee', 399);
  await sandbox.post(`${ACCOUNT}/grovane-plus`, { email: 'carlos@example.com' }, { token });
  await pass(2 * DAY_IN_MS);
  expect(await readAccount()).toMatchObject({ total_balance: 499 });

  await buy('Grovane', 100);
  await pass(2 * DAY_IN_MS);
  const { transactions } = await read(`${ACCOUNT}/transactions`);
  const earned = transactions.map(
    ({ client_display, reward_details }: CreditCardTransaction) =>
      reward_details?.points ?? client_display.title,
  );
  expect(earned).toEqual(['Welcome bonus', 500, 598, 300]);
  expect(await readAccount()).toMatchObject({ total_balance: 524 });
  expect((await buy('Copper & Kiln', 5000)).status).toBe(422);
});

test.each(['2027-01-04', '2027-01-31'])(
  'a card that is opened on %s has one statement for each month',
  async (day) => {
    sandbox.startAfresh();
    await sandbox.post('/sandbox/clock', { now: `${day}T15:00:00Z` });
    await giveCard();
    await readAccount();
    for (let month = 0; month < 5; month += 1) await pass(30 * DAY_IN_MS);
    const days: { statement_start_date: string }[] = await readStatements();
    const months = days.map(({ statement_start_date }) => statement_start_date.slice(0, 7));
    expect(months.slice(-4)).toEqual(['2027-04', '2027-03', '2027-02', '2027-01']);
  },
);

test.each([
  ['letter-1', { card_type: 'CASH_REWARDS', approved_credit_limit: 2000 }, 2],
  ['letter-spend', { card_type: 'GROVANE_SPEND', approved_credit_limit: 800 }, 1],
])('whoever takes the offer of %s has the card that it offered', async (letter, card, count) => {
  sandbox.startAfresh();
  await signIn();
  const service = '/halden/credit-card/v1';
  const { acceptance_id } = await read(`${service}/quick-screen/${letter}?sig=abc`);
  const order = { application_flow: 'QUICK_SCREEN' };
  const { application } = (await sandbox.post(`${service}/applications`, order, { token })).body;
  await sandbox.post(
    `${service}/applications/${application.application_id}/submit`,
    { device_fingerprint: 'device', quickScreenAcceptenceId: acceptance_id },
    { token },
  );
  for (let times = 0; times < 3; times += 1) await signIn();
  expect(await readAccount()).toMatchObject(card);
  // The shop's own has no virtual one beside it.
  expect((await read(`${ACCOUNT}/cards`)).cards).toHaveLength(count);
});
