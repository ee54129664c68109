/*
 * Adds a query to the shared vantuApi that reads one virtual card of a pocket by its id, and
 * exports the hook for it. The reply carries the cache tag of pockets and transactions, so
 * whatever invalidates that tag makes a card on screen load again.
 */
import {
  BANKING_BASE_URL,
  BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
} from '@/core/api/constants/generalConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import type { PocketVirtualCard } from './debitCards';

export const bankingPocketVirtualCardsApi = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getBankingPocketVirtualCardsPocketVirtualCardId: build.query<
      PocketVirtualCard,
      { pocketVirtualCardId: string }
    >({
      // Encoded, so that a slash or question mark in the id stays within its path segment.
      query: ({ pocketVirtualCardId }) =>
        `/${BANKING_BASE_URL}/pocket-virtual-cards/${encodeURIComponent(pocketVirtualCardId)}`,
      // The card's screen says itself what went wrong, and offers another try.
      extraOptions: { showErrorModal: false },
      providesTags: [BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG],
    }),
  }),
});

export const { useGetBankingPocketVirtualCardsPocketVirtualCardIdQuery } =
  bankingPocketVirtualCardsApi;
