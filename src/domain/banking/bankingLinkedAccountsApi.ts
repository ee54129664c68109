import {
  ASKED_ONCE,
  BANKING_BASE_URL,
  BANKING_LINKED_ACCOUNTS_CACHE_TAG,
  BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
} from '@/core/api/constants/generalConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import { toList } from '@/core/api/fillIn';
import type { LinkedAccount, LinkTokenReply } from './endpoints';

/** With `nameWithoutLastFour`, names come without the last digits of the account's number. */
export type LinkedAccountsArgs = { userId: string; nameWithoutLastFour: boolean };
/** `client` is the platform on which the session will run. */
export type LinkTokenArgs = { userId: string; client: string };

const linkedAccounts = `/${BANKING_BASE_URL}/linked-accounts`;

export const bankingLinkedAccountsApi = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getBankingLinkedAccounts: build.query<LinkedAccount[], LinkedAccountsArgs>({
      query: ({ userId, nameWithoutLastFour }) => ({
        url: linkedAccounts,
        params: { user_id: userId, name_without_last_four: nameWithoutLastFour },
      }),
      transformResponse: toList,
      // Linked accounts tell what they hold, too.
      providesTags: [BANKING_LINKED_ACCOUNTS_CACHE_TAG, BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG],
      extraOptions: { showErrorModal: false },
    }),
    /** For a new account. */
    getBankingLinkedAccountsLinkTokenV2: build.query<LinkTokenReply, LinkTokenArgs>({
      query: ({ userId, client }) => ({
        url: `${linkedAccounts}/link-token-v2`,
        params: { user_id: userId, client },
      }),
      providesTags: ASKED_ONCE,
    }),
    /** For an account that waits for the customer to confirm small deposits. */
    getBankingLinkedAccountsLinkedAccountIdLinkTokenV2: build.query<
      LinkTokenReply,
      LinkTokenArgs & { linkedAccountId: string }
    >({
      query: ({ linkedAccountId, userId, client }) => ({
        url: `${linkedAccounts}/${encodeURIComponent(linkedAccountId)}/link-token-v2`,
        params: { user_id: userId, client },
      }),
      providesTags: ASKED_ONCE,
    }),
  }),
});

export const {
  useGetBankingLinkedAccountsQuery,
  useGetBankingLinkedAccountsLinkTokenV2Query,
  useGetBankingLinkedAccountsLinkedAccountIdLinkTokenV2Query,
} = bankingLinkedAccountsApi;

export const getBankingLinkedAccountsSelect =
  bankingLinkedAccountsApi.endpoints.getBankingLinkedAccounts.select;
