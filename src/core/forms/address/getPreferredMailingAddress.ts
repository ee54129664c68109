import { ONBOARDING_COUNTRY_CODE } from '@/core/onboarding/onboardingConstants';
import type { ApplicationAddress } from '@/core/profile/types';
import {
  type AnyAddress,
  convertApplicationAddressToFormAddress,
  convertToAddressFormSchema,
  type FormAddress,
  type VerifiedUSPSAddress,
} from './addressShapes';

type KnownAddresses = {
  applicationMailingAddress?: VerifiedUSPSAddress;
  profileMailingAddress?: VerifiedUSPSAddress;
  applicationHomeAddress?: VerifiedUSPSAddress;
  profileHomeAddress?: VerifiedUSPSAddress;
};

/** Where post probably goes: a mailing address before a home address, the newer one first. */
export function getPreferredMailingAddress(known: KnownAddresses): FormAddress | undefined {
  const preferred = [
    known.applicationMailingAddress,
    known.profileMailingAddress,
    known.applicationHomeAddress,
    known.profileHomeAddress,
  ].find((address) => address && !isEmptyAddress(address));
  return preferred && convertApplicationAddressToFormAddress(preferred);
}

/** Whether nothing is filled in; the country comes by itself. */
export const isEmptyAddress = (address: AnyAddress): boolean =>
  Object.values(convertToAddressFormSchema(address)).every((line) => !line.trim());

/** An address that the back end tells: it may leave out the country, and writes empty lines for none. */
export const readAddress = (address?: VerifiedUSPSAddress): ApplicationAddress | undefined =>
  address && !isEmptyAddress(address)
    ? { ...address, country_code: address.country_code || ONBOARDING_COUNTRY_CODE }
    : undefined;

type Resident = { home_address?: VerifiedUSPSAddress; mailing_address?: VerifiedUSPSAddress };

export const readAddresses = <Person extends Resident>(person: Person) => ({
  ...person,
  home_address: readAddress(person.home_address),
  mailing_address: readAddress(person.mailing_address),
});
