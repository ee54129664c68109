import type { Customer } from '../../customers/Customer.ts';
import { toCents } from '../../framework/money.ts';
import { perCustomer } from '../../framework/perState.ts';

/** In cents, by the offer. One customer has bought a sofa. */
const givenOf = perCustomer(
  ({ situation }) =>
    new Map<string, number>(situation === 'out of money' ? [['kard-copper', 50_00]] : []),
);

/** Some offers give back no more than so many dollars. */
const leftOf = (customer: Customer, offer: string, cap: number): number =>
  toCents(cap) - (givenOf(customer).get(offer) ?? 0);

export const isCapReached = (customer: Customer, offer: string, cap: number): boolean =>
  leftOf(customer, offer, cap) <= 0;

/** How much of it the offer still gives. */
export function takeUpToCap(customer: Customer, offer: string, cap: number, cents: number): number {
  const taken = Math.min(cents, leftOf(customer, offer, cap));
  const given = givenOf(customer);
  given.set(offer, (given.get(offer) ?? 0) + taken);
  return taken;
}
