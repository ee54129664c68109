import {
  ASKED_ONCE,
  ENROLLMENTS_CACHE_TAG,
  PROFILE_BASE_URL,
} from '@/core/api/constants/generalConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import { baseLogger } from '@/core/logger/baseLogger';
import { getSession, refreshSession } from '@/core/session/getSession';
import type { Session } from '@/core/session/types';
import type { RootState } from '@/core/store/rootReducer';
import { selectSessionUserId } from '@/core/store/slices/sessionSlice';
import { vantuStore } from '@/core/store/vantuStore';
import { waitAtMost } from '@/core/time/delay';
import { ONE_SEC_IN_MS } from '@/core/time/timeConstants';
import type { Enrollments, EnrollmentsReply, EnrollmentsV2Reply } from './Enrollments';
import { withAccounts } from './enrollmentRules';

const logger = baseLogger.extend('Profile Endpoints');

const NO_SESSION = {
  data: null,
  status: 500,
  statusText: 'Unable to get user enrollments from session token',
};

/** Who holds nothing may get no record of it. */
const readHeld = <Reply extends EnrollmentsReply>(reply?: Partial<Reply>) => ({
  enrollments: withAccounts<Reply['enrollments']>(reply?.enrollments ?? {}),
});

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
      transformResponse: readHeld<EnrollmentsReply>,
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
      transformResponse: readHeld<EnrollmentsV2Reply>,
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

const { getUserEnrollments } = enrollmentQueries.endpoints;

/** What the back end has told of the session's customer. */
export function selectReadEnrollments(state: RootState): Enrollments | undefined {
  const userId = selectSessionUserId(state);
  return userId ? getUserEnrollments.select({ userId })(state).data?.enrollments : undefined;
}

/** The products of a session's customer, for which the back end is asked where the token doesn't name them. */
export async function readEnrollments(
  { userId, enrollments }: Session,
  { forceRefetch = false } = {},
): Promise<Enrollments> {
  if (enrollments || !userId) return enrollments ?? {};
  const reply = vantuStore.store.dispatch(
    getUserEnrollments.initiate({ userId }, { subscribe: false, forceRefetch }),
  );
  return (await reply.unwrap()).enrollments;
}

/** Without a network, or an answer, the app opens all the same. */
const MOST_FOR_SIGN_IN_MS = 5 * ONE_SEC_IN_MS;

/** The same for who is let in whatever can't be read, or takes long. */
export const readEnrollmentsForSignIn = (session: Session): Promise<Enrollments | undefined> =>
  waitAtMost(
    MOST_FOR_SIGN_IN_MS,
    readEnrollments(session).catch(() => undefined),
  );

async function readEnrollmentsFromNewSession(): Promise<
  { data: Enrollments | null } | { error: typeof NO_SESSION }
> {
  logger.debug('Fetching session for getUserEnrollments query');
  const session = await getSession();
  if (!session) {
    logger.debug('Failed to get session for getUserEnrollments query');
    return { error: NO_SESSION };
  }
  logger.debug('Refreshing session for getUserEnrollments query');
  const refreshed = await refreshSession(session, 0);
  const enrollments = refreshed
    ? await readEnrollments(refreshed, { forceRefetch: true }).catch(() => null)
    : null;
  logger.info(`User enrollments obtained via session token: ${Object.keys(enrollments ?? {})}`);
  return { data: enrollments };
}
