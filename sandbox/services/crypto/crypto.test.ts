import { afterAll, beforeAll, expect, test } from '@jest/globals';
import { formatISO } from 'date-fns';
import type { Situation } from '../../customers/Customer.ts';
import { openSandbox } from '../../testing/openSandbox.ts';

const SERVICE = '/halden/crypto/v1';
const USER = 'user-2125550150';
const ACCOUNT = `${SERVICE}/accounts/vantu_crypto-2125550150`;
const POCKET = `pocket-checking-${USER}`;

let sandbox: Awaited<ReturnType<typeof openSandbox>>;

beforeAll(async () => {
  sandbox = await openSandbox();
});
afterAll(() => sandbox.close());

async function startAs(situation: Situation = 'trades crypto') {
  sandbox.startAfresh();
  return signIn(situation);
}

async function signIn(situation: Situation = 'trades crypto') {
  const token = (await sandbox.signIn(situation)).access_token;
  const read = async (path: string) => (await sandbox.get(path, { token })).body;
  const send = (path: string, body: object = {}) =>
    sandbox.post(`${SERVICE}${path}`, body, { token });
  const money = { currency: 'USD', type: 'POCKET' };
  const coins = { currency: 'BTC', type: 'CRYPTOCURRENCY' };
  return {
    read,
    send,
    buy: (amount: number) =>
      send('/estimates', {
        amount,
        currency: 'USD',
        source: { ...money, source_id: POCKET },
        destination: { ...coins, destination_id: POCKET },
      }),
    sell: (amount: number, currency: string) =>
      send('/estimates', {
        amount,
        currency,
        source: { ...coins, source_id: POCKET },
        destination: { ...money, destination_id: POCKET },
      }),
    /** What the pocket and the coin hold. */
    holds: async () => {
      const [{ available_balance }] = await read('/zarrow/banking/pockets');
      const { currency_data } = await read(`${ACCOUNT}/portfolio`);
      const coin = currency_data.find(
        (one: { cryptocurrency_type: string }) => one.cryptocurrency_type === 'BTC',
      );
      return [available_balance, coin?.cryptocurrency_amount];
    },
  };
}

test('a buy costs what its quote said', async () => {
  const { buy, send, holds, read } = await startAs();
  const [money, coins] = await holds();
  const { quote_id, total_amount, destination } = (await buy(10)).body;
  await send('/orders', { quote_id });
  expect(total_amount).toBe(10);
  expect(await holds()).toEqual([
    expect.closeTo(money - 10, 2),
    expect.closeTo(coins + destination.amount, 8),
  ]);
  const readOrders = async () => (await read(`${ACCOUNT}/orders`)).orders;
  // The list follows a moment later.
  expect([await readOrders(), await readOrders()].map(({ length }) => length)).toEqual([3, 4]);
});

test('coins bought a minute ago have changed as much today as in all', async () => {
  const { buy, send, read } = await startAs();
  const changes = async () => {
    const { currency_data, historical_balances } = await read(`${ACCOUNT}/portfolio?period=1d`);
    const [{ period_change_amount_usd: today, total_change_amount_usd: inAll }] = currency_data;
    return { today, inAll, inChart: historical_balances.at(-1).usd_change };
  };
  const before = await changes();
  await send('/orders', { quote_id: (await buy(500)).body.quote_id });
  const after = await changes();
  expect(after.today - before.today).toBeCloseTo(after.inAll - before.inAll, 1);
  expect(after.inChart - before.inChart).toBeCloseTo(after.inAll - before.inAll, 1);
});

test('whoever sells all has none left, to the last decimal', async () => {
  const { sell, send, holds } = await startAs();
  const [money, coins] = await holds();
  const { quote_id, total_amount } = (await sell(coins, 'BTC')).body;
  await send('/orders', { quote_id });
  expect(await holds()).toEqual([expect.closeTo(money + total_amount, 2), undefined]);
});

test('what can no longer be had, or never could, moves nothing', async () => {
  const { buy, sell, send, holds } = await startAs();
  const before = await holds();
  const late = (await buy(10)).body;
  await sandbox.post('/sandbox/clock', { advanceMs: 60_000 });
  const tooMuch = (await buy(5000)).body;
  const refusals = [
    await send('/orders', { quote_id: late.quote_id }),
    await send('/orders', { quote_id: tooMuch.quote_id }),
    await sell(5000, 'USD'),
    await buy(0.5),
  ];
  expect(refusals.map(({ body }) => body.type)).toEqual([
    'QUOTE_EXPIRED',
    'INSUFFICIENT_FUNDS',
    'INSUFFICIENT_HOLDING',
    'MINIMUM_NOT_MET',
  ]);
  expect(await holds()).toEqual(before);
});

test.each([
  // An evening in New York is the next day in UTC.
  ['DAILY', 'Jan 31', 'Jan 30, 2031 20:00', 'Feb 1', 3, '2031-02-02'],
  // For whoever chose tomorrow on an evening in the West, that is already the bank's day.
  ['DAILY', 'Jan 31', 'Jan 31, 2031 00:30', 'Feb 1', 3, '2031-02-02'],
  // Whatever was bought before on the first day.
  ['DAILY', 'Jan 31', 'Jan 31, 2031 20:00', 'Feb 1', 3, '2031-02-02'],
  // After a short month, the same day as before.
  ['MONTHLY', 'Jan 31', 'Jan 30, 2031 20:00', 'Mar 30', 3, '2031-03-31'],
  ['MONTHLY', 'Jan 31', 'Jan 30, 2031 20:00', 'Mar 31', 4, '2031-04-30'],
])(
  'a buy that recurs %s from %s on, set up at %s, has by %s been made %i times',
  async (...row) => {
    const [frequency, start, at, end, times, next_date] = row;
    const setClock = (time: string) => sandbox.post('/sandbox/clock', { now: new Date(time) });
    sandbox.startAfresh();
    await setClock(at);
    const { buy, send } = await signIn();
    const { quote_id } = (await buy(10)).body;
    await send('/orders', { quote_id });
    const plan = {
      pocket_id: POCKET,
      target_currency: 'BTC',
      purchase_amount: 10,
      frequency,
      start_date: formatISO(new Date(`${start}, 2031`), { representation: 'date' }),
    };
    expect((await send('/recurring-orders', plan)).status).toBe(200);
    await setClock(`${end}, 2031 20:00`);
    // Nobody stays signed in for so long.
    const { read } = await signIn();
    const { orders } = await read(`${ACCOUNT}/orders`);
    const ofPlan = (order: { total_amount: number }) => order.total_amount === 10;
    expect(orders.filter(ofPlan)).toHaveLength(times);
    const { recurring_orders } = await read(`${SERVICE}/recurring-orders?symbols=BTC`);
    expect(recurring_orders).toMatchObject([{ next_date }]);
  },
);

test('a recurring buy that the pocket can’t pay is listed as canceled, and moves nothing', async () => {
  const { send, holds } = await startAs();
  const before = await holds();
  await send('/recurring-orders', {
    pocket_id: POCKET,
    target_currency: 'BTC',
    purchase_amount: 5000,
    frequency: 'DAILY',
    start_date: formatISO(Date.now(), { representation: 'date' }),
  });
  await sandbox.post('/sandbox/clock', { advanceMs: 48 * 3_600_000 });
  const later = await signIn();
  const [order] = (await later.read(`${ACCOUNT}/orders`)).orders;
  expect(order).toMatchObject({ status: 'CANCELED', order_type: 'RECURRING', total_amount: 5000 });
  expect(await later.holds()).toEqual(before);
});

test('an account is there once its application is approved, which takes the agreements first', async () => {
  const { send } = await startAs('wallet only');
  expect((await send('/applications')).body.type).toBe('NO_CHECKING_ACCOUNT');

  const { send: apply, read: look } = await startAs('checking only');
  const { application_id, accepted_tcs } = (await apply('/applications')).body;
  const path = `/applications/${application_id}`;
  expect((await apply(`${path}/submission`, { application_id })).body.type).toBe(
    'AGREEMENTS_MISSING',
  );
  const zero_hash_tcs = { ...accepted_tcs.zero_hash_tcs, accepted_at: '2031-05-04T12:00:00.000Z' };
  await apply(`${path}/agreements`, { application_id, tcs: { accepted_tcs: { zero_hash_tcs } } });
  expect((await apply(`${path}/submission`, { application_id })).body.state).toBe('PENDING');
  await look(`${SERVICE}${path}`);
  expect((await look(`${SERVICE}${path}`)).state).toBe('APPROVED');
  expect((await apply(`${path}/submission`, { application_id })).body.state).toBe('APPROVED');
});
