import {
  useDefaultHomeAddressValidation,
  useDefaultMailingAddressValidation,
} from '@/core/forms/addressVerification/useAddressValidation';
import { useCanUseCommercialHomeAddress } from '@/core/forms/addressVerification/useCanUseCommercialHomeAddress';
import { useLoader } from '@/core/loader/useLoader';
import { useProfileCommandVerifyAddressMutation } from '@/core/profile/profileMutations';
import type { AddressType, ApplicationAddress } from '@/core/profile/types';

/** Has both addresses checked while they are entered, under the loader. */
export function useCrossSellBankingAddressValidation() {
  const canLiveAtWork = useCanUseCommercialHomeAddress();
  const [verify, { isLoading }] = useProfileCommandVerifyAddressMutation();
  useLoader({ isLoading, variant: 'transparent' });
  const requestFor =
    (address_type: AddressType) =>
    ({ address }: { address: ApplicationAddress }) =>
      verify({ address, address_type }).unwrap();
  return {
    homeAddressValidation: useDefaultHomeAddressValidation({
      request: requestFor('HOME'),
      validationOptOuts: canLiveAtWork ? ['COMMERCIAL'] : [],
    }),
    mailingAddressValidation: useDefaultMailingAddressValidation({
      request: requestFor('MAILING'),
    }),
  };
}
