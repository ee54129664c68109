import { AUTHENTICATION_USER_CACHE_TAG } from '@/core/api/constants/generalConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import { useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/rootReducer';
import { selectUserId } from '@/core/store/slices/userSlice';
import {
  AUTHENTICATION_BASE_URL,
  AUTHENTICATION_USERS_PATH,
  type AuthenticationUser,
} from './endpoints';

export const authUserQueries = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getAuthenticationUser: build.query<AuthenticationUser, { userId: string }>({
      query: ({ userId }) =>
        `/${AUTHENTICATION_BASE_URL}${AUTHENTICATION_USERS_PATH}/${encodeURIComponent(userId)}`,
      providesTags: [AUTHENTICATION_USER_CACHE_TAG],
      extraOptions: { showErrorModal: false },
    }),
  }),
});

export const { useGetAuthenticationUserQuery } = authUserQueries;

/** The cached record of a user; it never asks for one. */
export const getAuthUserSelect = (
  state: RootState,
  userId: string,
): AuthenticationUser | undefined =>
  authUserQueries.endpoints.getAuthenticationUser.select({ userId })(state).data;

/** Over the cached record of the signed-in customer; each gives nothing while there is none. */
export const selectAuthUser = (state: RootState) => getAuthUserSelect(state, selectUserId(state));

export const selectAuthUserEmail = (state: RootState) => selectAuthUser(state)?.email;
export const selectAuthUserPhoneNumber = (state: RootState) => selectAuthUser(state)?.phone_number;
export const selectAuthUserHasPasscode = (state: RootState) => selectAuthUser(state)?.has_passcode;

/** The e-mail with which the customer signs in. */
export function useAuthUserEmail() {
  const userId = useAppSelector(selectUserId);
  return useGetAuthenticationUserQuery(
    { userId },
    {
      skip: !userId,
      selectFromResult: ({ data, isLoading }) => ({ email: data?.email, isLoading }),
    },
  );
}

/** The phone number with which the customer signs in. */
export function useAuthUserPhoneNumber() {
  const userId = useAppSelector(selectUserId);
  return useGetAuthenticationUserQuery(
    { userId },
    {
      skip: !userId,
      selectFromResult: ({ data, isLoading }) => ({ phoneNumber: data?.phone_number, isLoading }),
    },
  );
}
