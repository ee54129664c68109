/*
 * Runs makeGoal against a pretend back end that stands in for fetch, answers each command from a
 * script and records the commands sent. The tests share one store and run on fake timers, so waits
 * between reads take no real time. What makeGoal returns is checked together with the commands
 * sent, since a second CREATE_POCKET would mean a second goal.
 */
import { isReplyLost } from '@/core/api/lostReply';
import { createStore } from '@/core/store/createStore';
import { makePocket } from '../accountsForTests';
import type { BankingPocket } from '../endpoints';
import { makeGoal } from './makeGoal';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));
jest.mock('@/platform/networkState', () => ({
  getNetworkState: jest.fn(async () => ({ isConnected: true })),
}));
beforeEach(() => jest.useFakeTimers());

/**
 * Both lost answers throw the same error, so the caller can't tell them apart; only after 'lost'
 * has the command been carried out.
 */
type Answer = 'made' | 'lost' | 'lost before it arrived' | 'refused';

/** A back end that lists a new goal only after some reads. */
function openBank(...answers: Answer[]) {
  const bank = {
    pockets: [] as BankingPocket[],
    readsUntilListed: 2,
    showsAmounts: true,
    sent: [] as string[],
  };
  // Counts failed reads too: with readsUntilListed at 2, the first read fails, the second gives an
  // empty list and the third shows the pockets.
  let reads = 0;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input) => {
    const request = input as Request;
    if (request.method !== 'POST') {
      reads += 1;
      // A read that fails ends nothing.
      if (reads === 1) return Response.json({}, { status: 400 });
      return Response.json(reads > bank.readsUntilListed ? bank.pockets : []);
    }
    const { command_name, pocket_name: name, ...body } = await request.json();
    bank.sent.push(command_name);
    // Commands beyond the script succeed, so a test names just the answers up to the last one it
    // cares about.
    const answer = answers.shift() ?? 'made';
    if (answer === 'refused') return Response.json({}, { status: 422 });
    if (answer === 'lost before it arrived') throw new TypeError('Network request failed');
    if (command_name === 'CREATE_POCKET') {
      const id = { pocket_id: `goal ${bank.pockets.length + 1}` };
      bank.pockets.push(
        makePocket({
          ...id,
          name,
          type: 'Saving',
          is_default: false,
          pocket_icon_config: iconConfig,
        }),
      );
      if (answer === 'lost') throw new TypeError('Network request failed');
      return Response.json(id);
    }
    // Puts the command's remaining fields on every pocket, which is enough while a bank holds a
    // single goal.
    if (bank.showsAmounts) bank.pockets = bank.pockets.map((pocket) => ({ ...pocket, ...body }));
    if (answer === 'lost') throw new TypeError('Network request failed');
    return Response.json({});
  });
  return bank;
}

const store = createStore();

const iconConfig = { icon: 'Car', color: 'colorA' };

/** Each test has a name of its own: an open try is remembered. */
async function make(name: string) {
  // Not awaited here, because the timers it waits for run only in the next step. The catch is
  // attached at once, so a failure during those timers is already handled.
  const ending = makeGoal(store, {
    name,
    iconConfig,
    goalAmount: 500,
  }).catch((error) => (isReplyLost(error) ? 'unconfirmed' : 'refused'));
  await jest.runAllTimersAsync();
  return ending;
}

const whole = expect.objectContaining({
  lacksAmount: false,
  pocket: expect.objectContaining({ pocket_id: 'goal 1', goal_amount: 500 }),
});

test('a goal is made and given its amount, also when the replies get lost', async () => {
  const bank = openBank('lost', 'lost');
  expect(await make('Lost replies')).toEqual(whole);
  expect(bank.sent).toEqual(['CREATE_POCKET', 'UPDATE_POCKET_GOAL']);
});

test('whoever tries again gets the goal of the first try, once that is listed', async () => {
  const bank = openBank();
  // No count of reads exceeds infinity, so the goal exists but stays unlisted until this is set to
  // 0.
  bank.readsUntilListed = Number.POSITIVE_INFINITY;
  expect(await make('Slow')).toBe('unconfirmed');
  bank.readsUntilListed = 0;
  // Differs from the first try in case only, and still counts as the same goal.
  expect(await make('slow')).toEqual(whole);
  expect(bank.sent).toEqual(['CREATE_POCKET', 'UPDATE_POCKET_GOAL']);
});

test('a try that never arrived is made by the next one', async () => {
  const bank = openBank('lost before it arrived', 'made');
  expect(await make('Never arrived')).toBe('unconfirmed');
  expect(await make('Never arrived')).toEqual(whole);
  expect(bank.pockets).toHaveLength(1);
});

test('a refusal leaves no goal, and one without its amount says so', async () => {
  openBank('refused');
  expect(await make('Refused')).toBe('refused');
  // The same name serves again, since a refusal leaves no open try behind.
  openBank('made', 'refused');
  expect(await make('Refused')).toMatchObject({ lacksAmount: true, pocket: { name: 'Refused' } });
});

test('an amount that the bank has taken isn’t asked for again, however late it shows', async () => {
  openBank().showsAmounts = false;
  expect(await make('Late amount')).toMatchObject({ lacksAmount: false });
});

test('an older goal of the same name never takes the place of a refused one, though none tells its icon', async () => {
  const bank = openBank('refused');
  bank.readsUntilListed = 0;
  const older = { name: 'Older', type: 'Saving', is_default: false } as const;
  // Listed from the second read on under the wanted name, so a match by name alone would wrongly
  // return it.
  bank.pockets = [makePocket({ ...older, pocket_id: 'older', balance: 80 })];
  expect(await make('Older')).toBe('refused');
  expect(bank.sent).toEqual(['CREATE_POCKET']);
});
