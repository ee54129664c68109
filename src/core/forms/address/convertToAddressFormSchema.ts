import type { AddressFormSchema, AnyAddress } from './types';

/** Prefills a form from an address of any shape. */
export const convertToAddressFormSchema = (address: AnyAddress): AddressFormSchema => ({
  addressLine1: address.addressLine1 ?? address.address1 ?? '',
  addressLine2: address.addressLine2 ?? address.address2 ?? '',
  city: address.city ?? '',
  state: address.state ?? '',
  postalCode: address.postalCode ?? address.postal_code ?? '',
});
