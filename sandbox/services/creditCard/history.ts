import { format, subDays } from 'date-fns';
import type { CreditCardTransaction } from '@/domain/creditCard/endpoints';
import type { Customer } from '../../customers/Customer.ts';
import { toDollars } from '../../framework/money.ts';
import { CASH_BACK } from './cardRewards.ts';

export type Entry = CreditCardTransaction & { cents: number; daysAgo: number };

type Purchase = {
  title: string;
  description: string;
  category: string;
  cents: number;
  daysAgo: number;
  /** How the number of the card ends. */
  paidWith?: string;
  /** What comes back of it. */
  percentage?: number;
};

/** The latest purchases; their total is what the customer owes. */
const RECENT: Purchase[] = [
  { title: 'Harbor Street Market', description: 'Groceries', category: 'Food', cents: 6482 },
  { title: 'Lark & Loaf Bakery', description: 'Restaurants', category: 'Food', cents: 1175 },
  { title: 'Northline Rail', description: 'Travel', category: 'Travel', cents: 4200 },
].map((purchase, index) => ({ ...purchase, daysAgo: [0, 2, 5][index] ?? 0 }));

/** What somebody has bought who hasn't paid since. */
const UNPAID: Purchase[] = [
  { title: 'Northline Rail', description: 'Travel', category: 'Travel', cents: 4200, daysAgo: 14 },
  {
    title: 'Ozark Family Dental',
    description: 'Dentist',
    category: 'Health',
    cents: 61_840,
    daysAgo: 21,
  },
  {
    title: 'Harbor Street Market',
    description: 'Groceries',
    category: 'Food',
    cents: 23_915,
    daysAgo: 29,
  },
  {
    title: 'Tidewater Electric',
    description: 'Utilities',
    category: 'Bills',
    cents: 58_630,
    daysAgo: 37,
  },
];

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
const EARLIER = Array.from({ length: 84 }, (_, index): Purchase => {
  const habit = HABITS[index % HABITS.length] as (typeof HABITS)[number];
  return { ...habit, cents: habit.cents + (index % 5) * 137, daysAgo: 8 + index * 5 };
});

const SHOPS: Record<string, string> = {
  'Harbor Street Market': '12 Harbor Street',
  'Lark & Loaf Bakery': '340 Alder Avenue',
  'Elm Street Pharmacy': '77 Elm Street',
};

const locationOf = (title: string) =>
  SHOPS[title] && {
    address_line_1: SHOPS[title],
    city: 'Portland',
    state: 'OR',
    postal_code: '97204',
    country: 'USA',
  };

const dateLine = (customer: Customer, daysAgo: number) => ({
  title: 'Date',
  value: format(subDays(customer.clock.now(), daysAgo), 'MMMM d, yyyy'),
});

/** Shops take some time to post what was bought today. */
export const toEntry = (
  customer: Customer,
  { title, description, category, cents, daysAgo, paidWith, percentage }: Purchase,
  number: number,
): Entry => ({
  transaction_id: `card-transaction-${number}`,
  type: 'PURCHASE',
  status: daysAgo === 0 ? 'PENDING' : 'POSTED',
  entry_type: 'DEBIT',
  amount: toDollars(cents),
  transaction_date: subDays(customer.clock.now(), daysAgo).toISOString(),
  client_display: {
    title,
    description,
    details: [
      dateLine(customer, daysAgo),
      { title: 'Category', value: category },
      { title: 'Paid with', value: `Card ending in ${paidWith ?? '8812'}` },
    ],
  },
  category,
  reward_details: {
    points: Math.floor((cents * (percentage ?? CASH_BACK.anywhere)) / 100),
    rewards_ledger_id: `reward-${number}`,
  },
  location: locationOf(title) || undefined,
  cents,
  daysAgo,
});

/** Since when nothing was paid, by whom that is long ago. */
const LAST_PAID_DAYS_AGO = 46;

/** All that went over the card, the latest first, and what of it is still owed. */
export function pastOf(customer: Customer): { all: Entry[]; owed: Entry[] } {
  const isUnpaid = customer.situation === 'out of money';
  const isOld = ({ daysAgo }: { daysAgo: number }) => !isUnpaid || daysAgo >= LAST_PAID_DAYS_AGO;
  const recent = isUnpaid ? UNPAID : RECENT;
  const purchases = [...recent, ...EARLIER.filter(isOld)].map((purchase, index) =>
    toEntry(customer, purchase, index + 1),
  );
  const fees = isUnpaid ? othersOf(customer, [LATE_FEE]) : [];
  const all = [...purchases, ...fees, ...othersOf(customer, OTHERS.filter(isOld))];
  return {
    all: all.sort((one, other) => one.daysAgo - other.daysAgo),
    owed: [...purchases.slice(0, recent.length), ...fees],
  };
}

type Other = Pick<Entry, 'type' | 'cents' | 'daysAgo'> & {
  /** What isn't said is in the customer's favour. */
  entry_type?: Entry['entry_type'];
  title: string;
  description: string;
  status?: Entry['status'];
  category?: string;
};

/** What was no purchase, or never became one. None of it changes what is owed now. */
const OTHERS: Other[] = [
  {
    type: 'PURCHASE',
    status: 'FAILED',
    entry_type: 'DEBIT',
    title: 'Copper & Kiln',
    description: 'Declined',
    category: 'Shopping',
    cents: 32_000,
    daysAgo: 6,
  },
  { type: 'REFUND', title: 'Copper & Kiln', description: 'Refund', cents: 8999, daysAgo: 10 },
  {
    type: 'FEE',
    title: 'Foreign transaction fee',
    description: 'Fee',
    entry_type: 'DEBIT',
    cents: 125,
    daysAgo: 101,
  },
  {
    type: 'ADJUSTMENT',
    title: 'Fee returned',
    description: 'Adjustment',
    cents: 125,
    daysAgo: 99,
  },
  {
    type: 'STATEMENT_CREDIT',
    title: 'Welcome bonus',
    description: 'Statement credit',
    cents: 2500,
    daysAgo: 40,
  },
  ...Array.from({ length: 12 }, (_, index) => ({
    type: 'PAYMENT' as const,
    title: 'Payment',
    description: 'Thank you',
    cents: 24_000 + index * 811,
    daysAgo: 16 + index * 30,
  })),
];

/** By which the card goes over its limit. */
const LATE_FEE: Other = {
  type: 'FEE',
  title: 'Late fee',
  description: 'Fee',
  entry_type: 'DEBIT',
  cents: 29_00,
  daysAgo: 9,
};

const othersOf = (customer: Customer, others: Other[]): Entry[] =>
  others.map(({ title, description, status = 'POSTED', ...other }) => ({
    entry_type: 'CREDIT',
    ...other,
    transaction_id: `card-entry-${other.type.toLowerCase()}-${other.daysAgo}`,
    status,
    amount: toDollars(other.cents),
    transaction_date: subDays(customer.clock.now(), other.daysAgo).toISOString(),
    client_display: { title, description, details: [dateLine(customer, other.daysAgo)] },
  }));
