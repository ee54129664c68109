import type { AddressValidationState } from '@/core/forms/addressVerification/addressValidationConfig';
import {
  type AddressValidation,
  type AddressValidationOptions,
  useDefaultHomeAddressValidation,
  useDefaultMailingAddressValidation,
} from '@/core/forms/addressVerification/useAddressValidation';
import { useProfileCommandVerifyAddressMutation } from '@/core/profile/profileMutations';
import type { AddressType } from '@/core/profile/types';

/** Nothing is mailed to the addresses of a wallet, so that the post's spelling is only ever offered. */
const ALL: AddressValidationState[] = [
  'CMRA',
  'PO_BOX',
  'COMMERCIAL',
  'DELIVERABLE',
  'PRIVATE_PO_BOX',
  'SUGGESTED_ADDRESS_VALIDATION',
];

type UseValidation = (options: AddressValidationOptions) => AddressValidation;

function useNeverRefuse(address_type: AddressType, useValidation: UseValidation) {
  const [verify, { isLoading }] = useProfileCommandVerifyAddressMutation();
  const validation = useValidation({
    request: ({ address }) => verify({ address, address_type }).unwrap(),
    validationOptOuts: ALL,
    requireAPISuccess: false,
  });
  return { validation, isLoading };
}

export function useWalletOnboardingHomeAddressValidation() {
  const { validation, isLoading } = useNeverRefuse('HOME', useDefaultHomeAddressValidation);
  return { validateHomeAddress: validation, isLoading };
}

export function useWalletOnboardingBillingAddressValidation() {
  const { validation, isLoading } = useNeverRefuse('MAILING', useDefaultMailingAddressValidation);
  return { validateMailingAddress: validation, isLoading };
}
