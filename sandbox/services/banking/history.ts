import { formatISO, subDays } from 'date-fns';
import type { Customer } from '../../customers/Customer.ts';
import type { Booking } from './ledger.ts';
import type { Pocket } from './pockets.ts';

const DAYS_OF_HISTORY = 120;

type Habit = Pick<Booking, 'description' | 'category' | 'trn_code' | 'cents'> & {
  /** Days between two of them, and between today and the latest. */
  every: number;
  last: number;
};

const SPENDING: Habit[] = [
  {
    description: 'Northwind Payroll',
    category: 'Income',
    trn_code: '101',
    cents: 1_840_00,
    every: 14,
    last: 5,
  },
  {
    description: 'Grovane Market',
    category: 'Groceries',
    trn_code: '200',
    cents: -64_18,
    every: 6,
    last: 1,
  },
  {
    description: 'Luma Coffee',
    category: 'Restaurants',
    trn_code: '200',
    cents: -5_75,
    every: 3,
    last: 0,
  },
  { description: 'Harbor Gas', category: 'Gas', trn_code: '200', cents: -41_20, every: 9, last: 2 },
  {
    description: 'Maple Street Apartments',
    category: 'Home',
    trn_code: '104',
    cents: -980_00,
    every: 30,
    last: 11,
  },
  {
    description: 'Brightline Electric',
    category: 'Utilities',
    trn_code: '104',
    cents: -72_44,
    every: 30,
    last: 17,
  },
  {
    description: 'Savings',
    category: 'Transfer',
    trn_code: '019',
    cents: -100_00,
    every: 14,
    last: 4,
  },
];

const SAVING: Habit[] = [
  {
    description: 'Debit',
    category: 'Transfer',
    trn_code: '019',
    cents: 100_00,
    every: 14,
    last: 4,
  },
  {
    description: 'Interest',
    category: 'Interest',
    trn_code: '450',
    cents: 7_93,
    every: 30,
    last: 6,
  },
];

const habitsOf = ({ type, is_default }: Pocket): Habit[] => {
  if (!is_default) return [];
  return type === 'Spending' ? SPENDING : SAVING;
};

/** What the customer did before the state began; the balances already count it. */
export function historyOf({ clock }: Customer, pocket: Pocket): Booking[] {
  return habitsOf(pocket).flatMap(({ every, last, ...booking }, index) =>
    Array.from({ length: Math.ceil((DAYS_OF_HISTORY - last) / every) }, (_, count) => ({
      ...booking,
      // Each habit has its own time of day, so that no two rows share one.
      date: formatISO(subDays(clock.now() - (index + 1) * 37 * 60_000, last + count * every)),
    })),
  );
}
