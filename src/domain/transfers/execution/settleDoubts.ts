import { selectUserId } from '@/core/store/slices/userSlice';
import { getBackEndTime } from '@/core/time/backEndTime';
import { doAlone } from '@/platform/doAlone';
import { type Doubt, type Ending, endDoubt, looksLike, readDoubts } from './doubts';
import { PAUSES_MS } from './lostReplies';
import { kindOf, lookForTraces } from './traces/lookForTraces';
import type { Store } from './traces/PaymentKind';

/** What the accounts tell now of a payment in doubt. */
export async function findEnding(
  store: Store,
  doubt: Doubt,
  pauses = [0],
): Promise<Exclude<Ending, 'told'> | 'not seen' | 'unknown'> {
  const { trail, lastArrival = Number.POSITIVE_INFINITY, ...baseline } = doubt;
  const begunAt = Date.now();
  const sighting = await lookForTraces(store, trail, baseline, pauses);
  if (sighting === 'made' && (await hasLookAlike(store, doubt, begunAt))) return 'unknown';
  const canArrive = (getBackEndTime() ?? 0) <= lastArrival;
  return sighting === 'not seen' && !canArrive ? 'never made' : sighting;
}

/** Whether what was seen may be a later payment: one that is still open, or ended while the accounts were looked at. */
async function hasLookAlike({ getState }: Store, doubt: Doubt, begunAt: number) {
  if (kindOf(doubt.trail).isListedByKey) return false;
  const doubts = Object.values(await readDoubts(selectUserId(getState())));
  return doubts.some(
    (other) =>
      other.since > doubt.since &&
      (other.endedAt ?? Number.POSITIVE_INFINITY) > begunAt &&
      looksLike(doubt, other),
  );
}

/** While a payment is being made, whoever makes it has the word. */
export const paymentLock = (userId: string, name: string) => `payment ${userId} ${name}`;

/**
 * Finds out, without sending anything, what became of payments in doubt. Gives those that have reached the back
 * end, as they are now.
 */
export async function settleDoubts(store: Store): Promise<Doubt[]> {
  const userId = selectUserId(store.getState());
  const taken: Doubt[] = [];
  // The latest first: what it has left is then not taken for one that looks the same.
  const latestFirst = Object.entries(await readDoubts(userId)).sort(
    ([, one], [, other]) => other.since - one.since,
  );
  for (const [name] of latestFirst) {
    // Those before may have changed what is known of it.
    const doubt = (await readDoubts(userId))[name];
    if (!doubt || (doubt.ending && doubt.ending !== 'waiting')) continue;
    // The app may have been closed a moment after it was sent.
    const ending = await findEnding(store, doubt, [0, ...PAUSES_MS]);
    if (selectUserId(store.getState()) !== userId) return [];
    if (ending === 'not seen' || ending === 'unknown' || ending === doubt.ending) continue;
    const isFree = await doAlone(paymentLock(userId, name), async () => true);
    if (!isFree) continue;
    await endDoubt(userId, name, ending, doubt);
    const isNews = (await readDoubts(userId))[name]?.ending === ending;
    if (isNews && ending !== 'never made') taken.unshift({ ...doubt, ending });
  }
  return taken;
}
