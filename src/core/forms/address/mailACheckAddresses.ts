import type { ApplicationAddress } from '@/core/profile/types';
import { convertToAddress } from './convertToAddress';
import { convertToAddressFormSchema } from './convertToAddressFormSchema';
import type { AddressFormSchema, MailACheckAddress } from './types';

/** Nothing until every line but the second is entered. */
export function convertMailACheckAddressToAddressFormSchema(
  address: MailACheckAddress | undefined,
): AddressFormSchema | undefined {
  const { addressLine1, city, state, postalCode } = address ?? {};
  const isComplete = addressLine1 && city && state && postalCode;
  return address && isComplete ? convertToAddressFormSchema(address) : undefined;
}

export function convertMailACheckAddressToAddress(
  address: MailACheckAddress | undefined,
): ApplicationAddress | undefined {
  const complete = convertMailACheckAddressToAddressFormSchema(address);
  return complete && convertToAddress(complete);
}
