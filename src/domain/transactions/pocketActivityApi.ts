import { BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG } from '@/core/api/constants/generalConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import type {
  CombinedTransactionsArgs,
  CombinedTransactionsReply,
} from '@/domain/banking/endpoints/combinedTransactions';
import { fetchCombinedTransactions } from '@/domain/banking/endpoints/fetchCombinedTransactions';

const pocketActivityApi = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    /** A pocket's activity, page after page. Another search begins at its first page. */
    getPocketActivity: build.infiniteQuery<
      CombinedTransactionsReply,
      Omit<CombinedTransactionsArgs, 'page'>,
      number
    >({
      infiniteQueryOptions: { initialPageParam: 1, getNextPageParam: ({ next }) => next },
      queryFn: ({ queryArg, pageParam }, api, _options, send) =>
        fetchCombinedTransactions({ ...queryArg, page: pageParam }, api, send),
      // The activity list says itself what went wrong.
      extraOptions: { showErrorModal: false },
      keepUnusedDataFor: 0,
      providesTags: [BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG],
    }),
  }),
});

export const { useGetPocketActivityInfiniteQuery } = pocketActivityApi;
