import type { BankingTransactionDetails } from '@/domain/transactions/transactionDetails';
import type { Customer } from '../../../customers/Customer.ts';
import { toDollars } from '../../../framework/money.ts';
import { perCustomer } from '../../../framework/perState.ts';
import { DAY_IN_MS, plan } from '../calendar.ts';
import { type Pocket, pocketsOf } from '../pockets/pockets.ts';
import { examplesOf } from './examples/examplesOf.ts';
import { pastOf } from './history.ts';
import { purchaseAt } from './purchaseAt.ts';

type Named = Required<Pick<BankingTransactionDetails, 'category' | 'description' | 'trn_code'>>;

export type Entry = BankingTransactionDetails &
  Named & {
    pocketId: string;
    /** The `trn_id` of the row that this one is the fee, the refund or the cover of. */
    originatingId?: string;
    /** What the shop has given back of a purchase. */
    refundedCents?: number;
  };

/** What happened to money in a pocket; money that leaves is negative. */
export type Booking = Pick<Entry, 'description' | 'category' | 'trn_code'> &
  Partial<Entry> & { cents: number };

const HELD_PURCHASE = {
  ...purchaseAt('Harbor Gas', 'Gas', 'Rogers'),
  type: 'PendingTransaction',
} as const;

const numbersOf = perCustomer(() => ({ last: 0 }));

/** Everything that happened in the customer's pockets, the latest first. */
export const entriesOf = perCustomer((customer): Entry[] =>
  pocketsOf(customer)
    .flatMap((pocket) => [
      ...firstHoldOf(customer, pocket),
      ...pastOf(customer, pocket).map((booking) => toEntry(customer, pocket, booking)),
      ...examplesOf(customer, pocket).map((booking) => toEntry(customer, pocket, booking)),
    ])
    .sort((one, other) => other.date.localeCompare(one.date)),
);

/** What a new pocket has set aside is for a purchase that the shop hasn't settled. */
function firstHoldOf(customer: Customer, pocket: Pocket): Entry[] {
  if (pocket.heldCents === 0) return [];
  const settlesAt = customer.clock.now() + DAY_IN_MS;
  const cents = -pocket.heldCents;
  const entry = toEntry(customer, pocket, {
    ...HELD_PURCHASE,
    cents,
    hold: { end_date: new Date(settlesAt).toISOString() },
  });
  plan(customer, settlesAt, pendingMove(customer, pocket, entry, cents).arrive);
  return [entry];
}

/** Not yet, while it is pending; and a check that came back has brought nothing. */
export const hasMoved = ({ type, rdc_status }: Entry): boolean =>
  type === 'PostedTransaction' && rdc_status !== 'CHECK_RETURNED';

/** Changes the pocket's balance and adds the row that tells of it. */
export function book(customer: Customer, pocket: Pocket, booking: Booking): Entry {
  // The rows of the past are made from the balance before it changes.
  const entry = addEntry(customer, pocket, booking);
  pocket.balanceCents += booking.cents;
  return entry;
}

/** Money on its way: what leaves is set aside at once, what comes in counts when it is there. */
export function bookPending(customer: Customer, pocket: Pocket, booking: Booking) {
  const entry = addEntry(customer, pocket, { type: 'PendingTransaction', ...booking });
  pocket.heldCents += leaving(booking.cents);
  return pendingMove(customer, pocket, entry, booking.cents);
}

const leaving = (cents: number) => Math.max(-cents, 0);

export const withoutHold = ({ hold: _, is_cancelable: __, ...entry }: Entry): Entry => entry;

/**
 * Ends once: with `arrive`, or with `cancel`, after which the money was never moved. What somebody else refuses leaves
 * a row that says so.
 */
export function pendingMove(customer: Customer, pocket: Pocket, entry: Entry, cents: number) {
  let isOpen = true;
  const end = (finish: () => void) => () => {
    if (!isOpen) return;
    isOpen = false;
    pocket.heldCents -= leaving(cents);
    finish();
  };
  return {
    trnId: entry.trn_id,
    arrive: end(() => {
      pocket.balanceCents += cents;
      replaceEntry(customer, entry, [{ ...withoutHold(entry), type: 'PostedTransaction' }]);
    }),
    cancel: end(() => replaceEntry(customer, entry, [])),
    refuse: (change: Partial<Entry>) =>
      end(() => replaceEntry(customer, entry, [{ ...withoutHold(entry), ...change }]))(),
  };
}

/** Rows are never changed, since a list that was read may still hold them. */
export function replaceEntry(customer: Customer, { trn_id }: Entry, by: Entry[]) {
  const entries = entriesOf(customer);
  const index = entries.findIndex((entry) => entry.trn_id === trn_id);
  entries.splice(index, 1, ...by);
}

/** A row that tells of something, before or without any money moving. */
export function addEntry(customer: Customer, pocket: Pocket, booking: Booking): Entry {
  const entries = entriesOf(customer);
  const entry = toEntry(customer, pocket, booking);
  entries.unshift(entry);
  return entry;
}

function toEntry(customer: Customer, pocket: Pocket, { cents, ...booking }: Booking): Entry {
  const numbers = numbersOf(customer);
  numbers.last += 1;
  return {
    pocketId: pocket.pocket_id,
    pocket_type: pocket.type,
    pocket_name: pocket.name,
    transaction_owner: { first_name: customer.profile.first_name },
    trn_id: `trn-${customer.userId}-${numbers.last}`,
    sequence_number: 1,
    type: 'PostedTransaction',
    date: new Date(customer.clock.now()).toISOString(),
    ...booking,
    amount: toDollars(Math.abs(cents)),
    is_debit: cents < 0,
  };
}
