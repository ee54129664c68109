import { afterAll, beforeAll, beforeEach, expect, test } from '@jest/globals';
import type { Situation } from '../../customers/Customer.ts';
import { openSandbox } from '../../testing/openSandbox.ts';

const SERVICE = '/halden/wireless/v1';
const WEEK_IN_MS = 7 * 86_400_000;
const MONTH_IN_MS = 30 * 86_400_000;
const COST = 28.77;

let sandbox: Awaited<ReturnType<typeof openSandbox>>;

beforeAll(async () => {
  sandbox = await openSandbox();
});
beforeEach(() => sandbox.startAfresh());
afterAll(() => sandbox.close());

async function signIn(situation: Situation) {
  const token = (await sandbox.signIn(situation)).access_token;
  const read = async (path: string) => (await sandbox.get(path, { token })).body;
  const { wireless_id } = (await sandbox.post(`${SERVICE}/accounts`, {}, { token })).body;
  const account = `${SERVICE}/accounts/${wireless_id}`;
  return {
    order: () => sandbox.post(`${account}/subscription`, {}, { token }),
    /** Has it asked for at the carrier that has it. */
    bringNumber: async () => {
      const body = { callbackUrl: 'https://app.example' };
      const { url } = (await sandbox.post(`${account}/connect-sessions`, body, { token })).body;
      const visit = new URLSearchParams(new URL(url).hash.slice(1)).get('token');
      await sandbox.post('/phone-network/transfers', { token: visit });
    },
    chooseNumber: () =>
      sandbox.post(
        `${account}/porting`,
        { phoneNumber: '+14795550148', donorProvider: 'Bluebell Mobile' },
        { token },
      ),
    cancel: () => sandbox.post(`${account}/subscription/cancellation`, {}, { token }),
    resume: () =>
      sandbox.send('DELETE', `${account}/subscription/cancellation`, undefined, { token }),
    subscription: () => read(`${account}/subscription`),
    balance: async () => (await read('/zarrow/banking/pockets'))[0].available_balance,
  };
}

test('a plan is paid once, however often it’s ordered, and paid back where it was never used', async () => {
  const { order, cancel, balance, subscription } = await signIn('new to the phone plan');
  const money = await balance();
  expect((await order()).status).toBe(200);
  expect((await order()).status).toBe(409);
  expect(await balance()).toBeCloseTo(money - COST, 2);
  while ((await subscription()).status !== 'active');
  await cancel();
  expect(await subscription()).toMatchObject({ status: 'ended' });
  expect(await balance()).toBeCloseTo(money, 2);
});

test('a number on its way stays where it is once the plan is canceled, until that comes back', async () => {
  const before = await signIn('new to the phone plan');
  const money = await before.balance();
  await before.chooseNumber();
  await before.order();
  while ((await before.subscription()).status !== 'pending');
  await before.bringNumber();
  expect((await before.subscription()).porting.status).toBe('requested');
  await before.cancel();
  expect(await before.balance()).toBeCloseTo(money, 2);
  await sandbox.post('/sandbox/clock', { advanceMs: WEEK_IN_MS });
  const after = await signIn('new to the phone plan');
  const porting = { status: 'draft', phoneNumber: '+14795550148' };
  expect(await after.subscription()).toMatchObject({ status: 'ended', porting });
  await after.resume();
  expect(await after.subscription()).toMatchObject({ status: 'pending', porting });
  expect(await after.balance()).toBeCloseTo(money - COST, 2);
});

test('without the money there is no plan, and nothing is taken', async () => {
  const { order, balance } = await signIn('phone plan without money');
  expect(await order()).toMatchObject({ status: 422, body: { type: 'INSUFFICIENT_FUNDS' } });
  expect(await balance()).toBe(9.8);
});

test('a plan renews each month, once', async () => {
  const { order, cancel, subscription } = await signIn('new to the phone plan');
  const after = async (advanceMs: number) => {
    await sandbox.post('/sandbox/clock', { advanceMs });
    return signIn('new to the phone plan');
  };
  await order();
  while ((await subscription()).status !== 'active');
  await cancel();
  // What is bought anew a week later is due a week later, too.
  const aWeekLater = await after(WEEK_IN_MS);
  await aWeekLater.resume();
  const { current_period } = await aWeekLater.subscription();
  const aMonthLater = await after(MONTH_IN_MS - WEEK_IN_MS);
  expect((await aMonthLater.subscription()).current_period).toEqual(current_period);
  const whenDue = await after(WEEK_IN_MS);
  expect((await whenDue.subscription()).current_period.start).toBe(current_period.end);
});

test('whoever had the plan before goes on paying for it each month', async () => {
  const { balance, subscription } = await signIn('has a phone plan');
  const money = await balance();
  const { current_period } = await subscription();
  await sandbox.post('/sandbox/clock', { advanceMs: 2 * MONTH_IN_MS });
  const later = await signIn('has a phone plan');
  expect(await later.balance()).toBeCloseTo(money - 2 * COST, 2);
  expect(Date.parse((await later.subscription()).current_period.end)).toBe(
    Date.parse(current_period.end) + 2 * MONTH_IN_MS,
  );
});
