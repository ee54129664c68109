import {
  deleteItemFromAsyncStorage,
  getItemFromAsyncStorage,
  setItemInAsyncStorage,
} from '@/core/storage/asyncStorage';
import type { Baseline, Trail } from './traces';

/** A payment that was sent and whose end isn't known. Nothing in it is secret. */
export type Doubt = Baseline & {
  /** Dollars. */
  amount: number;
  /** The account or person that gets the money, as the customer knows them. */
  payee: string;
  trail: Trail;
  /** Under its key a payment can be sent again without being made again. */
  key?: string;
  /** From then on, what the accounts don't show was never made. Milliseconds since the epoch. */
  lastArrival?: number;
  /** Found out in the background: whoever makes it again hears of it first. */
  isMade?: boolean;
};
export type Doubts = Record<string, Doubt>;

/** Back ends forget a key after a day. */
const KEPT_FOR_MS = 24 * 60 * 60_000;
/** Whoever pays the same later on wants a second one. */
const MADE_KEPT_FOR_MS = 60 * 60_000;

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
    return Object.fromEntries(
      Object.entries(doubts).filter(
        ([, { since, isMade }]) => Date.now() - since < (isMade ? MADE_KEPT_FOR_MS : KEPT_FOR_MS),
      ),
    );
  } catch {
    // Nobody must be kept from paying for good.
    return {};
  }
}

export const keepDoubt = (userId: string, name: string, doubt: Doubt) =>
  change(userId, (doubts) => ({ ...doubts, [name]: doubt }));

/** Adds what was learned about a payment that is still in doubt. */
export const amendDoubt = (userId: string, name: string, news: Partial<Doubt>) =>
  change(userId, (doubts) =>
    doubts[name] ? { ...doubts, [name]: { ...doubts[name], ...news } } : doubts,
  );

/** The traces of a payment that was made say nothing of others that look the same. */
export const settleDoubt = (userId: string, name: string, { isMade }: { isMade: boolean }) =>
  change(userId, ({ [name]: settled, ...rest }) => {
    const isAlike = ({ trail }: Doubt) => JSON.stringify(trail) === JSON.stringify(settled?.trail);
    if (!isMade || !settled || settled.isMade) return rest;
    return Object.fromEntries(
      Object.entries(rest).map(([other, doubt]) => [
        other,
        isAlike(doubt) ? { ...doubt, others: (doubt.others ?? 0) + 1 } : doubt,
      ]),
    );
  });

let lastChange: Promise<void> = Promise.resolve();

/** One change after the other, so that none is lost. */
function change(userId: string, update: (doubts: Doubts) => Doubts): Promise<void> {
  lastChange = lastChange.then(async () => {
    const doubts = await readDoubts(userId);
    const changed = update(doubts);
    if (JSON.stringify(changed) !== JSON.stringify(doubts)) await store(userId, changed);
  });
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
