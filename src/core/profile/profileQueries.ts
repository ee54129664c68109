/*
 * Adds the reads of the profile and its feature flags to the shared API, and exports their hooks
 * and two selectors over the cached record. Replies with the whole record pass through
 * `readAddresses` before they are cached; the others are cached as they come. The selectors start
 * no request: they give undefined until a query or a hand-made write has filled the copy.
 */
import {
  ASKED_ONCE,
  AUTHENTICATION_USER_CACHE_TAG,
  ENROLLMENTS_CACHE_TAG,
  PROFILE_BASE_URL,
} from '@/core/api/constants/generalConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import { readAddresses } from '@/core/forms/address/getPreferredMailingAddress';
import type { RootState } from '@/core/store/rootReducer';
import {
  PROFILE_PATHS,
  type ProfileFeatureFlagsLimitedReply,
  type ProfileFeatureFlagsReply,
  type ProfileUserLimitedReply,
  type ProfileUserReply,
} from './endpoints';

/**
 * The profile record has two cached copies: one read during onboarding, and one once the customer's
 * token opens the whole account.
 */
export const profileQueries = vantuApi.injectEndpoints({
  overrideExisting: false,
  // Edits find the two copies of the record by endpoint name, so renaming one of those means
  // changing `ProfileCopy` too.
  endpoints: (build) => ({
    getProfileUser: build.query<ProfileUserReply, void>({
      query: () => `/${PROFILE_BASE_URL}${PROFILE_PATHS.USER}`,
      transformResponse: readAddresses<ProfileUserReply>,
      providesTags: [AUTHENTICATION_USER_CACHE_TAG],
      extraOptions: { showErrorModal: false },
    }),
    getProfileUserOnboarding: build.query<ProfileUserReply, void>({
      // Same reply type and transform as the account copy, so one edit fits both, yet a cache
      // entry of its own.
      query: () => `/${PROFILE_BASE_URL}${PROFILE_PATHS.USER_ONBOARDING}`,
      transformResponse: readAddresses<ProfileUserReply>,
      providesTags: ASKED_ONCE,
    }),
    getProfileUserLimited: build.query<ProfileUserLimitedReply, void>({
      query: () => `/${PROFILE_BASE_URL}${PROFILE_PATHS.USER_LIMITED}`,
      providesTags: ASKED_ONCE,
    }),
    getProfileFeatureFlags: build.query<ProfileFeatureFlagsReply, { userId: string }>({
      // The argument is part of the cache key, so flags read for one user id are not given for
      // another.
      query: ({ userId }) => ({
        url: `/${PROFILE_BASE_URL}${PROFILE_PATHS.FEATURE_FLAGS}`,
        params: { user_id: userId },
      }),
      extraOptions: { showErrorModal: false },
      providesTags: [ENROLLMENTS_CACHE_TAG],
    }),
    getProfileFeatureFlagsLimited: build.query<ProfileFeatureFlagsLimitedReply, void>({
      query: () => `/${PROFILE_BASE_URL}${PROFILE_PATHS.FEATURE_FLAGS_LIMITED}`,
      extraOptions: { showErrorModal: false },
      providesTags: ASKED_ONCE,
    }),
  }),
});

export const {
  useGetProfileUserQuery,
  useLazyGetProfileUserQuery,
  useGetProfileUserOnboardingQuery,
  useLazyGetProfileUserOnboardingQuery,
  useGetProfileUserLimitedQuery,
  useLazyGetProfileUserLimitedQuery,
  useGetProfileFeatureFlagsQuery,
  useLazyGetProfileFeatureFlagsLimitedQuery,
} = profileQueries;

/**
 * Built once, as each `select()` call makes a new selector with an empty memo. No argument means
 * the same cache key that edits write to with `undefined`.
 */
const selectAccountCopy = profileQueries.endpoints.getProfileUser.select();
const selectOnboardingCopy = profileQueries.endpoints.getProfileUserOnboarding.select();

/** The cached copy of the profile once the account is ready. */
export const getProfileUserSelect = (state: RootState) => selectAccountCopy(state).data;

/** The cached copy during onboarding. */
export const getProfileUserOnboardingQuerySelect = (state: RootState) =>
  selectOnboardingCopy(state).data;
