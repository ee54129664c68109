import { afterAll, beforeAll, beforeEach, expect, test } from '@jest/globals';
import { addDays } from 'date-fns';
import type { BankingPocketsReply } from '@/domain/banking/endpoints';
import type { Biller } from '@/domain/billPay/endpoints';
import { dayOf } from '../../../framework/bankTime.ts';
import { openSandbox } from '../../../testing/openSandbox.ts';

const DAY_IN_MS = 86_400_000;
const AVAILABLE = 1242.19;

/** Some days have 25 hours. */
const tomorrow = () => addDays(Date.now(), 1);

let sandbox: Awaited<ReturnType<typeof openSandbox>>;
let token: string;

beforeAll(async () => {
  sandbox = await openSandbox();
});
beforeEach(async () => {
  sandbox.startAfresh();
  await signIn();
});
afterAll(() => sandbox.close());

async function signIn() {
  token = (await sandbox.signIn('checking only')).access_token;
}

const command = async (command_name: string, body: object) =>
  (await sandbox.post('/zarrow/banking/command', { command_name, ...body }, { token })).body;

async function addBiller(account_number: string): Promise<string> {
  const { biller_id } = await command('ADD_BILLER', {
    name: 'Ozark Electric',
    account_number,
    phone_number: '+14795550123',
  });
  // The list takes a moment to have a new one.
  await billers();
  await billers();
  return biller_id;
}

async function checking() {
  const { body } = await sandbox.get('/zarrow/banking/pockets', { token });
  return (body as BankingPocketsReply)[0];
}

async function billers() {
  const { body } = await sandbox.get('/zarrow/banking/billers', { token });
  return body as Biller[];
}

const schedule = async (amount: number, day = tomorrow()) =>
  command('PAY_BILL', {
    biller_id: await addBiller('1'),
    pocket_id: (await checking())?.pocket_id,
    amount,
    payment_date: day.toISOString(),
    idempotency_key: `${amount}`,
  });

test.each([
  ['that the account can spare leaves it on its day', 42.19, 1200, 'In Progress'],
  ['that it can’t spare by then leaves it alone', 5000, AVAILABLE, 'Payment issue'],
])('a payment ahead %s', async (_, amount, left, status) => {
  await schedule(amount);
  expect((await checking())?.available_balance).toBe(AVAILABLE);
  expect(await billers()).toMatchObject([{ scheduled_payments: [{ amount }] }]);

  await sandbox.post('/sandbox/clock', { advanceMs: 1.5 * DAY_IN_MS });
  await signIn();
  expect((await checking())?.available_balance).toBe(left);
  const [biller] = await billers();
  expect(biller?.scheduled_payments).toEqual([]);
  expect(biller?.last_payment).toMatchObject({ bill_pay_status: status });
});

test('two payments ahead to one biller are both listed, the next first', async () => {
  await schedule(500, addDays(tomorrow(), 7));
  await schedule(30);
  expect(await billers()).toMatchObject([
    { scheduled_payments: [{ amount: 30 }, { amount: 500 }] },
  ]);
});

test('a payment ahead is spent on the day on which it is paid', async () => {
  await schedule(42.19);
  const paidOn = dayOf(tomorrow());
  await sandbox.post('/sandbox/clock', { advanceMs: 1.5 * DAY_IN_MS });
  await signIn();
  const { body: cashFlow } = await sandbox.get('/zarrow/banking/cash-flow/by-type', { token });
  expect(cashFlow.activity[0]).toMatchObject({
    date: `${paidOn}T00:00:00.000Z`,
    balance_outflow: 42.19,
  });
  const path = `/zarrow/banking/pockets/${(await checking())?.pocket_id}/transaction/all`;
  const { transactions } = (await sandbox.get(path, { token })).body;
  expect(transactions[0]).toMatchObject({ description: 'Ozark Electric' });
});

test('a biller who is removed isn’t paid what was scheduled', async () => {
  await schedule(42.19);
  const [biller] = await billers();
  await command('REMOVE_BILLER', { biller_id: biller?.biller_id });
  await sandbox.post('/sandbox/clock', { advanceMs: 1.5 * DAY_IN_MS });
  await signIn();
  expect(await billers()).toEqual([]);
  expect((await checking())?.available_balance).toBe(AVAILABLE);
});

test('the same account with a biller is added once', async () => {
  const id = await addBiller('1');
  expect(await addBiller('1')).toBe(id);
  expect(await addBiller('2')).not.toBe(id);
  expect(await billers()).toHaveLength(2);
});
