import { createSelector } from '@reduxjs/toolkit';
import { ASKED_ONCE, TC_BASE_URL } from '@/core/api/constants/generalConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import { toList } from '@/core/api/fillIn';
import type { TermsReference } from '@/core/onboarding/OnboardingApplication';
import { ProfilePIIUpdateStatus } from '@/core/profile/types';
import type { RootState } from '@/core/store/rootReducer';

/** A legal document and its version, of which a higher one is newer. It is accepted just as it was read. */
export type TermsDocument = TermsReference & {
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
      transformResponse: toList,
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

type Version = TermsReference['version'];

/** Counts each part by itself: "1.10" is newer than "1.9". */
function isNewer(one: Version, other: Version): boolean {
  const [parts, others] = [one, other].map((version) => String(version).split('.').map(Number));
  const difference = parts?.map((part, index) => part - (others?.[index] ?? 0)).find(Boolean);
  return (difference ?? 0) > 0;
}

/** Customers agree to the newest version, and to no other. */
export const findNewestDocument = (documents: TermsDocument[] | undefined, name: string) =>
  documents
    ?.filter((document) => document.name === name)
    .reduce<TermsDocument | undefined>(
      (newest, document) =>
        newest && isNewer(newest.version, document.version) ? newest : document,
      undefined,
    );

/** The newest document that credit score enrolment requires; an empty record when there is none. */
export const getCreditScoreRequiredTCsSelect = createSelector(
  getUserTermsAndConditionsSelect,
  (documents): Partial<TermsDocument> | undefined =>
    documents && (findNewestDocument(documents, CREDIT_SCORE_REQUIRED_TC_NAME) ?? {}),
);

/**
 * The customer's copies of the required documents, in the order in which they are required. Each keeps the
 * version as it was required, in which form it is accepted.
 */
export const filterForRequiredTCS = <Document extends TermsReference>(
  documents: Document[],
  required: TermsReference[],
) =>
  required.flatMap(({ name, version }) => {
    const versions = documents.filter((document) => document.name === name);
    const found =
      versions.find((document) => String(document.version) === String(version)) ??
      versions.find((document) => Number(document.version) === Number(version));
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
