import type { Customer } from '../../../customers/Customer.ts';
import { toCents } from '../../../framework/money.ts';
import { DAY_IN_MS, plan } from '../calendar.ts';
import { atRate } from '../pockets/interestRates.ts';
import { type Pocket, pocketsOf } from '../pockets/pockets.ts';
import { hasPlus } from '../users/plusProgress.ts';
import { INTEREST_DAYS, interestHabit } from './habits.ts';
import { book, entriesOf, hasMoved } from './ledger.ts';

const { every, last } = INTEREST_DAYS;

/** What the pocket held on average in the last month: what came in yesterday was there for a day. */
function averageCents(customer: Customer, { pocket_id, balanceCents }: Pocket, openedAt: number) {
  const now = customer.clock.now();
  const month = every * DAY_IN_MS;
  const missing = entriesOf(customer)
    .filter((entry) => entry.pocketId === pocket_id && hasMoved(entry))
    .map(({ date, amount, is_debit }) => {
      const at = Date.parse(date);
      // What the history began with counts as if it had always been there.
      const share = at < openedAt ? 0 : Math.max(0, 1 - (now - at) / month);
      return share * toCents(amount) * (is_debit ? -1 : 1);
    });
  return missing.reduce((cents, each) => cents - each, balanceCents);
}

/** Goes on as the history began, by what each pocket has held. */
export function planInterest(
  customer: Customer,
  days = every - last,
  openedAt = customer.clock.now(),
) {
  plan(customer, customer.clock.now() + days * DAY_IN_MS, () => {
    const isPlus = hasPlus(customer);
    for (const pocket of pocketsOf(customer)) {
      const held = { ...pocket, balanceCents: averageCents(customer, pocket, openedAt) };
      const { every: _, last: __, ...interest } = interestHabit(atRate(held, isPlus));
      if (interest.cents > 0) book(customer, pocket, interest);
    }
    planInterest(customer, every, openedAt);
  });
}
