/*
 * Joins two sources: the user name from a query by user id, and the monogram from the profile in
 * the store. The monogram can thus be filled while username is still undefined, as it is until
 * data arrives.
 */
import { useGetBankingUsersUserIdQuery } from '@/core/bankingUser/bankingUsersApi';
import { parseUserMonogramColor } from '@/core/products/parseUserMonogramColor';
import {
  selectProfileUserLastNameDisplay,
  selectProfileUserPreferredNameDisplay,
} from '@/core/profile/profileNameSelectors';
import { selectProfileUserMonogramColor } from '@/core/profile/profileSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';

/** What the customer's own code is made of. Without a user name there is no code. */
export function useOwnCode() {
  const userId = useAppSelector(selectUserId);
  const { data, isFetching, refetch } = useGetBankingUsersUserIdQuery({ userId });
  // The selector hooks run inside this object, so no early return may come before it.
  return {
    username: data?.username,
    monogram: {
      name: useAppSelector(selectProfileUserPreferredNameDisplay),
      lastName: useAppSelector(selectProfileUserLastNameDisplay),
      monogramColor: parseUserMonogramColor(useAppSelector(selectProfileUserMonogramColor)),
    },
    isFetching,
    refetch,
  };
}
