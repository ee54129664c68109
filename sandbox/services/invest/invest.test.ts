import { afterAll, beforeAll, expect, test } from '@jest/globals';
import { format } from 'date-fns';
import type { Situation } from '../../customers/Customer.ts';
import { openSandbox } from '../../testing/openSandbox.ts';

const SERVICE = '/halden/invest/v1';
const USER = 'user-2125550160';
const ACCOUNT = `${SERVICE}/accounts/vantu_invest-2125550160`;
const POCKET = `pocket-checking-${USER}`;

let sandbox: Awaited<ReturnType<typeof openSandbox>>;

beforeAll(async () => {
  sandbox = await openSandbox();
});
afterAll(() => sandbox.close());

async function startAs(situation: Situation = 'invests', isMarketOpen = true) {
  sandbox.startAfresh();
  await sandbox.post('/sandbox/invest', { phone: '+12125550160', isMarketOpen });
  const token = (await sandbox.signIn(situation)).access_token;
  const read = async (path: string) => (await sandbox.get(path, { token })).body;
  const position = async () =>
    (await read(`${ACCOUNT}/portfolio`)).positions['instrument-HRBR'] ?? { open_quantity: 0 };
  return {
    read,
    send: (path: string, body: object = {}, method = 'POST') =>
      sandbox.send(method, `${SERVICE}${path}`, body, { token }),
    position,
    order: (order_id: string, more: object) =>
      sandbox.post(
        `${ACCOUNT}/orders`,
        {
          order_id,
          account_id: 'vantu_invest-2125550160',
          type: 'MARKET',
          side: 'BUY',
          symbol: 'HRBR',
          source: 'POCKET',
          pocket_id: POCKET,
          amount: 10,
          amount_type: 'NOTIONAL',
          ...more,
        },
        { token },
      ),
    money: async () => (await read('/zarrow/banking/pockets'))[0].available_balance,
    statusOf: async (id: string) => (await read(`${ACCOUNT}/orders/${id}`)).status,
  };
}

test('an order is taken once under its id, and made after a while', async () => {
  const { order, money, position, statusOf } = await startAs();
  const [before, { open_quantity }] = [await money(), await position()];
  await order('one', {});
  await order('one', {});
  expect(await money()).toBeCloseTo(before - 10);
  expect((await position()).open_quantity).toBe(open_quantity);
  expect([await statusOf('one'), await statusOf('one')]).toEqual(['NEW', 'FILLED']);
  expect((await position()).open_quantity).toBeGreaterThan(open_quantity);
  expect(await money()).toBeCloseTo(before - 10);
});

test('what was bought today has gained nothing since yesterday', async () => {
  const { order, position, statusOf } = await startAs();
  const { unrealized_day_PL: gain } = await position();
  await order('much', { amount: 1000 });
  await statusOf('much');
  expect(await statusOf('much')).toBe('FILLED');
  // The price sways a little between two looks.
  expect(Math.abs((await position()).unrealized_day_PL - gain)).toBeLessThan(5);
});

test('a day after they were bought, shares have gained today what they have in all', async () => {
  await startAs();
  await sandbox.post('/sandbox/invest', { phone: '+12125550160', shares: { HRBR: 100 } });
  // Prices stay for four hours from the start: a day after those, they are what the catalogue has for yesterday.
  await sandbox.post('/sandbox/clock', { advanceMs: 28 * 3_600_000 });
  // Nobody stays signed in for so long.
  const token = (await sandbox.signIn('invests')).access_token;
  const { positions } = (await sandbox.get(`${ACCOUNT}/portfolio`, { token })).body;
  const { unrealized_day_PL: today, unrealized_PL: inAll } = positions['instrument-HRBR'];
  expect(Math.abs(inAll)).toBeGreaterThan(50);
  expect(Math.abs(today - inAll)).toBeLessThan(5);
});

test('all shares are sold to the last, and none of them twice', async () => {
  const { order, money, position, statusOf } = await startAs();
  const before = await money();
  const { market_value } = await position();
  const all = { side: 'SELL', amount_type: 'ALL', amount: market_value };
  await order('all', all);
  expect((await order('again', all)).body.type).toBe('INSUFFICIENT_HOLDING');
  await statusOf('all');
  await statusOf('all');
  expect((await position()).open_quantity).toBe(0);
  expect(await money()).toBeGreaterThan(before + market_value * 0.98);
});

test('while the exchange is closed an order waits, and can be taken back', async () => {
  const { order, money, statusOf, send } = await startAs('invests', false);
  const before = await money();
  await order('later', {});
  for (let read = 0; read < 4; read += 1) expect(await statusOf('later')).toBe('NEW');
  const path = '/accounts/vantu_invest-2125550160/orders/later';
  await send(path, {}, 'DELETE');
  expect([await statusOf('later'), await money()]).toEqual(['CANCELED', before]);
});

test.each([
  // The market is closed at the weekend.
  ['DAILY', 'Thu, May 1 2031 11:00', 'May 6 2031', ['May 1', 'May 2', 'May 5']],
  // One that is set up at night begins the next morning.
  ['WEEKLY', 'Wed, May 7 2031 20:00', 'May 24 2031', ['May 8', 'May 15', 'May 22']],
  ['MONTHLY', 'Fri, Feb 28 2031 11:00', 'May 1 2031', ['Feb 28', 'Mar 31', 'Apr 30']],
])('a buy that recurs %s since %s has by %s been made on %j', async (...row) => {
  const [frequency, start, end, days] = row;
  sandbox.startAfresh();
  const setClock = (time: string) => sandbox.post('/sandbox/clock', { now: new Date(time) });
  const signIn = async () => ({ token: (await sandbox.signIn('invests')).access_token });
  await setClock(start);
  const order = { symbol: 'HRBR', amount: 10, pocket_id: POCKET };
  const first = { ...order, order_id: 'first', side: 'BUY', amount_type: 'NOTIONAL' };
  const session = await signIn();
  await sandbox.post(`${ACCOUNT}/orders`, first, session);
  await sandbox.post(`${ACCOUNT}/recurring-orders`, { ...order, frequency }, session);
  await setClock(end);
  // Nobody stays signed in for so long.
  const { transactions } = (await sandbox.get(`${ACCOUNT}/orders`, await signIn())).body;
  const made = transactions.map(({ transaction_date }: { transaction_date: string }) =>
    format(transaction_date, 'MMM d'),
  );
  expect(made.toReversed()).toEqual(days);
});

test('a recurring buy that the account can’t pay is listed as rejected, and moves nothing', async () => {
  const { send, money } = await startAs();
  const before = await money();
  const plan = { symbol: 'HRBR', amount: 5000, pocket_id: POCKET, frequency: 'WEEKLY' };
  await send('/accounts/vantu_invest-2125550160/recurring-orders', plan);
  await sandbox.post('/sandbox/clock', { advanceMs: 12 * 86_400_000 });
  const session = { token: (await sandbox.signIn('invests')).access_token };
  const { transactions } = (await sandbox.get(`${ACCOUNT}/orders`, session)).body;
  expect(transactions[0]).toMatchObject({ status: 'REJECTED', amount: 5000 });
  const [pocket] = (await sandbox.get('/zarrow/banking/pockets', session)).body;
  expect(pocket.available_balance).toBe(before);
});

test('an account is opened once nothing is missing and the agreements are accepted', async () => {
  const { send, read } = await startAs('new to investing');
  const { application } = (await send('/applications')).body;
  const path = `/applications/${application.application_id}`;
  const answer = async (answers: object) =>
    (await send(path, answers, 'PATCH')).body.application.required_data;
  expect(await answer({ regulatory_status: 'SENIOR_EXEC_OR_SHAREHOLDER' })).toHaveLength(4);
  await answer({ employment_status: 'EMPLOYED', yearly_income: 'X', networth: 'X' });
  expect((await send(`${path}/submit`, {}, 'PATCH')).body.type).toBe('DATA_MISSING');
  await answer({ associated_stock_details: { company_name: 'Grovane', ticker_symbol: 'GRV' } });
  expect((await send(`${path}/submit`, {}, 'PATCH')).body.type).toBe('AGREEMENTS_MISSING');
  await send(`${path}/submit`, { accepted_tcs: application.tcs }, 'PATCH');
  await read(`${SERVICE}${path}`);
  expect((await read(`${SERVICE}${path}`)).application.state).toBe('APPROVED');
});
