import { parseISO } from 'date-fns';
import type { CreditCardTransaction } from '@/domain/creditCard/endpoints';
import type { Customer } from '../../customers/Customer.ts';
import { cameWith } from '../../customers/cameWith.ts';
import { dayOf } from '../../framework/bankTime.ts';
import { toCents } from '../../framework/money.ts';
import { perCustomer } from '../../framework/perState.ts';
import { DAY_IN_MS } from '../banking/calendar.ts';
import type { CardPurchase } from '../banking/ledger/cardPurchases.ts';
import { paidCentsOf, paymentsOf } from './cardPayments.ts';
import { type Entry, pastOf, toEntry } from './history.ts';

const PAGE_SIZE = 20;

type History = { owed: Entry[]; all: Entry[] };

/** Nothing went over a new card yet. */
const historyOf = perCustomer((customer): History => {
  if (!cameWith(customer, 'vantu_credit_card')) return { owed: [], all: [] };
  return pastOf(customer);
});

export function addPurchase(
  customer: Customer,
  { merchant, amount, category = 'Shopping' }: CardPurchase,
  terms: { paidWith: string; percentage: number },
) {
  const history = historyOf(customer);
  const purchase = {
    title: merchant,
    description: category,
    category,
    cents: toCents(amount),
    daysAgo: 0,
    ...terms,
  };
  const number = history.all.length + 1;
  const bought = toEntry(customer, purchase, number);
  history.owed.unshift(bought);
  history.all.unshift(bought);
  return bought;
}

/** All that went over the card, newest first, with the payments made to it. */
export const transactionsOf = (customer: Customer): CreditCardTransaction[] =>
  [
    ...paymentsOf(customer),
    ...historyOf(customer)
      .all.map((entry) => withStatus(customer, entry))
      .map(({ cents: _cents, daysAgo: _daysAgo, ...shown }) => shown),
  ].sort((one, { transaction_date = '' }) =>
    transaction_date.localeCompare(one.transaction_date ?? ''),
  );

/** Shops take a day to post what was bought. */
const withStatus = (customer: Customer, entry: Entry): Entry =>
  entry.status === 'PENDING' && isOld(entry, new Date(customer.clock.now() - DAY_IN_MS))
    ? { ...entry, status: 'POSTED' }
    : entry;

const isOld = ({ transaction_date = '' }: Entry, latest: Date) =>
  transaction_date <= latest.toISOString();

const sum = (entries: Entry[]) => entries.reduce((total, { cents }) => total + cents, 0);

const owedBy = (customer: Customer) =>
  historyOf(customer).owed.map((entry) => withStatus(customer, entry));

/** In cents. */
export function totalsOf(customer: Customer) {
  const owed = owedBy(customer);
  return {
    balance: sum(owed.filter(({ status }) => status === 'POSTED')) - paidCentsOf(customer),
    pending: sum(owed.filter(({ status }) => status === 'PENDING')),
  };
}

/** What a bill that is written at this time asks for. */
export function billedCents(customer: Customer, at: Date): number {
  const owed = owedBy(customer).filter((entry) => entry.status === 'POSTED' && isOld(entry, at));
  return Math.max(0, sum(owed) - paidCentsOf(customer));
}

/** The bank's day, such as "2026-12-29". */
export const bookedOn = ({ transaction_date = '' }: CreditCardTransaction) =>
  dayOf(parseISO(transaction_date));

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
      bookedOn(transaction) >= start_date &&
      bookedOn(transaction) <= end_date,
  );
}

/** What is in the customer's favour comes with a minus, and a day as its midnight in UTC. */
const toReply = ({ amount, transaction_date = '', ...rest }: CreditCardTransaction) => ({
  ...rest,
  amount: rest.entry_type === 'CREDIT' ? -amount : amount,
  transaction_date: transaction_date.includes('T')
    ? transaction_date
    : `${transaction_date}T00:00:00Z`,
});

export function pageOf(transactions: CreditCardTransaction[], cursor?: string) {
  const start = Number(cursor || 0);
  const end = start + PAGE_SIZE;
  return {
    transactions: transactions.slice(start, end).map(toReply),
    ...(end < transactions.length && { next_cursor: String(end) }),
  };
}
