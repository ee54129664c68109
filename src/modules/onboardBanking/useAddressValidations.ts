import {
  useDefaultHomeAddressValidation,
  useDefaultMailingAddressValidation,
} from '@/core/forms/addressVerification/useAddressValidation';
import { useProfileCommandVerifyAddressMutation } from '@/core/profile/profileMutations';
import type { AddressType, ApplicationAddress } from '@/core/profile/types';

/** Has both addresses of an applicant checked while they are entered. */
export function useAddressValidations() {
  const [verify, { isLoading }] = useProfileCommandVerifyAddressMutation();
  const requestFor =
    (address_type: AddressType) =>
    ({ address }: { address: ApplicationAddress }) =>
      verify({ address, address_type }).unwrap();
  const validations = {
    homeAddressValidation: useDefaultHomeAddressValidation({ request: requestFor('HOME') }),
    mailingAddressValidation: useDefaultMailingAddressValidation({
      request: requestFor('MAILING'),
    }),
  };
  return [validations, { isLoading }] as const;
}
