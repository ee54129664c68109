/*
 * Moves everything worth keeping from one customer to another, hands over the sign-ins and drops
 * the first customer from the state.
 */
import type { Customer } from '../../customers/Customer.ts';
import type { SandboxState } from '../../framework/SandboxState.ts';
import { Settling } from '../../framework/Settling.ts';
import { grantsOf } from '../identity/grants.ts';

const TOKENS_WITHOUT_USER = 2;

/** Makes one account of two. Whoever is signed in to the first finds themselves in the second. */
export function joinAccounts(state: SandboxState, from: Customer, into: Customer) {
  // Where both have the same enrollment, the later spread wins, so `into` keeps its own.
  const enrollments = { ...from.enrollments.peek(), ...into.enrollments.peek() };
  into.enrollments.change(() => enrollments);
  // The phone number of `from` wins, whereas its passcode only fills a gap.
  into.phone = from.phone ?? into.phone;
  into.profile.phone_number = into.phone ?? '';
  into.passcode ??= from.passcode;
  // The user id starts out missing again: two tokens come without it, and the third carries it.
  into.userIdInTokens = new Settling<string | undefined>(state.clock, undefined);
  into.userIdInTokens.change(() => into.userId, { afterReads: TOKENS_WITHOUT_USER });

  for (const grant of grantsOf(state).values()) if (grant.customer === from) grant.customer = into;
  state.customers = state.customers.filter((customer) => customer !== from);
}
