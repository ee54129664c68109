import type { Customer } from '../../../customers/Customer.ts';
import { DAY_IN_MS, plan } from '../calendar.ts';
import { pocketsOf } from '../pockets/pockets.ts';
import { INTEREST_DAYS, interestHabit } from './habits.ts';
import { book } from './ledger.ts';

const { every, last } = INTEREST_DAYS;

/** Goes on as the history began, by what each pocket holds on the day. */
export function planInterest(customer: Customer, days = every - last) {
  plan(customer, customer.clock.now() + days * DAY_IN_MS, () => {
    for (const pocket of pocketsOf(customer)) {
      const { every: _, last: __, ...interest } = interestHabit(pocket);
      if (interest.cents > 0) book(customer, pocket, interest);
    }
    planInterest(customer, every);
  });
}
