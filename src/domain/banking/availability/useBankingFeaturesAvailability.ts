import { useBankingUserQuery } from '@/core/bankingUser/useBankingUserQuery';
import { useBooleanFlag } from '@/core/flags/booleanFlags';
import { getBankingFeatureFlagsAvailability } from './availabilityFlags';

/**
 * Which features of the checking account are in service. Until the back end has said so, and when it
 * isn't asked, everything that every customer gets is.
 */
export function useBankingFeaturesAvailability({ skip = false }: { skip?: boolean } = {}) {
  const { data, isLoading } = useBankingUserQuery({ skip });
  const isBlocked = useBooleanFlag('money-movement-ui-features-disabled');
  return {
    flags: getBankingFeatureFlagsAvailability((skip ? undefined : data?.features) ?? []),
    isBankingUserFeatureAvailabilityLoading: isLoading,
    isMoneyMovementUIFeaturesBlocked: isBlocked === true,
  };
}
