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

const nextOf = (customer: Customer) =>
  calendarOf(customer)
    .filter(({ at, isPossible }) => at <= customer.clock.now() && isPossible?.() !== false)
    .map((appointment) => ({ customer, appointment }));

/** Lets happen, in its order, what was due since someone last looked. */
export function catchUp(...customers: Customer[]) {
  for (;;) {
    const [next] = customers
      .flatMap(nextOf)
      .sort((one, other) => one.appointment.at - other.appointment.at);
    if (!next) return;
    const { customer, appointment } = next;
    const calendar = calendarOf(customer);
    calendar.splice(calendar.indexOf(appointment), 1);
    customer.clock.catchUp(appointment.at, () => appointment.happen(appointment.at));
    dropKeptLists(customer);
  }
}
