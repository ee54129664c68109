/*
 * Adds the read endpoints for an account's transactions, check deposits, recurring transfers and
 * cash flow to the shared vantuApi. Each query builds its request with at, some reshape the reply
 * before it is cached, and the tags decide which entries an invalidation makes stale. Components
 * read through the generated hooks and other code through the selectors at the end; both find an
 * entry by its endpoint and arguments.
 */
import {
  BANKING_ACTIVITY_CACHE_TAG,
  BANKING_BASE_URL,
  BANKING_CASH_FLOW_CACHE_TAG,
  BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
} from '@/core/api/constants/generalConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import { fillIn, toList } from '@/core/api/fillIn';
import { pageAfter } from '@/core/api/pageAfter';
import type { RootState } from '@/core/store/rootReducer';
import type {
  LifetimeValues,
  RdcCheckStatus,
  RdcDepositReply,
  SearchableTransactionsArgs,
  SearchableTransactionsReply,
  ValueShowcaseTransactionsArgs,
} from '@/domain/transactions/endpoints';
import type {
  BankingTransactionDetails,
  TransactionDetailsArgs,
} from '@/domain/transactions/transactionDetails';
import {
  type ActivityReply,
  type CashFlowByTypeArgs,
  type DailyBalanceHistory,
  getDailyBalanceHistory,
  getMonthlyCashFlowHistory,
  type MonthlyCashFlow,
  type PocketCashFlowArgs,
} from './cashFlowHistory';
import type { RecurringTransfer } from './endpoints';

type UserArgs = { userId: string };
type CheckDeposits = { data: Pick<RdcCheckStatus, 'status'>[] };

/**
 * Renames userId to user_id and passes on whatever else it gets as query parameters under its own
 * name. A value meant for the path must therefore be taken out of the arguments first. For
 * example, { userId: 'u1', page: '2' } becomes user_id 'u1' and page '2'.
 */
const at = (path: string, { userId, ...params }: UserArgs & Record<string, unknown>) => ({
  url: `/${BANKING_BASE_URL}${path}`,
  params: { user_id: userId, ...params },
});
const providesTags = [BANKING_ACTIVITY_CACHE_TAG] as const;
/**
 * Cash-flow entries carry both tags, so invalidating either one refetches those in use and drops
 * the rest.
 */
const providesCashFlowTags = [...providesTags, BANKING_CASH_FLOW_CACHE_TAG] as const;

/** What an account did, over all its pockets. */
export const bankingApi = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getBankingSearchableTransactions: build.query<
      SearchableTransactionsReply,
      SearchableTransactionsArgs
    >({
      // The search arguments go out just as the caller names them, userId aside.
      query: (args) => at('/transactions/search', args),
      providesTags,
      extraOptions: { showErrorModal: false },
    }),
    getBankingTransactionsTrnIdSeqNbr: build.query<
      BankingTransactionDetails,
      TransactionDetailsArgs
    >({
      // The two identifiers leave args here, so they appear in the path only. Encoding keeps a
      // slash or question mark inside them from changing the URL.
      query: ({ transactionId, sequenceNumber, ...args }) =>
        at(
          `/transactions/${encodeURIComponent(transactionId)}/${encodeURIComponent(sequenceNumber)}`,
          args,
        ),
      // The details say themselves what went wrong, and offer another try.
      extraOptions: { showErrorModal: false },
      providesTags,
    }),
    getBankingRecurringTransfers: build.query<RecurringTransfer[], UserArgs>({
      // Tagged with pockets and transactions rather than activity, so invalidating the activity
      // tag alone leaves this list as it is.
      query: (args) => at('/recurring-transfers', args),
      transformResponse: toList,
      extraOptions: { showErrorModal: false },
      providesTags: [BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG],
    }),

    /** Answered with 404 for a customer who never deposited a check. */
    getBankingCheckDeposits: build.query<CheckDeposits, UserArgs>({
      query: (args) => at('/check-deposits', args),
      transformResponse: fillIn<CheckDeposits>({ data: [] }),
      extraOptions: { showErrorModal: false },
      providesTags,
    }),
    getBankingRdcCheckStatus: build.query<RdcCheckStatus, UserArgs & { receiptNumber: string }>({
      query: ({ receiptNumber, ...args }) =>
        at(`/check-deposits/${encodeURIComponent(receiptNumber)}`, args),
      // The spread comes first so that the requested receipt number wins over one in the reply. An
      // empty reply is passed on untouched, as an object made from it would look like a deposit
      // holding only a number.
      transformResponse: (deposit: RdcDepositReply, _meta, { receiptNumber }) =>
        deposit && { ...deposit, receipt_number: receiptNumber },
      providesTags,
      extraOptions: { showErrorModal: false },
    }),

    getCashFlowByTypeHistory: build.query<DailyBalanceHistory, CashFlowByTypeArgs>({
      query: (args) => at('/cash-flow/by-type', args),
      // The cache holds the computed history, not the raw reply. The arguments go into the
      // computation too, besides being sent with the request.
      transformResponse: (reply: ActivityReply, _meta, args) => getDailyBalanceHistory(args, reply),
      extraOptions: { showErrorModal: false },
      providesTags: providesCashFlowTags,
    }),
    getPocketCashFlowHistory: build.query<MonthlyCashFlow, PocketCashFlowArgs>({
      query: (args) => at('/cash-flow/pocket', args),
      transformResponse: (reply: ActivityReply, _meta, args) =>
        getMonthlyCashFlowHistory(args, reply),
      extraOptions: { showErrorModal: false },
      providesTags: providesCashFlowTags,
    }),

    getTransactionsLifetimeValues: build.query<LifetimeValues, UserArgs>({
      query: (args) => at('/transactions/lifetime-values', args),
      transformResponse: fillIn<LifetimeValues>({ categories: [] }),
      // Home asks for them by itself, only to tell good news.
      extraOptions: { showErrorModal: false },
      providesTags,
    }),
    getValueShowcaseTransactions: build.infiniteQuery<
      SearchableTransactionsReply,
      ValueShowcaseTransactionsArgs,
      string | undefined
    >({
      infiniteQueryOptions: {
        initialPageParam: undefined,
        getNextPageParam: pageAfter(({ next }) => next),
      },
      // The first page has pageParam undefined; later ones get what pageAfter derives from the
      // reply's next. Since page is written after the spread, it replaces any page in queryArg.
      query: ({ queryArg, pageParam }) =>
        at('/transactions/value-showcase', { ...queryArg, page: pageParam }),
      // The list says itself what went wrong.
      extraOptions: { showErrorModal: false },
      providesTags,
    }),
  }),
});

/**
 * RTK Query derives these names from the endpoint names, so renaming an endpoint renames its hook.
 * Only the search has its lazy variant exported, which waits for a call before it requests
 * anything.
 */
export const {
  useGetBankingSearchableTransactionsQuery,
  useLazyGetBankingSearchableTransactionsQuery,
  useGetBankingTransactionsTrnIdSeqNbrQuery,
  useGetBankingRecurringTransfersQuery,
  useGetBankingCheckDepositsQuery,
  useGetBankingRdcCheckStatusQuery,
  useGetCashFlowByTypeHistoryQuery,
  useGetPocketCashFlowHistoryQuery,
  useGetTransactionsLifetimeValuesQuery,
  useGetValueShowcaseTransactionsInfiniteQuery,
} = bankingApi;
const { endpoints } = bankingApi;
/**
 * Needs the same arguments as the query that loaded the data, since they form the cache key; it
 * returns a selector that reads the store and starts no request.
 */
export const getSearchableTransactions = endpoints.getBankingSearchableTransactions.select;
export const getCashFlowByTypeHistory = endpoints.getCashFlowByTypeHistory.select;
export const getPocketCashFlowHistory = endpoints.getPocketCashFlowHistory.select;
/**
 * Gives undefined until a query for this user has delivered the list.
 */
export const getRecurringTransfers = (state: RootState, userId: string) =>
  endpoints.getBankingRecurringTransfers.select({ userId })(state).data;
