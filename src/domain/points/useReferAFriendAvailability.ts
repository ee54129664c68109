/*
 * Tells whether inviting friends can be offered, from the customer's banking features and the
 * platform; on the web it never is.
 */
import { selectIsBankingActiveUser } from '@/core/enrollments/enrollmentSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { isBankingFeatureAvailable } from '@/domain/banking/availability/availabilityStatuses';
import { useBankingFeaturesAvailability } from '@/domain/banking/availability/useBankingFeaturesAvailability';
import { isWeb } from '@/platform/os';

/** Whether the customer may invite friends for a reward, which takes a checking account. */
export function useReferAFriendAvailability() {
  // The hook is still called for customers who aren't active banking users, since hooks must run
  // in the same order on each render.
  const skip = !useAppSelector(selectIsBankingActiveUser);
  const availability = useBankingFeaturesAvailability({ skip });
  return {
    isRAFEnabled: isBankingFeatureAvailable(availability.flags.REFER_A_FRIEND_V2) && !isWeb(),
    isLoading: availability.isBankingUserFeatureAvailabilityLoading,
  };
}
