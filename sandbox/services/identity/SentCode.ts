import type { Customer } from '../../customers/Customer.ts';

const CODE_LIFE_MS = 5 * 60 * 1000;
const ATTEMPTS = 3;

type Refusal = 'expired' | 'wrong' | 'tried too often';

/** A code on its way to a customer: good once, for five minutes and for three tries. */
export class SentCode {
  #customer: Customer;
  #expiresAt: number;
  #attemptsLeft = ATTEMPTS;

  constructor(customer: Customer) {
    this.#customer = customer;
    this.#expiresAt = customer.clock.now() + CODE_LIFE_MS;
  }

  /** Uses the code up, or says why it can't. */
  refusalOf(typed: string | undefined): Refusal | undefined {
    if (this.#attemptsLeft === 0) return 'tried too often';
    if (this.#expiresAt <= this.#customer.clock.now()) return 'expired';
    if (typed !== this.#customer.code) {
      this.#attemptsLeft -= 1;
      return 'wrong';
    }
    this.#expiresAt = 0;
    return undefined;
  }
}
