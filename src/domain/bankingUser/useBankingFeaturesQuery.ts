import { selectIsBankingActiveUser } from '@/core/enrollments/enrollmentSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetUserUserIdFeaturesQuery } from './bankingUsersApi';

/** The switches of the checking account, which only customers with one have. */
export function useBankingFeaturesQuery() {
  const userId = useAppSelector(selectUserId);
  const isKnown = useAppSelector(selectIsBankingActiveUser);
  return useGetUserUserIdFeaturesQuery({ userId }, { skip: !userId || !isKnown });
}
