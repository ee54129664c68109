import { afterAll, beforeAll, beforeEach, expect, test } from '@jest/globals';
import type { BankingPocketsReply } from '@/domain/banking/endpoints';
import type { TransactionListTransaction } from '@/domain/transactions/endpoints';
import { customerWho, openSandbox } from '../../../testing/openSandbox.ts';

let sandbox: Awaited<ReturnType<typeof openSandbox>>;
let token: string;

beforeAll(async () => {
  sandbox = await openSandbox();
});
beforeEach(async () => {
  sandbox.startAfresh();
  token = (await sandbox.signIn('checking only')).access_token;
});
afterAll(() => sandbox.close());

const pockets = async () =>
  (await sandbox.get('/zarrow/banking/pockets', { token })).body as BankingPocketsReply;

async function newestRow(pocketId: string, query = '') {
  const path = `/zarrow/banking/pockets/${pocketId}/transaction/all${query}`;
  const { body } = await sandbox.get(path, { token });
  return body.transactions[0] as TransactionListTransaction;
}

async function transfer(amount: number) {
  const [from, to] = await pockets();
  const { status } = await sandbox.post(
    '/zarrow/banking/command',
    {
      command_name: 'TRANSFER_FUNDS_OWNED_POCKET_ONE_TIME',
      origin_pocket_id: from?.pocket_id,
      destination_pocket_id: to?.pocket_id,
      amount,
    },
    { token },
  );
  return status;
}

const balances = async () => (await pockets()).map(({ balance }) => balance);

test('a transfer moves the amount, and shows among the transactions that are read anew', async () => {
  const [spending] = await pockets();
  const id = spending?.pocket_id ?? '';
  const before = await newestRow(id);

  expect(await transfer(25.5)).toBe(200);
  expect(await balances()).toEqual([1258.87, 3275.5]);
  expect(await newestRow(id)).toEqual(before);
  expect(await newestRow(id, '?force_refresh=true')).toMatchObject({
    amount: 25.5,
    is_debit: true,
  });
});

test('wages show at once, though the pocket was read before', async () => {
  const [spending] = await pockets();
  const id = spending?.pocket_id ?? '';
  await newestRow(id);
  const wages = { description: 'Wages', category: 'Paycheck', trn_code: '100', cents: 500_00 };
  await sandbox.post('/sandbox/banking', {
    phone: customerWho('checking only').phone,
    bookings: [wages],
  });
  expect(await newestRow(id)).toMatchObject({ amount: 500, is_debit: false });
});

test.each([0, -5, 1_242.2])('a transfer of %d leaves the balances as they were', async (amount) => {
  expect(await transfer(amount)).toBeGreaterThanOrEqual(400);
  expect(await balances()).toEqual([1284.37, 3250]);
});

test.each([
  [0, 200, 1242.19],
  [11 * 60_000, 404, 1222.11],
])('a held payment canceled after %d ms is answered %d', async (advanceMs, status, spendable) => {
  const command = (body: object) => sandbox.post('/zarrow/banking/command', body, { token });
  const pocketId = (await pockets())[0]?.pocket_id ?? '';
  await command({
    command_name: 'VANTU_TO_VANTU_INTERNAL_SEND',
    idempotency_key: 'held',
    source_pocket_id: pocketId,
    recipient_username: 'bobchen',
    amount: 20.08,
  });
  const { trn_id, sequence_number } = await newestRow(pocketId);
  await sandbox.post('/sandbox/clock', { advanceMs });

  const reply = await command({ command_name: 'CANCEL_TRANSACTION', trn_id, sequence_number });
  const { body } = await sandbox.get(`/zarrow/banking/transactions/${trn_id}/1`, { token });
  expect(reply.status).toBe(status);
  expect(Boolean(body.canceled_date)).toBe(status === 200);
  expect((await pockets())[0]?.available_balance).toBe(spendable);
});

const phone = customerWho('checking only').phone;
const DAY = 86_400_000;

async function buy(amount: number) {
  const purchase = { merchant: 'Quill Books', amount };
  return (await sandbox.post('/sandbox/banking', { phone, purchase })).status;
}

/** Has a command take effect, as those about protections do only after a while. */
async function command(command_name: string, fields: object = {}) {
  const body = { command_name, user_id: `user-${phone}`, ...fields };
  await sandbox.post('/zarrow/banking/command', body, { token });
  await pockets();
  await pockets();
}

const COVERS = {
  savings: () => command('ENABLE_CARD_SAVINGS_BACK_UP'),
  overdraft: async () => {
    const [spending] = await pockets();
    await command('ENABLE_CARD_OVERDRAFT', { pocket_id: spending?.pocket_id });
  },
};

test.each<[number, (keyof typeof COVERS)[], number, number[]]>([
  [1300, [], 422, [1284.37, 3250]],
  [1300, ['savings'], 200, [42.18, 3192.19]],
  [1300, ['overdraft'], 200, [42.18, 3250]],
  [1343, ['overdraft'], 422, [1284.37, 3250]],
  [4592, ['savings', 'overdraft'], 200, [42.18, 0]],
  [4593, ['savings', 'overdraft'], 422, [1284.37, 3250]],
])(
  '$%d bought, covered by %j, is answered %d and leaves %j',
  async (amount, covers, status, left) => {
    for (const cover of covers) await COVERS[cover]();
    expect(await buy(amount)).toBe(status);
    expect(await balances()).toEqual(left);
  },
);

test('what the bank covered is paid back from what comes in', async () => {
  await COVERS.overdraft();
  await buy(1300);
  const refund = { description: 'Refund', category: 'Transfer', trn_code: '101', cents: 500_00 };
  await sandbox.post('/sandbox/clock', { advanceMs: DAY });
  token = (await sandbox.signIn('checking only')).access_token;
  expect(await balances()).toEqual([0, 3250]);
  await sandbox.post('/sandbox/banking', { phone, bookings: [refund] });
  await sandbox.post('/sandbox/clock', { advanceMs: DAY });
  token = (await sandbox.signIn('checking only')).access_token;
  expect(await balances()).toEqual([442.19, 3250]);
});

test('a frozen card buys nothing until it is unfrozen', async () => {
  const { body: cards } = await sandbox.get('/zarrow/banking/cards', { token });
  const { card_id } = cards[0];
  await command('FREEZE_CARD', { card_id });
  expect(await buy(10)).toBe(422);
  expect(await balances()).toEqual([1284.37, 3250]);
  await command('UNFREEZE_CARD', { card_id });
  expect(await buy(10)).toBe(200);
});

test.each([
  ['without Cash plus', 'checking only', 1, [3252.71, 3258.13]],
  ['with Cash plus', 'plus', 3, [3258.13, 3274.45]],
] as const)(
  'savings earn interest each month, also on what they earned before, %s',
  async (_, who, rate, earned) => {
    const afterDays = async (days: number) => {
      await sandbox.post('/sandbox/clock', { advanceMs: days * DAY });
      token = (await sandbox.signIn(who)).access_token;
      return (await balances())[1];
    };
    expect(await afterDays(0)).toBe(3250);
    expect(await afterDays(23)).toBe(3250);
    expect(await afterDays(1)).toBe(earned[0]);
    expect(await afterDays(60)).toBe(earned[1]);
    const { body } = await sandbox.get('/zarrow/banking/pockets', { token });
    expect(body[1].interest_rate).toBe(rate);
  },
);

test('what was saved yesterday has earned a day’s interest', async () => {
  await pockets();
  const afterDays = async (days: number) => {
    await sandbox.post('/sandbox/clock', { advanceMs: days * DAY });
    token = (await sandbox.signIn('checking only')).access_token;
  };
  await afterDays(23);
  await transfer(1000);
  await afterDays(1);
  // A month's of $3,250, and a day's of $1,000.
  expect((await balances())[1]).toBeCloseTo(4250 + 2.71 + 0.03, 2);
});
