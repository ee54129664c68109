import { vantuHaldenApi } from '@/core/api/families/vantuHaldenApi';
import { selectActiveCashAdvanceAccountIdFromEnrollment } from '@/core/enrollments/enrollmentIdSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { isBankingFeatureAvailable } from '@/domain/banking/availability/availabilityStatuses';
import { useBankingFeaturesAvailability } from '@/domain/banking/availability/useBankingFeaturesAvailability';
import {
  CASH_ADVANCE_HALDEN_BASE_API_URL,
  CASH_ADVANCE_PATHS,
  type CashAdvanceAccount,
  CashAdvanceAccountStatus,
} from './endpoints';

const accountPath = (id: string) =>
  CASH_ADVANCE_PATHS.ACCOUNT.replace(':accountId', encodeURIComponent(id));

const cashAdvanceApi = vantuHaldenApi.injectEndpoints({
  overrideExisting: false,
  endpoints: (build) => ({
    getCashAdvanceAccount: build.query<CashAdvanceAccount, { cash_advance_account_id: string }>({
      query: ({ cash_advance_account_id }) =>
        `/${CASH_ADVANCE_HALDEN_BASE_API_URL}${accountPath(cash_advance_account_id)}`,
      extraOptions: { showErrorModal: false },
    }),
  }),
});

export const { useGetCashAdvanceAccountQuery, useLazyGetCashAdvanceAccountQuery } = cashAdvanceApi;

/** The customer's cash-advance account; its figures count only once it `isKnown`. */
export function useCashAdvanceAccount() {
  const id = useAppSelector(selectActiveCashAdvanceAccountIdFromEnrollment);
  const { currentData: account, isError } = useGetCashAdvanceAccountQuery(
    { cash_advance_account_id: id ?? '' },
    { skip: !id },
  );
  const isOffered = isBankingFeatureAvailable(useBankingFeaturesAvailability().flags.CASH_ADVANCE);
  const status = account?.status;
  return {
    isKnown: !id || account !== undefined,
    hasFailed: isError,
    cashAdvanceAccountId: id,
    cashAdvanceUnpaidBalance: account?.unpaid_balance ?? 0,
    cashAdvanceRequestFeePercentage: account?.request_fee_percentage ?? 0,
    cashAdvanceRequestMinLimit: account?.request_min_limit ?? 0,
    cashAdvanceRequestMaxLimit: account?.request_max_limit ?? 0,
    canRequestCashAdvance: id ? status === CashAdvanceAccountStatus.Available : isOffered,
    isCashAdvanceWithdrawnAndNeedsPayment: (account?.unpaid_balance ?? 0) > 0,
    isOptedOutOfCashAdvance: status === CashAdvanceAccountStatus.OptedOut,
  };
}

export type CashAdvanceAccountView = ReturnType<typeof useCashAdvanceAccount>;
