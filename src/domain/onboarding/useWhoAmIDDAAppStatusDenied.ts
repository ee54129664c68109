import { DEFAULT_L1_CACHE_DURATION } from '@/core/api/constants/generalConstants';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { WhoAmIStatus } from './endpoints';
import { useGetOnboardingWhoAmIQuery } from './whoAmIApi';

/** Whether the customer was refused a checking account. */
export function useWhoAmIDDAAppStatusDenied({ skip = false }: { skip?: boolean } = {}) {
  const userId = useAppSelector(selectUserId);
  const { data, refetch, isUninitialized } = useGetOnboardingWhoAmIQuery(
    { user_id: userId },
    { skip: skip || !userId, refetchOnMountOrArgChange: DEFAULT_L1_CACHE_DURATION },
  );
  return {
    whoAmIDDAAppStatusDenied:
      data?.products?.demand_deposit_accounts?.status === WhoAmIStatus.Denied,
    refetchWhoAmI: refetch,
    isUninitializedWhoAmI: isUninitialized,
  };
}
