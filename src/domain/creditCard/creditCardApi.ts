import { HALDEN_CREDIT_CARD_ACCOUNT_CACHE_TAG } from '@/core/api/constants/haldenConstants';
import { vantuHaldenApi } from '@/core/api/families/vantuHaldenApi';
import {
  CREDIT_CARD_BASE_URL,
  CREDIT_CARD_PATHS,
  type CreditCardAccountReply,
  type CreditCardQuickScreenDetails,
  type CreditCardsReply,
  type CreditCardTransactionsPage,
  QUICK_SCREEN_PATH,
} from './endpoints';

type Account = { account_id: string };

const urlOf = (path: string, { account_id }: Account) =>
  `/${CREDIT_CARD_BASE_URL}${path.replace(':accountId', encodeURIComponent(account_id))}`;

/** The screens that show the card say themselves what they can't show. */
const extraOptions = { showErrorModal: false };

export const haldenOnboardingApi = vantuHaldenApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getCreditCardAccount: build.query<CreditCardAccountReply, Account>({
      query: (args) => urlOf(CREDIT_CARD_PATHS.ACCOUNT, args),
      providesTags: [HALDEN_CREDIT_CARD_ACCOUNT_CACHE_TAG],
      extraOptions,
    }),
    getCreditCards: build.query<CreditCardsReply, Account>({
      query: (args) => urlOf(CREDIT_CARD_PATHS.CARDS, args),
      providesTags: [HALDEN_CREDIT_CARD_ACCOUNT_CACHE_TAG],
      extraOptions,
    }),
    getCreditCardTransactions: build.query<
      CreditCardTransactionsPage,
      Account & { cursor?: string }
    >({
      query: ({ cursor, ...account }) => ({
        url: urlOf(CREDIT_CARD_PATHS.TRANSACTIONS, account),
        params: { cursor },
      }),
      extraOptions,
    }),
    getQuickScreenDetails: build.query<
      CreditCardQuickScreenDetails,
      { cc_quickscreen_user_id: string }
    >({
      query: ({ cc_quickscreen_user_id: userId }) =>
        `/${CREDIT_CARD_BASE_URL}${QUICK_SCREEN_PATH.replace(':userId', encodeURIComponent(userId))}`,
      extraOptions,
    }),
  }),
});

export const {
  useGetCreditCardAccountQuery,
  useGetCreditCardsQuery,
  useGetCreditCardTransactionsQuery,
  useGetQuickScreenDetailsQuery,
} = haldenOnboardingApi;
