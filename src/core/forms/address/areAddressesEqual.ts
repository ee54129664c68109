import type { VerifiedUSPSAddress } from './types';

const normal = (text = '') => text.trim().toLowerCase();

/** Whether both name the same place. An address without a country isn't one with a country. */
export function areAddressesEqual(
  one: VerifiedUSPSAddress | undefined,
  other: VerifiedUSPSAddress | undefined,
): boolean {
  if (!one || !other) return false;
  const isSame = (field: keyof VerifiedUSPSAddress) => normal(one[field]) === normal(other[field]);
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
