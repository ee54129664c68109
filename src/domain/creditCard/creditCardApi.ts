import { readMember } from '@/core/api/apiErrorPredicates';
import {
  HALDEN_CREDIT_CARD_ACCOUNT_CACHE_TAG,
  HALDEN_CREDIT_CARD_CARDS_CACHE_TAG,
} from '@/core/api/constants/haldenConstants';
import { vantuHaldenApi } from '@/core/api/families/vantuHaldenApi';
import { isFinalRefusal } from '@/core/api/isFinalRefusal';
import { baseLogger } from '@/core/logger/baseLogger';
import type { AppDispatch } from '@/core/store/createStore';
import {
  type AutopayType,
  CREDIT_CARD_BASE_URL,
  CREDIT_CARD_PATHS,
  type CreditCardAccountReply,
  type CreditCardAutopay,
  type CreditCardPayment,
  type CreditCardProfileReply,
  type CreditCardSearch,
  type CreditCardShippingStatus,
  type CreditCardSpendingInsights,
  type CreditCardsReply,
  type CreditCardTransactionsPage,
  type GrovanePlusLink,
} from './endpoints';

type Account = { account_id: string };
type Card = Account & { card_id: string };

const urlOf = (path: string, { account_id, card_id = '' }: Account & Partial<Card>) =>
  `/${CREDIT_CARD_BASE_URL}${path
    .replace(':accountId', encodeURIComponent(account_id))
    .replace(':cardId', encodeURIComponent(card_id))}`;

/** The screens that show the card say themselves what they can't show. */
const extraOptions = { showErrorModal: false };

const logger = baseLogger.extend('Credit Card');

/** Whether it may have been done all the same. */
const isInDoubt = (error: unknown) => error !== undefined && !isFinalRefusal(error);

const hasNoReply = (error: unknown) =>
  error !== undefined && typeof readMember(error, 'status') !== 'number';

/** A command about one card. Whoever sends it says what a failure means for the card. */
const cardCommand = (path: string) => ({
  query: (card: Card) => ({ url: urlOf(path, card), method: 'POST' }),
  extraOptions,
  invalidatesTags: (_reply: unknown, error: unknown) =>
    error && !isInDoubt(error) ? [] : ([HALDEN_CREDIT_CARD_CARDS_CACHE_TAG] as const),
});

type Request = { dispatch: AppDispatch; queryFulfilled: Promise<unknown> };

/** Shows the card frozen or not before the answer is there, and takes it back when there is none or another. */
const freezeCommand = (path: string, frozen: boolean) => ({
  query: (card: Card) => ({ url: urlOf(path, card), method: 'POST' }),
  extraOptions,
  invalidatesTags: (_reply: unknown, error: unknown) =>
    hasNoReply(error) ? ([HALDEN_CREDIT_CARD_CARDS_CACHE_TAG] as const) : [],
  async onQueryStarted({ account_id, card_id }: Card, { dispatch, queryFulfilled }: Request) {
    const show = (isFrozen: boolean) =>
      dispatch(
        haldenOnboardingApi.util.updateQueryData('getCreditCards', { account_id }, ({ cards }) => {
          const card = cards.find(({ cc_card_id }) => cc_card_id === card_id);
          if (card) card.frozen = isFrozen;
        }),
      );
    show(frozen);
    try {
      await queryFulfilled;
    } catch (error) {
      logger.error(`Error ${frozen ? '' : 'un'}freezing credit card: ${String(error)}`, { error });
      show(!frozen);
    }
  },
});

/** After a success the account is known without another request. */
const accountIfInDoubt = (_reply: unknown, error: unknown) =>
  isInDoubt(error) ? ([HALDEN_CREDIT_CARD_ACCOUNT_CACHE_TAG] as const) : [];

const showAutopay = (dispatch: AppDispatch, account_id: string, isEnrolled: boolean) =>
  dispatch(
    haldenOnboardingApi.util.updateQueryData(
      'getCreditCardAccount',
      { account_id },
      ({ account }) => {
        account.is_autopay_enrolled = isEnrolled;
      },
    ),
  );

export const haldenOnboardingApi = vantuHaldenApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getCreditCardAccount: build.query<CreditCardAccountReply, Account>({
      query: (args) => urlOf(CREDIT_CARD_PATHS.ACCOUNT, args),
      providesTags: [HALDEN_CREDIT_CARD_ACCOUNT_CACHE_TAG],
      extraOptions,
    }),
    getCreditCardAccountOsnProfile: build.query<CreditCardProfileReply, Account>({
      query: (args) => urlOf(CREDIT_CARD_PATHS.PROFILE, args),
      extraOptions,
    }),
    /** Asked for when the chat opens, as a token lives only minutes. */
    getOSNAccessToken: build.query<{ token: string }, Account>({
      query: (args) => urlOf(CREDIT_CARD_PATHS.ISSUER_TOKEN, args),
      keepUnusedDataFor: 0,
      extraOptions,
    }),

    getCreditCards: build.query<CreditCardsReply, Account>({
      query: (args) => urlOf(CREDIT_CARD_PATHS.CARDS, args),
      providesTags: [HALDEN_CREDIT_CARD_CARDS_CACHE_TAG],
      extraOptions,
    }),
    getCreditCardShippingStatus: build.query<CreditCardShippingStatus, Card>({
      query: (args) => urlOf(CREDIT_CARD_PATHS.SHIPPING, args),
      extraOptions,
    }),
    freezeCreditCard: build.mutation<void, Card>(freezeCommand(CREDIT_CARD_PATHS.FREEZE, true)),
    unfreezeCreditCard: build.mutation<void, Card>(
      freezeCommand(CREDIT_CARD_PATHS.UNFREEZE, false),
    ),
    replaceCard: build.mutation<void, Card>(cardCommand(CREDIT_CARD_PATHS.REPLACE)),
    reportCardLost: build.mutation<void, Card>(cardCommand(CREDIT_CARD_PATHS.REPORT_LOST)),
    reportCardStolen: build.mutation<void, Card>(cardCommand(CREDIT_CARD_PATHS.REPORT_STOLEN)),

    /** The latest ones; the rest is read by the search. */
    getCreditCardTransactions: build.query<
      CreditCardTransactionsPage,
      Account & { cursor?: string }
    >({
      query: ({ cursor, ...account }) => ({
        url: urlOf(CREDIT_CARD_PATHS.TRANSACTIONS, account),
        params: { cursor },
      }),
      providesTags: [HALDEN_CREDIT_CARD_ACCOUNT_CACHE_TAG],
      extraOptions,
    }),
    /** Without a filter, all of them. Whoever comes back starts over from the first page. */
    searchCreditCardTransactions: build.infiniteQuery<
      CreditCardTransactionsPage,
      Account & CreditCardSearch,
      string
    >({
      infiniteQueryOptions: {
        initialPageParam: '',
        getNextPageParam: ({ next_cursor }) => next_cursor || undefined,
      },
      query: ({ queryArg: { account_id, category, ...filters }, pageParam }) => ({
        url: urlOf(CREDIT_CARD_PATHS.SEARCH, { account_id }),
        params: { ...filters, category: category?.join(), cursor: pageParam || undefined },
      }),
      keepUnusedDataFor: 0,
      providesTags: [HALDEN_CREDIT_CARD_ACCOUNT_CACHE_TAG],
      extraOptions,
    }),
    getCreditCardTransactionsMerchants: build.query<{ merchants: string[] }, Account>({
      query: (args) => urlOf(CREDIT_CARD_PATHS.MERCHANTS, args),
      extraOptions,
    }),
    getCreditCardInsights: build.query<
      CreditCardSpendingInsights,
      Account & { start_date: string; end_date: string }
    >({
      query: ({ account_id, ...params }) => ({
        url: urlOf(CREDIT_CARD_PATHS.INSIGHTS, { account_id }),
        params,
      }),
      providesTags: [HALDEN_CREDIT_CARD_ACCOUNT_CACHE_TAG],
      extraOptions,
    }),

    getAccountAutopay: build.query<CreditCardAutopay, Account>({
      query: (args) => urlOf(CREDIT_CARD_PATHS.AUTOPAY, args),
      providesTags: [HALDEN_CREDIT_CARD_ACCOUNT_CACHE_TAG],
      extraOptions,
    }),
    getAutopayEligibility: build.query<{ is_eligible: boolean }, Account>({
      query: (args) => urlOf(CREDIT_CARD_PATHS.AUTOPAY_ELIGIBILITY, args),
      extraOptions,
    }),
    setUpAutopay: build.mutation<
      CreditCardAutopay,
      Account & { financial_device_id: string; autopay_type: AutopayType; amount?: number }
    >({
      query: ({ account_id, ...body }) => ({
        url: urlOf(CREDIT_CARD_PATHS.AUTOPAY, { account_id }),
        method: 'PUT',
        body,
      }),
      extraOptions,
      invalidatesTags: accountIfInDoubt,
      async onQueryStarted({ account_id }, { dispatch, queryFulfilled }) {
        try {
          const { data } = await queryFulfilled;
          void dispatch(
            haldenOnboardingApi.util.upsertQueryData('getAccountAutopay', { account_id }, data),
          );
          showAutopay(dispatch, account_id, true);
        } catch (error) {
          logger.error(`Error setting up autopay: ${String(error)}`, { error });
        }
      },
    }),
    unenrollAutopay: build.mutation<void, Account>({
      query: (account) => ({ url: urlOf(CREDIT_CARD_PATHS.AUTOPAY, account), method: 'DELETE' }),
      invalidatesTags: accountIfInDoubt,
      async onQueryStarted({ account_id }, { dispatch, queryFulfilled }) {
        try {
          await queryFulfilled;
          showAutopay(dispatch, account_id, false);
        } catch (error) {
          logger.error(`Error unenrolling autopay: ${String(error)}`, { error });
        }
      },
    }),

    creditCardMakeAPayment: build.mutation<
      void,
      { accountId: string; payment: CreditCardPayment; idempotencyKey: string }
    >({
      query: ({ accountId, payment, idempotencyKey }) => ({
        url: urlOf(CREDIT_CARD_PATHS.PAYMENTS, { account_id: accountId }),
        method: 'POST',
        body: { ...payment, idempotency_key: idempotencyKey },
      }),
      extraOptions,
      // Also after a lost reply: the payment may have been made.
      invalidatesTags: [HALDEN_CREDIT_CARD_ACCOUNT_CACHE_TAG],
    }),
    creditCardCancelPayment: build.mutation<void, { accountId: string; paymentId: string }>({
      query: ({ accountId, paymentId }) => ({
        url: urlOf(CREDIT_CARD_PATHS.PAYMENT, { account_id: accountId }).replace(
          ':paymentId',
          encodeURIComponent(paymentId),
        ),
        method: 'DELETE',
      }),
      extraOptions,
      invalidatesTags: [HALDEN_CREDIT_CARD_ACCOUNT_CACHE_TAG],
    }),
    /** Ties the customer's membership to the card, which then earns more. */
    linkGrovanePlus: build.mutation<void, Account & GrovanePlusLink>({
      query: ({ account_id, ...body }) => ({
        url: urlOf(CREDIT_CARD_PATHS.GROVANE_PLUS, { account_id }),
        method: 'POST',
        body,
      }),
      extraOptions,
      // Also after a lost reply: the membership may be linked.
      invalidatesTags: [HALDEN_CREDIT_CARD_ACCOUNT_CACHE_TAG],
    }),
  }),
});

export const {
  useGetCreditCardAccountQuery,
  useGetCreditCardAccountOsnProfileQuery,
  useLazyGetOSNAccessTokenQuery,
  useGetCreditCardsQuery,
  useGetCreditCardShippingStatusQuery,
  useFreezeCreditCardMutation,
  useUnfreezeCreditCardMutation,
  useReplaceCardMutation,
  useReportCardLostMutation,
  useReportCardStolenMutation,
  useGetCreditCardTransactionsQuery,
  useSearchCreditCardTransactionsInfiniteQuery,
  useGetCreditCardTransactionsMerchantsQuery,
  useGetCreditCardInsightsQuery,
  useGetAccountAutopayQuery,
  useGetAutopayEligibilityQuery,
  useSetUpAutopayMutation,
  useUnenrollAutopayMutation,
  useCreditCardCancelPaymentMutation,
  useLinkGrovanePlusMutation,
} = haldenOnboardingApi;
