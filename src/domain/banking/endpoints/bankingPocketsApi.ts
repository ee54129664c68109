/*
 * Adds the queries for pockets, loan pockets, their transactions, search metadata and the status
 * of a debit push to the shared `vantuApi`. The two pocket lists and the two transaction lists
 * provide the same cache tag, so invalidating it refetches whichever of them are in use. Combined
 * transactions go through a function of their own, because that request depends on a flag in the
 * store.
 */
import {
  BANKING_BASE_URL,
  BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
} from '@/core/api/constants/generalConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import type { TransactionListTransaction } from '@/domain/transactions/TransactionListTransaction';
import type { CombinedTransactionsArgs, CombinedTransactionsReply } from './combinedTransactions';
import type { DebitOctStatus } from './DebitOctStatus';
import { fetchCombinedTransactions } from './fetchCombinedTransactions';
import type { LoanPocket } from './loanPocketTypes';
import type { BankingPocketsReply } from './pocketTypes';
import type { PocketSearchMetaData } from './searchTypes';

/**
 * `{ userId }` and `{ userId, unfiltered: false }` share one cache entry, while `unfiltered: true`
 * gets its own. An argument added here that changes the filtered reply must also go into the key
 * built by `samePockets`, or different replies would share an entry. That key is an object, so RTK
 * Query still puts the endpoint's name before it, which keeps pockets and loans apart.
 */
type PocketsArgs = { userId: string; unfiltered?: boolean };
export type PocketTransactionsArgs = { pocketId: string; userId: string; limit?: number };

/** Asking for a filtered reply is the same as not asking for more, so screens see what polls read. */
const samePockets = ({ queryArgs }: { queryArgs: PocketsArgs }) =>
  queryArgs.unfiltered ? queryArgs : { userId: queryArgs.userId };

const toPocketsQuery = ({ userId, unfiltered }: PocketsArgs) => ({ user_id: userId, unfiltered });

/**
 * With `overrideExisting: false`, a name that `vantuApi` already has keeps its earlier definition,
 * so endpoint names must be unique across everything injected into it.
 */
export const bankingPocketsApi = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getBankingPockets: build.query<BankingPocketsReply, PocketsArgs>({
      query: (args) => ({ url: `/${BANKING_BASE_URL}/pockets`, params: toPocketsQuery(args) }),
      serializeQueryArgs: samePockets,
      providesTags: [BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG],
      // Every screen that shows balances says itself what went wrong, and offers another try.
      extraOptions: { showErrorModal: false },
    }),

    /** Unfiltered, it also has the loans that were canceled. */
    getLoanPockets: build.query<LoanPocket[], PocketsArgs>({
      query: (args) => ({ url: `/${BANKING_BASE_URL}/loan-pockets`, params: toPocketsQuery(args) }),
      serializeQueryArgs: samePockets,
      providesTags: [BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG],
      extraOptions: { showErrorModal: false },
    }),

    getLoanPocketsPocketIdTransactions: build.query<
      TransactionListTransaction[],
      PocketTransactionsArgs
    >({
      // Encoding keeps the id within one path segment: `a/b` becomes `a%2Fb`.
      query: ({ pocketId, userId, limit }) => ({
        url: `/${BANKING_BASE_URL}/loan-pockets/${encodeURIComponent(pocketId)}/transactions`,
        params: { user_id: userId, limit },
      }),
      providesTags: [BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG],
    }),

    getBankingPocketsPocketIdCombinedTransactions: build.query<
      CombinedTransactionsReply,
      CombinedTransactionsArgs
    >({
      // `send` is the base query of `vantuApi`, already bound to this endpoint's `extraOptions`,
      // so the error setting below applies to the request made inside the function too.
      queryFn: (args, api, _options, send) => fetchCombinedTransactions(args, api, send),
      providesTags: [BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG],
      // The activity list shows its own state, such as for a search that covers too much.
      extraOptions: { showErrorModal: false },
    }),

    getBankingPocketsPocketIdSearchMetaData: build.query<
      { data: PocketSearchMetaData },
      { pocketId: string }
    >({
      query: ({ pocketId }) =>
        `/${BANKING_BASE_URL}/pockets/${encodeURIComponent(pocketId)}/search-metadata`,
      extraOptions: { showErrorModal: false },
    }),

    getBankingDebitOctOutStatus: build.query<
      { status: DebitOctStatus },
      { userId: string; debitOctId: string }
    >({
      // Without a tag, no invalidation refreshes this status; a caller that follows a push has to
      // poll or refetch.
      query: ({ userId, debitOctId }) => ({
        url: `/${BANKING_BASE_URL}/debit-oct-outs/${encodeURIComponent(debitOctId)}/status`,
        params: { user_id: userId },
      }),
      extraOptions: { showErrorModal: false },
    }),
  }),
});

export const {
  useGetBankingPocketsQuery,
  useLazyGetBankingPocketsQuery,
  useGetLoanPocketsQuery,
  useLazyGetLoanPocketsQuery,
  useGetLoanPocketsPocketIdTransactionsQuery,
  useGetBankingPocketsPocketIdCombinedTransactionsQuery,
  useLazyGetBankingPocketsPocketIdCombinedTransactionsQuery,
  useGetBankingPocketsPocketIdSearchMetaDataQuery,
  useGetBankingDebitOctOutStatusQuery,
} = bankingPocketsApi;

/**
 * Builds a selector that reads the cached reply without fetching it. It uses the same key rule as
 * the query, and gives an uninitialized result until something has asked for those pockets.
 */
export const getBankingPocketsSelect = bankingPocketsApi.endpoints.getBankingPockets.select;
