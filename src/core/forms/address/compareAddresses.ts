import { trimAndLowerCase } from '@/core/format/text';
import type { FormAddress, VerifiedUSPSAddress } from './addressShapes';

/** Whether both name the same place. An address without a country isn't one with a country. */
export function areAddressesEqual(
  one: VerifiedUSPSAddress | undefined,
  other: VerifiedUSPSAddress | undefined,
): boolean {
  if (!one || !other) return false;
  const isSame = (field: keyof VerifiedUSPSAddress) =>
    trimAndLowerCase(one[field]) === trimAndLowerCase(other[field]);
  return (
    isSame('address1') &&
    isSame('address2') &&
    isSame('city') &&
    isSame('state') &&
    isSame('postal_code') &&
    isSame('country_code') &&
    (one.country_code === undefined) === (other.country_code === undefined)
  );
}

/** Whether the service proposes what was entered; the country doesn't count. */
export function addressesMatch(
  entered: FormAddress | undefined,
  proposed: VerifiedUSPSAddress | undefined,
): boolean {
  if (!entered || !proposed) return false;
  return [
    [entered.addressLine1, proposed.address1],
    [entered.addressLine2, proposed.address2],
    [entered.city, proposed.city],
    [entered.postalCode, proposed.postal_code],
    [entered.state, proposed.state],
  ].every(([one, other]) => trimAndLowerCase(one) === trimAndLowerCase(other));
}
