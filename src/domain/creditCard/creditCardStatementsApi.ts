/*
 * Reads the list of an account's statements and, by id, the document of one of them. Both queries
 * join the shared API and build their paths with urlOf; the list carries the account's tag and so
 * is read anew along with the account, while a document is dropped from the cache seconds after
 * its last reader is gone.
 */
import { ASKED_ONCE } from '@/core/api/constants/generalConstants';
import { HALDEN_CREDIT_CARD_ACCOUNT_CACHE_TAG } from '@/core/api/constants/haldenConstants';
import { vantuHaldenApi } from '@/core/api/families/vantuHaldenApi';
import { fillIn } from '@/core/api/fillIn';
import {
  CREDIT_CARD_BASE_URL,
  CREDIT_CARD_PATHS,
  type CreditCardStatementDocument,
  type CreditCardStatementsReply,
} from './endpoints';

type Account = { account_id: string };

/**
 * Ids are encoded, so a slash or question mark in one can't lead to another path. The list's path
 * has no :statementId, so there the default goes unused.
 */
const urlOf = (path: string, accountId: string, statementId = '') =>
  `/${CREDIT_CARD_BASE_URL}${path
    .replace(':accountId', encodeURIComponent(accountId))
    .replace(':statementId', encodeURIComponent(statementId))}`;

/** The screens say themselves what they can't show. */
const extraOptions = { showErrorModal: false };

const statementsApi = vantuHaldenApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getCreditCardStatements: build.query<CreditCardStatementsReply, Account>({
      query: ({ account_id }) => urlOf(CREDIT_CARD_PATHS.STATEMENTS, account_id),
      transformResponse: fillIn<CreditCardStatementsReply>({ statements: [] }),
      extraOptions,
      providesTags: [HALDEN_CREDIT_CARD_ACCOUNT_CACHE_TAG],
    }),
    getCreditCardStatementDocument: build.query<
      CreditCardStatementDocument,
      Account & { statement_id: string }
    >({
      query: ({ account_id, statement_id }) =>
        urlOf(CREDIT_CARD_PATHS.STATEMENT_DOCUMENT, account_id, statement_id),
      // Long enough to get from the list to the page that shows it.
      keepUnusedDataFor: 5,
      extraOptions,
      providesTags: ASKED_ONCE,
    }),
  }),
});

export const {
  useGetCreditCardStatementsQuery,
  useGetCreditCardStatementDocumentQuery,
  useLazyGetCreditCardStatementDocumentQuery,
} = statementsApi;
