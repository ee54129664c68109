import { useLoader } from '@/core/loader/useLoader';
import { useAddressValidations } from '../../useAddressValidations';

/** Has both addresses checked, and nothing pressed meanwhile. */
export function useOnboardBankingAddressValidation() {
  const [validations, { isLoading }] = useAddressValidations();
  useLoader({ isLoading, variant: 'transparent' });
  return validations;
}
