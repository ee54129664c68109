import type { Customer } from '../../../customers/Customer.ts';
import { notFound } from '../../../framework/ApiError.ts';
import { pocketsOf } from '../pockets/pockets.ts';
import { type Booking, book, bookPending } from './ledger.ts';

/** A row as it is given; a pending one stays so. */
export function bookInChecking(customer: Customer, booking: Booking) {
  const checking = pocketsOf(customer).find(({ type }) => type === 'Spending');
  if (!checking) throw notFound('POCKET_NOT_FOUND');
  if (booking.type === 'PendingTransaction') bookPending(customer, checking, booking);
  else book(customer, checking, booking);
}
