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
