import { afterAll, beforeAll, beforeEach, expect, test } from '@jest/globals';
import type { LoanActivityItem, LoanPocket } from '@/domain/loans/endpoints';
import { openSandbox } from '../../../testing/openSandbox.ts';

let sandbox: Awaited<ReturnType<typeof openSandbox>>;
let token: string;

beforeAll(async () => {
  sandbox = await openSandbox();
});
beforeEach(async () => {
  sandbox.startAfresh();
  token = (await sandbox.signIn('everything')).access_token;
});
afterAll(() => sandbox.close());

const read = async (path: string) => (await sandbox.get(`/zarrow/banking${path}`, { token })).body;

const daysLater = async (days: number) => {
  await sandbox.passDays(days);
  token = (await sandbox.signIn('everything')).access_token;
};

/** The loan with payments still to make that this account pays by itself, or that nothing pays. */
async function readLoan(name: string) {
  const loans: LoanPocket[] = await read('/loan-pockets');
  const loan = loans.find((one) => one.name === name);
  const activity: LoanActivityItem[] = await read(
    `/pos-loans/${loan?.pocket_id}/activity-with-schedule`,
  );
  return {
    pocket_id: loan?.pocket_id,
    left: loan?.balance,
    duration: loan?.pos_loan_terms?.duration_text,
    due: loan?.loan_payment_summary?.receivable_summary,
    kinds: activity.map(({ category }) => category),
  };
}

test.each([
  ['while the money is on its way', 13, 416.25, 'PAYMENT_ON_ITS_WAY'],
  ['once it has arrived', 14, 333, 'PAYMENT'],
  ['after its next day, too', 12 + 33, 249.75, 'PAYMENT'],
])('a loan that another bank pays by itself is never late: %s', async (_, days, left, kind) => {
  await readLoan('Hearth & Loom');
  await daysLater(days);
  const loan = await readLoan('Hearth & Loom');
  expect(loan).toMatchObject({ left, duration: '6 payments' });
  expect(loan.kinds).toContain(kind);
  expect(loan.kinds).not.toContain('MISSED_PAYMENT');
  expect(loan.due?.due_status).not.toBe('OVERDUE');
});

test('a loan that a card pays by itself is paid on its day, also where that was turned on only then', async () => {
  const { pocket_id } = await readLoan('Trailhead Cycles');
  await daysLater(3);
  await sandbox.post(
    '/zarrow/banking/command',
    {
      command_name: 'ENABLE_POCKET_AUTOPAY',
      pocket_id,
      payment_source: 'WalletDevice',
      payment_source_id: 'wallet_device-fairway',
    },
    { token },
  );
  await daysLater(1);
  const loan = await readLoan('Trailhead Cycles');
  expect(loan.kinds).not.toContain('MISSED_PAYMENT');
  expect(loan.left).toBe(62.5);
});

test('a part of a payment leaves the rest of it, and as many payments as were agreed on', async () => {
  const { pocket_id, kinds } = await readLoan('Trailhead Cycles');
  const [checking] = await read('/pockets');
  await sandbox.post(
    '/zarrow/banking/command',
    {
      command_name: 'TRANSFER_FUNDS_OWNED_POCKET_ONE_TIME',
      origin_pocket_id: checking.pocket_id,
      destination_pocket_id: pocket_id,
      amount: 5,
    },
    { token },
  );
  const loan = await readLoan('Trailhead Cycles');
  expect(loan).toMatchObject({
    duration: '4 payments',
    left: 120,
    due: { due_payment_amount: 57.5 },
  });
  expect(loan.kinds).toHaveLength(kinds.length + 1);
});
