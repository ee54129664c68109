/*
 * Derives a token's scopes from what the sign-in has proved and what the customer holds. The first
 * rule that fits decides, so the order of the checks matters.
 */
import { SCOPES } from '../../../src/core/session/scopes.ts';
import type { Grant } from './grants.ts';

/** How far the customer has come, which tells the app what to ask for next. */
export function scopesOf({ customer, proof }: Grant): string[] {
  const isEnrolled = Object.keys(customer.enrollments.peek()).length > 0;
  if (!customer.userIdInTokens.peek()) return [SCOPES.ONBOARDING];
  if (proof === 'passcode' || proof === 'magic link')
    return [isEnrolled ? SCOPES.ACCOUNT_READY : SCOPES.ONBOARDING];
  // Comes before the passcode check: a customer with both has to open the magic link first.
  if (proof === 'code' && customer.stepUp === 'magic link') return [SCOPES.MAGIC_LINK_STEP_UP];
  if (customer.passcode) return [SCOPES.LOGIN_WITH_PASSCODE];
  if (proof === 'code' && customer.stepUp === 'last four digits') {
    return [SCOPES.VERIFY_LAST_FOUR_SSN];
  }
  return isEnrolled ? [SCOPES.SET_PASSCODE] : [SCOPES.ONBOARDING, SCOPES.SET_PASSCODE];
}
