/*
 * Runs the check desk against a fake bank and compares the commands that reach it, in order, with
 * the ones expected. The bank replaces fetch, so the desk's own commands, retries and device
 * storage take part. Each test queues the bank's answers in openDesk, calls deposit or findOut,
 * and then reads the log of sent commands or the doubts left in storage. Timers are fake, so
 * waiting has to be done by advancing them.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { createStore } from '@/core/store/createStore';
import { vantuStore } from '@/core/store/vantuStore';
import { getNetworkState } from '@/platform/networkState';
import type { CheckInDoubt } from './checkInDoubt';
import { createCheckDesk } from './createCheckDesk';
import type { ProcessedState, RdcSession } from './endpoints';

jest.mock('@/core/session/getSession', () => ({ getSession: async () => undefined }));
jest.mock('@/platform/networkState', () => ({ getNetworkState: jest.fn(async () => ({})) }));
jest.mock('@/platform/device/getDeviceId', () => ({ getDeviceId: async () => 'phone' }));

const session: RdcSession = { rdc_session_token: 'session', session_info: { account_keys: [] } };
const check = { pocketId: 'checking', accountIndex: 0, amount: 125.5, front: 'F', back: 'B' };

/** How the bank answers one command: by a verdict, a refusal, or not at all. */
type Answer = ProcessedState | number | 'lost';

/** A desk at a bank that answers what would deposit a check in turn, and accepts all after that. */
function openDesk(...answers: Answer[]) {
  jest.useFakeTimers();
  void AsyncStorage.clear();
  const sent: string[] = [];
  let batches = 0;
  // A create is answered with the next batch number and takes nothing from the queue. An update or
  // a confirm takes one answer, so the queue lists verdicts in the order in which those two are
  // sent.
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (input) => {
    const { command_name, deposit_batch_id, amount } = await (input as Request).json();
    const name = command_name.split('_')[0].toLowerCase();
    if (name === 'create') {
      batches += 1;
      sent.push('create');
      return Response.json({ deposit_batch_id: `batch ${batches}` });
    }
    // A confirm carries no amount, so it is logged as 'confirm batch 1', while an update reads
    // 'update batch 1 99'.
    sent.push([name, deposit_batch_id, amount].filter(Boolean).join(' '));
    const answer = answers.shift() ?? 'PROCESSED_OK';
    if (answer === 'lost') throw new TypeError('Network request failed');
    if (typeof answer === 'number') return Response.json({ type: 'NO' }, { status: answer });
    return Response.json({ processed_state: answer });
  });

  vantuStore.setStore(createStore());
  let desk = createCheckDesk(vantuStore.store);
  /** How it ended: the verdict, or the failure. */
  const ended = async (deposit: ReturnType<typeof desk.deposit>) => {
    // Both handlers are attached before the clock moves, so that a failure during those 30 seconds
    // isn't an unhandled rejection. A LostReplyError ends as its name, a refusal as its status,
    // such as 422.
    const ending = deposit.then(
      ({ processedState }) => processedState,
      (error) => error.name ?? error.status,
    );
    await jest.advanceTimersByTimeAsync(30_000);
    return ending;
  };
  return {
    sent,
    deposit: (changes?: Partial<typeof check>) =>
      ended(desk.deposit(session, { ...check, ...changes })),
    /** Only what is stored on the device is left. */
    restart: () => {
      // A new desk has neither the current batch nor the questions left unanswered, so asking has
      // to rely on the stored doubt.
      desk = createCheckDesk(createStore());
    },
    async findOut() {
      // Takes the first doubt stored. Newer ones are appended, so with two checks in doubt this is
      // the one kept earlier.
      const [key = ''] = await inDoubt();
      const [doubt]: CheckInDoubt[] = JSON.parse((await AsyncStorage.getItem(key)) ?? '');
      return doubt && ended(desk.ask(doubt));
    },
    startAnew: () => desk.startAnew(),
    async depositedAmount() {
      const deposit = desk.deposit(session, check);
      await jest.advanceTimersByTimeAsync(30_000);
      return (await deposit).depositAmount;
    },
  };
}

const inDoubt = async () =>
  (await AsyncStorage.getAllKeys()).filter((key) => key.endsWith('CHECK_IN_DOUBT'));

// Two lost replies and then the default verdict make three confirms within a single deposit call,
// and still one create.
test('a lost verdict is asked for again, and no second check handed in', async () => {
  const { deposit, sent } = openDesk('lost', 'lost');
  expect(await deposit()).toBe('PROCESSED_OK');
  expect(sent).toEqual(['create', 'confirm batch 1', 'confirm batch 1', 'confirm batch 1']);
  expect(await inDoubt()).toEqual([]);
});

test('an accepted check has its amount, though the bank doesn’t repeat it', async () => {
  expect(await openDesk().depositedAmount()).toBe(125.5);
});

// After the restart the desk builds a confirm from the stored batch id and session token. Asking
// without a network leaves the check in doubt, so it can be asked about again. The set ignores how
// often the confirm was repeated and shows that no second batch was created.
test('a check whose verdict never came is found out about, even after a restart', async () => {
  const { deposit, findOut, restart, sent } = openDesk('lost', 'lost', 'lost', 'lost');
  expect(await deposit()).toBe('LostReplyError');
  restart();
  jest.mocked(getNetworkState).mockResolvedValue({ isConnected: false });
  expect(await findOut()).toBe('LostReplyError');
  jest.mocked(getNetworkState).mockResolvedValue({});
  expect(await findOut()).toBe('PROCESSED_OK');
  expect(new Set(sent)).toEqual(new Set(['create', 'confirm batch 1']));
  expect(await inDoubt()).toEqual([]);
});

// The first deposit uses up the four lost replies, so batch 2 is confirmed just once. Without
// startAnew the desk would still hold batch 1, and the 80 dollars would replace the first check
// instead of becoming another.
test('while the bank keeps failing for one check, another is deposited beside it', async () => {
  const { deposit, findOut, startAnew, sent } = openDesk('lost', 'lost', 'lost', 'lost');
  await deposit();
  startAnew();
  expect(await deposit({ amount: 80 })).toBe('PROCESSED_OK');
  expect(sent.slice(-2)).toEqual(['create', 'confirm batch 2']);
  expect(await findOut()).toBe('PROCESSED_OK');
  expect(sent.at(-1)).toBe('confirm batch 1');
  expect(await inDoubt()).toEqual([]);
});

// A refusal leaves the check unjudged: the same check is confirmed again, a changed one goes out
// as an update. After a rejection or a review the desk no longer holds an unjudged check, so the
// next deposit is an update, here with new photos and the old amount of 125.5.
test.each<[string, Answer, Partial<typeof check>, string]>([
  ['refused is confirmed again', 422, {}, 'confirm batch 1'],
  ['refused and then changed is updated', 422, { amount: 99 }, 'update batch 1 99'],
  ['rejected is updated', 'PROCESSED_REJECTED', { back: 'B2' }, 'update batch 1 125.5'],
  ['to be reviewed is updated', 'PROCESSED_NEEDS_REVIEW', { back: 'B2' }, 'update batch 1 125.5'],
])('a check that was %s under its batch', async (_, answer, changes, next) => {
  const { deposit, sent } = openDesk(answer);
  expect(await deposit()).toBe(answer);
  expect(await deposit(changes)).toBe('PROCESSED_OK');
  expect(sent).toEqual(['create', 'confirm batch 1', next]);
});

// An update answered by UNPROCESSED has only replaced the check, so a confirm must follow. The
// desk then remembers 99 as the amount given, which is why going back to 125.5 takes another
// update and not a bare confirm.
test('a check that was refused before the bank saw it is deposited as it was last changed', async () => {
  const { deposit, sent } = openDesk(422, 'UNPROCESSED', 422, 'UNPROCESSED');
  await deposit();
  expect(await deposit({ amount: 99 })).toBe(422);
  expect(sent.slice(2)).toEqual(['update batch 1 99', 'confirm batch 1']);
  expect(await deposit()).toBe('PROCESSED_OK');
  expect(sent.slice(4)).toEqual(['update batch 1 125.5', 'confirm batch 1']);
});

// None of these can be taken again under the old batch, so the desk drops it and even an identical
// check gets batch 2.
test.each<Answer>(['PROCESSED_OK', 'UNPROCESSED', 404])(
  'after %s the next check is one of its own',
  async (answer) => {
    const { deposit, sent } = openDesk(answer);
    await deposit();
    await deposit();
    expect(sent).toEqual(['create', 'confirm batch 1', 'create', 'confirm batch 2']);
  },
);

// A lost update isn't repeated within the deposit, so its failure surfaces at once. Finding out
// repeats that same update with photo B2; a confirm could bring the verdict on the first photos.
test('new photos whose reply was lost are sent again, so that the first ones don’t count', async () => {
  const { deposit, findOut, sent } = openDesk('PROCESSED_NEEDS_REVIEW', 'lost');
  await deposit();
  expect(await deposit({ back: 'B2' })).toBe('LostReplyError');
  expect(await findOut()).toBe('PROCESSED_OK');
  expect(sent.slice(2)).toEqual(['update batch 1 125.5', 'update batch 1 125.5']);
});
