/*
 * Joins the states of the home, onboarding and pocket queries into one flag. It looks at loading
 * states only, not at the data that came back.
 */
import { selectIsBankingActiveUser } from '@/core/enrollments/enrollmentSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetBankingPocketsQuery } from '@/domain/banking/bankingPocketsApi';
import { useGetOnboardingWhoAmIQuery } from '@/domain/onboarding/whoAmI/getOnboardingWhoAmI';
import { useBalanceL1Queries } from '../../cards/useBalanceL1Queries';

/** Whether the elements that popovers point at have come to rest. */
export function useIsHomeReadyForPopovers(): boolean {
  const userId = useAppSelector(selectUserId);
  const isBankingActive = useAppSelector(selectIsBankingActiveUser);
  const home = useBalanceL1Queries();
  const whoAmI = useGetOnboardingWhoAmIQuery({ user_id: userId }, { skip: !userId });
  const pockets = useGetBankingPocketsQuery({ userId }, { skip: !userId || !isBankingActive });
  // Without a user, whoAmI is skipped and stays uninitialized, which keeps this false. Skipped
  // pockets don't hold it up, but isFetching, unlike isLoading, turns it false again during a
  // refetch.
  return !home.isLoading && !whoAmI.isUninitialized && !whoAmI.isLoading && !pockets.isFetching;
}
