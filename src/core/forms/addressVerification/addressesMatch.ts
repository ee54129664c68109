/*
 * Pairs each form field with its counterpart in the proposal and compares the two after
 * trimAndLowerCase.
 */
import { trimAndLowerCase } from '@/core/forms/address/trimAndLowerCase';
import type { FormAddress, VerifiedUSPSAddress } from '@/core/forms/address/types';

/** Whether the service proposes what was entered; the country doesn't count. */
export function addressesMatch(
  entered: FormAddress | undefined,
  proposed: VerifiedUSPSAddress | undefined,
): boolean {
  // A missing side is never a match, even when both are missing.
  if (!entered || !proposed) return false;
  // One differing pair is enough to fail, such as 72757 against 72756.
  return [
    [entered.addressLine1, proposed.address1],
    [entered.addressLine2, proposed.address2],
    [entered.city, proposed.city],
    [entered.postalCode, proposed.postal_code],
    [entered.state, proposed.state],
  ].every(([one, other]) => trimAndLowerCase(one) === trimAndLowerCase(other));
}
