import { selectIsBankingActiveUser } from '@/core/enrollments/enrollmentSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetBankingUsersUserIdQuery } from './bankingUsersApi';

/**
 * The record that the banking service keeps of the signed-in customer. It knows only those with a
 * checking account and refuses the question about others, who therefore have none here.
 */
export function useBankingUserQuery({ skip = false }: { skip?: boolean } = {}) {
  const userId = useAppSelector(selectUserId);
  const isKnown = useAppSelector(selectIsBankingActiveUser);
  return useGetBankingUsersUserIdQuery({ userId }, { skip: skip || !userId || !isKnown });
}
