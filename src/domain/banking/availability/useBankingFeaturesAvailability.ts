import { useBooleanFlag } from '@/core/flags/booleanFlags';
import { useBankingUserQuery } from '@/domain/bankingUser/useBankingUserQuery';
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
