import type { VerifiedUSPSAddress } from '@/core/forms/address/types';
import { ONBOARDING_COUNTRY_CODE } from '@/core/onboarding/onboardingConstants';
import type { AddressVerificationResponse } from '@/core/profile/endpoints';
import type { ApplicationAddress } from '@/core/profile/types';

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
