/*
 * Remembers the last code sent to each customer and turns its refusal into an auth error. Sending
 * puts a new SentCode in place of the old, so only the newest one counts.
 */
import type { Customer } from '../../customers/Customer.ts';
import { perCustomer } from '../../framework/perState.ts';
import { authError } from './authError.ts';
import { SentCode } from './SentCode.ts';

const lastCodeOf = perCustomer((): { code?: SentCode } => ({}));

export function sendCode(customer: Customer) {
  lastCodeOf(customer).code = new SentCode(customer);
}

export function redeemCode(customer: Customer, typed: string | undefined) {
  const sent = lastCodeOf(customer).code;
  // Where no code was sent, the answer is the same as for an expired one.
  const refusal = sent ? sent.refusalOf(typed) : 'expired';
  if (refusal === 'tried too often') {
    throw authError('too_many_attempts', 'Too many wrong codes. Ask for a new one.');
  }
  if (refusal === 'expired') {
    throw authError('invalid_grant', 'The verification code has expired.');
  }
  if (refusal) throw authError('invalid_grant', 'Wrong phone number, e-mail or verification code.');
}
