/*
 * Takes the user's id from the store and subscribes to that user's record, with no request while
 * the id is empty.
 */
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetAuthenticationUserQuery } from './authUserQueries';

/** The e-mail with which the customer signs in. */
export function useAuthUserEmail() {
  const userId = useAppSelector(selectUserId);
  return useGetAuthenticationUserQuery(
    { userId },
    {
      skip: !userId,
      // Narrowed to two fields, so changes elsewhere in the record cause no render.
      selectFromResult: ({ data, isLoading }) => ({ email: data?.email, isLoading }),
    },
  );
}
