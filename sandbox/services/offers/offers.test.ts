import { randomUUID } from 'node:crypto';
import { afterAll, beforeAll, expect, test } from '@jest/globals';
import type { TransactionListTransaction } from '@/domain/transactions/endpoints';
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

async function readChecking() {
  const { access_token: token } = await sandbox.signIn(HOLDER);
  const [{ pocket_id }] = (await sandbox.get('/zarrow/banking/pockets', { token })).body;
  const path = `/zarrow/banking/pockets/${pocket_id}/transaction/all?force_refresh=true`;
  return { pocket_id, rows: (await sandbox.get(path, { token })).body.transactions };
}

const buy = () =>
  sandbox.post('/sandbox/banking', {
    phone: customerWho(HOLDER).phone,
    purchase: { merchant: 'Luma Coffee', amount: 6 },
  });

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
