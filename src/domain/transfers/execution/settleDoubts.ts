import { selectUserId } from '@/core/store/slices/userSlice';
import { getBackEndTime } from '@/core/time/backEndTime';
import { doAlone } from '@/platform/doAlone';
import { type Doubt, endDoubt, readDoubts } from './doubts';
import { PAUSES_MS } from './lostReplies';
import { lookForTraces, type Sighting } from './traces/lookForTraces';
import type { Store } from './traces/PaymentKind';

/** What the accounts tell now of a payment in doubt. */
export async function findEnding(
  store: Store,
  { trail, lastArrival = Number.POSITIVE_INFINITY, ...baseline }: Doubt,
  pauses = [0],
): Promise<'made' | 'never made' | Exclude<Sighting, 'seen'>> {
  const sighting = await lookForTraces(store, trail, baseline, pauses);
  if (sighting === 'seen') return 'made';
  const canArrive = (getBackEndTime() ?? 0) <= lastArrival;
  return sighting === 'not seen' && !canArrive ? 'never made' : sighting;
}

/** While a payment is being made, whoever makes it has the word. */
export const paymentLock = (userId: string, name: string) => `payment ${userId} ${name}`;

/** Finds out, without sending anything, what became of payments in doubt, and gives those that were made. */
export async function settleDoubts(store: Store): Promise<Doubt[]> {
  const userId = selectUserId(store.getState());
  const made: Doubt[] = [];
  for (const name of Object.keys(await readDoubts(userId))) {
    // Those before may have changed what is known of it.
    const doubt = (await readDoubts(userId))[name];
    if (!doubt || doubt.ending) continue;
    // The app may have been closed a moment after it was sent.
    const ending = await findEnding(store, doubt, [0, ...PAUSES_MS]);
    if (selectUserId(store.getState()) !== userId) return [];
    const isFree = await doAlone(paymentLock(userId, name), async () => true);
    if (!isFree || (ending !== 'made' && ending !== 'never made')) continue;
    await endDoubt(userId, name, ending, doubt);
    if ((await readDoubts(userId))[name]?.ending === 'made') made.push({ ...doubt, ending });
  }
  return made;
}
