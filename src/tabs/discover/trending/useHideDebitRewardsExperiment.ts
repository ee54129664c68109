import { selectIsBankingActiveUser } from '@/core/enrollments/enrollmentSelectors';
import { useStringFlag } from '@/core/flags/stringFlags';
import { config } from '@/core/settings/config';
import { BOOLEAN_ASYNC_STORAGE_TRUE } from '@/core/storage/asyncStorage';
import { useGetFromAsyncStorageQuery } from '@/core/storage/useGetFromAsyncStorageQuery';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetBankingUsersUserIdQuery } from '@/domain/bankingUser/bankingUsersApi';

const RELEASE = new Date(config.DEBIT_REWARDS_EXPERIMENT_RELEASE);

/**
 * Some of those who have just opened their account don't see what its debit card brings, which tells how much
 * that counts. Whoever opened it for the cash back must find it.
 */
export function useHideDebitRewardsExperiment({ skip = false }: { skip?: boolean } = {}) {
  const userId = useAppSelector(selectUserId);
  const hasChecking = useAppSelector(selectIsBankingActiveUser);
  const isIdle = skip || !userId || !hasChecking;
  const user = useGetBankingUsersUserIdQuery({ userId }, { skip: isIdle });
  const marker = useGetFromAsyncStorageQuery(`${userId}:SEEN_DDA_CROSS_SELL_ENTRY_POINT`, {
    skip: isIdle,
  });
  const isEligibleForExperimentLoading = !isIdle && (user.isLoading || marker.isLoading);
  const openedAt = user.data?.account_open_date;
  const isEligibleForExperiment =
    !isIdle &&
    !isEligibleForExperimentLoading &&
    openedAt !== undefined &&
    new Date(openedAt) > RELEASE &&
    marker.data !== BOOLEAN_ASYNC_STORAGE_TRUE;
  // Whoever is asked for the flag is counted among the experiment's customers.
  const experimentVariant = useStringFlag('user-can-view-debit-rewards', {
    skip: !isEligibleForExperiment,
  });
  return {
    isEligibleForExperiment,
    isEligibleForExperimentLoading,
    experimentVariant,
    shouldHideRewardsForExperiment:
      isEligibleForExperiment && experimentVariant === 'variation_test',
  };
}
