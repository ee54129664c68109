import type { Customer } from '../../../customers/Customer.ts';
import { notFound } from '../../../framework/ApiError.ts';
import { pocketsOf } from '../pockets/pockets.ts';
import { type Booking, book, bookPending } from './ledger.ts';
import { allowCancel } from './transactionCommands.ts';

export function requireChecking(customer: Customer) {
  const checking = pocketsOf(customer).find(({ type }) => type === 'Spending');
  if (!checking) throw notFound('POCKET_NOT_FOUND');
  return checking;
}

/** A row as it is given; a pending one stays so, unless it is canceled. */
export function bookInChecking(customer: Customer, booking: Booking) {
  const checking = requireChecking(customer);
  if (booking.type === 'PendingTransaction') {
    const { trnId, cancel } = bookPending(customer, checking, booking);
    allowCancel(customer, trnId, cancel);
  } else {
    book(customer, checking, booking);
  }
}
