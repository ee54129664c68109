/*
 * Builds the address checks for the card's home and mailing address from one shared hook. The
 * address type fixed by each exported hook goes into the verification request and also picks the
 * name the check runs under.
 */
import type { AddressValidationState } from '@/core/forms/addressVerification/addressValidationConfig';
import {
  useAddressValidation,
  type ValidationModalProps,
} from '@/core/forms/addressVerification/useAddressValidation';
import { useProfileCommandVerifyAddressMutation } from '@/core/profile/profileMutations';
import type { AddressType } from '@/core/profile/types';

const WARNING = { isBlocking: false };

/** Mail reaches them: the applicant is warned, and may keep them. */
const modalDefaults = (): ValidationModalProps => ({
  product: 'CreditCard',
  overrides: {
    COMMERCIAL: WARNING,
    PO_BOX: WARNING,
    PRIVATE_PO_BOX: WARNING,
    CMRA: WARNING,
    DELIVERABLE: WARNING,
  },
});

const validationOptOuts: AddressValidationState[] = ['MILITARY'];

function useCardAddressValidation(address_type: AddressType) {
  const [verify] = useProfileCommandVerifyAddressMutation();
  return useAddressValidation(
    { request: ({ address }) => verify({ address, address_type }).unwrap(), validationOptOuts },
    { name: address_type === 'HOME' ? 'home' : 'mailing', modalDefaults },
  );
}

export const useCreditCardHomeAddressValidation = () => useCardAddressValidation('HOME');
export const useCreditCardMailingAddressValidation = () => useCardAddressValidation('MAILING');
