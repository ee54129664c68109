import { useAddressValidations } from '@/core/forms/addressVerification/useAddressValidations';
import { useCanUseCommercialHomeAddress } from '@/core/forms/addressVerification/useCanUseCommercialHomeAddress';
import { useLoader } from '@/core/loader/useLoader';

/** Has both addresses checked while they are entered, under the loader. */
export function useCrossSellBankingAddressValidation() {
  const canLiveAtWork = useCanUseCommercialHomeAddress();
  const [validations, { isLoading }] = useAddressValidations({
    homeOptOuts: canLiveAtWork ? ['COMMERCIAL'] : [],
  });
  useLoader({ isLoading, variant: 'transparent' });
  return validations;
}
