import { afterAll, beforeAll, expect, test } from '@jest/globals';
import { addDays, differenceInCalendarDays, formatISO } from 'date-fns';
import type { BankingCommandName } from '@/domain/banking/commands/bankingCommands';
import type { TransactionListTransaction } from '@/domain/transactions/endpoints';
import type { Situation } from '../../../customers/Customer.ts';
import { customerWho, openSandbox } from '../../../testing/openSandbox.ts';

let sandbox: Awaited<ReturnType<typeof openSandbox>>;

beforeAll(async () => {
  sandbox = await openSandbox();
});
afterAll(() => sandbox.close());

async function open(situation: Situation) {
  sandbox.startAfresh();
  let token = (await sandbox.signIn(situation)).access_token;
  const get = async (path: string) => (await sandbox.get(path, { token })).body;
  const post = async (path: string, body: object) =>
    (await sandbox.post(path, body, { token })).body;
  const send = (command_name: BankingCommandName, args: object) =>
    post('/zarrow/banking/command', { command_name, ...args });
  const [checking, savings] = await get('/zarrow/banking/pockets');
  return {
    get,
    post,
    send,
    async waitDays(days: number) {
      await sandbox.passDays(days);
      token = (await sandbox.signIn(situation)).access_token;
    },
    /** What came into checking from an employer, and left it for a pocket on the same day. */
    async paydays() {
      const path = `/zarrow/banking/pockets/${checking.pocket_id}/transaction/all/refresh?limit=500`;
      const rows: TransactionListTransaction[] = (await get(path)).transactions;
      return rows
        .filter(({ category }) => category === 'Paycheck')
        .map(({ description, amount, date }) => ({
          from: description,
          amount,
          date: new Date(date),
          moved: rows.filter((row) => row.date === date && row.is_debit).map((row) => row.amount),
        }));
    },
    saveWithEachPaycheck: (amount: number) =>
      send('TRANSFER_FUNDS_OWNED_POCKET_RECURRING', {
        origin_pocket_id: checking.pocket_id,
        destination_pocket_id: savings.pocket_id,
        amount,
        frequency: 'UPON_DIRECT_DEPOSIT',
        first_transfer_date: new Date().toISOString(),
      }),
    async sendPayHere(employer: string) {
      const { publicToken } = await send('CREATE_ATOMIC_ACCESS_TOKEN', {});
      await post('/payroll-switching/switches', { token: publicToken, employer });
    },
  };
}

test('a payday brings the pay without what was advanced, and moves what waits for it', async () => {
  const { get, post, send, waitDays, paydays, saveWithEachPaycheck } = await open('everything');
  const eligibility = () => get('/vantucrewline/advancing/advanceEligibility');
  const dayIn = (days: number) => formatISO(addDays(new Date(), days), { representation: 'date' });
  await saveWithEachPaycheck(15);
  await send('SET_UP_PAY_AUTOSAVE', { amount_type: 'PERCENTAGE', amount: 10 });
  await post('/vantucrewline/advancing/createAdvance', { amount: 75_00 });
  expect(await eligibility()).toMatchObject({ advancesRemaining: 1, payDate: dayIn(9) });

  await waitDays(9);
  expect(await eligibility()).toMatchObject({
    advancesRemaining: 2,
    advancedAmountDeposited: 0,
    netPaySoFar: 0,
    payDate: dayIn(23),
  });
  await waitDays(14);
  expect((await paydays()).slice(0, 2)).toMatchObject([
    { from: 'Northwind Payroll', amount: 1840, moved: [15, 184] },
    { from: 'Northwind Payroll', amount: 1765, moved: [15, 176.5] },
  ]);
});

test('paydays go on as they were, also when nobody has looked meanwhile', async () => {
  const { waitDays, paydays } = await open('plus');
  await waitDays(40);
  const days = (await paydays()).map(({ date }) => date);
  const between = days
    .slice(1)
    .map((day, index) => differenceInCalendarDays(days[index] ?? 0, day));
  expect(new Set(between)).toEqual(new Set([14]));
  expect(differenceInCalendarDays(new Date(), days[3] ?? 0)).toBe(5);
});

test('what goes with each direct deposit waits until an employer sends one', async () => {
  const { waitDays, paydays, saveWithEachPaycheck, sendPayHere, get } = await open('checking only');
  await saveWithEachPaycheck(15);
  const savings = async () => (await get('/zarrow/banking/pockets'))[1].balance;
  const before = await savings();
  await waitDays(20);
  expect([await savings(), await paydays()]).toEqual([before, []]);

  await sendPayHere('Marlow Foods');
  await waitDays(6);
  await sendPayHere('Grovane');
  await waitDays(1);
  expect(await paydays()).toMatchObject([{ from: 'Grovane', amount: 1840, moved: [15] }]);
});

const book = (cents: number) =>
  sandbox.post('/sandbox/banking', {
    phone: customerWho('checking only').phone,
    bookings: [{ description: 'Transfer', category: 'Transfer', trn_code: '101', cents }],
  });

test('plus takes $500 from employers in a month, and lasts until the end of the next', async () => {
  const { get, waitDays } = await open('checking only');
  await sandbox.post('/sandbox/clock', { now: '2026-05-10T12:00:00Z' });
  await waitDays(0);
  const [{ account_number: psnNumber }] = await get('/zarrow/banking/pockets');
  const status = async () => {
    const { is_plus_user, current_month_amount } = await get(
      '/zarrow/banking/users/user-2125550101/plus-status',
    );
    return [is_plus_user, current_month_amount];
  };
  const pay = (amount: number) =>
    sandbox.post('/test-data/finxact/rpc/ach', { psnNumber, institution: 'Grovane', amount });
  // With what is there, the pay would come to more than it takes without any.
  await book(-1000_00);
  expect(await status()).toEqual([false, 0]);
  await pay(120);
  expect(await status()).toEqual([false, 120]);
  await pay(380);
  expect(await status()).toEqual([true, 500]);
  await waitDays(40);
  expect(await status()).toEqual([true, 0]);
  await waitDays(20);
  expect(await status()).toEqual([false, 0]);
});

test('whoever holds $5,000 has plus as well, for as long as they do', async () => {
  const { get } = await open('checking only');
  const hasPlus = async () =>
    (await get('/zarrow/banking/users/user-2125550101/plus-status')).is_plus_user;
  // There are $4,534.37 in both accounts.
  const answers = [await hasPlus()];
  for (const cents of [465_62, 1, -1]) {
    await book(cents);
    answers.push(await hasPlus());
  }
  expect(answers).toEqual([false, false, true, false]);
});
