import { afterAll, beforeAll, beforeEach, expect, test } from '@jest/globals';
import { openSandbox } from '../../../testing/openSandbox.ts';

const USER = 'user-2125550101';
const TO_BOB = { command_name: 'VANTU_TO_VANTU_INTERNAL_SEND', recipient_username: 'bobchen' };
const TO_PHONE = {
  command_name: 'VANTU_TO_VANTU_EXTERNAL_SEND',
  recipient_phone_number: '+14795550141',
};
const UNTOUCHED = { spendable: 1242.19, dollarsLeft: 1000, paymentsLeft: 10 };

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

const read = async (path: string) => (await sandbox.get(`/zarrow/banking${path}`, { token })).body;
const command = async (body: object) =>
  (await sandbox.post('/zarrow/banking/command', body, { token })).body;

async function pay(payment: object) {
  const [{ pocket_id }] = await read('/pockets');
  return command({ source_pocket_id: pocket_id, ...payment });
}

async function latest() {
  const [{ pocket_id }] = await read('/pockets');
  return (await read(`/pockets/${pocket_id}/transaction/all/refresh`)).transactions[0];
}

async function account() {
  const [{ available_balance }] = await read('/pockets');
  const { amount_limit, velocity_limit } = await read(`/users/${USER}/limits/vantu-to-vantu`);
  return {
    spendable: available_balance,
    dollarsLeft: amount_limit.remaining,
    paymentsLeft: velocity_limit.remaining,
  };
}

/** Evelyn signs in here, too. */
const FRIEND = { name: 'evelyn102', phone: '+12125550102' };

test.each([
  [{ ...TO_BOB, recipient_username: 'Evelyn102' }, 'Evie Brooks'],
  [{ ...TO_PHONE, recipient_phone_number: FRIEND.phone }, FRIEND.phone],
])('%j reaches another customer, who can answer it', async (payment, payee) => {
  const { vantu_to_vantu_id, verification } = await pay({ ...payment, amount: 5, note: 'Lunch' });
  await command({
    command_name: 'VANTU_TO_VANTU_VERIFY_EXTERNAL_SEND',
    vantu_to_vantu_id,
    ...verification,
    verification_data: { last_four_ssn: '4321' },
  });
  await sandbox.post('/sandbox/clock', { advanceMs: 2 * 60_000 });
  token = (await sandbox.signIn('everything')).access_token;
  const received = { description: 'From Carlos Reyes', amount: 5, is_debit: false };
  expect(await latest()).toMatchObject(received);
  const { contacts } = await read('/vantu-to-vantu/recent-contacts');
  expect(contacts).toContainEqual(expect.objectContaining({ username: 'carlos101' }));
  await command({
    command_name: 'VANTU_TO_VANTU_SEND_RECIPIENT_MESSAGE',
    vantu_to_vantu_id,
    message: 'Thanks!',
  });

  token = (await sandbox.signIn('checking only')).access_token;
  const told = { counter_party_full_name: payee, note: 'Lunch', recipient_message: 'Thanks!' };
  expect((await latest()).vantu_to_vantu_details).toMatchObject(told);
});

test('customers are found by user name and number, which only those see who have it', async () => {
  const find = async (search: string) =>
    (await read(`/vantu-to-vantu/user-search?search=${encodeURIComponent(search)}`)).user;
  const found = await find(FRIEND.phone);
  expect(found).toMatchObject({ username: FRIEND.name, preferred_name: 'Evie' });
  expect(await find('EVELYN102')).toEqual(found);
  expect(found).not.toHaveProperty('phone_number');
  const sync = { command_name: 'VANTU_TO_VANTU_SYNC_CONTACTS', phone_numbers: [FRIEND.phone] };
  await command(sync);
  const { contacts } = await read('/vantu-to-vantu/contacts');
  expect(contacts).toEqual([{ ...found, phone_number: FRIEND.phone }]);
});

test.each([
  [{ ...TO_BOB, amount: 1000.01 }, 'LIMIT_EXCEEDED'],
  [{ ...TO_BOB, amount: -5 }, 'INVALID_AMOUNT'],
  [{ ...TO_BOB, amount: 5, recipient_username: 'nobody' }, 'RECIPIENT_NOT_FOUND'],
  [{ ...TO_BOB, amount: 5, recipient_username: 'Carlos101' }, 'RECIPIENT_IS_SENDER'],
  [{ ...TO_PHONE, amount: 5, recipient_phone_number: '+444795550125' }, 'INVALID_PHONE_NUMBER'],
])('%j is refused as %s and changes nothing', async (payment, type) => {
  expect(await pay(payment)).toEqual({ type });
  expect(await account()).toEqual(UNTOUCHED);
});

test('the eleventh payment of a day has to wait', async () => {
  for (let count = 0; count < 10; count += 1) await pay({ ...TO_BOB, amount: 1.5 });
  expect(await account()).toEqual({ spendable: 1227.19, dollarsLeft: 985, paymentsLeft: 0 });
  expect(await pay({ ...TO_BOB, amount: 1 })).toEqual({ type: 'LIMIT_EXCEEDED' });
});

test('a hold that nobody answers runs out, and gives money and limit back', async () => {
  const { vantu_to_vantu_id, verification } = await pay({ ...TO_PHONE, amount: 20 });
  expect(await account()).toEqual({ spendable: 1222.19, dollarsLeft: 980, paymentsLeft: 9 });
  await sandbox.post('/sandbox/clock', { advanceMs: 11 * 60_000 });
  expect(
    await command({
      command_name: 'VANTU_TO_VANTU_VERIFY_EXTERNAL_SEND',
      vantu_to_vantu_id,
      ...verification,
      verification_data: { last_four_ssn: '4321' },
    }),
  ).toEqual({ type: 'VERIFICATION_NOT_FOUND' });
  expect(await account()).toEqual(UNTOUCHED);
});

test('money that nobody has claimed can be taken back, and then never arrives', async () => {
  const { vantu_to_vantu_id } = await pay({ ...TO_PHONE, amount: 20.08 });
  await sandbox.post('/sandbox/clock', { advanceMs: 11 * 60_000 });
  const { trn_id, sequence_number } = await latest();
  await command({ command_name: 'CANCEL_TRANSACTION', trn_id, sequence_number });
  expect(await account()).toEqual(UNTOUCHED);

  await sandbox.post('/sandbox/clock', { advanceMs: 25 * 3_600_000 });
  token = (await sandbox.signIn('checking only')).access_token;
  expect(await read(`/vantu-to-vantu/${vantu_to_vantu_id}/status`)).toEqual({
    status: 'MOVE_FUND_FAILED',
  });
});

test('a phone number can’t be found out by guessing', async () => {
  const types = [];
  for (const phone_number_last_four of ['0001', '0002', '0003', '0122']) {
    const { type } = await command({
      ...TO_BOB,
      command_name: 'VANTU_TO_VANTU_VERIFY_RECIPIENT',
      phone_number_last_four,
    });
    types.push(type);
  }
  expect(types.slice(1)).toEqual([
    'STEP_UP_INCORRECT_INPUT',
    'STEP_UP_MAX_ATTEMPTS_MET',
    'STEP_UP_MAX_ATTEMPTS_MET',
  ]);
});
