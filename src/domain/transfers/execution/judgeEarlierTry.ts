import type { Doubt, Ending } from './doubts';
import type { Sighting } from './traces/lookForTraces';

/** What an earlier try means for a payment that is to be made now. */
export type Verdict =
  /** Nothing: this is a payment of its own. */
  | 'new'
  /** It is sent once more under its key, by which the back end makes it once. */
  | 'ask again'
  /** Only the accounts tell what became of it. They are looked at before anything is sent. */
  | 'look first'
  /** It was made, which is all that the customer wanted. */
  | 'made'
  /** It was made. Whoever comes back may want a second one, and must hear that this is the first. */
  | 'tell'
  /** It may still come, and nobody can ask for it: nothing is sent. */
  | 'wait';

type NextTry = {
  amount: number;
  /** From the same visit to the screen, where the customer tries again what they have pressed before. */
  isOwnRetry: boolean;
  /** The customer has heard how the earlier one ended. */
  isKnown: boolean;
  /** By the phone's clock. */
  at: number;
};

/** Later on, the same amount to the same account may well be another payment. */
const SAME_PAYMENT_MS = 15 * 60_000;

/** @param seen What the accounts show of the earlier one, once they were looked at. */
export function judgeEarlierTry(
  earlier: Doubt,
  next: NextTry,
  seen?: Sighting | 'never made',
): Verdict {
  if (isOff(earlier.ending)) return 'new';
  if (earlier.ending === 'told') return next.isKnown ? 'new' : 'tell';

  if (!seen) {
    const canBeAskedFor = earlier.key !== undefined && earlier.lastArrival === undefined;
    const isRecent = next.isOwnRetry || next.at - earlier.since < SAME_PAYMENT_MS;
    // The back end knows more than its accounts show.
    return !earlier.ending && canBeAskedFor && isRecent ? 'ask again' : 'look first';
  }

  const wasMade = earlier.ending === 'made';
  // What the accounts have shown before may have been canceled since.
  if (isOff(seen) || (wasMade && seen === 'not seen')) return 'new';
  if (!wasMade && (seen === 'not seen' || seen === 'unknown')) {
    return earlier.key === undefined ? 'wait' : 'ask again';
  }
  return next.isOwnRetry && next.amount === earlier.amount ? 'made' : 'tell';
}

/** The customer has nothing of it, so that the same again is another payment. */
const isOff = (ending?: Ending | Sighting) =>
  ending === 'never made' || ending === 'canceled' || ending === 'rejected';
