import { ENROLLMENTS_CACHE_TAG, PROFILE_BASE_URL } from '@/core/api/constants/generalConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import { readEnrollmentsFromNewSession } from './readEnrollmentsFromNewSession';
import type { Enrollments, EnrollmentsReply, EnrollmentsV2Reply } from './types';

export const enrollmentQueries = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    /** Asks for a new token, which carries the enrollments of this moment. */
    getUserEnrollmentsViaSession: build.query<Enrollments | null, void>({
      queryFn: readEnrollmentsFromNewSession,
    }),
    getUserEnrollments: build.query<EnrollmentsReply, { userId: string }>({
      query: ({ userId }) => ({
        url: `/${PROFILE_BASE_URL}/user/enrollments`,
        params: { user_id: userId },
      }),
      providesTags: [ENROLLMENTS_CACHE_TAG],
      extraOptions: { showErrorModal: false },
    }),
    getUserEnrollmentsV2: build.query<
      EnrollmentsV2Reply,
      { userId: string; includeUnenrollments?: boolean }
    >({
      query: ({ userId, includeUnenrollments }) => ({
        url: `/${PROFILE_BASE_URL}/user/v2/enrollments`,
        params: { user_id: userId, include_unenrollments: includeUnenrollments || undefined },
      }),
      providesTags: [ENROLLMENTS_CACHE_TAG],
      extraOptions: { showErrorModal: false },
    }),
  }),
});

export const {
  useGetUserEnrollmentsViaSessionQuery,
  useLazyGetUserEnrollmentsViaSessionQuery,
  useGetUserEnrollmentsQuery,
  useLazyGetUserEnrollmentsQuery,
  useLazyGetUserEnrollmentsV2Query,
} = enrollmentQueries;
