import { convertToAddressFormSchema } from '@/core/forms/address/convertToAddressFormSchema';
import type { FormAddress } from '@/core/forms/address/types';
import type { AddressComponent, AddressDetails } from './placeReplies';

export const EMPTY_ADDRESS = convertToAddressFormSchema({});

/** The address of a place; flats and the like are for the customer to add. */
export function parseAddressDetailsResponse({
  address_components = [],
}: AddressDetails): FormAddress {
  const find = (type: string, name: 'long_name' | 'short_name' = 'long_name') =>
    address_components.find(({ types }: AddressComponent) => types.includes(type))?.[name].trim() ??
    '';
  const street = [find('street_number'), find('route')].filter(Boolean).join(' ');
  const country = find('country', 'short_name');
  return {
    ...EMPTY_ADDRESS,
    addressLine1: street,
    city: find('locality'),
    // Puerto Rico is a country here, and a state to the post.
    state: country === 'PR' ? 'PR' : find('administrative_area_level_1', 'short_name'),
    postalCode: find('postal_code'),
  };
}
