/*
 * Keeps one record per customer of when the last code runs out and how many tries are left.
 * Sending opens five minutes with three tries; redeeming checks the tries first, then the time,
 * then the code itself.
 */
import type { Customer } from '../../customers/Customer.ts';
import { perCustomer } from '../../framework/perState.ts';
import { authError } from './authError.ts';

const CODE_LIFE_MS = 5 * 60 * 1000;
const ATTEMPTS = 3;

type SentCode = { expiresAt: number; attemptsLeft: number };

const sentCodeOf = perCustomer((): SentCode => ({ expiresAt: 0, attemptsLeft: ATTEMPTS }));

export function sendCode(customer: Customer) {
  Object.assign(sentCodeOf(customer), {
    expiresAt: customer.clock.now() + CODE_LIFE_MS,
    attemptsLeft: ATTEMPTS,
  });
}

/** Accepts the customer's code once after each time it was sent. */
export function redeemCode(customer: Customer, code: string | undefined) {
  const sent = sentCodeOf(customer);
  if (sent.attemptsLeft === 0) {
    throw authError('too_many_attempts', 'Too many wrong codes. Ask for a new one.');
  }
  if (sent.expiresAt <= customer.clock.now()) {
    throw authError('invalid_grant', 'The verification code has expired.');
  }
  if (code !== customer.code) {
    sent.attemptsLeft -= 1;
    throw authError('invalid_grant', 'Wrong phone number, e-mail or verification code.');
  }
  // Spends the code: a second use fails the time check above and is told that the code has
  // expired.
  sent.expiresAt = 0;
}
