import { trimAndLowerCase } from './trimAndLowerCase';
import type { VerifiedUSPSAddress } from './types';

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
