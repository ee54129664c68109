/*
 * Adds three read queries for credit builder accounts to the shared API: the accounts themselves,
 * the transactions of one, and its latest activity card. Accounts are corrected as they arrive,
 * before they are cached, so the selectors and status rules that read them needn't know of the
 * correction. The accounts carry the tag that the credit builder commands name in `touches`; the
 * other two queries carry the activity tag.
 */
import {
  BANKING_ACTIVITY_CACHE_TAG,
  BANKING_BASE_URL,
  BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
} from '@/core/api/constants/generalConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import { toList } from '@/core/api/fillIn';
import type { PocketTransactionsArgs } from '@/domain/banking/bankingPocketsApi';
import type { TransactionListTransaction } from '@/domain/transactions/endpoints';
import type { CreditBuilderActivityCard, CreditBuilderPocket } from './endpoints';

/**
 * Encoding keeps an id within its one path segment: `a/b` becomes `a%2Fb`.
 */
const pathOf = (pocketId: string) =>
  `/${BANKING_BASE_URL}/credit-builder-pockets/${encodeURIComponent(pocketId)}`;

/** The payment for whose lack an account was closed stays in its records, and can't be made any more. */
const askNothingIfCanceled = (pocket: CreditBuilderPocket): CreditBuilderPocket =>
  pocket.credit_builder_loan_terms?.loan_status === 'CANCELED'
    ? {
        ...pocket,
        credit_builder_payment_summary: {
          ...pocket.credit_builder_payment_summary,
          due_status: 'NONE',
        },
      }
    : pocket;

export const creditBuilderPocketsApi = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    /** Takes all ids in one text, separated by commas. */
    getCreditBuilderPockets: build.query<CreditBuilderPocket[], { pocketIds: string }>({
      query: ({ pocketIds }) => ({
        url: `/${BANKING_BASE_URL}/credit-builder-pockets`,
        params: { pocket_ids: pocketIds },
      }),
      // A null answer has to become a list before map can run. For a canceled account due_status
      // turns to NONE, so an OVERDUE left in its records no longer makes creditBuilderStatusOf
      // report it; the date and the amounts stay as they came.
      transformResponse: (pockets: CreditBuilderPocket[] | null) =>
        toList(pockets).map(askNothingIfCanceled),
      extraOptions: { showErrorModal: false },
      providesTags: [BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG],
    }),
    getCreditBuilderPocketsPocketIdTransactions: build.query<
      TransactionListTransaction[],
      PocketTransactionsArgs
    >({
      query: ({ pocketId, userId, limit }) => ({
        url: `${pathOf(pocketId)}/transactions`,
        params: { user_id: userId, limit },
      }),
      transformResponse: toList,
      providesTags: [BANKING_ACTIVITY_CACHE_TAG],
      extraOptions: { showErrorModal: false },
    }),
    getLatestCreditBuilderActivityCard: build.query<
      CreditBuilderActivityCard,
      { pocketId: string; userId: string }
    >({
      query: ({ pocketId, userId }) => ({
        url: `${pathOf(pocketId)}/activity-card`,
        params: { user_id: userId },
      }),
      extraOptions: { showErrorModal: false },
      providesTags: [BANKING_ACTIVITY_CACHE_TAG],
    }),
  }),
});

export const {
  useGetCreditBuilderPocketsQuery,
  useGetCreditBuilderPocketsPocketIdTransactionsQuery,
  useGetLatestCreditBuilderActivityCardQuery,
} = creditBuilderPocketsApi;
