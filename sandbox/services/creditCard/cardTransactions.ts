import type { CreditCardTransaction } from '@/domain/creditCard/endpoints';
import type { Customer } from '../../customers/Customer.ts';
import { perCustomer } from '../../framework/perState.ts';
import { paidCentsOf, paymentsOf } from './cardPayments.ts';
import { type Entry, othersOf, owedFor, purchasesOf } from './history.ts';

const PAGE_SIZE = 20;

const historyOf = perCustomer((customer) => {
  const purchases = purchasesOf(customer);
  const all = [...purchases, ...othersOf(customer)].sort(
    (one, other) => one.daysAgo - other.daysAgo,
  );
  return { owed: owedFor(purchases), all };
});

/** Nothing went over a new card yet. */
export const startHistory = (customer: Customer) => {
  Object.assign(historyOf(customer), { owed: [], all: [] });
};

/** All that went over the card, newest first, with the payments made to it. */
export const transactionsOf = (customer: Customer): CreditCardTransaction[] => [
  ...paymentsOf(customer),
  ...historyOf(customer).all.map(({ cents: _cents, daysAgo: _daysAgo, ...shown }) => shown),
];

const sum = (entries: Entry[]) => entries.reduce((total, { cents }) => total + cents, 0);

/** In cents. The latest purchase isn't posted yet, and came after the last statement as the one before did. */
export function totalsOf(customer: Customer) {
  const { owed } = historyOf(customer);
  const paid = paidCentsOf(customer);
  return {
    balance: sum(owed.slice(1)) - paid,
    pending: sum(owed.slice(0, 1)),
    statement: Math.max(0, sum(owed.slice(2)) - paid),
  };
}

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
