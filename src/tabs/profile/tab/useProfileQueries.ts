/*
 * Joins the profile and banking user queries into the three values that the screen needs.
 */
import { useGetProfileUserQuery } from '@/core/profile/profileQueries';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useBankingUserQuery } from '@/domain/bankingUser/useBankingUserQuery';

/** Who the customer is, which the screen shows first. */
export function useProfileL1Queries() {
  const userId = useAppSelector(selectUserId);
  // Skipped until there is a user id. A refetch doesn't count as loading, since profile is already
  // there.
  const { data: profile, isFetching } = useGetProfileUserQuery(undefined, { skip: !userId });
  const { data: bankingUser } = useBankingUserQuery();
  return { profile, isLoading: isFetching && !profile, username: bankingUser?.username };
}
