import {
  deleteItemFromAsyncStorage,
  getItemFromAsyncStorage,
  setItemInAsyncStorage,
} from '@/core/storage/asyncStorage';
import { getBackEndTime } from '@/core/time/backEndTime';
import { holdLock } from '@/platform/holdLock';
import { noteUse, type Use } from '../lastUses';
import type { Trail } from './paymentKinds';
import type { Baseline } from './traces/lookForTraces';
import type { Progress } from './traces/PaymentKind';

/** A payment that was sent and whose end the customer hasn't been told. Nothing in it is secret. */
export type Doubt = Baseline & {
  /** Dollars. */
  amount: number;
  /** The account or person that gets the money, as the customer knows them. */
  payee: string;
  /** Tells apart what is owed to payees of one name. */
  payeeId?: string;
  trail: Trail;
  /** Dollars owed just before it was made. As long as that stays so, it has yet to count. */
  owed?: number;
  /** By the phone's clock, which the customer sees. Milliseconds since the epoch. */
  since: number;
  /** When it was last sent once more under its key, by the back end's clock. */
  askedAgainAt?: number;
  /** From then on, by the back end's clock, what the accounts don't show was never made. */
  lastArrival?: number;
  /** What was found out meanwhile. "told": it was made, and the customer has heard so. */
  ending?: Ending;
  endedAt?: number;
};
export type Ending = Progress | 'never made' | 'told';
export type Doubts = Record<string, Doubt>;

/** Back ends forget a key after a day. */
const KEPT_FOR_MS = 24 * 60 * 60_000;
/** Whoever pays the same later on wants a second one. */
const ENDED_KEPT_FOR_MS = 60 * 60_000;

/** Each customer of a device has their own. */
export const doubtsKey = (userId: string) => `${userId}:PAYMENTS_IN_DOUBT`;

/** What the device refuses to store lasts as long as the app. */
const unstored = new Map<string, Doubts>();

/** By the names of the payments. */
export async function readDoubts(userId: string): Promise<Doubts> {
  const stored = await getItemFromAsyncStorage(doubtsKey(userId)).catch(() => null);
  return unstored.get(userId) ?? parseDoubts(stored);
}

export function parseDoubts(text: string | null | undefined): Doubts {
  try {
    const doubts: Doubts = JSON.parse(text ?? '{}');
    return Object.fromEntries(Object.entries(doubts).filter(([, doubt]) => isKept(doubt)));
  } catch {
    // Nobody must be kept from paying for good.
    return {};
  }
}

function isKept({ endedAt, sentAt, since }: Doubt): boolean {
  if (endedAt !== undefined) return Date.now() - endedAt < ENDED_KEPT_FOR_MS;
  if (sentAt === undefined) return Date.now() - since < KEPT_FOR_MS;
  // Whoever sets their phone's clock doesn't end a doubt.
  return (getBackEndTime() ?? sentAt) - sentAt < KEPT_FOR_MS;
}

export const keepDoubt = (userId: string, name: string, doubt: Doubt) =>
  change(userId, (doubts) => ({ ...doubts, [name]: doubt }));

/** Adds what was learned about a payment that is still in doubt. */
export const amendDoubt = (userId: string, name: string, news: Partial<Doubt>) =>
  change(userId, (doubts) => {
    const doubt = doubts[name];
    return doubt && !doubt.ending ? { ...doubts, [name]: { ...doubt, ...news } } : doubts;
  });

/**
 * Without an ending there is nothing left to remember.
 * @param noted Given by whoever has looked for a while: another payment may have taken its place.
 */
export async function endDoubt(userId: string, name: string, ending?: Ending, noted?: Doubt) {
  let newlyMade: Doubt | undefined;
  await change(userId, (doubts) => {
    const { [name]: ended, ...rest } = doubts;
    if (!ended) return doubts;
    if (noted && (ended.ending !== noted.ending || ended.since !== noted.since)) return doubts;
    if (!ending) return rest;
    if ((ending === 'made' || ending === 'told') && !ended.ending) newlyMade = ended;
    const others = newlyMade ? mapDoubts(rest, (other) => countTrace(other, ended)) : rest;
    return { ...others, [name]: { ...ended, ending, endedAt: Date.now() } };
  });
  const use = newlyMade && USES[newlyMade.trail.type];
  if (newlyMade && use) await noteUse(userId, use, newlyMade.since);
}

/** What customers are reminded of later, by the payments that they make with it. */
const USES: Partial<Record<Trail['type'], Use>> = {
  'bill-payment': 'LAST_BILL_PAY_FLOW',
  'global-transfer': 'GLOBAL_TRANSFER_SUBMITTED',
  'pocket-to-person': 'LAST_VANTU_TO_VANTU_TRANSFER',
};

/**
 * The traces of a payment that was made say nothing of others that look the same. Those sent later have found its own there
 * ahead of them, unless it was sent once more.
 */
const countTrace = (doubt: Doubt, made: Doubt): Doubt =>
  looksLike(doubt, made) && (doubt.since < made.since || made.askedAgainAt !== undefined)
    ? { ...doubt, others: (doubt.others ?? 0) + 1 }
    : doubt;

/** Whether a payment, once made, leaves what the one in doubt is known by. */
export const looksLike = ({ trail, payeeId }: Doubt, made: Doubt): boolean =>
  JSON.stringify(trail) === JSON.stringify(made.trail) ||
  (SHOWN_BY_PAYEE.has(trail.type) && payeeId === made.payeeId && trail.cents === made.trail.cents);

/** A debt lists what was paid on it, from whichever account. */
const SHOWN_BY_PAYEE = new Set<Trail['type']>(['own-loan-payment', 'credit-builder-payment']);

const mapDoubts = (doubts: Doubts, toDoubt: (doubt: Doubt) => Doubt): Doubts =>
  Object.fromEntries(Object.entries(doubts).map(([name, doubt]) => [name, toDoubt(doubt)]));

/**
 * The customer has taken back a payment of this kind: made again, it is a new one. Of several that look
 * the same, the latest counts as the one.
 * @param isCanceled Is also given the ids of what looked like the payment ahead of it, and so can't be it.
 */
export const forgetCanceled = (
  userId: string,
  isCanceled: (trail: Trail, before?: string[], key?: string) => boolean,
) =>
  change(userId, (doubts) => {
    const [canceled] = Object.entries(doubts)
      .filter(([, { trail, before, key }]) => isCanceled(trail, before, key))
      .sort(([, one], [, other]) => other.since - one.since);
    if (!canceled) return doubts;
    const { [canceled[0]]: _, ...rest } = doubts;
    return rest;
  });

let lastChange: Promise<void> = Promise.resolve();

/** One change after the other, in all tabs, so that none is lost. */
function change(userId: string, update: (doubts: Doubts) => Doubts): Promise<void> {
  const make = async () => {
    const doubts = await readDoubts(userId);
    const changed = update(doubts);
    if (JSON.stringify(changed) !== JSON.stringify(doubts)) await store(userId, changed);
  };
  lastChange = lastChange.then(() => holdLock(doubtsKey(userId), make));
  return lastChange;
}

async function store(userId: string, doubts: Doubts) {
  const key = doubtsKey(userId);
  try {
    if (Object.keys(doubts).length === 0) await deleteItemFromAsyncStorage(key);
    else await setItemInAsyncStorage(key, JSON.stringify(doubts), { throwError: true });
    unstored.delete(userId);
  } catch {
    unstored.set(userId, doubts);
  }
}
