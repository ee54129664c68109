import type { FormAddress } from './types';

/** An address with both its lines in one, and its country where it has one. */
export function formatAddressToString(address: FormAddress): string {
  const { addressLine1, addressLine2, city, state, postalCode, country } = address;
  const street = addressLine2 ? `${addressLine1}, ${addressLine2}` : addressLine1;
  const lines = [street, `${city}, ${state} ${postalCode}`, country];
  return lines.filter((line) => line !== undefined && line !== '').join('\n');
}
