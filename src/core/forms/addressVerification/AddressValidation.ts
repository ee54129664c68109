import type { ComponentType } from 'react';
import type { AddressVerificationRequest } from '@/core/profile/endpoints';
import type { ApplicationAddress } from '@/core/profile/types';
import type { AddressValidationModalProps } from './dialogs/AddressValidationBaseModal';
import type { AddressModalOverrides } from './dialogs/mergeAddressValidationModalCollectionPropsWithOverrides';
import type { AddressValidationFindings } from './useValidateAddressBase';
import type { VerifiedAddressOutcome } from './validateAddressBase';

/** The flow's request adds what kind of address it is. */
export type AddressToValidate = Pick<AddressVerificationRequest, 'address'>;

export interface ValidationModalProps extends AddressValidationModalProps {
  /** Settings of single dialogs. */
  overrides?: AddressModalOverrides;
}

/**
 * How address forms check what is entered. A flow that checks nothing gives a `validate` that resolves
 * at once, with any address, and a modal that shows nothing.
 */
export type AddressValidation = readonly [
  validate: (
    body: AddressToValidate,
  ) => Promise<VerifiedAddressOutcome | ApplicationAddress | undefined>,
  {
    state: AddressValidationFindings;
    AddressValidationModal: ComponentType<ValidationModalProps>;
    hideModal: () => void;
  },
];
