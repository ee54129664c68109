import { selectIsBankingActiveUser } from '@/core/enrollments/enrollmentSelectors';
import { opensAccount } from '@/core/session/claims';
import { useIsUserSignedIn } from '@/core/signIn/useIsUserSignedIn';
import { useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/rootReducer';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetBankingUserPlusStatusQuery } from './bankingUsersApi';

/** Who has only given a code holds a session too, but it reads nothing of the account. */
const selectIsAccountOpen = ({ session: { session } }: RootState) =>
  session !== undefined && opensAccount(session);

/** Whether the customer has the banking product's "plus"; absent until that is known. */
export function useIsPlusUser({ skip = false }: { skip?: boolean }) {
  const userId = useAppSelector(selectUserId);
  const isBankingActive = useAppSelector(selectIsBankingActiveUser);
  const isSignedIn = useIsUserSignedIn();
  const isAccountOpen = useAppSelector(selectIsAccountOpen);
  const query = useGetBankingUserPlusStatusQuery(
    { userId },
    { skip: skip || !isBankingActive || !isSignedIn || !isAccountOpen },
  );
  return { ...query, isPlusUser: query.data?.is_plus_user };
}
