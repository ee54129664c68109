/*
 * Picks the screen where a check deposit starts, from the customer's tier, the availability of RDC
 * and a feature flag. The interstitial takes precedence: the flag for the new screen counts only
 * once tier and availability both allow a deposit.
 */
import {
  selectFeatureBankingDownStateAvailabilityEnabled,
  selectFeatureShowNewCheckDepositExperience,
} from '@/core/bankingUser/bankingFeatureSelectors';
import { useIsPlusUser } from '@/core/managers/useIsPlusUser';
import { useAppSelector } from '@/core/store/hooks';
import { isBankingFeatureAvailable } from '@/domain/banking/availability/availabilityStatuses';
import { useBankingFeaturesAvailability } from '@/domain/banking/availability/useBankingFeaturesAvailability';
import type { CheckDepositScreen } from '../taskRoutes';

/** Checks are for customers with the paid tier; the others are told of it. */
export function useCheckDepositScreen(): CheckDepositScreen {
  const { isPlusUser } = useIsPlusUser({});
  const hasDownState = useAppSelector(selectFeatureBankingDownStateAvailabilityEnabled);
  // The flags are read below even when this query is skipped, so they must be an object then as
  // well.
  const { flags } = useBankingFeaturesAvailability({ skip: !hasDownState });
  const hasNewScreen = useAppSelector(selectFeatureShowNewCheckDepositExperience);
  if (!isPlusUser || !isBankingFeatureAvailable(flags.RDC)) {
    return 'CheckDepositCrossSellInterstitial';
  }
  return hasNewScreen ? 'CheckDepositV2' : 'CheckDeposit';
}
