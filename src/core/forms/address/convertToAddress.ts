import { ONBOARDING_COUNTRY_CODE } from '@/core/onboarding/onboardingConstants';
import type { ApplicationAddress } from '@/core/profile/types';
import { convertFormAddressToApplicationAddress } from './renameFields';
import { type FormAddress, isFormShaped, type VerifiedUSPSAddress } from './types';

/** An address as commands take it. Forms are for addresses of the United States only. */
export function convertToAddress(
  address: FormAddress | Partial<VerifiedUSPSAddress>,
): ApplicationAddress {
  const { address1, address2, city, state, postal_code, country_code } = isFormShaped(address)
    ? convertFormAddressToApplicationAddress({ ...address, country: undefined })
    : address;
  return {
    address1: address1 ?? '',
    address2: address2 ?? '',
    city: city ?? '',
    state: state ?? '',
    postal_code: postal_code ?? '',
    country_code: country_code || ONBOARDING_COUNTRY_CODE,
  };
}

export const convertVerifiedUSPSAddressToApplicationAddress = (
  address: VerifiedUSPSAddress,
): ApplicationAddress => convertToAddress(address);
