import { randomUUID } from 'node:crypto';
import { afterAll, beforeAll, beforeEach, expect, test } from '@jest/globals';
import type { AutopayType } from '@/domain/creditCard/endpoints';
import { dayOf } from '../../framework/bankTime.ts';
import { openSandbox } from '../../testing/openSandbox.ts';

const ACCOUNT = '/halden/credit-card/v1/accounts/vantu_credit_card-2125550102';

let sandbox: Awaited<ReturnType<typeof openSandbox>>;
let token: string;
let checkingId: string;

const signIn = async () => {
  token = (await sandbox.signIn('everything')).access_token;
};
const readPockets = async () => (await sandbox.get('/zarrow/banking/pockets', { token })).body;
const readAccount = async () => (await sandbox.get(ACCOUNT, { token })).body.account;

beforeAll(async () => {
  sandbox = await openSandbox();
});
beforeEach(async () => {
  sandbox.startAfresh();
  await signIn();
  checkingId = (await readPockets())[0].pocket_id;
});
afterAll(() => sandbox.close());

const daysLater = async (days: number) => {
  await sandbox.passDays(days);
  await signIn();
};

async function pay(amount: number, date?: string) {
  const payment = {
    payment_type: date ? 'SCHEDULED' : 'ONE_TIME',
    date,
    amount,
    financial_device_id: checkingId,
  };
  const reply = await sandbox.post(`${ACCOUNT}/payments`, payment, { token });
  // The payment takes a moment to show.
  await sandbox.post('/sandbox/clock', { advanceMs: 1000 });
  return reply;
}

test('what is paid counts for the minimum, and for the rest of the bill', async () => {
  const { statement } = await readAccount();
  expect(statement).toMatchObject({ statement_balance: 42, minimum_due: 25 });
  await pay(10);
  expect((await readAccount()).statement).toEqual({
    ...statement,
    statement_balance: 32,
    minimum_due: 15,
  });
  await pay(15);
  expect((await readAccount()).statement).toMatchObject({ statement_balance: 17, minimum_due: 0 });
  expect((await pay(53.75)).body).toEqual({ type: 'OVERPAID' });
  await daysLater(25);
  expect(await readAccount()).not.toHaveProperty('past_due');
});

test('redeemed points lower the bill, but not what must be paid in time', async () => {
  await sandbox.post(
    `/halden/rewards/v1/redemptions/credit-card`,
    { points: 1000, account_id: ACCOUNT.split('/').at(-1), idempotency_key: randomUUID() },
    { token },
  );
  expect((await readAccount()).statement).toMatchObject({ statement_balance: 32, minimum_due: 25 });
});

test.each<[AutopayType, number | undefined, number, object | undefined]>([
  ['BALANCE', undefined, 42, undefined],
  ['MINIMUM_DUE', undefined, 25, undefined],
  ['CUSTOM', 10, 10, { past_due_amount: 15, past_due_days: 2 }],
  ['CUSTOM', 500, 42, undefined],
])(
  'autopay of %s %s pays %d on the day when the bill is due',
  async (autopay_type, amount, paid, late) => {
    const autopay = { autopay_type, amount, financial_device_id: checkingId };
    const { total_balance, statement } = await readAccount();
    const { body } = await sandbox.send('PUT', `${ACCOUNT}/autopay`, autopay, { token });
    expect(body.next_payment_date).toBe(statement.due_date);
    await daysLater(23);
    const account = await readAccount();
    // The purchase that the shop had yet to post is owed by then, too.
    expect(account.total_balance).toBeCloseTo(total_balance + 64.82 - paid, 2);
    expect(account.past_due).toEqual(late);
    const { transactions } = (await sandbox.get(`${ACCOUNT}/transactions`, { token })).body;
    expect(transactions[0]).toMatchObject({
      type: 'PAYMENT',
      amount: -paid,
      client_display: { details: [{ title: 'Date' }, { title: 'Paid from', value: 'Checking' }] },
    });
    expect(dayOf(new Date(transactions[0].transaction_date))).toBe(statement.due_date);
  },
);

test('autopay that is turned on in the afternoon of the due day still pays that bill', async () => {
  const { statement } = await readAccount();
  const now = new Date(`${statement.due_date}T15:00:00`).getTime();
  await sandbox.post('/sandbox/clock', { now });
  await signIn();
  const autopay = { autopay_type: 'BALANCE', financial_device_id: checkingId };
  const { body } = await sandbox.send('PUT', `${ACCOUNT}/autopay`, autopay, { token });
  expect(body.next_payment_date).toBe(statement.due_date);
  await daysLater(1);
  expect(await readAccount()).not.toHaveProperty('past_due');
  expect((await readAccount()).statement.statement_balance).toBe(0);
});

test('payments scheduled on several devices take no more than is owed on their day', async () => {
  const { statement } = await readAccount();
  for (let device = 0; device < 4; device += 1) await pay(50, statement.due_date);
  await daysLater(23);
  expect((await readAccount()).total_balance).toBe(0);
  const { transactions } = (await sandbox.get(`${ACCOUNT}/transactions`, { token })).body;
  const payments = transactions.slice(0, 4);
  expect(payments.map(({ amount }: { amount: number }) => amount)).toEqual([-50, -18.57, -50, -50]);
  expect(payments[0]).toMatchObject({
    status: 'FAILED',
    is_cancelable: false,
    client_display: { description: 'Not made, because nothing was owed' },
  });
});

test('the next bill asks for what was bought since, and for what is late', async () => {
  const { statement } = await readAccount();
  await daysLater(30);
  const account = await readAccount();
  expect(account.statement.due_date > statement.due_date).toBe(true);
  expect(account).toMatchObject({
    statement: { statement_balance: 118.57, minimum_due: 50 },
    past_due: { past_due_amount: 25, past_due_days: 9 },
  });
});

test('who pays late in the evening of the due day is in time', async () => {
  const { statement } = await readAccount();
  const now = new Date(`${statement.due_date}T22:30:00-05:00`).getTime();
  await sandbox.post('/sandbox/clock', { now });
  await signIn();
  await pay(25);
  const { transactions } = (await sandbox.get(`${ACCOUNT}/transactions`, { token })).body;
  expect(transactions[0].client_display.details[0].value).toMatch(
    new RegExp(` ${Number(statement.due_date.slice(-2))}, `),
  );
  await daysLater(1);
  expect(await readAccount()).not.toHaveProperty('past_due');
});
