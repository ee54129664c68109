/*
 * Queries the plus status for a signed-in user with active banking and returns the whole query
 * result with isPlusUser added.
 */
import { selectIsBankingActiveUser } from '@/core/enrollments/enrollmentSelectors';
import { useIsUserSignedIn } from '@/core/signIn/useIsUserSignedIn';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetBankingUserPlusStatusQuery } from './bankingUsersApi';

/** Whether the customer has the banking product's "plus"; absent until that is known. */
export function useIsPlusUser({ skip = false }: { skip?: boolean }) {
  const userId = useAppSelector(selectUserId);
  const isBankingActive = useAppSelector(selectIsBankingActiveUser);
  const isSignedIn = useIsUserSignedIn();
  // Hooks must run on every render, so skip holds the request back instead of an early return.
  const query = useGetBankingUserPlusStatusQuery(
    { userId },
    { skip: skip || !isBankingActive || !isSignedIn },
  );
  // Callers must tell undefined, which means no data, from false.
  return { ...query, isPlusUser: query.data?.is_plus_user };
}
