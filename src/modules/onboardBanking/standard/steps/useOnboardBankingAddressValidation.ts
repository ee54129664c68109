import { useAddressValidations } from '@/core/forms/addressVerification/useAddressValidations';
import { useLoader } from '@/core/loader/useLoader';

/** Has both addresses checked, and nothing pressed meanwhile. */
export function useOnboardBankingAddressValidation() {
  const [validations, { isLoading }] = useAddressValidations();
  useLoader({ isLoading, variant: 'transparent' });
  return validations;
}
