import { useGetUserUserIdFeaturesQuery } from '@/core/bankingUser/bankingUsersApi';
import { selectIsBankingActiveUser } from '@/core/enrollments/enrollmentSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';

/** The checking account's switches, for whoever comes to a menu without passing the account screen. */
export function useLoadBankingFeatures() {
  const userId = useAppSelector(selectUserId);
  const isBankingActive = useAppSelector(selectIsBankingActiveUser);
  return useGetUserUserIdFeaturesQuery({ userId }, { skip: !userId || !isBankingActive });
}
