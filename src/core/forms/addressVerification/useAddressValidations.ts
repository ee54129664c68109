import { useProfileCommandVerifyAddressMutation } from '@/core/profile/profileMutations';
import type { AddressType, ApplicationAddress } from '@/core/profile/types';
import type { AddressValidationState } from './addressValidationConfig';
import {
  useDefaultHomeAddressValidation,
  useDefaultMailingAddressValidation,
} from './useAddressValidation';

interface Options {
  /** What a home address may be all the same. */
  homeOptOuts?: AddressValidationState[];
}

/** Has a customer's home and mailing address checked while they are entered. */
export function useAddressValidations({ homeOptOuts }: Options = {}) {
  const [verify, { isLoading }] = useProfileCommandVerifyAddressMutation();
  const requestFor =
    (address_type: AddressType) =>
    ({ address }: { address: ApplicationAddress }) =>
      verify({ address, address_type }).unwrap();
  const validations = {
    homeAddressValidation: useDefaultHomeAddressValidation({
      request: requestFor('HOME'),
      validationOptOuts: homeOptOuts,
    }),
    mailingAddressValidation: useDefaultMailingAddressValidation({
      request: requestFor('MAILING'),
    }),
  };
  return [validations, { isLoading }] as const;
}
