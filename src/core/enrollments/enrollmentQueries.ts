import {
  ASKED_ONCE,
  ENROLLMENTS_CACHE_TAG,
  PROFILE_BASE_URL,
} from '@/core/api/constants/generalConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import { fillIn } from '@/core/api/fillIn';
import { baseLogger } from '@/core/logger/baseLogger';
import { getSession, refreshSession } from '@/core/session/getSession';
import type { Enrollments, EnrollmentsReply, EnrollmentsV2Reply } from './Enrollments';

const logger = baseLogger.extend('Profile Endpoints');

const NO_SESSION = {
  data: null,
  status: 500,
  statusText: 'Unable to get user enrollments from session token',
};

export const enrollmentQueries = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    /** Asks for a new token, which carries the enrollments of this moment. */
    getUserEnrollmentsViaSession: build.query<Enrollments | null, void>({
      queryFn: readEnrollmentsFromNewSession,
      providesTags: ASKED_ONCE,
    }),
    getUserEnrollments: build.query<EnrollmentsReply, { userId: string }>({
      query: ({ userId }) => ({
        url: `/${PROFILE_BASE_URL}/user/enrollments`,
        params: { user_id: userId },
      }),
      transformResponse: fillIn<EnrollmentsReply>({ enrollments: {} }),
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
      transformResponse: fillIn<EnrollmentsV2Reply>({ enrollments: {} }),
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

async function readEnrollmentsFromNewSession() {
  logger.debug('Fetching session for getUserEnrollments query');
  const session = await getSession();
  if (!session) {
    logger.debug('Failed to get session for getUserEnrollments query');
    return { error: NO_SESSION };
  }
  logger.debug('Refreshing session for getUserEnrollments query');
  const refreshed = await refreshSession(session, 0);
  const enrollments = refreshed?.enrollments ?? null;
  logger.info(`User enrollments obtained via session token: ${Object.keys(enrollments ?? {})}`);
  return { data: enrollments };
}
