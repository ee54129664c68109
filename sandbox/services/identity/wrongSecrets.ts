import type { Customer } from '../../customers/Customer.ts';

const WRONG_SECRETS_BEFORE_BLOCK = 10;

/** Guessing ends with the account blocked, wherever it is that somebody guesses. */
export function countWrongSecret(customer: Customer) {
  customer.wrongSecrets += 1;
  if (customer.wrongSecrets >= WRONG_SECRETS_BEFORE_BLOCK) customer.isBlocked = true;
}
