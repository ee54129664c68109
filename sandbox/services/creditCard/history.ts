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

export const purchasesOf = (customer: Customer): Entry[] =>
  [...RECENT, ...EARLIER].map((purchase, index) => toEntry(customer, purchase, index + 1));

export const owedFor = (purchases: Entry[]): Entry[] => purchases.slice(0, RECENT.length);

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

export const othersOf = (customer: Customer): Entry[] =>
  OTHERS.map(({ title, description, status = 'POSTED', ...other }, index) => ({
    entry_type: 'CREDIT',
    ...other,
    transaction_id: `card-entry-${index + 1}`,
    status,
    amount: toDollars(other.cents),
    transaction_date: subDays(customer.clock.now(), other.daysAgo).toISOString(),
    client_display: { title, description, details: [dateLine(customer, other.daysAgo)] },
  }));
