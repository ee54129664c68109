import { afterAll, beforeAll, beforeEach, expect, test } from '@jest/globals';
import { decodeJwt } from 'jose';
import type { CreditBuilderPocket } from '@/domain/creditBuilder/endpoints';
import { USER_LEGACY_ENROLLMENTS } from '../../../../src/core/session/claims.ts';
import { customerWho, openSandbox } from '../../../testing/openSandbox.ts';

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
const send = (command: object) => sandbox.post('/zarrow/banking/command', command, { token });

const daysLater = async (days: number) => {
  await sandbox.passDays(days);
  token = (await sandbox.signIn('everything')).access_token;
};

async function readAccount(): Promise<CreditBuilderPocket> {
  const { vantu_credit_builder } = JSON.parse(String(decodeJwt(token)[USER_LEGACY_ENROLLMENTS]));
  const [pocket] = await read(`/credit-builder-pockets?pocket_ids=${vantu_credit_builder[0].id}`);
  return pocket;
}

test.each([
  ['a card', 'WalletDevice', '/wallet-devices/sources', 'device_id', 150],
  ['another bank', 'LinkedAccount', '/linked-accounts', 'linked_account_id', 125],
])('what %s pays by itself is paid on its day', async (_, payment_source, path, id, balance) => {
  const { pocket_id } = await readAccount();
  const [source] = await read(path);
  await send({
    command_name: 'UPDATE_CREDIT_BUILDER_AUTOPAY',
    pocket_id,
    payment_source,
    payment_source_id: source[id],
    amount_type: { type: 'CUSTOM', amount: 25 },
  });
  await daysLater(7);
  expect(await readAccount()).toMatchObject({
    balance,
    credit_builder_payment_summary: { due_status: 'NONE', payments_remaining: 6 },
  });
});

test('autopay that is turned on later on the due day still pays that month', async () => {
  const { pocket_id } = await readAccount();
  await send({ command_name: 'DISABLE_CREDIT_BUILDER_AUTOPAY', pocket_id });
  const { due_date = '' } = (await readAccount()).credit_builder_payment_summary ?? {};
  const lateThatDay = new Date(`${due_date.slice(0, 10)}T23:30:00`);
  await sandbox.post('/sandbox/clock', { now: lateThatDay.getTime() });
  token = (await sandbox.signIn('everything')).access_token;
  const [checking] = await read('/pockets');
  await send({
    command_name: 'ENABLE_CREDIT_BUILDER_AUTOPAY',
    pocket_id,
    payment_source: 'Pocket',
    payment_source_id: checking.pocket_id,
    amount_type: { type: 'FIXED', amount: 25 },
  });
  await daysLater(1);
  expect((await readAccount()).credit_builder_payment_summary?.payments_remaining).toBe(6);
});

test('an account is closed once a payment is more than ten days late, and pays out what was saved', async () => {
  sandbox.startAfresh();
  const who = 'credit builder overdue';
  const afterDays = async (days: number) => {
    await sandbox.passDays(days);
    token = (await sandbox.signIn(who)).access_token;
    const { credit_builder_loan_terms, credit_builder_payment_summary } = await readAccount();
    return [
      credit_builder_loan_terms?.cancellation_reason,
      credit_builder_payment_summary?.due_payment_offset_days,
    ];
  };
  const readChecking = async () => (await read('/pockets'))[0].balance;
  expect(await afterDays(0)).toEqual([undefined, 3]);
  expect(await afterDays(7)).toEqual([undefined, 10]);
  expect(await afterDays(1)).toEqual(['UNPAID_BALANCE', 11]);
  const before = await readChecking();
  await afterDays(3);
  expect((await readChecking()) - before).toBeCloseTo(100, 2);
});

test('an account is opened today, and asks for one payment in each month', async () => {
  sandbox.startAfresh();
  // Still the 31st at the bank.
  await sandbox.post('/sandbox/clock', { now: '2027-02-01T03:00:00Z' });
  token = (await sandbox.signIn('plus')).access_token;
  const apply = (command: object) => sandbox.post('/zarrow/onboarding/command', command, { token });
  await apply({ command_name: 'CB_APPLY' });
  const latest = '/zarrow/onboarding/credit-builder-applications/latest';
  const readLatest = async () => (await sandbox.get(latest, { token })).body;
  await readLatest();
  await readLatest();
  const { credit_builder_id, offer, tcs_required } = await readLatest();
  const [{ pocket_id }] = await read('/pockets');
  const accepted = await apply({
    command_name: 'CB_ACCEPT',
    credit_builder_id,
    offer,
    selected_payment: { details: { type: 'BANKING_POCKET_AGGREGATE', pocket_id } },
    tcs: Object.fromEntries(tcs_required.map(({ name }: { name: string }) => [name, true])),
  });
  expect(accepted.status).toBe(200);
  // Shows in the token some reads later.
  await sandbox.signIn('plus');
  await sandbox.signIn('plus');
  token = (await sandbox.signIn('plus')).access_token;
  const account = await readAccount();
  expect(offer.first_payment_date).toBe('2027-02-28');
  expect(account).toMatchObject({
    credit_builder_loan_terms: {
      accepted_date: '2027-01-31T00:00:00.000Z',
      maturity_date: '2028-01-31T00:00:00.000Z',
    },
    credit_builder_payment_summary: { due_date: '2027-02-28T00:00:00.000Z' },
  });
  await sandbox.post('/sandbox/banking', {
    phone: customerWho('plus').phone,
    creditBuilder: { payments: 1 },
  });
  const paid = await readAccount();
  expect(paid.credit_builder_payment_summary?.due_date).toBe('2027-03-31T00:00:00.000Z');
});
