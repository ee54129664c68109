import { convertToAddressFormSchema } from './convertToAddressFormSchema';
import type { AnyAddress } from './types';

/** An address in one line; empty for none. */
export function formatInlineAddress(address: AnyAddress | undefined): string {
  if (!address) return '';
  const { addressLine1, addressLine2, city, state, postalCode } =
    convertToAddressFormSchema(address);
  const street = addressLine2 ? `${addressLine1} ${addressLine2}` : addressLine1;
  return `${street}, ${city}, ${state} ${postalCode}`;
}
