import { ONBOARDING_COUNTRY_CODE } from '@/core/onboarding/onboardingConstants';
import { convertToAddressFormSchema } from './convertToAddressFormSchema';

/** With what the address search starts. */
export const EMPTY_ADDRESS = {
  ...convertToAddressFormSchema({}),
  country: ONBOARDING_COUNTRY_CODE,
};
