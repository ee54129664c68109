import type { FetchArgs, FetchBaseQueryError } from '@reduxjs/toolkit/query/react';
import {
  BANKING_ACTIVITY_CACHE_TAG,
  BANKING_BASE_URL,
  BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
} from '@/core/api/constants/generalConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import { fillIn, toList } from '@/core/api/fillIn';
import { pageAfter } from '@/core/api/pageAfter';
import type { AppDispatch } from '@/core/store/createStore';
import type { RootState } from '@/core/store/rootReducer';
import { selectForcedUpdateTransactionFlag } from '@/core/store/slices/appSelectors';
import { clearForcedUpdateTransactionFlag } from '@/core/store/slices/appSlice';
import type { LoanPocket } from '@/domain/loans/endpoints';
import type {
  CombinedTransactionsArgs,
  CombinedTransactionsReply,
  PocketSearchMetaData,
  TransactionListTransaction,
} from '@/domain/transactions/endpoints';
import type {
  BankingPocket,
  BankingPocketsReply,
  DebitOctStatus,
  PocketDeleteRequirements,
} from './endpoints';

type PocketsArgs = { userId: string; unfiltered?: boolean };
export type PocketTransactionsArgs = { pocketId: string; userId: string; limit?: number };

/** Asking for a filtered reply is the same as not asking for more, so screens see what polls read. */
const samePockets = ({ queryArgs }: { queryArgs: PocketsArgs }) =>
  queryArgs.unfiltered ? queryArgs : { userId: queryArgs.userId };

const toPocketsQuery = ({ userId, unfiltered }: PocketsArgs) => ({ user_id: userId, unfiltered });

/** Some of a pocket's members may stand in other places of its record. */
type PocketRecord = BankingPocket &
  Partial<PocketDeleteRequirements> & { credit_line?: Pick<BankingPocket, 'payment_summary'> };

const readPocket = ({ delete_pocket_requirements, credit_line, ...pocket }: PocketRecord) =>
  fillIn<BankingPocket>({
    members: [],
    active_features: [],
    delete_requirements: delete_pocket_requirements && { delete_pocket_requirements },
    payment_summary: credit_line?.payment_summary,
  })(pocket);

export const bankingPocketsApi = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getBankingPockets: build.query<BankingPocketsReply, PocketsArgs>({
      query: (args) => ({ url: `/${BANKING_BASE_URL}/pockets`, params: toPocketsQuery(args) }),
      transformResponse: (pockets: PocketRecord[] | null) => toList(pockets).map(readPocket),
      serializeQueryArgs: samePockets,
      providesTags: [BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG],
      // Every screen that shows balances says itself what went wrong, and offers another try.
      extraOptions: { showErrorModal: false },
    }),

    /** Unfiltered, it also has the loans that were canceled. */
    getLoanPockets: build.query<LoanPocket[], PocketsArgs>({
      query: (args) => ({ url: `/${BANKING_BASE_URL}/loan-pockets`, params: toPocketsQuery(args) }),
      transformResponse: toList,
      serializeQueryArgs: samePockets,
      providesTags: [BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG],
      extraOptions: { showErrorModal: false },
    }),

    getLoanPocketsPocketIdTransactions: build.query<
      TransactionListTransaction[],
      PocketTransactionsArgs
    >({
      query: ({ pocketId, userId, limit }) => ({
        url: `/${BANKING_BASE_URL}/loan-pockets/${encodeURIComponent(pocketId)}/transactions`,
        params: { user_id: userId, limit },
      }),
      transformResponse: toList,
      providesTags: [BANKING_ACTIVITY_CACHE_TAG],
      extraOptions: { showErrorModal: false },
    }),

    getBankingPocketsPocketIdCombinedTransactions: build.query<
      CombinedTransactionsReply,
      CombinedTransactionsArgs
    >({
      queryFn: (args, api, _options, send) => fetchCombinedTransactions(args, api, send),
      providesTags: [BANKING_ACTIVITY_CACHE_TAG],
      // The activity list shows its own state, such as for a search that covers too much.
      extraOptions: { showErrorModal: false },
    }),

    /** A pocket's activity, page after page. Another search begins at its first page. */
    getPocketActivity: build.infiniteQuery<
      CombinedTransactionsReply,
      Omit<CombinedTransactionsArgs, 'page'>,
      string | undefined
    >({
      infiniteQueryOptions: {
        initialPageParam: undefined,
        getNextPageParam: pageAfter(({ next }) => next),
      },
      queryFn: ({ queryArg, pageParam }, api, _options, send) =>
        fetchCombinedTransactions({ ...queryArg, page: pageParam }, api, send),
      // The activity list says itself what went wrong.
      extraOptions: { showErrorModal: false },
      keepUnusedDataFor: 0,
      providesTags: [BANKING_ACTIVITY_CACHE_TAG],
    }),

    getBankingPocketsPocketIdSearchMetaData: build.query<
      { data: PocketSearchMetaData },
      { pocketId: string }
    >({
      query: ({ pocketId }) =>
        `/${BANKING_BASE_URL}/pockets/${encodeURIComponent(pocketId)}/search-metadata`,
      providesTags: [BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG],
      extraOptions: { showErrorModal: false },
    }),

    getBankingDebitOctOutStatus: build.query<
      { status: DebitOctStatus },
      { userId: string; debitOctId: string }
    >({
      query: ({ userId, debitOctId }) => ({
        url: `/${BANKING_BASE_URL}/debit-oct-outs/${encodeURIComponent(debitOctId)}/status`,
        params: { user_id: userId },
      }),
      extraOptions: { showErrorModal: false },
      providesTags: [BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG],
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
  useGetPocketActivityInfiniteQuery,
  useGetBankingPocketsPocketIdSearchMetaDataQuery,
  useGetBankingDebitOctOutStatusQuery,
} = bankingPocketsApi;

export const getBankingPocketsSelect = bankingPocketsApi.endpoints.getBankingPockets.select;

type Reply = { data?: unknown; error?: FetchBaseQueryError };
type Api = { dispatch: AppDispatch; getState: () => unknown };

/**
 * One page; the first one asked for after money has moved is read anew by the back end. So is the first
 * since the app was opened, as nobody knows then what has moved before.
 */
async function fetchCombinedTransactions(
  args: CombinedTransactionsArgs,
  { dispatch, getState }: Api,
  send: (request: FetchArgs) => Reply | PromiseLike<Reply>,
) {
  const flags = selectForcedUpdateTransactionFlag(getState() as RootState);
  const isForced = flags[args.pocketId] !== false;
  const { data, error } = await send(combinedTransactionsRequest(args, isForced));
  if (error) return { error };
  if (isForced) dispatch(clearForcedUpdateTransactionFlag(args.pocketId));
  return { data: data as CombinedTransactionsReply };
}

/** The back end keeps a pocket's list; once money has moved it must be told to read it anew. */
function combinedTransactionsRequest(args: CombinedTransactionsArgs, isForced: boolean): FetchArgs {
  const url = `/${BANKING_BASE_URL}/pockets/${encodeURIComponent(args.pocketId)}/transaction/all`;
  return args.use_new_refresh_endpoint
    ? { url: isForced ? `${url}/refresh` : url, params: args }
    : { url, params: { ...args, force_refresh: isForced } };
}
