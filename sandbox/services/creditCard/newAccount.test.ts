import { randomUUID } from 'node:crypto';
import { afterAll, beforeAll, expect, test } from '@jest/globals';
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

beforeAll(async () => {
  sandbox = await openSandbox();
  const { phone } = customerWho('checking only');
  await sandbox.post('/sandbox/enrollments', { phone, enrollment: 'vantu_credit_card' });
  await signIn();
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

  await pass(22 * DAY_IN_MS);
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
  const idempotency_key = randomUUID();
  await sandbox.post(`${ACCOUNT}/payments`, { ...payment, idempotency_key }, { token });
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
