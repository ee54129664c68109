import { formatISO, subDays } from 'date-fns';
import type { Customer } from '../../../customers/Customer.ts';
import { type Pocket, pocketsOf } from '../pockets/pockets.ts';
import { TRN_CODE } from './codes.ts';
import { CHECKING_HABITS, type Habit, interestHabit } from './habits.ts';
import type { Booking } from './ledger.ts';

const DAYS_OF_HISTORY = 190;
const MINUTES_APART = 37;

/** By how much an amount differs from the usual one, time after time. */
const VARIATION = [1, 0.82, 1.23, 0.67, 1.31, 0.94];

const PAYDAYS = { every: 14, last: 4 };
const TRANSFER = { category: 'Transfer', trn_code: TRN_CODE.POCKET_TRANSFER };

/** What goes into a pocket each payday: as much as makes its balance over the time of the history. */
const savedEachPayday = ({ balanceCents }: Pocket) =>
  Math.floor(balanceCents / (DAYS_OF_HISTORY / PAYDAYS.every + 2) / 100) * 100;

const isSavedInto = ({ type, context_user_relation }: Pocket) =>
  type !== 'Spending' && context_user_relation === 'OWNER';

function habitsOf(customer: Customer, pocket: Pocket): Habit[] {
  const pockets = pocketsOf(customer);
  const checking = pockets.find(({ type }) => type === 'Spending');
  if (pocket === checking) {
    const savings = pockets
      .filter((other) => isSavedInto(other) && savedEachPayday(other) > 0)
      .map((other) => ({
        ...TRANSFER,
        ...PAYDAYS,
        description: other.name,
        cents: -savedEachPayday(other),
      }));
    return [...CHECKING_HABITS, ...savings];
  }
  if (!isSavedInto(pocket) || savedEachPayday(pocket) === 0) return [];
  const interest = Math.round((pocket.balanceCents * (pocket.interest_rate ?? 0)) / 100 / 12);
  return [
    {
      ...TRANSFER,
      ...PAYDAYS,
      description: checking?.name ?? '',
      cents: savedEachPayday(pocket),
    },
    ...(interest > 0 ? [interestHabit(interest)] : []),
  ];
}

/** What the customer did before the state began; the balances already count it. */
export function pastOf(customer: Customer, pocket: Pocket): Booking[] {
  const now = customer.clock.now();
  return habitsOf(customer, pocket).flatMap(({ every, last, varies, ...booking }, index) =>
    Array.from({ length: Math.ceil((DAYS_OF_HISTORY - last) / every) }, (_, count) => ({
      ...booking,
      cents: Math.round(booking.cents * (varies ? (VARIATION[(count + index) % 6] ?? 1) : 1)),
      // Each habit has its own time of day, so that no two rows share one.
      date: formatISO(subDays(now - (index + 1) * MINUTES_APART * 60_000, last + count * every)),
    })),
  );
}
