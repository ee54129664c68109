/*
 * Checks and stores a passcode. `setPasscode` is shared with the passcode reset and leaves
 * permission to its callers; the command here demands a fitting scope first.
 */
import { SCOPES } from '../../../src/core/session/claims.ts';
import type { PasscodeSet } from '../../../src/domain/authUser/endpoints';
import type { Customer } from '../../customers/Customer.ts';
import { typeError } from '../../framework/ApiError.ts';
import { authenticationCommand } from './authenticationCommand.ts';

export function setPasscode(customer: Customer, passcode: string): PasscodeSet {
  if (!/^\d{4}$/.test(passcode)) throw typeError(400, 'PASSCODE_INVALID');
  customer.passcode = passcode;
  // A new passcode wipes the count of wrong secrets, so earlier mistakes don't weigh on it.
  customer.wrongSecrets = 0;
  return { auth_properties: { username: customer.signInName } };
}

/** Whoever has a passcode already gives it once more before changing it. */
export const chooseNewPasscode = authenticationCommand(
  'SET_PASSCODE',
  ({ customer, scopes, body }) => {
    // Either scope will do: one comes with a sign-in that still has to choose a passcode, the
    // other with a raised one.
    if (!scopes.includes(SCOPES.SET_PASSCODE) && !scopes.includes(SCOPES.ELEVATED)) {
      throw typeError(403, 'PASSCODE_STEP_UP_REQUIRED');
    }
    return setPasscode(customer, body.passcode);
  },
);
