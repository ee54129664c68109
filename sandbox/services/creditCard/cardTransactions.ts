import type { CreditCardPayment, CreditCardTransaction } from '@/domain/creditCard/endpoints';
import type { Customer } from '../../customers/Customer.ts';
import { notFound, typeError } from '../../framework/ApiError.ts';
import { perCustomer } from '../../framework/perState.ts';
import { type Entry, othersOf, owedFor, purchasesOf } from './history.ts';

const PAGE_SIZE = 20;

/** All that went over the card, newest first, with the payments made to it. */
export const ledgerOf = perCustomer((customer: Customer) => {
  const { clock } = customer;
  const purchases = purchasesOf(customer);
  const history = [...purchases, ...othersOf(customer)].sort(
    (one, other) => one.daysAgo - other.daysAgo,
  );
  const payments: Entry[] = [];
  const paidByKey = new Set<string>();
  const sum = (entries: Entry[]) => entries.reduce((total, { cents }) => total + cents, 0);
  const isScheduled = ({ daysAgo }: Entry) => daysAgo < 0;

  return {
    all: (): CreditCardTransaction[] =>
      [...payments, ...history].map(({ cents: _cents, daysAgo: _daysAgo, ...shown }) => shown),
    totals() {
      const paid = sum(payments.filter((payment) => !isScheduled(payment)));
      const owed = owedFor(purchases);
      return {
        balance: sum(owed) - paid,
        pending: sum(owed.slice(0, 1)),
        statement: Math.max(0, sum(owed.slice(2)) - paid),
      };
    },
    /** The same key again pays nothing again. */
    pay({ amount, date, idempotency_key }: CreditCardPayment & { idempotency_key: string }) {
      const cents = Math.round(amount * 100);
      if (cents <= 0) throw typeError(400, 'INVALID_AMOUNT');
      if (paidByKey.has(idempotency_key)) return;
      paidByKey.add(idempotency_key);
      payments.unshift({
        transaction_id: `card-payment-${paidByKey.size}`,
        type: 'PAYMENT',
        status: 'PENDING',
        entry_type: 'CREDIT',
        amount,
        transaction_date: date ?? new Date(clock.now()).toISOString(),
        client_display: { title: date ? 'Scheduled payment' : 'Payment' },
        is_cancelable: true,
        cents,
        daysAgo: date ? -1 : 0,
      });
    },
    cancel(id?: string) {
      const index = payments.findIndex(({ transaction_id }) => transaction_id === id);
      if (index < 0) throw notFound('PAYMENT_NOT_FOUND');
      payments.splice(index, 1);
    },
  };
});

export const dayOf = ({ transaction_date = '' }: CreditCardTransaction) =>
  transaction_date.slice(0, 10);

type Query = Record<string, string | undefined>;

export function search(transactions: CreditCardTransaction[], filters: Query) {
  const { category, merchant, start_date = '', end_date = '9999' } = filters;
  const categories = category ? category.split(',') : [];
  const least = Number(filters.min_transaction_amount ?? 0);
  const most = Number(filters.max_transaction_amount ?? Number.POSITIVE_INFINITY);
  return transactions.filter(
    (transaction) =>
      (categories.length === 0 || categories.includes(transaction.category ?? '')) &&
      (!merchant || transaction.client_display.title === merchant) &&
      transaction.amount >= least &&
      transaction.amount <= most &&
      dayOf(transaction) >= start_date &&
      dayOf(transaction) <= end_date,
  );
}

export function pageOf(transactions: CreditCardTransaction[], cursor?: string) {
  const start = Number(cursor || 0);
  const end = start + PAGE_SIZE;
  return {
    transactions: transactions.slice(start, end),
    ...(end < transactions.length && { next_cursor: String(end) }),
  };
}
