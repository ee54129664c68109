import { type ApiStore, readNow } from '@/core/api/baseQuery/commands';
import { POST } from '@/core/api/constants/generalConstants';
import {
  CREDIT_SCORE_APPLICATION_BASE_URL,
  HALDEN_CREDIT_SCORE_APPLICATIONS_CACHE_TAG,
} from '@/core/api/constants/haldenConstants';
import { IDEMPOTENCY_KEY_HEADER } from '@/core/api/constants/headers';
import { vantuHaldenApi } from '@/core/api/families/vantuHaldenApi';
import { forgetIfDeclined } from '@/core/enrollments/productsToCome';
import type { AppDispatch } from '@/core/store/createStore';
import { createUuid } from '@/platform/createUuid';
import {
  type CreditScoreApplicationReply,
  CREDIT_SCORE_APPLICATION_PATHS as PATHS,
  type StartCreditScoreApplicationBody,
  type SubmitCreditScoreApplicationBody,
} from './endpoints';

type Application = { application_id: string };

const urlOf = (path: string, { application_id = '' }: Partial<Application> = {}) =>
  `/${CREDIT_SCORE_APPLICATION_BASE_URL}${path.replace(':applicationId', encodeURIComponent(application_id))}`;

type Command = {
  dispatch: AppDispatch;
  queryFulfilled: Promise<{ data: CreditScoreApplicationReply }>;
};

/** Whoever has the application open sees it change at once. */
async function patchApplication(_: unknown, { dispatch, queryFulfilled }: Command): Promise<void> {
  const reply = await queryFulfilled.then(
    ({ data }) => data,
    () => undefined,
  );
  if (!reply?.application) return;
  const { application_id } = reply.application;
  dispatch(
    haldenCreditScoreOnboardingApi.util.updateQueryData(
      'getCreditScoreApplicationByApplicationId',
      { application_id },
      (cached) => void Object.assign(cached, reply),
    ),
  );
}

const SCORE = 'vantu_credit_insights';
const forgetScoreIfDeclined = forgetIfDeclined<CreditScoreApplicationReply>(
  SCORE,
  ({ application }) => application.state,
);

/** Where the reply got lost, the application tells whether it was decided. */
async function readDecision(
  store: ApiStore,
  application: Application,
): Promise<false | { reply: CreditScoreApplicationReply }> {
  const { getCreditScoreApplicationByApplicationId: get } =
    haldenCreditScoreOnboardingApi.endpoints;
  const reply = await readNow(store, get, application);
  return ['APPROVED', 'DECLINED'].includes(reply.application.state) && { reply };
}

/** The application for a credit score of those whose identity isn't known yet. */
export const haldenCreditScoreOnboardingApi = vantuHaldenApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    startCreditScoreOnboardingApplication: build.mutation<
      CreditScoreApplicationReply,
      StartCreditScoreApplicationBody
    >({
      query: (body) => ({
        url: urlOf(PATHS.START),
        method: POST,
        headers: { [IDEMPOTENCY_KEY_HEADER]: createUuid() },
        body,
      }),
      onQueryStarted: patchApplication,
    }),
    submitCreditScoreApplication: build.mutation<
      CreditScoreApplicationReply,
      Application & SubmitCreditScoreApplicationBody
    >({
      query: ({ accepted_tcs, ...application }) => ({
        url: urlOf(PATHS.SUBMIT, application),
        method: 'PATCH',
        body: { accepted_tcs },
        opens: () => ({ product: SCORE }),
        isDone: (store) => readDecision(store, application),
      }),
      async onQueryStarted(...started) {
        await patchApplication(...started);
        await forgetScoreIfDeclined(...started);
      },
    }),
    getCreditScoreApplicationByApplicationId: build.query<CreditScoreApplicationReply, Application>(
      {
        query: (application) => urlOf(PATHS.APPLICATION, application),
        providesTags: [HALDEN_CREDIT_SCORE_APPLICATIONS_CACHE_TAG],
        extraOptions: { showErrorModal: false },
      },
    ),
  }),
});

export const {
  useStartCreditScoreOnboardingApplicationMutation,
  useSubmitCreditScoreApplicationMutation,
  useGetCreditScoreApplicationByApplicationIdQuery,
} = haldenCreditScoreOnboardingApi;
