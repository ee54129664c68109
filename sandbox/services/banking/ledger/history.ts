import { addMinutes, startOfDay, subDays } from 'date-fns';
import { TRN_CODE } from '../../../../src/domain/transactions/trnCodes.ts';
import type { Customer } from '../../../customers/Customer.ts';
import { cameWith } from '../../../customers/cameWith.ts';
import { atRate } from '../pockets/interestRates.ts';
import { checkingOf, type Pocket, pocketsOf } from '../pockets/pockets.ts';
import { bankingUserOf } from '../users/bankingUser.ts';
import { CHECKING_HABITS, type Habit, interestHabit, payHabit } from './habits.ts';
import type { Booking } from './ledger.ts';

const DAYS_OF_HISTORY = 190;
const MINUTES_APART = 47;
/** Shops are open for thirteen hours. */
const OPENS_AT = 8;
const OPEN_MINUTES = 13 * 60;

/** By how much an amount differs from the usual one, time after time. */
const VARIATION = [1, 0.82, 1.23, 0.67, 1.31, 0.94];

const PAYDAYS = { every: 14, last: 4 };
const TRANSFER = {
  category: 'Transfer',
  trn_code: TRN_CODE.POCKET_TRANSFER,
  source_type: 'POCKET_TRANSFER',
};

/** Whole five dollars, of which the history makes no more than the pocket's balance. */
const savedEachPayday = ({ balanceCents }: Pocket) =>
  Math.floor(balanceCents / (DAYS_OF_HISTORY / PAYDAYS.every + 2) / 500) * 500;

/** Each habit has its own time of day, so that no two rows share one. */
function timeOf(now: number, index: number, daysAgo: number): number {
  const minutes = OPENS_AT * 60 + ((index * MINUTES_APART) % OPEN_MINUTES);
  const time = addMinutes(startOfDay(subDays(now, daysAgo)), minutes).getTime();
  return Math.min(time, now - index * 60_000);
}

/** The change of card purchases, for those who save it. */
const roundUps = (
  { card_auto_save_enabled }: Pocket,
  description: string,
  sign: 1 | -1,
): Habit[] =>
  card_auto_save_enabled
    ? [
        {
          description,
          category: 'Transfer',
          trn_code: TRN_CODE.ROUND_UP,
          source_type: 'CARD_AUTO_SAVE',
          cents: sign * 58,
          every: 3,
          last: 1,
        },
      ]
    : [];

const isSavedInto = ({ type, context_user_relation }: Pocket) =>
  type !== 'Spending' && context_user_relation === 'OWNER';

function habitsOf(customer: Customer, pocket: Pocket): Habit[] {
  const pockets = pocketsOf(customer);
  const checking = checkingOf(customer);
  const isPaidHere = bankingUserOf(customer).is_paycheck_user === true;
  if (pocket === checking) {
    const savings = pockets
      .filter((other) => isSavedInto(other) && savedEachPayday(other) > 0)
      .map((other) => ({
        ...TRANSFER,
        ...PAYDAYS,
        description: other.name,
        cents: -savedEachPayday(other),
      }));
    const saved = pockets.flatMap((other) => roundUps(other, other.name, -1));
    return [payHabit(isPaidHere), ...CHECKING_HABITS, ...savings, ...saved];
  }
  if (!isSavedInto(pocket) || savedEachPayday(pocket) === 0) return [];
  const interest = interestHabit(atRate(pocket, isPaidHere));
  return [
    {
      ...TRANSFER,
      ...PAYDAYS,
      description: checking?.name ?? '',
      cents: savedEachPayday(pocket),
    },
    ...(interest.cents > 0 ? [interest] : []),
    ...roundUps(pocket, 'Round-up', 1),
  ];
}

/** Who has run out of money has had none come in for weeks, and then bought nothing more. */
const hasEnded = ({ situation }: Customer, cents: number, daysAgo: number) =>
  situation === 'out of money' && daysAgo < (cents > 0 ? 40 : 12);

/** What the customer did before the state began; the balances already count it. */
export function pastOf(customer: Customer, pocket: Pocket): Booking[] {
  if (!cameWith(customer, 'vantu_banking')) return [];
  const now = customer.clock.now();
  return habitsOf(customer, pocket).flatMap(({ every, last, varies, ...booking }, index) =>
    Array.from({ length: Math.ceil((DAYS_OF_HISTORY - last) / every) }, (_, count) => ({
      count,
      daysAgo: last + count * every,
    }))
      .filter(({ daysAgo }) => !hasEnded(customer, booking.cents, daysAgo))
      .map(({ count, daysAgo }) => ({
        ...booking,
        cents: Math.round(booking.cents * (varies ? (VARIATION[(count + index) % 6] ?? 1) : 1)),
        date: new Date(timeOf(now, index, daysAgo)).toISOString(),
      })),
  );
}
