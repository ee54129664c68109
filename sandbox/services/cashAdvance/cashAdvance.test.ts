import { afterAll, beforeAll, expect, test } from '@jest/globals';
import { openSandbox } from '../../testing/openSandbox.ts';

const SERVICE = '/halden/cash-advance/v1';
const ACCOUNT = `${SERVICE}/accounts/vantu_cash_advance-2125550102`;

let sandbox: Awaited<ReturnType<typeof openSandbox>>;

beforeAll(async () => {
  sandbox = await openSandbox();
});
afterAll(() => sandbox.close());

async function signIn() {
  sandbox.startAfresh();
  const token = (await sandbox.signIn('everything')).access_token;
  const read = async (path: string) => (await sandbox.get(path, { token })).body;
  const [{ pocket_id }] = await read('/zarrow/banking/pockets');
  return {
    send: (path: string, body: object) => sandbox.post(path, body, { token }),
    move: (path: 'advances' | 'payments', body: object) =>
      sandbox.post(`${ACCOUNT}/${path}`, { pocket_id, ...body }, { token }),
    read,
    balances: async () => [
      (await read('/zarrow/banking/pockets'))[0].balance,
      (await read(ACCOUNT)).unpaid_balance,
    ],
  };
}

test('an advance is paid out once under its key, and owed with its fee until it is paid back', async () => {
  const { move, balances, read } = await signIn();
  const [before = 0] = await balances();
  const advance = { amount: 50, fee: 1.5, idempotency_key: 'one' };
  expect([
    (await move('advances', advance)).status,
    (await move('advances', advance)).status,
  ]).toEqual([200, 200]);
  expect(await balances()).toEqual([before + 50, 51.5]);
  expect(await move('advances', { ...advance, idempotency_key: 'two' })).toMatchObject({
    status: 409,
  });

  await move('payments', { amount: 20, idempotency_key: 'three' });
  expect(await balances()).toEqual([before + 30, 31.5]);
  expect(await move('payments', { amount: 31.51, idempotency_key: 'four' })).toMatchObject({
    body: { type: 'AMOUNT_ABOVE_OWED' },
  });
  await move('payments', { amount: 31.5, idempotency_key: 'four' });
  expect(await read(ACCOUNT)).toMatchObject({ status: 'AVAILABLE', unpaid_balance: 0 });
});

test.each([
  [{ amount: 50, fee: 1 }, 'FEE_CHANGED'],
  [{ amount: 19.99, fee: 0.6 }, 'AMOUNT_OUT_OF_LIMITS'],
  [{ amount: 200.01, fee: 6 }, 'AMOUNT_OUT_OF_LIMITS'],
])('%j is refused, and nothing moves', async (advance, type) => {
  const { move, balances } = await signIn();
  const before = await balances();
  expect(await move('advances', advance)).toMatchObject({ status: 422, body: { type } });
  expect(await balances()).toEqual(before);
});

test('the list goes on where the last page ended, also when there is a new row', async () => {
  const { move, read } = await signIn();
  const first = await read(`${ACCOUNT}/transactions?limit=25`);
  await move('advances', { amount: 50, fee: 1.5, idempotency_key: 'new' });
  const second = await read(`${ACCOUNT}/transactions?limit=25&next=${first.next}`);
  const ids = [...first.transactions, ...second.transactions].map(({ trn_id }) => trn_id);
  expect([ids.length, new Set(ids).size, second.next]).toEqual([30, 30, undefined]);
});

test('whoever has paid back can opt out, and in again', async () => {
  const { send, read } = await signIn();
  const user_id = 'user-2125550102';
  await send(`${SERVICE}/opt-out`, { user_id });
  expect(await read(ACCOUNT)).toMatchObject({ status: 'OPTED_OUT' });
  await send(`${SERVICE}/opt-in`, { user_id });
  expect(await read(ACCOUNT)).toMatchObject({ status: 'AVAILABLE' });
});
