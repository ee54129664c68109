import { createSelector } from '@reduxjs/toolkit';
import { ASKED_ONCE, TC_BASE_URL } from '@/core/api/constants/generalConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import { ProfilePIIUpdateStatus } from '@/core/profile/types';
import type { RootState } from '@/core/store/rootReducer';

/** A legal document and its version. */
type TermsDocument = {
  name: string;
  /** Higher is newer. */
  version: number;
  /** Text of the link to it. */
  display_name: string;
  /** Address of the page. */
  path: string;
};

/** Legal documents the app looks for among those of a customer. */
export const CREDIT_SCORE_REQUIRED_TC_NAME = 'CREDIT_REPORT_AUTHORIZATION';
export const TC_ECBSV_NAME = 'ECBSV_CONSENT';
export const E_SIGN_AGREEMENT_KEY = 'ESIGN_DISCLOSURE_AND_CONSENT';
export const DEPOSIT_ACCOUNT_AGREEMENT = 'DEPOSIT_AGREEMENT';
export const LOAN_AUTO_PAY_AGREEMENT_HTML = 'LOAN_AUTO_PAY_AGREEMENT_HTML';

type Argument = { userId: string };

const termsApi = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getUserTermsAndConditions: build.query<TermsDocument[], Argument>({
      query: ({ userId }) => `/${TC_BASE_URL}/v2/users/${userId}/documents?all_versions=true`,
      transformResponse: (documents: TermsDocument[]) => documents.map(withVersionNumber),
      extraOptions: { showErrorModal: false },
      providesTags: ASKED_ONCE,
    }),
  }),
});

export const {
  useGetUserTermsAndConditionsQuery,
  useLazyGetUserTermsAndConditionsQuery,
  usePrefetch: usePrefetchTCs,
} = termsApi;

/** Those kept from before the last read failed may be out of date. */
export const getUserTermsAndConditionsSelect = (state: RootState, argument: Argument) => {
  const { data, isError } = termsApi.endpoints.getUserTermsAndConditions.select(argument)(state);
  return isError ? undefined : data;
};

/** Some services write a document's version as text; everything after the reading counts in numbers. */
export const withVersionNumber = <Document extends { version: number | string }>(
  document: Document,
): Omit<Document, 'version'> & { version: number } => ({
  ...document,
  version: Number(document.version),
});

/** Customers agree to the newest version, and to no other. */
export const findNewestDocument = (documents: TermsDocument[] | undefined, name: string) =>
  documents
    ?.filter((document) => document.name === name)
    .reduce<TermsDocument | undefined>(
      (newest, document) => (newest && newest.version > document.version ? newest : document),
      undefined,
    );

/** The newest document that credit score enrolment requires; an empty record when there is none. */
export const getCreditScoreRequiredTCsSelect = createSelector(
  getUserTermsAndConditionsSelect,
  (documents): Partial<TermsDocument> | undefined =>
    documents && (findNewestDocument(documents, CREDIT_SCORE_REQUIRED_TC_NAME) ?? {}),
);

type Versioned<Version> = { name: string; version: Version };

/**
 * The customer's copies of the required documents, in the order in which they are required. Each keeps the
 * version as it was required, in which form it is accepted.
 */
export const filterForRequiredTCS = <Document extends Versioned<number>>(
  documents: Document[],
  required: Versioned<number | string>[],
) =>
  required.flatMap(({ name, version }) => {
    const found = documents.find(
      (document) => document.name === name && document.version === Number(version),
    );
    return found ? { ...found, version } : [];
  });

type Customer = {
  isLoansUser: boolean;
  isCreditInsightsUser: boolean;
  isPayLaterUser: boolean;
  isCreditCardUser: boolean;
  hasNoEnrollments: boolean;
  piiUpdateStatus?: string;
};

/** Whether the checking account may be offered with terms to accept, the customer being known already. */
export const shouldGetTCsForDDACrossSell = (customer: Customer) =>
  customer.isLoansUser ||
  customer.isCreditInsightsUser ||
  customer.isPayLaterUser ||
  customer.isCreditCardUser ||
  (customer.hasNoEnrollments && customer.piiUpdateStatus === ProfilePIIUpdateStatus.RESTRICTED);
