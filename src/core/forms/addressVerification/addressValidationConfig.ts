import type { AddressVerificationResponse } from '@/core/profile/endpoints';
import { canSubmitSuggestedAddress } from './suggestedAddress';

/** Whether the address passes. */
type Validator = (response: AddressVerificationResponse) => boolean;

/** In the order in which the checks run and are reported. */
const validators = {
  DELIVERABLE: (response) => response.is_deliverable,
  PO_BOX: (response) => !response.is_po_box,
  COMMERCIAL: (response) => !response.is_commercial,
  PRIVATE_PO_BOX: (response) => !response.is_private_mailbox,
  CMRA: (response) => !response.is_cmra,
  /** The service can't tell; a flow may bring a check of its own. */
  MILITARY: () => true,
  SUGGESTED_ADDRESS_VALIDATION: (response) => canSubmitSuggestedAddress(response.suggested_address),
} satisfies Record<string, Validator>;

const precheckValidators = {
  ...validators,
  STANDARDIZED: (response: AddressVerificationResponse) => !response.smarty_suggested_changes,
};

export type AddressValidationState = keyof typeof precheckValidators;

/** True for a failed check; one that didn't run has no entry. */
export type AddressErrors = Partial<Record<AddressValidationState, boolean>>;

export type AddressValidationConfig = {
  validators: Partial<Record<AddressValidationState, Validator>>;
  /** False lets the customer go on with an address that couldn't be checked. */
  requireAPISuccess?: boolean;
  /** Checks that are skipped. */
  validationOptOuts?: AddressValidationState[];
};

export const defaultAddressValidationConfig: AddressValidationConfig = { validators };
export const defaultAddressPrecheckConfig: AddressValidationConfig = {
  validators: precheckValidators,
};
