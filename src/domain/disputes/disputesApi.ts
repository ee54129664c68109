import {
  ASKED_ONCE,
  BANKING_BASE_URL,
  BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
  BANKING_TRANSACTION_FETCH_LIMIT,
  COMMAND,
  POST,
} from '@/core/api/constants/generalConstants';
import { IDEMPOTENCY_KEY_HEADER } from '@/core/api/constants/headers';
import { vantuApi } from '@/core/api/families/vantuApi';
import { pageAfter } from '@/core/api/pageAfter';
import { createUuid } from '@/platform/createUuid';
import {
  CUSTOMER_SERVICE,
  type DisputableTransactionsReply,
  type DisputeIntakeForm,
  type DisputeIntakeSubmitResult,
  type DisputeQuestionnaireReply,
  type DisputeStatusArgs,
  type DisputeStatusReply,
  type DisputeTimelineArgs,
  type DisputeTimelineReply,
  type SubmitDisputeIntakeBody,
} from './endpoints';

type SubmitDisputeIntakeArgs = {
  form: DisputeIntakeForm;
  userId: string;
  pocketId?: string;
  claimId: string;
  /** One for the same form: sent again it gets the first reply, and another form is refused. */
  key: string;
};

/** Under its key a command is done once, however often its reply gets lost. */
const command = (command_name: string, args: object, key = createUuid()) => ({
  url: `/${CUSTOMER_SERVICE}/${COMMAND}`,
  method: POST,
  headers: { [IDEMPOTENCY_KEY_HEADER]: key },
  body: { command_name, ...args },
});

const disputesApi = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    generateTransactionDisputeForm: build.mutation<DisputeQuestionnaireReply, { userId: string }>({
      query: ({ userId }) => command('CREATE_DISPUTE_INTAKE_QUESTIONNAIRE', { user_id: userId }),
    }),
    submitDisputeIntakeForm: build.mutation<DisputeIntakeSubmitResult, SubmitDisputeIntakeArgs>({
      query: ({ form, userId, pocketId, claimId, key }) =>
        command(
          'SUBMIT_DISPUTE_INTAKE_QUESTIONNAIRE',
          {
            user_id: userId,
            pocket_id: pocketId,
            claim_id: claimId,
            form,
          } satisfies SubmitDisputeIntakeBody,
          key,
        ),
      // The form says itself whether the dispute was sent.
      extraOptions: { showErrorModal: false },
    }),

    getDisputableTransactions: build.infiniteQuery<
      DisputableTransactionsReply,
      { userId: string; pocketId: string },
      number
    >({
      infiniteQueryOptions: {
        initialPageParam: 1,
        getNextPageParam: pageAfter(({ next }) => next),
      },
      query: ({ queryArg: { userId, pocketId }, pageParam }) => ({
        url: `/${BANKING_BASE_URL}/disputes/transactions`,
        params: {
          user_id: userId,
          pocket_id: pocketId,
          page: pageParam,
          limit: BANKING_TRANSACTION_FETCH_LIMIT,
        },
      }),
      // The list says itself what went wrong.
      extraOptions: { showErrorModal: false },
      // The next form mustn't offer what this one has disputed.
      keepUnusedDataFor: 0,
      providesTags: ASKED_ONCE,
    }),

    getDisputeStatus: build.query<DisputeStatusReply, DisputeStatusArgs>({
      query: ({ userId, pocketId, transactionId }) => ({
        url: `/${BANKING_BASE_URL}/dispute/status`,
        // The back end spells these with a capital, here and nowhere else.
        params: { user_Id: userId, pocket_Id: pocketId, trn_Id: transactionId || undefined },
      }),
      providesTags: [BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG],
      extraOptions: { showErrorModal: false },
    }),
    getDisputeTimeline: build.query<DisputeTimelineReply, DisputeTimelineArgs>({
      query: ({ userId, transactionId }) => ({
        url: `/${BANKING_BASE_URL}/disputes/timeline/${encodeURIComponent(transactionId)}`,
        params: { user_id: userId },
      }),
      providesTags: [BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG],
      extraOptions: { showErrorModal: false },
    }),
  }),
});

export const {
  useGenerateTransactionDisputeFormMutation,
  useSubmitDisputeIntakeFormMutation,
  useGetDisputableTransactionsInfiniteQuery,
  useGetDisputeStatusQuery,
  useGetDisputeTimelineQuery,
} = disputesApi;
