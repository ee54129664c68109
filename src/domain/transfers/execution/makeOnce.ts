import { isErrorOfType } from '@/core/api/apiErrorPredicates';
import type { AppStore } from '@/core/store/createStore';
import { selectUserId } from '@/core/store/slices/userSlice';
import { waitAtMost } from '@/core/time/delay';
import { getNetworkState } from '@/platform/networkState';
import { amendDoubt, type Doubt, keepDoubt, readDoubts, settleDoubt } from './doubts';
import {
  askAgain,
  isCutOff,
  isReplyLost,
  isUnanswered,
  LostReplyError,
  replyInTime,
} from './lostReplies';
import { RepeatedTransferError } from './openVisit';
import { lookForTraces, readTraces } from './traces';
import { isDebitOCTSmsStepUpError } from './transferErrors';

/** The back end has taken an earlier try that differed a little, such as in its note. */
export class EarlierTryError extends Error {
  constructor() {
    super('An earlier try of this transfer has reached the back end');
    this.name = 'EarlierTryError';
  }
}

/** Nothing was sent. */
export class OfflineError extends Error {
  constructor() {
    super('There is no network');
    this.name = 'OfflineError';
  }
}

export const isKeyReused = (error: unknown) => isErrorOfType(error, 422, 'IDEMPOTENCY_KEY_REUSED');

export type Payment<Key, Reply> = Pick<Doubt, 'amount' | 'payee' | 'trail'> & {
  userId: string;
  /** The same each time the payment is tried. */
  name: string;
  /** Without one, only the accounts tell what became of the payment. */
  key: Key;
  /** Given the key of an earlier try, where that is still in doubt. */
  send: (key: NoInfer<Key> | string) => Promise<Reply>;
  /** Finding out what became of the payment takes a while. */
  onReplyLost?: () => void;
};

/** A command that got through is worked off by then. */
const LAST_ARRIVAL_MS = 5 * 60_000;
/** Later on, the same amount to the same account may well be another payment. */
const SAME_PAYMENT_MS = 15 * 60_000;
/** Nobody waits longer for a list that is only needed if something goes wrong. */
const LONGEST_WAIT_MS = 1500;

type Store = Pick<AppStore, 'dispatch' | 'getState'>;

/**
 * Sends a payment, unless an earlier try of it was made. From before it is sent until the caller
 * settles it, the payment is in doubt. Gives no reply where the accounts show that it was made.
 */
export async function makeOnce<Key extends string | undefined, Reply>(
  store: Store,
  payment: Payment<Key, Reply>,
  isOwnRetry: boolean,
): Promise<Reply | undefined> {
  const { userId, name, trail, send, onReplyLost } = payment;
  const earlier = await findUnsettled(store, payment, isOwnRetry);
  if (earlier === 'made') return undefined;
  if (!earlier && (await isOffline())) throw new OfflineError();

  const key: Key | string = earlier?.key ?? payment.key;
  const doubt = earlier ?? (await openDoubt(store, payment));
  try {
    return await replyInTime(send(key)).catch(async (error) => {
      if (!(earlier ? isUnanswered : isReplyLost)(error)) throw error;
      if (isCutOff(error)) throw new LostReplyError();
      onReplyLost?.();
      if (key !== undefined) return askAgain(() => send(key));
      const sighting = await lookForTraces(store, trail, doubt);
      if (sighting !== 'seen') throw new LostReplyError(sighting === 'not seen');
      return undefined;
    });
  } catch (error) {
    const isOpen = error instanceof LostReplyError || isDebitOCTSmsStepUpError(error);
    if (!isOpen) await settleDoubt(userId, name, { isMade: false });
    throw earlier && isKeyReused(error) ? new EarlierTryError() : error;
  }
}

/** Notes on the device what is about to be sent, and what the accounts show ahead of it. */
async function openDoubt<Key extends string | undefined, Reply>(
  store: Store,
  { userId, name, amount, payee, trail, key }: Payment<Key, Reply>,
): Promise<Doubt> {
  const since = Date.now();
  const reading = readTraces(store, trail, { isAnew: false });
  const doubt: Doubt = { since, amount, payee, trail, key };
  if (key === undefined) {
    doubt.before = await waitAtMost(LONGEST_WAIT_MS, reading);
    doubt.lastArrival = since + LAST_ARRIVAL_MS;
  }
  await keepDoubt(userId, name, doubt);
  // With a key there is no need to wait for them.
  if (key !== undefined) void reading.then((before) => amendDoubt(userId, name, { before }));
  return doubt;
}

/** An earlier try that may still be made, and what is known of it now. */
async function findUnsettled<Key, Reply>(
  store: Store,
  { userId, name, amount, onReplyLost }: Payment<Key, Reply>,
  isOwnRetry: boolean,
): Promise<Doubt | 'made' | undefined> {
  const doubt = (await readDoubts(userId))[name];
  if (!doubt) return undefined;
  const isRecent = isOwnRetry || Date.now() - doubt.since < SAME_PAYMENT_MS;
  const canBeAskedFor = doubt.key !== undefined && doubt.lastArrival === undefined;
  // The back end knows more than its accounts show.
  if (canBeAskedFor && isRecent && !doubt.isMade) return doubt;

  onReplyLost?.();
  const ending = await lookUp(store, doubt);
  if (ending === 'made' && isOwnRetry && doubt.amount === amount) return 'made';
  if (ending === 'made' || ending === 'never made') {
    await settleDoubt(userId, name, { isMade: ending === 'made' });
  }
  // Whoever comes back may want a second one, and must hear that this is the first.
  if (ending === 'made') throw new RepeatedTransferError(true);
  if (ending === 'never made') return undefined;
  if (doubt.key === undefined) throw new LostReplyError(ending === 'not seen');
  return doubt;
}

/** What the accounts tell now of a payment in doubt. */
async function lookUp(store: Store, doubt: Doubt) {
  if (doubt.isMade) return 'made';
  const sighting = await lookForTraces(store, doubt.trail, doubt, [0]);
  if (sighting === 'seen') return 'made';
  const canArrive = doubt.lastArrival === undefined || Date.now() <= doubt.lastArrival;
  return sighting === 'not seen' && !canArrive ? 'never made' : sighting;
}

/** Finds out, without sending anything, which payments in doubt were made meanwhile. */
export async function settleDoubts(store: Store): Promise<void> {
  const userId = selectUserId(store.getState());
  for (const name of Object.keys(await readDoubts(userId))) {
    // Those before may have changed what is known of it.
    const doubt = (await readDoubts(userId))[name];
    if (!doubt || doubt.isMade) continue;
    const ending = await lookUp(store, doubt);
    if (selectUserId(store.getState()) !== userId) return;
    if (ending === 'made' || ending === 'never made') {
      await settleDoubt(userId, name, { isMade: ending === 'made' });
    }
    if (ending === 'made') await keepDoubt(userId, name, { ...doubt, isMade: true });
  }
}

export async function isOffline(): Promise<boolean> {
  const state = await getNetworkState().catch(() => undefined);
  return state?.isConnected === false;
}
