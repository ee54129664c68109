import { randomUUID } from 'node:crypto';
import { afterAll, beforeAll, expect, test } from '@jest/globals';
import type { TransactionListTransaction } from '@/domain/transactions/endpoints';
import type { Situation } from '../../customers/Customer.ts';
import { customerWho, openSandbox } from '../../testing/openSandbox.ts';

let sandbox: Awaited<ReturnType<typeof openSandbox>>;

beforeAll(async () => {
  sandbox = await openSandbox();
});
afterAll(() => sandbox.close());

test.each([
  ['{"latitude":40.7,"longitude":-74}', 200],
  ['{"latitude":40.7}', 400],
  ['here', 400],
])('offers near %s are answered with %d', async (position, status) => {
  const { access_token: token } = await sandbox.signIn('checking only');
  const path = `/halden/offers/v1/upside?q=${encodeURIComponent(position)}`;
  expect((await sandbox.get(path, { token })).status).toBe(status);
});

test('an offer can be claimed for some hours, and only a few on one day', async () => {
  sandbox.startAfresh();
  let { access_token: token } = await sandbox.signIn('collects points');
  const claim = async (number: number) => {
    const order = { upside_offer_id: `offer-${number}`, upside_location_id: `site-${number}` };
    return (await sandbox.post('/halden/offers/v1/upside/claim', order, { token })).body.type;
  };
  const readClaimed = async () => {
    const path = `/halden/offers/v1/upside?q=${encodeURIComponent('{"latitude":1,"longitude":1}')}`;
    const { offers } = (await sandbox.get(path, { token })).body;
    return offers.filter(({ isActive }: { isActive: boolean }) => isActive).length;
  };
  for (const number of [1, 2, 3]) expect(await claim(number)).toBeUndefined();
  expect(await claim(4)).toBe('DAILY_LIMIT_REACHED');
  expect(await readClaimed()).toBe(3);
  await sandbox.post('/sandbox/clock', { advanceMs: 24 * 60 * 60 * 1000 });
  token = (await sandbox.signIn('collects points')).access_token;
  expect(await readClaimed()).toBe(0);
});

const HOLDER = 'checking only';

async function command(command_name: string, args: object) {
  const { access_token: token } = await sandbox.signIn(HOLDER);
  const order = { command_name, ...args };
  return (await sandbox.post('/zarrow/banking/command', order, { token })).body;
}

async function readChecking(who: Situation = HOLDER) {
  const { access_token: token } = await sandbox.signIn(who);
  const [{ pocket_id }] = (await sandbox.get('/zarrow/banking/pockets', { token })).body;
  const path = `/zarrow/banking/pockets/${pocket_id}/transaction/all?force_refresh=true`;
  return { pocket_id, rows: (await sandbox.get(path, { token })).body.transactions };
}

const buyAt = (merchant: string, amount: number, who: Situation = HOLDER) =>
  sandbox.post('/sandbox/banking', {
    phone: customerWho(who).phone,
    purchase: { merchant, amount },
  });

const buy = () => buyAt('Luma Coffee', 6);

const sendToFriend = async () =>
  command('VANTU_TO_VANTU_INTERNAL_SEND', {
    recipient_username: 'bobchen',
    amount: 12,
    source_pocket_id: (await readChecking()).pocket_id,
    idempotency_key: randomUUID(),
  });

async function havePaySentHere() {
  const { publicToken } = await command('CREATE_ATOMIC_ACCESS_TOKEN', {});
  await sandbox.post('/payroll-switching/switches', { token: publicToken, employer: 'Grovane' });
}

test.each<[string, number, () => Promise<unknown>]>([
  ['Five purchases', 5, buy],
  ['First payment to a friend', 5, sendToFriend],
  ['First paychecks', 75, havePaySentHere],
])('“%s” brings %d dollars, once', async (description, amount, act) => {
  sandbox.startAfresh();
  for (let times = 0; times < 4; times++) await act();
  await sandbox.post('/sandbox/clock', { advanceMs: 25 * 24 * 60 * 60 * 1000 });
  const bonuses = (await readChecking()).rows.filter(
    (row: TransactionListTransaction) => row.description === description,
  );
  expect(bonuses).toMatchObject([{ amount, is_debit: false }]);
});

const POINTS = '/halden/rewards/v1';
const OFFERS = '/halden/offers/v1';
const nothing = async (_token: string) => {};
const choose = async (token: string) => {
  const choice = { offer_id: 'choose-books', is_active: true };
  await sandbox.send('PUT', `${OFFERS}/vantu-tap`, choice, { token });
};
const switchOn = async (token: string) => {
  await sandbox.post(`${POINTS}/campaigns/activate`, { campaign_id: 'tap-bakery' }, { token });
};
const claim = async (token: string) => {
  const order = { upside_offer_id: 'offer-1', upside_location_id: 'site-1' };
  await sandbox.post(`${OFFERS}/upside/claim`, order, { token });
};

test.each<[string, string, number[], number[], ((token: string) => Promise<void>)?]>([
  ['comes by itself, each time', 'Copper & Kiln', [50, 20], [3.5, 1.4]],
  ['knows the shop however it is written', 'copper & kiln #12', [50], [3.5]],
  ['takes a purchase of $80', 'Trailhead Cycles', [79.99, 80], [10]],
  ['is for one purchase', 'Cinema Lumen', [20, 20], [4]],
  ['was chosen gives up to $50', 'Juniper Books', [20, 490], [2, 48], choose],
  ['wasn’t chosen gives nothing', 'Juniper Books', [20], []],
  ['was switched on is for the next purchase', 'Lark & Loaf Bakery', [20, 20], [2], switchOn],
  ['was claimed gives back by the gallon', 'Ridgeway Fuel', [31.9, 31.9], [2.5], claim],
])('cash back that %s', async (_, merchant, amounts, expected, prepare = nothing) => {
  sandbox.startAfresh();
  const who = 'collects points';
  const { access_token: token } = await sandbox.signIn(who);
  await prepare(token);
  const readLifetimeRewards = async () => {
    const path = '/zarrow/banking/transactions/lifetime-values';
    const { access_token } = await sandbox.signIn(who);
    const [cashBack] = (await sandbox.get(path, { token: access_token })).body.categories;
    return cashBack.rewardsTotal;
  };
  const before = await readLifetimeRewards();
  for (const amount of amounts) await buyAt(merchant, amount, who);
  expect(await readLifetimeRewards()).toBe(before);

  await sandbox.post('/sandbox/clock', { advanceMs: 25 * 60 * 60 * 1000 });
  const { rows } = await readChecking(who);
  const given = rows.filter(
    ({ client_display }: TransactionListTransaction) =>
      [client_display?.title, client_display?.description].join() === `Cash back,${merchant}`,
  );
  expect(given.map(({ amount }: TransactionListTransaction) => amount).reverse()).toEqual(expected);
  const sum = expected.reduce((total, amount) => total + amount, 0);
  expect(await readLifetimeRewards()).toBeCloseTo(before + sum);
});

test('a purchase names the cash back and the points that it earned, also at Grovane with Plus', async () => {
  sandbox.startAfresh();
  await buyAt('Grovane', 40.5, 'plus');
  await sandbox.post('/sandbox/clock', { advanceMs: 25 * 60 * 60 * 1000 });
  const { rows } = await readChecking('plus');
  const [purchase] = rows.filter(({ amount }: TransactionListTransaction) => amount === 40.5);
  expect(purchase).toMatchObject({
    rewards: [{ amount: 1.22, percentage: 0.03 }],
    points: [{ payout: 40 }],
  });
});

test.each<[string, number, number[], number[], number[]]>([
  ['before it is settled', 1, [20], [2.1], [30]],
  ['bit by bit', 25, [20, 30], [3.5, -1.4, -2.1], [50, -20, -30]],
  ['by odd amounts', 25, [19.95, 9.95], [3.5, -1.4, -0.69], [50, -20, -10]],
  ['but for too little to earn points', 25, [45], [3.5, -3.15], [50, -50]],
])(
  'a purchase that is refunded %s gives its cash back and points back, too',
  async (_, hours, refunds, cashBack, points) => {
    sandbox.startAfresh();
    const { phone } = customerWho(HOLDER);
    const pass = (count: number) =>
      sandbox.post('/sandbox/clock', { advanceMs: count * 60 * 60 * 1000 });
    await buyAt('Copper & Kiln', 50);
    await pass(hours);
    const refund = async (amount: number) =>
      (
        await sandbox.post('/sandbox/banking', {
          phone,
          refund: { merchant: 'Copper & Kiln', amount },
        })
      ).status;
    for (const amount of refunds) expect(await refund(amount)).toBe(200);
    expect(await refund(50)).toBe(422);
    await pass(25);

    const { rows } = await readChecking();
    const given = rows.filter(({ category }: TransactionListTransaction) => category === 'Rewards');
    const { access_token: token } = await sandbox.signIn(HOLDER);
    const ledger = (await sandbox.get(`${POINTS}/ledger/entries`, { token })).body.entries;
    const signed = ({ amount, is_debit }: TransactionListTransaction) =>
      is_debit ? -amount : amount;
    expect(given.slice(0, cashBack.length).map(signed).reverse()).toEqual(cashBack);
    expect(ledger.map((entry: { entry_amount: number }) => entry.entry_amount).reverse()).toEqual(
      points,
    );
  },
);
