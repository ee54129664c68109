import type { Customer } from '../../../customers/Customer.ts';
import { DAY_IN_MS, plan } from '../calendar.ts';
import { atRate } from '../pockets/interestRates.ts';
import { pocketsOf } from '../pockets/pockets.ts';
import { hasPlus } from '../users/plusProgress.ts';
import { INTEREST_DAYS, interestHabit } from './habits.ts';
import { book } from './ledger.ts';

const { every, last } = INTEREST_DAYS;

/** Goes on as the history began, by what each pocket holds on the day. */
export function planInterest(customer: Customer, days = every - last) {
  plan(customer, customer.clock.now() + days * DAY_IN_MS, () => {
    const isPlus = hasPlus(customer);
    for (const pocket of pocketsOf(customer)) {
      const { every: _, last: __, ...interest } = interestHabit(atRate(pocket, isPlus));
      if (interest.cents > 0) book(customer, pocket, interest);
    }
    planInterest(customer, every);
  });
}
