import { randomUUID } from 'node:crypto';
import type { Customer } from '../../customers/Customer.ts';
import { perState } from '../../framework/perState.ts';

/** The strongest thing the customer has shown in this sign-in. */
export type Proof = 'code' | 'last four digits' | 'magic link' | 'passcode';

/** One sign-in, with all the tokens that came from it. */
export type Grant = {
  id: string;
  customer: Customer;
  proof: Proof;
  /** Only the latest one is accepted. */
  refreshToken: string;
  isRevoked: boolean;
};

export const grantsOf = perState(() => new Map<string, Grant>());

export const newRefreshToken = (grantId: string) => `${grantId}.${randomUUID()}`;

export function makeGrant(customer: Customer, proof: Proof): Grant {
  const id = randomUUID();
  return { id, customer, proof, refreshToken: newRefreshToken(id), isRevoked: false };
}
