import { useAddressValidations } from '@/core/forms/addressVerification/useAddressValidations';
import { useLoader } from '@/core/loader/useLoader';
import { useCanUseCommercialHomeAddress } from '@/domain/profile/useCanUseCommercialHomeAddress';

/** Has both addresses checked while they are entered, under the loader. */
export function useCrossSellBankingAddressValidation() {
  const canLiveAtWork = useCanUseCommercialHomeAddress();
  const [validations, { isLoading }] = useAddressValidations({
    homeOptOuts: canLiveAtWork ? ['COMMERCIAL'] : [],
  });
  useLoader({ isLoading, variant: 'transparent' });
  return validations;
}
