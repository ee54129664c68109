import {
  BANKING_BASE_URL,
  BANKING_TRANSACTION_FETCH_LIMIT,
} from '@/core/api/constants/generalConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import type { DisputableTransactionsReply } from './DisputableTransaction';

const disputableTransactionsApi = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getDisputableTransactions: build.infiniteQuery<
      DisputableTransactionsReply,
      { userId: string; pocketId: string },
      number
    >({
      infiniteQueryOptions: { initialPageParam: 1, getNextPageParam: ({ next }) => next },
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
    }),
  }),
});

export const { useGetDisputableTransactionsInfiniteQuery } = disputableTransactionsApi;
