import {
  HALDEN_ENROLLMENTS_CACHE_TAG,
  HALDEN_PAY_LATER_ACCOUNT_SUMMARY_CACHE_TAG,
  HALDEN_PAY_LATER_LOAN_CACHE_TAG,
  HALDEN_PAY_LATER_LOANS_OVERVIEW_CACHE_TAG,
  HALDEN_PAY_LATER_PURCHASE_POWER_CACHE_TAG,
  POS_LOAN_BASE_URL,
} from '@/core/api/constants/haldenConstants';
import { vantuHaldenApi } from '@/core/api/families/vantuHaldenApi';
import {
  type LoansAccountSummary,
  type LoansOverview,
  PAY_LATER_PATHS,
  type PayLaterLoanWithSchedule,
  POS_LOAN_ONBOARDING_PATHS,
  type PosLoanFeatures,
  type PurchasePower,
} from './endpoints';

export type PayLaterAccount = { accountId: string };

export type PayLaterLoanKey = PayLaterAccount & { loanId: string };

export const payLaterUrl = (
  path: string,
  { accountId, loanId = '' }: PayLaterAccount & Partial<PayLaterLoanKey>,
) =>
  `/${POS_LOAN_BASE_URL}${path
    .replace(':accountId', encodeURIComponent(accountId))
    .replace(':loanId', encodeURIComponent(loanId))}`;

/** Who shows the figures says what can't be shown. */
const extraOptions = { showErrorModal: false };

export const payLaterApi = vantuHaldenApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getLoansAccountSummary: build.query<LoansAccountSummary, PayLaterAccount>({
      query: (account) => payLaterUrl(PAY_LATER_PATHS.ACCOUNT_SUMMARY, account),
      providesTags: (_summary, _error, { accountId }) => [
        { type: HALDEN_PAY_LATER_ACCOUNT_SUMMARY_CACHE_TAG, id: accountId },
      ],
      extraOptions,
    }),
    getLoansOverview: build.query<LoansOverview, PayLaterAccount>({
      query: (account) => payLaterUrl(PAY_LATER_PATHS.LOANS_OVERVIEW, account),
      providesTags: (_overview, _error, { accountId }) => [
        { type: HALDEN_PAY_LATER_LOANS_OVERVIEW_CACHE_TAG, id: accountId },
      ],
      extraOptions,
    }),
    getLoanById: build.query<PayLaterLoanWithSchedule, PayLaterLoanKey>({
      query: (loan) => payLaterUrl(PAY_LATER_PATHS.LOAN, loan),
      providesTags: (_loan, _error, { accountId, loanId }) => [
        { type: HALDEN_PAY_LATER_LOAN_CACHE_TAG, id: `${accountId}-${loanId}` },
      ],
      extraOptions,
    }),
    getPurchasePower: build.query<PurchasePower, PayLaterAccount>({
      query: (account) => payLaterUrl(PAY_LATER_PATHS.PURCHASE_POWER, account),
      providesTags: [HALDEN_PAY_LATER_PURCHASE_POWER_CACHE_TAG],
      extraOptions,
    }),
    getPosLoanFeatures: build.query<PosLoanFeatures, { userId: string }>({
      query: ({ userId }) => ({
        url: `/${POS_LOAN_BASE_URL}${POS_LOAN_ONBOARDING_PATHS.FEATURES}`,
        params: { user_id: userId },
      }),
      // The features are loaded ahead, before the customer has asked for anything.
      extraOptions: { showErrorModal: false },
      providesTags: [HALDEN_ENROLLMENTS_CACHE_TAG],
    }),
  }),
});

export const {
  useGetLoansAccountSummaryQuery,
  useGetLoansOverviewQuery,
  useLazyGetLoansOverviewQuery,
  useGetLoanByIdQuery,
  useGetPurchasePowerQuery,
  useGetPosLoanFeaturesQuery,
} = payLaterApi;
