import type { TransactionListTransaction } from '@/modules/transactions/types/TransactionListTransaction';
import type { Customer } from '../../customers/Customer.ts';
import { toDollars } from '../../framework/money.ts';
import { perCustomer } from '../../framework/perState.ts';
import { historyOf } from './history.ts';
import { type Pocket, pocketsOf } from './pockets.ts';

export type Entry = TransactionListTransaction & { pocketId: string };

/** What happened to money in a pocket; money that leaves is negative. */
export type Booking = Pick<Entry, 'description' | 'category' | 'trn_code'> &
  Partial<Entry> & { cents: number };

/** Everything booked on the customer's pockets, the latest first. */
export const entriesOf = perCustomer((customer): Entry[] =>
  pocketsOf(customer)
    .flatMap((pocket) =>
      historyOf(customer, pocket).map((booking, index) =>
        toEntry(pocket, booking, { date: '', number: index + 1 }),
      ),
    )
    .sort((one, other) => other.date.localeCompare(one.date)),
);

/** Changes the pocket's balance and adds the row that tells of it. */
export function book(customer: Customer, pocket: Pocket, booking: Booking): Entry {
  const entries = entriesOf(customer);
  const date = new Date(customer.clock.now()).toISOString();
  const entry = toEntry(pocket, booking, { date, number: entries.length + 1 });
  pocket.balanceCents += booking.cents;
  entries.unshift(entry);
  return entry;
}

function toEntry(
  { pocket_id, type }: Pocket,
  { cents, ...booking }: Booking,
  { date, number }: { date: string; number: number },
): Entry {
  return {
    pocketId: pocket_id,
    pocket_type: type,
    trn_id: `${pocket_id}-${number}`,
    sequence_number: 1,
    type: 'PostedTransaction',
    date,
    ...booking,
    amount: toDollars(Math.abs(cents)),
    is_debit: cents < 0,
  };
}
