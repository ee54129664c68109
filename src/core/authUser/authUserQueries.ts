/*
 * Adds the read of one authentication user to the shared API, with its hooks and a selector over
 * the same cache entry. The entry is keyed by userId, so the selector gives undefined until a
 * query for that very id has brought data.
 */
import { AUTHENTICATION_USER_CACHE_TAG } from '@/core/api/constants/generalConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import type { RootState } from '@/core/store/rootReducer';
import {
  AUTHENTICATION_BASE_URL,
  AUTHENTICATION_USERS_PATH,
  type AuthenticationUser,
} from './endpoints';

export const authUserQueries = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getAuthenticationUser: build.query<AuthenticationUser, { userId: string }>({
      // The id is encoded so that a slash in it can't change the path: "a/b" is read from
      // "/authentication/users/a%2Fb".
      query: ({ userId }) =>
        `/${AUTHENTICATION_BASE_URL}${AUTHENTICATION_USERS_PATH}/${encodeURIComponent(userId)}`,
      providesTags: [AUTHENTICATION_USER_CACHE_TAG],
    }),
  }),
});

export const { useGetAuthenticationUserQuery, useLazyGetAuthenticationUserQuery } = authUserQueries;

/** The cached record of a user; it never asks for one. */
export const getAuthUserSelect = (
  state: RootState,
  userId: string,
): AuthenticationUser | undefined =>
  authUserQueries.endpoints.getAuthenticationUser.select({ userId })(state).data;
