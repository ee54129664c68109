import { readChanged } from '@/core/api/readChanged';
import { waitAtMostUncovered } from '@/core/session/waitAtMostUncovered';
import { forceUpdateOfAllTransactions } from '@/core/store/slices/appSlice';
import { delay } from '@/core/time/delay';
import { LONGEST_LOOK_MS, PAUSES_MS } from '../lostReplies';
import { PAYMENT_KINDS, type Trail } from '../paymentKinds';
import type { PaymentKind, Progress, ReadOptions, Store, Trace } from './PaymentKind';

/** What tells a new trace from those that were there. */
export type Baseline = {
  /** Under it a payment can be sent again without being made again. */
  key?: string;
  /** What its list calls it, where that isn't the key. */
  listedAs?: string;
  /** The traces that were there ahead of the payment. */
  before?: string[];
  /** By the back end's clock; counts where nobody has looked before. Milliseconds since the epoch. */
  sentAt?: number;
  /** How many payments were made since that leave the same traces. */
  others?: number;
};

/** "not seen": the accounts were read, and it may still come. "unknown": nobody can tell. */
export type Sighting = Progress | 'not seen' | 'unknown';

const FRESH_FOR_SECONDS = 30;

/** The ids of all that looks like this payment now; nothing where that can't be read. */
export async function readTraces(store: Store, trail: Trail): Promise<string[] | undefined> {
  if (kindOf(trail).isListedByKey) return undefined;
  // A list that a screen has read a moment ago is taken as it is.
  return (await read(store, trail, FRESH_FOR_SECONDS))?.map(({ id }) => id);
}

/** Looks until a payment shows that wasn't there before. */
export async function lookForTraces(
  store: Store,
  trail: Trail,
  baseline: Baseline,
  pauses = PAUSES_MS,
): Promise<Sighting> {
  const find = kindOf(trail).isListedByKey ? findByKey : findNew;
  let sighting: Sighting = 'unknown';
  for (const pause of pauses) {
    await delay(pause);
    const traces = await read(store, trail, true);
    if (traces) sighting = find(traces, baseline);
    if (sighting !== 'not seen' && sighting !== 'unknown') break;
  }
  refreshTouched(store, trail);
  return sighting;
}

/** What customers are asked to look at must show what is true, in whichever pocket that is. */
export const refreshTouched = ({ dispatch }: Store, trail: Pick<Trail, 'type'>, sentAt?: number) =>
  void readChanged(dispatch, kindOf(trail).touches, {
    mark: () => dispatch(forceUpdateOfAllTransactions()),
    sentAt,
  });

export const kindOf = ({ type }: Pick<Trail, 'type'>) =>
  PAYMENT_KINDS[type] as PaymentKind<unknown>;

async function read(store: Store, trail: Trail, forceRefetch: ReadOptions['forceRefetch']) {
  try {
    const reading = kindOf(trail).read(store, trail, { subscribe: false, forceRefetch });
    return await waitAtMostUncovered(LONGEST_LOOK_MS, reading);
  } catch {
    return undefined;
  }
}

function findByKey(traces: Trace[], { key, listedAs = key }: Baseline): Sighting {
  const trace = traces.find(({ id }) => id === listedAs);
  return trace ? (trace.progress ?? 'made') : 'not seen';
}

function findNew(traces: Trace[], { before, sentAt, others = 0 }: Baseline): Sighting {
  const isNew = ({ id, madeAt }: Trace) => {
    if (before) return !before.includes(id);
    return madeAt === undefined || sentAt === undefined ? undefined : madeAt >= sentAt;
  };
  const findings = traces.map((trace) => isNew(trace) && (trace.isUndecided ? undefined : true));
  if (findings.filter((finding) => finding === true).length > others) return 'made';
  // One that may have been there before, or may still fail, says neither yes nor no.
  return findings.filter((finding) => finding !== false).length > others ? 'unknown' : 'not seen';
}
