import { afterAll, beforeAll, expect, test } from '@jest/globals';
import { customerWho, openSandbox } from '../../testing/openSandbox.ts';
import { DAY_IN_MS } from '../banking/calendar.ts';

let sandbox: Awaited<ReturnType<typeof openSandbox>>;

beforeAll(async () => {
  sandbox = await openSandbox();
});
afterAll(() => sandbox.close());

const says = (question_id: string, ...ids: string[]) => ({
  question_id,
  answers: ids.map((id) => ({ id })),
});
const DUPLICATE = [says('reason', 'duplicate')];

async function openForm() {
  sandbox.startAfresh();
  let token = (await sandbox.signIn('checking only')).access_token;
  const read = async (path: string) =>
    (await sandbox.get(`/zarrow/banking${path}`, { token })).body;
  const send = (command_name: string, body = {}) =>
    sandbox.post('/zarrow/customerservice/command', { command_name, ...body }, { token });
  const newClaim = async () => (await send('CREATE_DISPUTE_INTAKE_QUESTIONNAIRE')).body.claim_id;
  const [{ pocket_id }] = await read('/pockets');
  const disputable = async () =>
    (await read(`/disputes/transactions?pocket_id=${pocket_id}`)).transactions;
  const [charge] = await disputable();
  const pick = {
    id: 'transaction',
    transaction_id: charge.trn_id,
    marqeta_token: charge.marqetaToken,
    dispute_amount: charge.amount,
  };
  return {
    charge,
    disputable,
    newClaim,
    cents: async () => Math.round((await read('/pockets'))[0].available_balance * 100),
    events: async () =>
      (await read(`/disputes/timeline/${charge.trn_id}`)).events.map(
        ({ type }: { type: string }) => type,
      ),
    async waitDays(days: number) {
      await sandbox.post('/sandbox/clock', { advanceMs: days * DAY_IN_MS });
      token = (await sandbox.signIn('checking only')).access_token;
    },
    submit: (claim_id: string, responses: object[], changes: object[] = [{}]) =>
      send('SUBMIT_DISPUTE_INTAKE_QUESTIONNAIRE', {
        claim_id,
        pocket_id,
        form: {
          responses: [
            { question_id: 'transactions', answers: changes.map((one) => ({ ...pick, ...one })) },
            ...responses,
          ],
        },
      }),
  };
}

test.each<[string, object[], object[], string]>([
  ['an unanswered follow-up', [says('reason', 'unauthorized')], [{}], 'INVALID_FORM'],
  ['an answer left over', [...DUPLICATE, says('card', 'card-lost')], [{}], 'INVALID_FORM'],
  ['two answers for one', [says('reason', 'duplicate', 'duplicate')], [{}], 'INVALID_FORM'],
  ['another amount', DUPLICATE, [{ dispute_amount: 999 }], 'TRANSACTION_MISMATCH'],
  ['one charge twice', DUPLICATE, [{}, {}], 'TRANSACTION_NOT_DISPUTABLE'],
])('a form with %s is refused and leaves its claim open', async (_, responses, picks, type) => {
  const { newClaim, submit } = await openForm();
  const claim = await newClaim();
  expect((await submit(claim, responses, picks)).body.type).toBe(type);
  expect((await submit(claim, DUPLICATE)).body.status).toBe('SUBMITTED');
});

test('a charge is disputed once', async () => {
  const { newClaim, submit, disputable, charge } = await openForm();
  const claim = await newClaim();
  await submit(claim, DUPLICATE);
  expect((await submit(claim, DUPLICATE)).body.type).toBe('CLAIM_ALREADY_SUBMITTED');
  expect((await submit(await newClaim(), DUPLICATE)).body.type).toBe('TRANSACTION_NOT_DISPUTABLE');
  expect(await disputable()).not.toContainEqual(expect.objectContaining({ trn_id: charge.trn_id }));
});

test.each([
  ['card-lost', 1, ['WON']],
  ['card-lent', 0, ['PROVISIONAL_CREDIT_REVERSED', 'LOST']],
])('after "%s" the customer keeps the credit %d times', async (where, kept, ending) => {
  const { newClaim, submit, cents, events, waitDays, charge } = await openForm();
  const before = await cents();
  const credit = Math.round(charge.amount * 100);
  await submit(await newClaim(), [says('reason', 'unauthorized'), says('card', where)]);
  await waitDays(10);
  expect(await cents()).toBe(before + credit);
  await waitDays(35);
  expect(await cents()).toBe(before + kept * credit);
  expect(await events()).toEqual([
    'SUBMITTED',
    'REVIEW_STARTED',
    'PROVISIONAL_CREDIT_ISSUED',
    ...ending,
  ]);
});

test.each([
  ['a part', 1, 'WON'],
  ['all', 0, 'LOST'],
])(
  'a dispute brings no more than the charge after the shop gave back %s of it',
  async (_, rest, end) => {
    const { newClaim, submit, cents, events, waitDays, charge } = await openForm();
    const before = await cents();
    const { phone } = customerWho('checking only');
    const refund = { merchant: charge.description, amount: charge.amount - rest };
    await sandbox.post('/sandbox/banking', { phone, refund });
    await submit(await newClaim(), DUPLICATE);
    await waitDays(45);
    expect(await cents()).toBe(before + Math.round(charge.amount * 100));
    expect((await events()).at(-1)).toBe(end);
  },
);

test('whoever opens the form has as many recurring transfers as before', async () => {
  sandbox.startAfresh();
  const { access_token: token } = await sandbox.signIn('everything');
  const readTransfers = async () =>
    (await sandbox.get('/zarrow/banking/recurring-transfers', { token })).body;
  const before = await readTransfers();
  const command = { command_name: 'CREATE_DISPUTE_INTAKE_QUESTIONNAIRE' };
  await sandbox.post('/zarrow/customerservice/command', command, { token });
  expect(before).toHaveLength(1);
  expect(await readTransfers()).toEqual(before);
});
