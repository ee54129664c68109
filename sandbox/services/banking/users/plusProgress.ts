import { addMonths, format } from 'date-fns';
import type { PlusProgress } from '../../../../src/domain/bankingUser/endpoints';
import type { Customer } from '../../../customers/Customer.ts';
import { toCents, toDollars } from '../../../framework/money.ts';
import { PAYCHECK } from '../ledger/habits.ts';
import { entriesOf } from '../ledger/ledger.ts';
import { pocketsOf } from '../pockets/pockets.ts';

/** Dollars of pay in a month, or on the account, as the shared constants have them. */
const GOAL = 500;
const BALANCE_GOAL = 5000;

const monthOf = (time: number | Date) => format(time, 'yyyy-MM');

/** What employers have sent in each month, the first first, and when that reached the goal. */
function paidByMonth(customer: Customer) {
  const months = new Map<string, { cents: number; reachedAt?: Date }>();
  const paychecks = entriesOf(customer).filter(
    ({ source_type }) => source_type === PAYCHECK.source_type,
  );
  for (const { amount, date } of paychecks.reverse()) {
    const at = new Date(date);
    const month = months.get(monthOf(at)) ?? { cents: 0 };
    month.cents += toCents(amount);
    if (month.cents >= toCents(GOAL)) month.reachedAt ??= at;
    months.set(monthOf(at), month);
  }
  return months;
}

const holdsEnough = (customer: Customer) => {
  const own = pocketsOf(customer).filter(
    ({ context_user_relation, limitCents }) =>
      context_user_relation === 'OWNER' && limitCents === undefined,
  );
  return own.reduce((cents, { balanceCents }) => cents + balanceCents, 0) >= toCents(BALANCE_GOAL);
};

/** Whoever had enough sent here in a month has Plus until the end of the next; who holds enough, meanwhile. */
export function hasPlus(customer: Customer): boolean {
  if (holdsEnough(customer)) return true;
  const now = customer.clock.now();
  const months = paidByMonth(customer);
  return [now, addMonths(now, -1)].some((month) => months.get(monthOf(month))?.reachedAt);
}

export function plusProgressOf(customer: Customer): PlusProgress {
  const now = customer.clock.now();
  const months = paidByMonth(customer);
  const first = [...months.values()].find(({ reachedAt }) => reachedAt)?.reachedAt;
  return {
    evaluation_month: format(now, 'MM-yyyy'),
    current_month_amount: toDollars(months.get(monthOf(now))?.cents ?? 0),
    current_month_paycheck_amount_goal: GOAL,
    first_granted_date: first && format(first, 'yyyy-MM-dd'),
  };
}
