/*
 * Adds the pockets query to the shared API and exports its hook. Its result carries the
 * pockets-and-transactions tag, so invalidating that tag makes screens that use the query fetch it
 * again.
 */
import {
  BANKING_BASE_URL,
  BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
} from '@/core/api/constants/generalConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import type { BankingPocketsReply } from './pocketTypes';

type BankingPocketsArgs = { userId: string; unfiltered?: boolean };

export const bankingPocketsApi = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getBankingPockets: build.query<BankingPocketsReply, BankingPocketsArgs>({
      // Both arguments are part of the cache key, which keeps filtered and unfiltered replies
      // apart.
      query: ({ userId, unfiltered }) => ({
        url: `/${BANKING_BASE_URL}/pockets`,
        params: { user_id: userId, unfiltered },
      }),
      providesTags: [BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG],
      // Every screen that shows balances says itself what went wrong, and offers another try.
      extraOptions: { showErrorModal: false },
    }),
  }),
});

export const { useGetBankingPocketsQuery } = bankingPocketsApi;
