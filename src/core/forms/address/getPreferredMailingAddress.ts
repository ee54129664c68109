import { isEmptyAddress } from './isEmptyAddress';
import { convertApplicationAddressToFormAddress } from './renameFields';
import type { FormAddress, VerifiedUSPSAddress } from './types';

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
