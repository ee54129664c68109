/*
 * Adds the cash-advance endpoints to the shared API: opting in and out, drawing and repaying, and
 * reading the account and its transactions. The three queries provide one cache tag, which the two
 * opt requests name as touched. Those two also carry an isDone check that reads the account's
 * status through isOptedOut; drawing and repaying carry none.
 */
import { type ApiStore, readNow } from '@/core/api/baseQuery/commands';
import { BANKING_TRANSACTION_FETCH_LIMIT, POST } from '@/core/api/constants/generalConstants';
import { HALDEN_CASH_ADVANCE_CACHE_TAG } from '@/core/api/constants/haldenConstants';
import { vantuHaldenApi } from '@/core/api/families/vantuHaldenApi';
import { pageAfter } from '@/core/api/pageAfter';
import { selectActiveCashAdvanceAccountIdFromEnrollment } from '@/core/enrollments/enrollmentIdSelectors';
import {
  CASH_ADVANCE_HALDEN_BASE_API_URL,
  CASH_ADVANCE_PATHS,
  type CashAdvanceAccount,
  CashAdvanceAccountStatus,
  type CashAdvanceOptBody,
  type CashAdvanceOptInReply,
  type CashAdvancePaymentBody,
  type CashAdvanceRequestBody,
  type CashAdvanceTransaction,
  type CashAdvanceTransactionsReply,
} from './endpoints';

type Account = { account_id: string };
type Transaction = Account & { transaction_id: string; sequence_number: string | number };

/**
 * Puts the base before the path and fills in the account: 'a/1' with the payments path gives
 * /cash-advance/v1/accounts/a%2F1/payments. Encoding keeps an id within its own segment, and also
 * escapes $, which replace would otherwise read as a pattern. Paths without the placeholder need
 * no id.
 */
const urlOf = (path: string, accountId = '') =>
  `/${CASH_ADVANCE_HALDEN_BASE_API_URL}${path.replace(':accountId', encodeURIComponent(accountId))}`;

/**
 * Account 'a', transaction 't' and number 7 give /cash-advance/v1/accounts/a/transactions/t/7. The
 * number is part of the address, so the transaction's id alone isn't enough.
 */
const urlOfTransaction = ({ account_id, transaction_id, sequence_number }: Transaction) =>
  urlOf(CASH_ADVANCE_PATHS.TRANSACTION, account_id)
    .replace(':transactionId', encodeURIComponent(transaction_id))
    .replace(':sequenceNumber', encodeURIComponent(sequence_number));

/** The screens say themselves what went wrong, and whether money moved. */
const extraOptions = { showErrorModal: false };
const tags = [HALDEN_CASH_ADVANCE_CACHE_TAG] as const;

/** What the account says of it. For whoever has none yet, only the session will tell. */
async function isOptedOut(store: ApiStore): Promise<{ isOut?: boolean; account_id: string }> {
  const account_id = selectActiveCashAdvanceAccountIdFromEnrollment(store.getState()) ?? '';
  // Leaves isOut undefined, which the callers below tell apart from false, an account that isn't
  // opted out.
  if (!account_id) return { account_id };
  // cashAdvanceApi is declared further down. That works because this line runs when a check is
  // made, after the module has loaded.
  const { getCashAdvanceAccount } = cashAdvanceApi.endpoints;
  const args = { cash_advance_account_id: account_id };
  const { status } = await readNow(store, getCashAdvanceAccount, args);
  return { isOut: status === CashAdvanceAccountStatus.OptedOut, account_id };
}

export const cashAdvanceApi = vantuHaldenApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    optInCashAdvance: build.mutation<CashAdvanceOptInReply, CashAdvanceOptBody>({
      query: (body) => ({
        url: urlOf(CASH_ADVANCE_PATHS.OPT_IN),
        method: POST,
        body,
        touches: tags,
        // The account's status outweighs hasYes, which decides only where there is no account to
        // ask. OPTED_OUT gives isOut true, so the result is false; AVAILABLE gives isOut false, so
        // the opt-in counts as done and the account's id becomes the reply.
        isDone: async (store, hasYes) => {
          const { isOut, account_id } = await isOptedOut(store);
          const isIn = isOut === undefined ? hasYes : !isOut;
          return isIn && { reply: { account_id } };
        },
      }),
      extraOptions,
    }),
    optOutCashAdvance: build.mutation<void, CashAdvanceOptBody>({
      query: (body) => ({
        url: urlOf(CASH_ADVANCE_PATHS.OPT_OUT),
        method: POST,
        body,
        touches: tags,
        // Compared with true because isOut is undefined for a customer without an account, and
        // that doesn't count as opted out.
        isDone: async (store) => (await isOptedOut(store)).isOut === true,
      }),
      extraOptions,
    }),
    requestCashAdvance: build.mutation<void, Account & CashAdvanceRequestBody>({
      // The account goes into the address and the rest, with the idempotency key, into the body.
      // The key comes from the caller, who must send the same one when repeating the same advance.
      query: ({ account_id, ...body }) => ({
        url: urlOf(CASH_ADVANCE_PATHS.ADVANCES, account_id),
        method: POST,
        body,
      }),
      extraOptions,
    }),
    payCashAdvance: build.mutation<void, Account & CashAdvancePaymentBody>({
      // Split like the request above, with the same duty for the key: a new key makes a new
      // payment.
      query: ({ account_id, ...body }) => ({
        url: urlOf(CASH_ADVANCE_PATHS.PAYMENTS, account_id),
        method: POST,
        body,
      }),
      extraOptions,
    }),

    getCashAdvanceAccount: build.query<CashAdvanceAccount, { cash_advance_account_id: string }>({
      query: ({ cash_advance_account_id: id }) => urlOf(CASH_ADVANCE_PATHS.ACCOUNT, id),
      providesTags: tags,
      extraOptions,
    }),
    getCashAdvanceTransactions: build.infiniteQuery<
      CashAdvanceTransactionsReply,
      Account,
      string | undefined
    >({
      infiniteQueryOptions: {
        initialPageParam: undefined,
        getNextPageParam: pageAfter(({ next }) => next),
        // Read anew, the list begins with its first page again.
        refetchCachedPages: false,
      },
      // The first page is asked for with next undefined, later ones with the value that the
      // previous reply gave.
      query: ({ queryArg: { account_id }, pageParam: next }) => ({
        url: urlOf(CASH_ADVANCE_PATHS.TRANSACTIONS, account_id),
        params: { limit: BANKING_TRANSACTION_FETCH_LIMIT, next },
      }),
      providesTags: tags,
      extraOptions,
    }),
    getCashAdvanceTransactionDetails: build.query<CashAdvanceTransaction, Transaction>({
      query: urlOfTransaction,
      providesTags: tags,
      extraOptions,
    }),
  }),
});

/**
 * Drawing and repaying have no hook here; they can be reached through cashAdvanceApi.endpoints.
 */
export const {
  useOptInCashAdvanceMutation,
  useOptOutCashAdvanceMutation,
  useGetCashAdvanceAccountQuery,
  useLazyGetCashAdvanceAccountQuery,
  useGetCashAdvanceTransactionsInfiniteQuery,
  useGetCashAdvanceTransactionDetailsQuery,
} = cashAdvanceApi;
