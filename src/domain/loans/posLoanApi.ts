import {
  ASKED_ONCE,
  BANKING_ACTIVITY_CACHE_TAG,
  BANKING_BASE_URL,
  BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG,
  IN_APP_SPENDING_POWER_CACHE_TAG,
} from '@/core/api/constants/generalConstants';
import { vantuApi } from '@/core/api/families/vantuApi';
import { toList } from '@/core/api/fillIn';
import type { RootState } from '@/core/store/rootReducer';
import { EMPTY_ARRAY, sharedSelector } from '@/core/store/selectors';
import type { PosLoanBarcode } from '../posLoan/endpoints';
import type {
  CardLoanPaymentStatus,
  LoanActivityItem,
  LoanDisclosure,
  LoanSpendingPower,
  PosLoanVpanStatus,
} from './endpoints';

type UserArgs = { userId: string };
type ActivityArgs = UserArgs & { pocketId: string };

const posLoans = `/${BANKING_BASE_URL}/pos-loans`;

export const injectedCredtiBuilderOnboardingApi = vantuApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    /** The barcode of a loan that was applied for in the app. */
    getPOSLoanVpanStatus: build.query<PosLoanBarcode, { posLoanId: string }>({
      query: ({ posLoanId }) => `${posLoans}/${encodeURIComponent(posLoanId)}/vpan/status`,
      transformResponse: (reply: PosLoanVpanStatus) => ({
        status: reply.status,
        grovane_barcode_reference_id: reply.grovane_card_reference_id,
        loan_amount: reply.credit_limit,
        expiration: reply.grovane_card_reference_id_expiration,
      }),
      extraOptions: { showErrorModal: false },
      providesTags: ASKED_ONCE,
    }),
    getLoanDisclosures: build.query<LoanDisclosure[], UserArgs>({
      query: ({ userId }) => ({
        url: `/${BANKING_BASE_URL}/loan-disclosures`,
        params: { user_id: userId },
      }),
      transformResponse: toList,
      providesTags: [BANKING_POCKETS_AND_TRANSACTIONS_CACHE_TAG],
    }),
    getLoanActivityFeedWithSchedule: build.query<LoanActivityItem[], ActivityArgs>({
      query: ({ pocketId, userId }) => ({
        url: `${posLoans}/${encodeURIComponent(pocketId)}/activity-with-schedule`,
        params: { user_id: userId },
      }),
      transformResponse: toList,
      // The activity says itself that it couldn't be loaded.
      extraOptions: { showErrorModal: false },
      providesTags: [BANKING_ACTIVITY_CACHE_TAG],
    }),
    /** What became of a payment from a debit card. */
    getCardLoanPaymentStatus: build.query<
      { status: CardLoanPaymentStatus },
      UserArgs & { paymentId: string }
    >({
      query: ({ userId, paymentId }) => ({
        url: `/${BANKING_BASE_URL}/debit-card-payments/${encodeURIComponent(paymentId)}/status`,
        params: { user_id: userId },
      }),
      extraOptions: { showErrorModal: false },
      providesTags: ASKED_ONCE,
    }),
    getLoanSpendingPower: build.query<LoanSpendingPower, UserArgs>({
      query: ({ userId }) => ({
        url: `${posLoans}/spending-power`,
        params: { user_id: userId },
      }),
      extraOptions: { enrollments: ['vantu_pos_loan'] },
      providesTags: [IN_APP_SPENDING_POWER_CACHE_TAG],
    }),
  }),
});

export const {
  useGetPOSLoanVpanStatusQuery,
  useGetLoanDisclosuresQuery,
  useGetLoanActivityFeedWithScheduleQuery,
  useGetLoanSpendingPowerQuery,
} = injectedCredtiBuilderOnboardingApi;
const { endpoints } = injectedCredtiBuilderOnboardingApi;
export const { getPOSLoanVpanStatus } = endpoints;

export const getBankingPOSLoanVpanStatusSelect = (state: RootState, posLoanId: string) =>
  endpoints.getPOSLoanVpanStatus.select({ posLoanId })(state).data;
export const getLoanDisclosuresSelect = (state: RootState, userId: string) =>
  endpoints.getLoanDisclosures.select({ userId })(state).data;
export const getLoanSpendingPowerSelect = (state: RootState, userId: string) =>
  endpoints.getLoanSpendingPower.select({ userId })(state).data;

export const getLoanActivityFeedWithScheduleSelect =
  endpoints.getLoanActivityFeedWithSchedule.select;

export const selectLoanActivityFeedWithSchedule = sharedSelector((args: ActivityArgs) => {
  const select = getLoanActivityFeedWithScheduleSelect(args);
  return (state: RootState) => select(state).data ?? EMPTY_ARRAY;
});
