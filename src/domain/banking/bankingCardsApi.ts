/*
 * Adds the debit-card endpoints to vantuApi: the list of cards, a single card and a Marqeta token
 * pair. The list is the copy that getBankingCardsSelect reads, so loading a single card also
 * writes its fresh data into the cached list.
 */
import {
  ASKED_ONCE,
  BANKING_BASE_URL,
  BANKING_CARDS_CACHE_TAG,
  BANKING_ENROLLMENT_SENSITIVE_ENDPOINT,
} from '@/core/api/constants/generalConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import { toList } from '@/core/api/fillIn';
import type { RootState } from '@/core/store/rootReducer';
import type { BankingDebitCard, MarqetaTokenPair } from './debitCards';

type UserArgs = { userId: string };

const at = (path: string, { userId }: UserArgs) => ({
  url: `/${BANKING_BASE_URL}/cards${path}`,
  params: { user_id: userId },
});

/**
 * Has an effect only while the list for this user is cached; the { userId } argument has to match
 * the one the list was queried with.
 */
const changeHeldCard = (userId: string, cardId: string, card: BankingDebitCard) =>
  bankingCardsApi.util.updateQueryData('getBankingCards', { userId }, (cards) => {
    // The draft is changed in place, field by field. A card that isn't in the list is merged into
    // a throwaway object, so it isn't added.
    Object.assign(cards.find(({ card_id }) => card_id === cardId) ?? {}, card);
  });

export const bankingCardsApi = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getBankingCards: build.query<BankingDebitCard[], UserArgs>({
      query: (args) => at('', args),
      transformResponse: toList,
      providesTags: [BANKING_CARDS_CACHE_TAG, BANKING_ENROLLMENT_SENSITIVE_ENDPOINT],
      extraOptions: { showErrorModal: false },
    }),
    getBankingCardsCardId: build.query<BankingDebitCard, UserArgs & { cardId: string }>({
      query: ({ cardId, ...args }) => at(`/${encodeURIComponent(cardId)}`, args),
      providesTags: [BANKING_CARDS_CACHE_TAG],
      /** Screens read the list, and the bank may have frozen the card meanwhile. */
      async onQueryStarted({ cardId, userId }, { dispatch, queryFulfilled }) {
        // A failed request turns into undefined here, and the cached list stays as it was.
        const card = await queryFulfilled.then(({ data }) => data).catch(() => undefined);
        if (card) dispatch(changeHeldCard(userId, cardId, card));
      },
    }),
    getBankingCardsMarqetaOneTimeUseToken: build.query<MarqetaTokenPair, UserArgs>({
      // With keepUnusedDataFor at 0 the token pair leaves the cache once nothing uses it, so a
      // later use asks for a new one.
      query: (args) => at('/marqeta/onetimeusetoken', args),
      keepUnusedDataFor: 0,
      providesTags: ASKED_ONCE,
    }),
  }),
});

export const {
  useGetBankingCardsQuery,
  useGetBankingCardsCardIdQuery,
  useGetBankingCardsMarqetaOneTimeUseTokenQuery,
} = bankingCardsApi;

/**
 * Undefined while the list hasn't loaded; reading it starts no request.
 */
export const getBankingCardsSelect = (state: RootState, userId: string) =>
  bankingCardsApi.endpoints.getBankingCards.select({ userId })(state).data;
