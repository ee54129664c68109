import {
  useDefaultHomeAddressValidation,
  useDefaultMailingAddressValidation,
} from '@/core/forms/addressVerification/useAddressValidation';
import { useLoader } from '@/core/loader/useLoader';
import { useProfileCommandVerifyAddressMutation } from '@/core/profile/profileMutations';
import type { AddressType, ApplicationAddress } from '@/core/profile/types';

/** Has both addresses checked while they are entered. */
export function useOnboardBankingAddressValidation() {
  const [verify, { isLoading }] = useProfileCommandVerifyAddressMutation();
  useLoader({ isLoading, variant: 'transparent' });

  const requestFor =
    (address_type: AddressType) =>
    ({ address }: { address: ApplicationAddress }) =>
      verify({ address, address_type }).unwrap();
  return {
    homeAddressValidation: useDefaultHomeAddressValidation({ request: requestFor('HOME') }),
    mailingAddressValidation: useDefaultMailingAddressValidation({
      request: requestFor('MAILING'),
    }),
  };
}
