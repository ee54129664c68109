import type { Customer, Situation } from '../../customers/Customer.ts';
import { cameWith } from '../../customers/cameWith.ts';
import { perCustomer } from '../../framework/perState.ts';

/** What customers are promised points for, each for one time. */
export const BONUSES = {
  wallet: { title: 'Welcome bonus', points: 500 },
  payment: { title: 'Your first payment to a person', points: 500 },
  bill: { title: 'Your first bill', points: 500 },
  switchedPayment: { title: 'A payment switched to your card', points: 1000 },
  paycheck: { title: 'Your first paycheck', points: 5000 },
  cardSteps: { title: 'Started with your credit card', points: 1000 },
} as const;
export type Bonus = keyof typeof BONUSES;

/** The wallet's is for everybody's first payment with it; these see the others. */
const PROMISED: Partial<Record<Situation, Bonus[]>> = {
  'collects points': ['payment', 'switchedPayment', 'bill', 'paycheck'],
  everything: ['payment', 'switchedPayment', 'cardSteps'],
};

const earnedBy = perCustomer(() => new Map<Bonus, { at: number; isPaid: boolean }>());

const isPromised = (customer: Customer, bonus: Bonus): boolean =>
  bonus === 'wallet'
    ? !cameWith(customer, 'vantu_wallet')
    : PROMISED[customer.situation]?.includes(bonus) === true;

/** Whether the customer can still earn it. */
export const isOpen = (customer: Customer, bonus: Bonus): boolean =>
  isPromised(customer, bonus) && !earnedBy(customer).has(bonus);

export function earnBonus(customer: Customer, bonus: Bonus) {
  if (!isOpen(customer, bonus)) return;
  earnedBy(customer).set(bonus, { at: customer.clock.now(), isPaid: false });
}

/** Gives each bonus to the ledger, which pays it, once. */
export const takeUnpaid = (customer: Customer) =>
  [...earnedBy(customer)]
    .filter(([, earned]) => !earned.isPaid)
    .map(([bonus, earned]) => {
      earned.isPaid = true;
      return { ...BONUSES[bonus], at: earned.at };
    });
