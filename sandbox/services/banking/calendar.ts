import type { Customer } from '../../customers/Customer.ts';
import { perCustomer } from '../../framework/perState.ts';
import { dropKeptLists } from './ledger/keptLists.ts';

type Appointment = {
  at: number;
  happen: (at: number) => void;
  /** What isn't possible yet waits, also past its day. */
  isPossible?: () => boolean;
};

export const DAY_IN_MS = 86_400_000;

const calendarOf = perCustomer((): Appointment[] => []);

/** Something that happens to the customer's account at a time to come. */
export const plan = (
  customer: Customer,
  at: number,
  happen: Appointment['happen'],
  isPossible?: Appointment['isPossible'],
) => {
  calendarOf(customer).push({ at, happen, isPossible });
};

/** Lets happen, in its order, what was due since someone last looked. */
export function catchUp(customer: Customer) {
  const calendar = calendarOf(customer);
  for (;;) {
    const next = calendar
      .filter(({ at, isPossible }) => at <= customer.clock.now() && isPossible?.() !== false)
      .sort((one, other) => one.at - other.at)[0];
    if (!next) return;
    calendar.splice(calendar.indexOf(next), 1);
    customer.clock.catchUp(next.at, () => next.happen(next.at));
    dropKeptLists(customer);
  }
}
