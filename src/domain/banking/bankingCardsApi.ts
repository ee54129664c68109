import {
  BANKING_BASE_URL,
  BANKING_CARDS_CACHE_TAG,
  BANKING_ENROLLMENT_SENSITIVE_ENDPOINT,
} from '@/core/api/constants/generalConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import type { BankingDebitCard, MarqetaTokenPair } from './debitCards';

type UserArgs = { userId: string };

const at = (path: string, { userId }: UserArgs) => ({
  url: `/${BANKING_BASE_URL}/cards${path}`,
  params: { user_id: userId },
});

const bankingCardsApi = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getBankingCards: build.query<BankingDebitCard[], UserArgs>({
      query: (args) => at('', args),
      providesTags: [BANKING_CARDS_CACHE_TAG, BANKING_ENROLLMENT_SENSITIVE_ENDPOINT],
      extraOptions: { showErrorModal: false },
    }),
    getBankingCardsMarqetaOneTimeUseToken: build.query<MarqetaTokenPair, UserArgs>({
      query: (args) => at('/marqeta/onetimeusetoken', args),
      keepUnusedDataFor: 0,
    }),
  }),
});

export const { useGetBankingCardsQuery, useGetBankingCardsMarqetaOneTimeUseTokenQuery } =
  bankingCardsApi;
