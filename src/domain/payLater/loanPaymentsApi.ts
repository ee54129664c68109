import {
  HALDEN_FINANCIAL_DEVICES_TAG,
  HALDEN_PAY_LATER_ACCOUNT_SUMMARY_CACHE_TAG,
  HALDEN_PAY_LATER_LOAN_CACHE_TAG,
  HALDEN_PAY_LATER_LOANS_OVERVIEW_CACHE_TAG,
  HALDEN_PAY_LATER_SETTLEMENT_OPTIONS_CACHE_TAG,
} from '@/core/api/constants/haldenConstants';
import { vantuHaldenApi } from '@/core/api/families/vantuHaldenApi';
import { invalidateHaldenTags, invalidateHaldenTagsWithDelay } from '@/core/api/invalidateTags';
import type { AppDispatch } from '@/core/store/createStore';
import {
  type LinkedPaymentMethod,
  type LinkLoanBankAccountBody,
  type LoanAutopayBody,
  type LoanPaymentBody,
  type LoanPaymentReply,
  PAY_LATER_PATHS,
  type PayLaterPaymentMethod,
  type SettlementOption,
} from './endpoints';
import { type PayLaterLoanKey, payLaterUrl } from './payLaterApi';

/** The lender's books follow a little later. */
const BOOKING_MS = 3000;

const idOf = ({ accountId, loanId }: PayLaterLoanKey) => `${accountId}-${loanId}`;

/** What changes when something is paid, or when it is set how. */
const owed = (loan: PayLaterLoanKey) => [
  { type: HALDEN_PAY_LATER_ACCOUNT_SUMMARY_CACHE_TAG, id: loan.accountId } as const,
  { type: HALDEN_PAY_LATER_LOANS_OVERVIEW_CACHE_TAG, id: loan.accountId } as const,
  { type: HALDEN_PAY_LATER_LOAN_CACHE_TAG, id: idOf(loan) } as const,
  { type: HALDEN_PAY_LATER_SETTLEMENT_OPTIONS_CACHE_TAG, id: idOf(loan) } as const,
];

/** What changes when the customer can pay with something new. */
const methods = (loan: PayLaterLoanKey) => [
  { type: HALDEN_PAY_LATER_SETTLEMENT_OPTIONS_CACHE_TAG, id: idOf(loan) } as const,
  { type: HALDEN_FINANCIAL_DEVICES_TAG, id: 'LIST' } as const,
];

/** Reads the loan anew, where nobody knows what became of a payment. */
export const refreshLoan = (dispatch: AppDispatch, loan: PayLaterLoanKey) =>
  invalidateHaldenTags(dispatch, owed(loan));

/** Lists a card that went to the lender through the vault. */
export const refreshPaymentMethods = (dispatch: AppDispatch, loan: PayLaterLoanKey) =>
  invalidateHaldenTagsWithDelay(dispatch, methods(loan), BOOKING_MS);

type Request = { dispatch: AppDispatch; queryFulfilled: Promise<unknown> };

const refreshLater =
  (tagsOf: typeof owed | typeof methods) =>
  async (loan: PayLaterLoanKey, { dispatch, queryFulfilled }: Request) => {
    try {
      await queryFulfilled;
    } catch {
      return;
    }
    await invalidateHaldenTagsWithDelay(dispatch, tagsOf(loan), BOOKING_MS);
  };

/** Who sends a command says how it ended. */
const extraOptions = { showErrorModal: false };

/** Paying a pay-later loan: how much, with what, once or by itself. */
export const injectedPayLaterHaldenApi = vantuHaldenApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getSettlementOptions: build.query<SettlementOption[], PayLaterLoanKey>({
      query: (loan) => payLaterUrl(PAY_LATER_PATHS.SETTLEMENT_OPTIONS, loan),
      providesTags: (_options, _error, loan) => [
        { type: HALDEN_PAY_LATER_SETTLEMENT_OPTIONS_CACHE_TAG, id: idOf(loan) },
      ],
      extraOptions,
    }),
    getAutopayFundingSources: build.query<PayLaterPaymentMethod[], PayLaterLoanKey>({
      query: (loan) => payLaterUrl(PAY_LATER_PATHS.FUNDING_SOURCES, loan),
      providesTags: [{ type: HALDEN_FINANCIAL_DEVICES_TAG, id: 'LIST' }],
      extraOptions,
    }),
    makeLoanPayment: build.mutation<LoanPaymentReply, PayLaterLoanKey & LoanPaymentBody>({
      query: ({ accountId, loanId, ...body }) => ({
        url: payLaterUrl(PAY_LATER_PATHS.PAYMENTS, { accountId, loanId }),
        method: 'POST',
        body,
      }),
      extraOptions,
      onQueryStarted: refreshLater(owed),
    }),
    updateLoanAutopay: build.mutation<void, PayLaterLoanKey & LoanAutopayBody>({
      query: ({ accountId, loanId, ...body }) => ({
        url: payLaterUrl(PAY_LATER_PATHS.AUTOPAY, { accountId, loanId }),
        method: 'POST',
        body,
      }),
      extraOptions,
      onQueryStarted: refreshLater(owed),
    }),
    linkPayLaterBankAccountPlaid: build.mutation<
      LinkedPaymentMethod,
      PayLaterLoanKey & LinkLoanBankAccountBody
    >({
      query: ({ accountId, loanId, ...body }) => ({
        url: payLaterUrl(PAY_LATER_PATHS.BANK_ACCOUNT, { accountId, loanId }),
        method: 'POST',
        body,
      }),
      extraOptions,
      onQueryStarted: refreshLater(methods),
    }),
  }),
});

export const {
  useGetSettlementOptionsQuery,
  useGetAutopayFundingSourcesQuery,
  useUpdateLoanAutopayMutation,
  useLinkPayLaterBankAccountPlaidMutation,
} = injectedPayLaterHaldenApi;
