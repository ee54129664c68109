import { afterAll, beforeAll, beforeEach, expect, test } from '@jest/globals';
import { addMonths, startOfMonth } from 'date-fns';
import type { BankingCommandName } from '@/domain/banking/commands/bankingCommands';
import type { RecurringTransfer } from '@/domain/banking/endpoints';
import type { TransactionListTransaction } from '@/domain/transactions/endpoints';
import type { Situation } from '../../customers/Customer.ts';
import { customerWho, openSandbox } from '../../testing/openSandbox.ts';

const DAY_IN_MS = 86_400_000;

let sandbox: Awaited<ReturnType<typeof openSandbox>>;
let token: string;

beforeAll(async () => {
  sandbox = await openSandbox();
});
beforeEach(() => signIn('everything'));
afterAll(() => sandbox.close());

async function signIn(situation: Situation) {
  sandbox.startAfresh();
  token = (await sandbox.signIn(situation)).access_token;
}

const read = async (path: string) => (await sandbox.get(`/zarrow/banking${path}`, { token })).body;
const send = (command_name: BankingCommandName, args: object) =>
  sandbox.post('/zarrow/banking/command', { command_name, ...args }, { token });

/** The checking pocket: what is in it, what can be spent, its newest row. */
async function checking() {
  const [{ pocket_id, balance, available_balance }] = await read('/pockets');
  const { transactions } = await read(`/pockets/${pocket_id}/transaction/all/refresh`);
  const [newest] = transactions as TransactionListTransaction[];
  return {
    pocket_id,
    balance,
    available_balance,
    newest: `${newest?.type} ${newest?.amount}`,
  };
}

const oneDayLater = async () => {
  // Where the clocks are set back, the same time tomorrow is 25 hours away.
  await sandbox.post('/sandbox/clock', { advanceMs: DAY_IN_MS + 3_601_000 });
  // The token of the day before has ended.
  token = (await sandbox.signIn('everything')).access_token;
};

test('money to another bank is set aside at once and gone a day later', async () => {
  const { pocket_id, balance, available_balance } = await checking();
  const [{ linked_account_id }] = await read('/linked-accounts');
  const args = { pocket_id, linked_account_id, amount: 100 };
  expect((await send('DEBIT_POCKET_TO_LINKED_ACCOUNT_ONE_TIME', args)).status).toBe(200);
  expect(await checking()).toMatchObject({
    balance,
    available_balance: available_balance - 100,
    newest: 'PendingTransaction 100',
  });

  await oneDayLater();
  const after = await checking();
  // The purchase that was open before is settled by then, too.
  expect(after.balance).toBeCloseTo(available_balance - 100, 2);
  expect(after.available_balance).toBe(after.balance);
});

test('a check that was under review at first brings its money two days later', async () => {
  const { available_balance } = await checking();
  const review = async () => (await read('/check-deposits/48201377')).status;
  expect(await review()).toBe('REVIEW_STARTED');

  await oneDayLater();
  await oneDayLater();
  expect(await review()).toBe('TRANSACTION_COMPLETED');
  expect((await checking()).balance).toBeCloseTo(available_balance + 180, 2);
});

test.each([
  [50, 200, 50],
  [50.01, 200, 0],
  [50.02, 402, 0],
  [50.05, 402, 0],
  [50.06, 422, 0],
  [5, 422, 0],
])('%d from a debit card answers %d and brings %d', async (amount, status, brought) => {
  const { pocket_id, balance } = await checking();
  const limit = async () => read('/users/user-2125550102/limits/debit-aft');
  const { remaining } = await limit();
  const funding = {
    pocket_id,
    amount,
    payment_token: { device_id: 'wallet_device-fairway' },
    idempotency_key: 'attempt',
    payment_type: 'WALLET_DEVICE',
  };
  expect((await send('DEBIT_CARD_TO_POCKET_START_SEND', funding)).status).toBe(status);
  await send('DEBIT_CARD_TO_POCKET_START_SEND', funding);
  expect((await checking()).balance).toBeCloseTo(balance + brought, 2);
  expect((await limit()).remaining).toBe(remaining - brought);
});

test('a card payment that its bank asks about comes in once the customer confirms it', async () => {
  const { pocket_id, balance } = await checking();
  const { body } = await send('DEBIT_CARD_TO_POCKET_START_SEND', {
    pocket_id,
    amount: 50.01,
    payment_type: 'WALLET_DEVICE',
    payment_token: { device_id: 'wallet_device-fairway' },
    idempotency_key: 'attempt',
  });
  const { pathname } = new URL(body.redirect_url);
  expect((await sandbox.post(pathname, { is_confirmed: true })).status).toBe(200);
  expect((await sandbox.post(pathname, { is_confirmed: true })).status).toBe(404);
  expect((await checking()).balance).toBeCloseTo(balance + 50.01, 2);
});

test.each([
  ['today', 0],
  ['by a phone’s clock that is behind', 10],
])(
  'a recurring transfer from %s on is made at each of its times until it is canceled',
  async (...row) => {
    const [, daysAgo] = row;
    const [from, to] = await read('/pockets');
    await send('TRANSFER_FUNDS_OWNED_POCKET_RECURRING', {
      origin_pocket_id: from.pocket_id,
      destination_pocket_id: to.pocket_id,
      amount: 10,
      frequency: 'DAILY',
      first_transfer_date: new Date(Date.now() - daysAgo * DAY_IN_MS).toISOString(),
    });
    await oneDayLater();
    const saved = async () => (await read('/pockets'))[1].balance;
    expect(await saved()).toBe(to.balance + 20);

    const transfers = (await read('/recurring-transfers')) as RecurringTransfer[];
    const transfer = transfers.at(-1);
    await send('CANCEL_RECURRING_TRANSFER', {
      id: transfer?.id,
      transfer_type: transfer?.transfer_type,
    });
    await oneDayLater();
    expect(await saved()).toBe(to.balance + 20);
    expect(await read('/recurring-transfers')).toHaveLength(transfers.length - 1);
  },
);

test.each([
  ['in New York', '2027-01-31T23:30:00-05:00', '2027-02-01T05:00:00Z'],
  ['in California, where the bank has the next month', '2027-01-31T22:00:00-08:00'],
])('who begins to save on the last evening of a month %s does so that evening', async (...row) => {
  const [, evening, soon = evening] = row;
  sandbox.startAfresh();
  await sandbox.post('/sandbox/clock', { now: evening });
  token = (await sandbox.signIn('everything')).access_token;
  const [from, to] = await read('/pockets');
  await send('TRANSFER_FUNDS_OWNED_POCKET_RECURRING', {
    origin_pocket_id: from.pocket_id,
    destination_pocket_id: to.pocket_id,
    amount: 10,
    frequency: 'END_OF_MONTH',
    first_transfer_date: evening,
  });
  await sandbox.post('/sandbox/clock', { now: soon });
  expect((await read('/pockets'))[1].balance).toBe(to.balance + 10);
  const { next_transfer_date } = (await read('/recurring-transfers')).at(-1);
  expect(next_transfer_date).toBe('2027-03-01T04:59:59.999Z');
});

test('what is bought and mailed in the evening bears the customer’s day, not tomorrow’s', async () => {
  sandbox.startAfresh();
  // 8 p.m. in New York.
  await sandbox.post('/sandbox/clock', { now: '2026-12-31T01:00:00Z' });
  token = (await sandbox.signIn('everything')).access_token;
  const spentToday = async () => {
    const zone = 'userTimeZone=America/New_York';
    const { activity } = await read(`/cash-flow/by-type?acctType=Spending&${zone}`);
    expect(activity[0].date).toBe('2026-12-30T00:00:00.000Z');
    return activity[0].balance_outflow;
  };
  const before = await spentToday();
  const { phone } = customerWho('everything');
  await sandbox.post('/sandbox/banking', { phone, purchase: { merchant: 'Shop', amount: 10 } });
  expect((await spentToday()) - before).toBeCloseTo(10);

  const { body } = await send('MAIL_A_CHECK', {
    idempotency_key: 'check',
    pocket_id: (await checking()).pocket_id,
    recipient_name: 'Ana López',
    recipient_address: { address1: '1 Elm St', city: 'Rogers', state: 'AR', postal_code: '72756' },
    amount: 20,
  });
  expect(body.estimated_arrival_date).toBe('2027-01-06');
});

test('a goal gets its name, amount and icon, and no name twice', async () => {
  const goal = { type: 'Saving', pocket_icon_config: { icon: 'Car', color: 'colorC' } };
  const create = (pocket_name: string) => send('CREATE_POCKET', { ...goal, pocket_name });
  const { pocket_id } = (await create('Road trip')).body;
  await send('UPDATE_POCKET_GOAL', { pocket_id, goal_amount: 900 });
  expect(await read('/pockets')).not.toContainEqual(expect.objectContaining({ pocket_id }));
  expect(await read('/pockets')).toContainEqual(
    expect.objectContaining({ ...goal, pocket_id, name: 'Road trip', goal_amount: 900 }),
  );
  expect((await create('road trip')).status).toBe(409);
  expect((await send('RENAME_POCKET', { pocket_id, pocket_name: 'Holiday' })).status).toBe(409);
});

test('a deleted goal takes its recurring transfers with it', async () => {
  const [{ pocket_id: checkingId }] = await read('/pockets');
  const goal = { type: 'Saving', pocket_name: 'Road trip' };
  const { pocket_id } = (await send('CREATE_POCKET', goal)).body;
  const before = await read('/recurring-transfers');
  await send('TRANSFER_FUNDS_OWNED_POCKET_RECURRING', {
    origin_pocket_id: checkingId,
    destination_pocket_id: pocket_id,
    amount: 10,
    frequency: 'DAILY',
    first_transfer_date: new Date(Date.now() + DAY_IN_MS).toISOString(),
  });
  expect(await read('/recurring-transfers')).toHaveLength(before.length + 1);
  expect((await send('DELETE_POCKET', { pocket_id })).status).toBe(200);
  expect(await read('/recurring-transfers')).toEqual(before);
});

test('a recurring transfer ends with the bank account that it goes to', async () => {
  const { pocket_id } = await checking();
  const accounts = await read('/linked-accounts');
  const [paysLoan, { linked_account_id }] = accounts;
  const before = await read('/recurring-transfers');
  await send('DEBIT_POCKET_TO_LINKED_ACCOUNT_RECURRING', {
    pocket_id,
    linked_account_id,
    amount: 10,
    frequency: 'DAILY',
    first_transfer_date: new Date(Date.now() + DAY_IN_MS).toISOString(),
  });
  expect(await read('/recurring-transfers')).toHaveLength(before.length + 1);
  expect((await send('UNLINK_LINKED_ACCOUNT', paysLoan)).status).toBe(409);
  expect((await send('UNLINK_LINKED_ACCOUNT', { linked_account_id })).status).toBe(200);
  expect(await read('/recurring-transfers')).toEqual(before);
});

test('who has no checking account has no papers and no first steps of one', async () => {
  await signIn('wallet only');
  expect(await read('/statements')).toEqual([]);
  expect(await read('/activation-checklists')).toEqual([]);
});

test('an account that is opened now is empty and has no past', async () => {
  await signIn('wallet only');
  const { phone } = customerWho('wallet only');
  await read('/activation-checklists');
  await sandbox.post('/sandbox/enrollments', { phone, enrollment: 'vantu_banking' });
  expect(await checking()).toMatchObject({
    balance: 0,
    available_balance: 0,
    newest: 'undefined undefined',
  });
  expect(await read('/statements')).toEqual([]);
  // Its first steps are ahead, though there were none a moment ago.
  expect(await read('/activation-checklists')).toHaveLength(1);

  const inTwoMonths = addMonths(startOfMonth(Date.now()), 2);
  await sandbox.post('/sandbox/clock', { now: inTwoMonths.toISOString() });
  token = (await sandbox.signIn('wallet only')).access_token;
  expect(await read('/statements')).toHaveLength(2);
});

test('an account at another bank can be used once its deposits are confirmed', async () => {
  const { pocket_id } = await checking();
  const { body } = await send('LINK_PLAID_ACCOUNT', {
    plaid_account_id: 'Oakhurst Bank:2210:checking:micro-deposits',
    plaid_public_token: 'token',
  });
  const { linked_account_id } = body;
  const add = async () =>
    (
      await send('CREDIT_POCKET_FROM_LINKED_ACCOUNT_ONE_TIME', {
        pocket_id,
        linked_account_id,
        amount: 20,
      })
    ).status;
  expect([body.status, await add()]).toEqual(['SAME_DAY_MICRO_DEPOSIT_PENDING', 422]);
  await send('VERIFY_PLAID_SAME_DAY_DEPOSIT', { linked_account_id });
  expect(await add()).toBe(200);
});

test('a photographed check is reviewed, and its money there a day later', async () => {
  const { pocket_id } = await checking();
  const { rdc_session_token, session_info } = (await send('START_RDC_SESSION', {})).body;
  const [{ account_number_index }] = session_info.account_keys;
  const created = await send('CREATE_RDC_DEPOSIT_ITEM', {
    rdc_session_token,
    deposit_to_account_number_index: account_number_index,
    amount: 75,
    front_base64_image: 'front',
    back_base64_image: 'back',
  });
  const { deposit_batch_id } = created.body;
  const deposit = { rdc_session_token, deposit_batch_id, pocket_id };
  const { receipt_number } = (await send('CONFIRM_RDC_DEPOSIT', deposit)).body;
  expect((await send('CONFIRM_RDC_DEPOSIT', deposit)).body).toMatchObject({ receipt_number });
  expect((await checking()).newest).toBe('PendingRDC 75');

  await oneDayLater();
  expect(await read(`/check-deposits/${receipt_number}`)).toMatchObject({
    status: 'TRANSACTION_COMPLETED',
    approved_amount: 75,
  });
});

test('money for a debit card that waits for a code comes back when that is canceled', async () => {
  const { pocket_id, available_balance } = await checking();
  const push = {
    source_pocket_id: pocket_id,
    destination_wallet_id: 'wallet_device-fairway',
    idempotency_key: 'attempt',
    amount: 30.08,
  };
  const { status, body } = await send('POCKET_TO_DEBIT_CARD_START_SEND', push);
  expect([status, body.type]).toEqual([403, 'STEP_UP_REQUIRED']);
  await send('POCKET_TO_DEBIT_CARD_START_SEND', push);
  expect((await checking()).available_balance).toBeCloseTo(available_balance - 30.08, 2);

  const { debit_oct_out_id } = body;
  await send('DEBIT_OCT_CANCEL_CUSTOMER_VERIFICATION', { debit_oct_out_id });
  expect((await checking()).available_balance).toBe(available_balance);
});

test.each([
  ['its code', 0, 200, 30.08 + 0.6],
  ['its code after that has expired', 6, 400, 30.08],
  ['its code after the hold has run out', 11, 404, 0],
])('a push to a card that gets %s', async (_, minutes, status, gone) => {
  const { pocket_id, available_balance } = await checking();
  const { body } = await send('POCKET_TO_DEBIT_CARD_START_SEND', {
    source_pocket_id: pocket_id,
    destination_wallet_id: 'wallet_device-fairway',
    idempotency_key: 'attempt',
    amount: 30.08,
  });
  await sandbox.post('/sandbox/clock', { advanceMs: minutes * 60_000 });
  token = (await sandbox.signIn('everything')).access_token;
  const proof = { debit_oct_out_id: body.debit_oct_out_id, otp: '123456' };
  expect((await send('DEBIT_OCT_COMPLETE_CUSTOMER_VERIFICATION', proof)).status).toBe(status);
  await send('DEBIT_OCT_COMPLETE_CUSTOMER_VERIFICATION', proof);
  expect((await checking()).available_balance).toBeCloseTo(available_balance - gone, 2);
});

test('the change of a purchase goes into savings', async () => {
  const [before, saved] = await read('/pockets');
  const purchase = { merchant: 'Luma Coffee', amount: 5.6 };
  await sandbox.post('/sandbox/banking', { phone: '2125550102', purchase });
  const [after, more] = await read('/pockets');
  expect(after.balance).toBeCloseTo(before.balance - 6, 2);
  expect(more.balance).toBeCloseTo(saved.balance + 0.4, 2);
});

test('loans tell what is due by the clock', async () => {
  await signIn('overdue loan');
  const [late, soon, paid] = await read('/loan-pockets');
  expect(late.loan_payment_summary.receivable_summary).toMatchObject({
    due_status: 'OVERDUE',
    oldest_overdue_payment_offset_days: 9,
  });
  expect(soon.loan_payment_summary.receivable_summary).toMatchObject({
    due_status: 'DUE',
    due_payment_offset_days: 2,
    due_payment_amount: 28.75,
  });
  expect(paid.loan_payment_summary).toMatchObject({ is_paid_in_full: true, payoff_quote_now: 0 });
});

test('a card pays a loan down to the cent, and never more than is left', async () => {
  const remaining = async () => (await read('/loan-pockets'))[0].balance;
  const [loan] = await read('/loan-pockets');
  const pay = (amount: number, idempotency_key: string) =>
    send('DEBIT_CARD_TO_LOAN_START_PAYMENT', {
      pocket_id: loan.pocket_id,
      payment_token: { device_id: 'wallet_device-fairway' },
      amount,
      idempotency_key,
    });
  expect((await pay(70.1, 'first')).status).toBe(200);
  expect(await remaining()).toBe(loan.balance);
  await sandbox.post('/sandbox/clock', { advanceMs: 2000 });
  expect(await remaining()).toBeCloseTo(loan.balance - 70.1, 2);
  expect((await pay(loan.balance, 'second')).status).toBe(422);
  expect(await remaining()).toBeCloseTo(loan.balance - 70.1, 2);
});

test.each([
  [10, { due_status: 'OVERDUE', overdue_payment_amount: 20, due_payment_amount: 25 }],
  [40, { due_status: 'DUE', overdue_payment_amount: 0, due_payment_amount: 15 }],
  [55, { due_status: 'NONE' }],
])('%d paid to the credit line leave the rest due', async (amount, left) => {
  const due = { due_status: 'OVERDUE', overdue_payment_amount: 30, due_payment_amount: 25 };
  const creditLine = { limit: 500, owed: 300, due };
  await sandbox.post('/sandbox/banking', { phone: '2125550102', creditLine });
  const findLine = (pockets: { type: string; pocket_id: string }[]) =>
    pockets.find(({ type }) => type === 'Borrowing');
  const pockets = await read('/pockets');
  await send('TRANSFER_FUNDS_OWNED_POCKET_ONE_TIME', {
    origin_pocket_id: pockets[0].pocket_id,
    destination_pocket_id: findLine(pockets)?.pocket_id,
    amount,
  });
  expect(findLine(await read('/pockets'))).toMatchObject({
    balance: 300 - amount,
    payment_summary: left,
  });
});

test('the credit builder takes what is owed and no more, and in the end gives back what was saved', async () => {
  await signIn('credit builder overdue');
  const pocket_ids = 'vantu_credit_builder-2125550130';
  const account = async () => (await read(`/credit-builder-pockets?pocket_ids=${pocket_ids}`))[0];
  const { pocket_id, balance } = await checking();
  const late = await account();
  expect(late.credit_builder_payment_summary).toMatchObject({
    due_status: 'OVERDUE',
    due_payment_offset_days: 3,
    payments_remaining: 8,
  });
  const pay = (amount: number) =>
    send('TRANSFER_FUNDS_CREDIT_BUILDER_V2_ONE_TIME', {
      origin_pocket_id: pocket_id,
      destination_pocket_id: pocket_ids,
      amount,
    });
  expect((await pay(200.01)).status).toBe(422);
  await pay(25);
  expect((await account()).credit_builder_payment_summary.due_status).toBe('NONE');
  expect((await checking()).balance).toBeCloseTo(balance - 25, 2);

  await pay(175);
  expect(await account()).toMatchObject({
    balance: 300,
    credit_builder_loan_terms: { loan_status: 'COMPLETED', payout_status: 'PENDING' },
  });
  await sandbox.post('/sandbox/clock', { advanceMs: 3 * DAY_IN_MS + 1000 });
  token = (await sandbox.signIn('credit builder overdue')).access_token;
  expect((await account()).credit_builder_loan_terms.payout_status).toBe('COMPLETED');
  expect((await checking()).newest).toBe('PostedTransaction 300');
});
