import { randomUUID } from 'node:crypto';
import { SCOPES } from '../../../src/core/session/claims.ts';
import type { Customer } from '../../customers/Customer.ts';
import { perState } from '../../framework/perState.ts';

/** The strongest thing the customer has shown in this sign-in. */
export type Proof =
  | 'code'
  | 'last four digits'
  | 'magic link'
  | 'passcode'
  /** A code and the last four digits, by somebody who applied with the account's details. */
  | 'recovery';

/** One sign-in, with all the tokens that came from it. */
export type Grant = {
  id: string;
  customer: Customer;
  /** The identity that signed in, as the provider knows it: a number, an address and a passcode are one each. */
  subject: string;
  proof: Proof;
  /** A further one that has just been given: the next token doesn't know of it yet. */
  newProof?: Proof;
  /** Whether the customer held no account when it began. */
  isSignUp: boolean;
  refreshToken: string;
  /** The refresh tokens before it, and until when each is still taken. */
  replacedTokens: Map<string, number>;
  isRevoked: boolean;
};

export const grantsOf = perState(() => new Map<string, Grant>());

const newRefreshToken = (grantId: string) => `${grantId}.${randomUUID()}`;

export function makeGrant(customer: Customer, proof: Proof, connection = 'auth0'): Grant {
  const id = randomUUID();
  const refreshToken = newRefreshToken(id);
  const isSignUp = Object.keys(customer.enrollments.peek()).length === 0;
  return {
    id,
    customer,
    subject: `${connection}|${customer.id}`,
    proof,
    isSignUp,
    refreshToken,
    replacedTokens: new Map(),
    isRevoked: false,
  };
}

/** Proves to others whose phone number or address was shown by a code. */
export const idTokenOf = ({ id }: Grant) => `id-token-${id}`;

const OVERLAP_MS = 60 * 1000;

/** The old refresh token works for another minute: the reply that brings the new one may get lost. */
export function replaceRefreshToken(grant: Grant) {
  grant.replacedTokens.set(grant.refreshToken, grant.customer.clock.now() + OVERLAP_MS);
  grant.refreshToken = newRefreshToken(grant.id);
}

/** The sign-in that a refresh token renews; nothing once the token is refused, which is for good. */
export function grantOfRefreshToken(
  grants: ReadonlyMap<string, Grant>,
  token: string,
): Grant | undefined {
  const grant = grants.get(token.split('.')[0] ?? '');
  if (!grant || grant.isRevoked) return undefined;
  const isTaken =
    grant.refreshToken === token ||
    (grant.replacedTokens.get(token) ?? 0) > grant.customer.clock.now();
  return isTaken ? grant : undefined;
}

/** How far the customer has come, which tells the app what to ask for next. */
export function scopesOf({ customer, proof }: Grant): string[] {
  const isEnrolled = Object.keys(customer.enrollments.peek()).length > 0;
  if (!customer.userIdInTokens.peek()) return [SCOPES.ONBOARDING];
  if (proof === 'passcode' || proof === 'magic link')
    return [isEnrolled ? SCOPES.ACCOUNT_READY : SCOPES.ONBOARDING];
  if (proof === 'recovery') {
    return customer.passcode ? [SCOPES.ACCOUNT_READY] : [SCOPES.ACCOUNT_READY, SCOPES.SET_PASSCODE];
  }
  if (proof === 'code' && customer.stepUp === 'magic link') return [SCOPES.MAGIC_LINK_STEP_UP];
  if (customer.passcode) return [SCOPES.LOGIN_WITH_PASSCODE];
  if (proof === 'code' && customer.stepUp === 'last four digits') {
    return [SCOPES.VERIFY_LAST_FOUR_SSN];
  }
  return isEnrolled ? [SCOPES.SET_PASSCODE] : [SCOPES.ONBOARDING, SCOPES.SET_PASSCODE];
}
