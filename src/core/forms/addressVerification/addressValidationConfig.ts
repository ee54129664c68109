import { ONBOARDING_COUNTRY_CODE } from '@/core/onboarding/onboardingConstants';
import type { AddressVerificationResponse } from '@/core/profile/endpoints';
import type { ApplicationAddress } from '@/core/profile/types';
import type { VerifiedUSPSAddress } from '../address/addressShapes';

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

/** The longest that the back end stores. */
const LONGEST_CITY = 40;

export function canSubmitSuggestedAddress(suggestion: VerifiedUSPSAddress | undefined): boolean {
  if (!suggestion) return false;
  const { address1, city, state, postal_code } = suggestion;
  const isComplete = [address1, city, state, postal_code].every(Boolean);
  return isComplete && city.length <= LONGEST_CITY;
}

/** The suggestion with the fields that it may lack. */
export const formatSmartySuggestion = (
  suggestion: VerifiedUSPSAddress | undefined,
): ApplicationAddress | undefined =>
  suggestion && {
    ...suggestion,
    address2: suggestion.address2 ?? '',
    country_code: suggestion.country_code ?? ONBOARDING_COUNTRY_CODE,
  };

/** Whether only the address as entered can be used. */
export const mustUseUnverifiedAddress = (response: AddressVerificationResponse): boolean =>
  !response.is_success ||
  (response.is_deliverable && !canSubmitSuggestedAddress(response.suggested_address));
