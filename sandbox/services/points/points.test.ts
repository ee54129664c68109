import { randomUUID } from 'node:crypto';
import { afterAll, beforeAll, beforeEach, expect, test } from '@jest/globals';
import type { PointsLedgerEntry, VantuTapTile } from '@/domain/points/endpoints';
import type { Situation } from '../../customers/Customer.ts';
import { openSandbox } from '../../testing/openSandbox.ts';

const POINTS = '/halden/rewards/v1';
let sandbox: Awaited<ReturnType<typeof openSandbox>>;
let token: string;

beforeAll(async () => {
  sandbox = await openSandbox();
});
afterAll(() => sandbox.close());

const signIn = async (situation: Situation) => {
  sandbox.startAfresh();
  token = (await sandbox.signIn(situation)).access_token;
};
beforeEach(() => signIn('collects points'));

const read = async (path: string) => (await sandbox.get(`${POINTS}${path}`, { token })).body;
const post = (path: string, body: object) => sandbox.post(`${POINTS}${path}`, body, { token });

const readPocket = async (name: string) => {
  const { body } = await sandbox.get('/zarrow/banking/pockets', { token });
  return body.find((pocket: { name: string }) => pocket.name === name);
};

test('points are redeemed to a pocket once, however often the request comes', async () => {
  const before = await readPocket('Savings');
  const order = { points: 500, pocket_id: before.pocket_id, idempotency_key: 'one' };
  expect((await post('/redemptions/pocket', order)).status).toBe(200);
  expect((await post('/redemptions/pocket', order)).status).toBe(200);

  expect((await readPocket('Savings')).balance).toBeCloseTo(before.balance + 5);
  expect(await read('/ledger/summary')).toMatchObject({
    available_balance: 2000,
    lifetime_redeemed_balance: 500,
  });
  const { entries } = await read('/ledger/entries?limit=10');
  expect(entries[0]).toMatchObject({ entry_type: 'REDEEM', entry_amount: -500 });
});

test('points that pay for the credit card lower what is owed', async () => {
  await signIn('everything');
  const account_id = 'vantu_credit_card-2125550102';
  const readOwed = async () =>
    (await sandbox.get(`/halden/credit-card/v1/accounts/${account_id}`, { token })).body.account
      .total_balance;
  const owed = await readOwed();
  await post('/redemptions/credit-card', { points: 1000, account_id, idempotency_key: 'one' });
  expect(await readOwed()).toBeCloseTo(owed - 10);
  expect(await read('/ledger/summary')).toMatchObject({ available_balance: 250 });
});

test.each([
  ['too few', 24, 'POINTS_BELOW_MINIMUM'],
  ['more than there are', 2501, 'INSUFFICIENT_POINTS'],
  ['a part of one', 819.9999999999999, 'INVALID_POINTS'],
])('%s can’t be redeemed', async (_, points, type) => {
  const { pocket_id } = await readPocket('Savings');
  const reply = await post('/redemptions/pocket', { points, pocket_id, idempotency_key: type });
  expect(reply.body.type).toBe(type);
  expect(await read('/ledger/summary')).toMatchObject({ available_balance: 2500 });
});

test('the ledger’s pages follow each other, also when something comes in between', async () => {
  const seen: PointsLedgerEntry[] = [];
  const readPage = async (cursor = '') => {
    const page = await read(`/ledger/entries?limit=10&cursor=${cursor}`);
    seen.push(...page.entries);
    return page.next_cursor;
  };
  const second = await readPage();
  await sandbox.post('/sandbox/points', { phone: '+12125550134', earned: 10 });
  const third = await readPage(second);
  expect(await readPage(third)).toBeNull();
  expect(new Set(seen.map(({ entry_id }) => entry_id)).size).toBe(25);
});

test('one offer at a time is switched on by a tap', async () => {
  const readActive = async () =>
    (await read('/campaigns?mode=EARN')).vantu_tap_tiles
      .filter(({ is_active }: VantuTapTile) => is_active)
      .map(({ campaign_id }: VantuTapTile) => campaign_id);
  await post('/campaigns/activate', { campaign_id: 'tap-bakery' });
  await post('/campaigns/activate', { campaign_id: 'tap-cinema' });
  expect(await readActive()).toEqual(['tap-cinema']);
  await post('/campaigns/deactivate', { campaign_id: 'tap-cinema' });
  expect(await readActive()).toEqual([]);
});

const command = async (command_name: string, args: object) =>
  (await sandbox.post('/zarrow/banking/command', { command_name, ...args }, { token })).body;

const sendToBob = (amount: number) => async () =>
  command('VANTU_TO_VANTU_INTERNAL_SEND', {
    recipient_username: 'bobchen',
    amount,
    source_pocket_id: (await readPocket('Checking')).pocket_id,
    idempotency_key: randomUUID(),
  });

async function payBill() {
  const biller = { name: 'Ozark Electric', account_number: '1', phone_number: '+14795550123' };
  await command('PAY_BILL', {
    biller_id: (await command('ADD_BILLER', biller)).biller_id,
    pocket_id: (await readPocket('Checking')).pocket_id,
    amount: 10,
    idempotency_key: randomUUID(),
  });
}

async function switchPayment() {
  const { card_switching_session_id } = await command('CARD_SWITCHING_CREATE_EDIT_SESSION', {});
  await sandbox.post('/card-switcher/session', { session: card_switching_session_id });
}

async function havePaySentHere() {
  const { publicToken } = await command('CREATE_ATOMIC_ACCESS_TOKEN', {});
  await sandbox.post('/payroll-switching/switches', { token: publicToken, employer: 'Grovane' });
}

test.each<[string, number, () => Promise<unknown>]>([
  ['a first paycheck', 5000, havePaySentHere],
  ['a payment to a person', 500, sendToBob(12)],
  ['a payment to a person that fails', 0, sendToBob(12.04)],
  ['a bill', 500, payBill],
  ['a switched payment', 1000, switchPayment],
])('%s earns %d points, once', async (_, points, act) => {
  await act();
  await act();
  await sandbox.post('/sandbox/clock', { advanceMs: 8 * 24 * 60 * 60 * 1000 });
  token = (await sandbox.signIn('collects points')).access_token;
  expect(await read('/ledger/summary')).toMatchObject({ available_balance: 2500 + points });
});

test.each([
  ['credit', 71],
  ['debit', 23],
  ['fairway', 23],
])(
  'a purchase with the wallet’s %s card earns %d points, also when nobody had looked at them',
  async (card, points) => {
    await signIn('everything');
    const order = { card_id: `wallet-card-${card}`, qr_code: 'GROVANEPAY.1.PS.0417' };
    await sandbox.post('/halden/payments/v1/payment', order, { token });
    await sandbox.post('/sandbox/clock', { advanceMs: 25 * 60 * 60 * 1000 });
    token = (await sandbox.signIn('everything')).access_token;
    expect(await read('/ledger/summary')).toMatchObject({ available_balance: 1250 + points });
  },
);

test('points that are redeemed by themselves go to the pocket once a month', async () => {
  const before = await readPocket('Savings');
  const setting = { is_enabled: true, pocket_id: before.pocket_id };
  await sandbox.send('PUT', `${POINTS}/redemptions/automatic`, setting, { token });
  await sandbox.post('/sandbox/clock', { advanceMs: 31 * 24 * 60 * 60 * 1000 });
  token = (await sandbox.signIn('collects points')).access_token;
  expect(await read('/ledger/summary')).toMatchObject({ available_balance: 0 });
  expect((await read('/redemptions/options')).auto_redemption).toEqual(setting);
  expect((await readPocket('Savings')).balance).toBeGreaterThanOrEqual(before.balance + 25);
});
