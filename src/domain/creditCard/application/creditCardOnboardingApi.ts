import { type ApiStore, type CommandRules, readNow } from '@/core/api/baseQuery/commands';
import { ASKED_ONCE } from '@/core/api/constants/generalConstants';
import {
  HALDEN_CREDIT_CARD_ACCOUNT_CACHE_TAG,
  HALDEN_CREDIT_CARD_CARDS_CACHE_TAG,
} from '@/core/api/constants/haldenConstants';
import { vantuHaldenApi } from '@/core/api/families/vantuHaldenApi';
import { fillIn } from '@/core/api/fillIn';
import {
  forgetProductToCome,
  noteProductToCome,
  type Opening,
} from '@/core/enrollments/productsToCome';
import type { AppDispatch } from '@/core/store/createStore';
import type { RootState } from '@/core/store/rootReducer';
import { selectSessionUserId } from '@/core/store/slices/sessionSlice';
import type { Utms } from '@/core/store/slices/utmsSlice';
import { CREDIT_CARD_BASE_URL } from '../endpoints';
import {
  APPLICATION_PATHS,
  type CreditCardApplication,
  type CreditCardApplicationFlow,
  type CreditCardApplicationLead,
  type CreditCardApplicationReply,
  type CreditCardApplicationState,
  type CreditCardQuickScreenDetails,
  type QuickScreenAction,
  type SubmitApplicationBody,
} from './endpoints';

type Application = { application_id: string };
type QuickScreen = { cc_quickscreen_user_id: string; sig?: string };

const urlOf = (path: string, id = '') =>
  `/${CREDIT_CARD_BASE_URL}${path.replace(/:\w+/, encodeURIComponent(id))}`;

/** An applicant may take long over the questions and the terms, and no page watches these meanwhile. */
const keepUnusedDataFor = Number.POSITIVE_INFINITY;

/** Who asks says what couldn't be done, and goes on or not. */
const extraOptions = { showErrorModal: false };

type Request = {
  dispatch: AppDispatch;
  getState: () => unknown;
  queryFulfilled: Promise<{ data: CreditCardApplicationReply }>;
};

/** What the service answers of an application is read from then on without another request. */
async function keepApplication(_argument: unknown, { dispatch, queryFulfilled }: Request) {
  try {
    const { data } = await queryFulfilled;
    const { application_id } = data.application;
    await dispatch(
      creditCardOnboardingApi.util.upsertQueryData('getApplication', { application_id }, data),
    );
  } catch {
    // The caller hears of it.
  }
}

const CARD: Opening = { product: 'vantu_credit_card' };
const WITHOUT_CARD: CreditCardApplicationState[] = [
  'DECLINED',
  'IDV_STEP_UP_REQUIRED',
  'CALL_OSN_STEP_UP_REQUIRED',
];

/** An application's record says whether a card is on its way, also where the offer was taken on another device. */
async function followCard(_application: Application, { getState, queryFulfilled }: Request) {
  const reply = await queryFulfilled.catch(() => undefined);
  const userId = selectSessionUserId(getState() as RootState);
  if (!reply || !userId) return;
  const { state } = reply.data.application;
  if (state === 'ACCEPTED') await noteProductToCome(userId, CARD);
  else if (WITHOUT_CARD.includes(state)) await forgetProductToCome(userId, CARD.product);
}

/** Whoever asked to be judged first has nothing until they accept. */
function findOpening(application: Application, { getState }: ApiStore): Opening | undefined {
  const { getApplication } = creditCardOnboardingApi.endpoints;
  const known = getApplication.select(application)(getState()).data?.application;
  const isOnlyJudged =
    known?.application_flow === 'PRE_QUALIFICATION' && known.state !== 'APPROVED';
  return isOnlyJudged ? undefined : CARD;
}

type Looked = ReturnType<NonNullable<CommandRules['isDone']>>;

/** Where only the reply got lost, the application has left the state from which a step leads on. */
async function findNextState(application: Application, store: ApiStore): Looked {
  const { getApplication } = creditCardOnboardingApi.endpoints;
  const before = getApplication.select(application)(store.getState() as RootState).data;
  const reply = await readNow(store, getApplication, application);
  return reply.application.state !== before?.application.state && { reply };
}

/** The newest one that waits for its questions, as nobody needs two. */
async function findBegunApplication(flow: CreditCardApplicationFlow, store: ApiStore): Looked {
  const { getApplications } = creditCardOnboardingApi.endpoints;
  const { applications } = await readNow(store, getApplications, undefined);
  const application = applications.findLast(
    ({ application_flow, state }) => application_flow === flow && state === 'STARTED',
  );
  return application ? { reply: { application } } : false;
}

/** A step of the application; its reply says where it stands now. */
const step = <Body = void>(path: string) => ({
  query: ({ application_id, ...body }: Application & Body) => ({
    url: urlOf(path, application_id),
    method: 'POST',
    body,
    opens: (store: ApiStore) => findOpening({ application_id }, store),
    // The customer may hold the card some seconds before its account can be read.
    touches: [HALDEN_CREDIT_CARD_ACCOUNT_CACHE_TAG, HALDEN_CREDIT_CARD_CARDS_CACHE_TAG] as const,
    // The next page goes by the reply.
    isDone: async (store: ApiStore, hasYes: boolean) =>
      hasYes || findNextState({ application_id }, store),
  }),
  extraOptions,
  onQueryStarted: keepApplication,
});

/** The credit card's application: what is offered, asked and decided. */
export const creditCardOnboardingApi = vantuHaldenApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getApplications: build.query<{ applications: CreditCardApplication[] }, void>({
      query: () => urlOf(APPLICATION_PATHS.APPLICATIONS),
      transformResponse: fillIn<{ applications: CreditCardApplication[] }>({ applications: [] }),
      keepUnusedDataFor: 0,
      extraOptions,
      providesTags: ASKED_ONCE,
    }),
    getApplication: build.query<CreditCardApplicationReply, Application>({
      query: ({ application_id }) => urlOf(APPLICATION_PATHS.APPLICATION, application_id),
      keepUnusedDataFor,
      extraOptions,
      onQueryStarted: followCard,
      providesTags: ASKED_ONCE,
    }),
    createCreditCardOnboardingApplication: build.mutation<
      CreditCardApplicationReply,
      {
        application_flow: CreditCardApplicationFlow;
        application_lead_id?: string;
        attribution: Utms;
      }
    >({
      query: (body) => ({
        url: urlOf(APPLICATION_PATHS.APPLICATIONS),
        method: 'POST',
        body,
        isDone: (store) => findBegunApplication(body.application_flow, store),
      }),
      extraOptions,
      onQueryStarted: keepApplication,
    }),
    submitCreditCardOnboardingApplication: build.mutation<
      CreditCardApplicationReply,
      Application & SubmitApplicationBody
    >(step<SubmitApplicationBody>(APPLICATION_PATHS.SUBMIT)),
    acceptCreditCardOnboardingApplication: build.mutation<CreditCardApplicationReply, Application>(
      step(APPLICATION_PATHS.ACCEPT),
    ),
    creditCardPersonaSubmit: build.mutation<CreditCardApplicationReply, Application>(
      step(APPLICATION_PATHS.PERSONA),
    ),
    creditCardUpdateApplicationEmail: build.mutation<void, Application & { email: string }>({
      query: ({ application_id, email }) => ({
        url: urlOf(APPLICATION_PATHS.EMAIL, application_id),
        method: 'PUT',
        body: { email },
      }),
      extraOptions,
    }),
    verifyCreditCardOnboardingSSN: build.mutation<
      { match: boolean },
      Application & { last_four_ssn: string }
    >({
      query: ({ application_id, last_four_ssn }) => ({
        url: urlOf(APPLICATION_PATHS.VERIFY_SSN, application_id),
        method: 'POST',
        body: { last_four_ssn },
      }),
      extraOptions,
    }),
    getApplicationLead: build.query<CreditCardApplicationLead, { application_lead_id: string }>({
      query: ({ application_lead_id }) => urlOf(APPLICATION_PATHS.LEAD, application_lead_id),
      extraOptions,
      providesTags: ASKED_ONCE,
    }),

    getQuickScreenDetails: build.query<CreditCardQuickScreenDetails, QuickScreen>({
      query: ({ cc_quickscreen_user_id, sig }) => ({
        url: urlOf(APPLICATION_PATHS.QUICK_SCREEN, cc_quickscreen_user_id),
        params: { sig },
      }),
      // Without an offer the reply may also be an empty record. Which card is offered stands beside the offer.
      transformResponse: (details: CreditCardQuickScreenDetails) =>
        details?.offer_details
          ? {
              ...details,
              offer_details: { ...details.offer_details, card_type: details.offer_type },
            }
          : null,
      keepUnusedDataFor,
      extraOptions,
      providesTags: ASKED_ONCE,
    }),
    declineQuickScreenOffer: build.mutation<void, QuickScreen>({
      query: ({ cc_quickscreen_user_id }) => ({
        url: urlOf(APPLICATION_PATHS.QUICK_SCREEN_DECLINE, cc_quickscreen_user_id),
        method: 'POST',
      }),
      extraOptions,
      async onQueryStarted(quickScreen, { dispatch, queryFulfilled }) {
        try {
          await queryFulfilled;
        } catch {
          return;
        }
        // The places that offered it stop doing so at once.
        void dispatch(
          creditCardOnboardingApi.util.upsertQueryData('getQuickScreenDetails', quickScreen, null),
        );
      },
    }),
    creditCardOnboardingTrackFOOCAction: build.mutation<
      void,
      QuickScreen & { action_type: QuickScreenAction }
    >({
      query: ({ cc_quickscreen_user_id, action_type }) => ({
        url: urlOf(APPLICATION_PATHS.QUICK_SCREEN_ACTIONS, cc_quickscreen_user_id),
        method: 'POST',
        body: { action_type },
      }),
      extraOptions,
    }),
  }),
});

export const {
  useLazyGetApplicationsQuery,
  useGetApplicationQuery,
  useLazyGetApplicationQuery,
  useCreateCreditCardOnboardingApplicationMutation,
  useSubmitCreditCardOnboardingApplicationMutation,
  useAcceptCreditCardOnboardingApplicationMutation,
  useCreditCardPersonaSubmitMutation,
  useCreditCardUpdateApplicationEmailMutation,
  useVerifyCreditCardOnboardingSSNMutation,
  useGetApplicationLeadQuery,
  useGetQuickScreenDetailsQuery,
  useDeclineQuickScreenOfferMutation,
  useCreditCardOnboardingTrackFOOCActionMutation,
} = creditCardOnboardingApi;
