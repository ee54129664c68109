import { formatISO, subDays } from 'date-fns';
import type {
  CreditCardPayment,
  CreditCardSpendingInsights,
  CreditCardTransaction,
} from '@/domain/creditCard/endpoints';
import type { Customer } from '../../customers/Customer.ts';
import { notFound, typeError } from '../../framework/ApiError.ts';
import { toDollars } from '../../framework/money.ts';
import { perCustomer } from '../../framework/perState.ts';

type Entry = CreditCardTransaction & { cents: number; daysAgo: number };

/** The latest purchases; their total is what the customer owes. */
const RECENT = [
  { title: 'Harbor Street Market', description: 'Groceries', category: 'Food', cents: 6482 },
  { title: 'Lark & Loaf Bakery', description: 'Restaurants', category: 'Food', cents: 1175 },
  { title: 'Northline Rail', description: 'Travel', category: 'Travel', cents: 4200 },
].map((purchase, index) => ({ ...purchase, daysAgo: [0, 2, 5][index] ?? 0 }));

/** What they bought before, again and again; it is long paid. */
const HABITS = [
  { title: 'Harbor Street Market', description: 'Groceries', category: 'Food', cents: 5310 },
  { title: 'Copper & Kiln', description: 'Home goods', category: 'Shopping', cents: 8999 },
  { title: 'Cinema Lumen', description: 'Movies', category: 'Entertainment', cents: 2750 },
  { title: 'Tidewater Electric', description: 'Utilities', category: 'Bills', cents: 7412 },
  { title: 'Elm Street Pharmacy', description: 'Pharmacy', category: 'Health', cents: 1860 },
  { title: 'Quickstop Fuel', description: 'Gas', category: 'Transportation', cents: 4105 },
  { title: 'Brightwash Laundry', description: 'Laundry', category: 'Services', cents: 1500 },
];
const EARLIER = Array.from({ length: 84 }, (_, index) => {
  const habit = HABITS[index % HABITS.length] as (typeof HABITS)[number];
  return { ...habit, cents: habit.cents + (index % 5) * 137, daysAgo: 8 + index * 5 };
});

const PAGE_SIZE = 20;

/** All that went over the card, newest first, with the payments made to it. */
export const ledgerOf = perCustomer((customer: Customer) => {
  const { clock } = customer;
  const purchases: Entry[] = [...RECENT, ...EARLIER].map(
    ({ title, description, category, cents, daysAgo }, index) => ({
      transaction_id: `card-transaction-${index + 1}`,
      type: 'PURCHASE',
      status: index === 0 ? 'PENDING' : 'POSTED',
      entry_type: 'DEBIT',
      amount: toDollars(cents),
      transaction_date: subDays(clock.now(), daysAgo).toISOString(),
      client_display: { title, description },
      category,
      reward_details: {
        points: Math.floor(cents / 100),
        rewards_ledger_id: `reward-${index + 1}`,
      },
      cents,
      daysAgo,
    }),
  );
  const payments: Entry[] = [];
  const paidByKey = new Set<string>();
  const sum = (entries: Entry[]) => entries.reduce((total, { cents }) => total + cents, 0);
  const isScheduled = ({ daysAgo }: Entry) => daysAgo < 0;

  return {
    all: (): CreditCardTransaction[] =>
      [...payments, ...purchases].map(({ cents: _cents, daysAgo: _daysAgo, ...shown }) => shown),
    totals() {
      const paid = sum(payments.filter((payment) => !isScheduled(payment)));
      return {
        balance: sum(purchases.slice(0, RECENT.length)) - paid,
        pending: sum(purchases.slice(0, 1)),
        statement: Math.max(0, sum(purchases.slice(2, RECENT.length)) - paid),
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

const dayOf = ({ transaction_date = '' }: CreditCardTransaction) => transaction_date.slice(0, 10);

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

/** What was spent in a period, and in the one of the same length before it. */
export function insightsOf(
  transactions: CreditCardTransaction[],
  { start_date = '', end_date = '' }: Query,
): CreditCardSpendingInsights {
  const days = Math.round((Date.parse(end_date) - Date.parse(start_date)) / 86_400_000) + 1;
  const before = (date: string) =>
    formatISO(subDays(new Date(`${date}T12:00:00`), days), { representation: 'date' });
  const purchases = transactions.filter(({ type }) => type === 'PURCHASE');
  const within = (from: string, to: string) =>
    purchases.filter((purchase) => dayOf(purchase) >= from && dayOf(purchase) <= to);
  const now = within(start_date, end_date);
  const then = within(before(start_date), before(end_date));
  const spend = (list: CreditCardTransaction[]) =>
    Math.round(list.reduce((sum, { amount }) => sum + amount * 100, 0)) / 100;
  const names = new Set(now.map(({ category }) => category ?? 'Services'));
  return {
    total_spend: spend(now),
    total_previous_spend: spend(then),
    totals_by_category: [...names].map((name) => {
      const own = now.filter(({ category }) => category === name);
      return {
        category: { name },
        transaction_spend: spend(own),
        total_previous_spend: spend(then.filter(({ category }) => category === name)),
        total_rewards_earned: own.reduce(
          (sum, each) => sum + (each.reward_details?.points ?? 0),
          0,
        ),
        transaction_count: own.length,
      };
    }),
  };
}
