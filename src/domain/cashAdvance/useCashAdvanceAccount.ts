/*
 * Joins the enrolled account id with the account query into one flat view, with zeros for missing
 * figures. Without an id the query is skipped, and the feature's availability decides whether an
 * advance can be requested; with one, the account's status does. toRequestParams then picks from
 * that view what the request screen needs.
 */
import { currentDate, getStartOfDayInLocale } from '@/core/dates/dateArithmetic';
import { parseToLocalDate } from '@/core/dates/readDate';
import { selectActiveCashAdvanceAccountIdFromEnrollment } from '@/core/enrollments/enrollmentIdSelectors';
import { useAppSelector } from '@/core/store/hooks';
import { isBankingFeatureAvailable } from '@/domain/banking/availability/availabilityStatuses';
import { useBankingFeaturesAvailability } from '@/domain/banking/availability/useBankingFeaturesAvailability';
import { useGetCashAdvanceAccountQuery } from './cashAdvanceApi';
import { CashAdvanceAccountStatus } from './endpoints';

/** The customer's cash-advance account; its figures count only once it `isKnown`. */
export function useCashAdvanceAccount() {
  const id = useAppSelector(selectActiveCashAdvanceAccountIdFromEnrollment);
  // currentData is empty while another id loads, where data would still show the previous account.
  const {
    currentData: account,
    isError,
    refetch,
  } = useGetCashAdvanceAccountQuery({ cash_advance_account_id: id ?? '' }, { skip: !id });
  const isOffered = isBankingFeatureAvailable(useBankingFeaturesAvailability().flags.CASH_ADVANCE);
  const status = account?.status;
  // Includes the check for undefined so that account.due_date can be read behind it below.
  const isOwed = account !== undefined && (account.unpaid_balance ?? 0) > 0;
  // Without an id the zeros are final, so isKnown is true. With an id and no reply yet they are
  // placeholders: isKnown is false, and so is canRequestCashAdvance.
  return {
    isKnown: !id || account !== undefined,
    hasFailed: isError,
    /** Nothing is asked for a customer who has none. */
    refetch: async () => (id ? refetch() : undefined),
    cashAdvanceAccountId: id,
    cashAdvanceUnpaidBalance: account?.unpaid_balance ?? 0,
    cashAdvanceDueDate: account?.due_date,
    cashAdvanceRequestFeePercentage: account?.request_fee_percentage ?? 0,
    cashAdvanceRequestMinLimit: account?.request_min_limit ?? 0,
    cashAdvanceRequestMaxLimit: account?.request_max_limit ?? 0,
    canRequestCashAdvance: id ? status === CashAdvanceAccountStatus.Available : isOffered,
    isCashAdvanceWithdrawnAndNeedsPayment: isOwed,
    isCashAdvanceLate: isOwed && isPast(account.due_date),
    isOptedOutOfCashAdvance: status === CashAdvanceAccountStatus.OptedOut,
  };
}

/** Whether the whole day is over. */
function isPast(day = ''): boolean {
  // With a due date of 10 May, read as local midnight, the whole of 10 May is still in time,
  // because the two moments are equal; from 11 May it is past. A missing or unreadable date isn't
  // past.
  const date = parseToLocalDate(day);
  return date !== undefined && date < getStartOfDayInLocale(currentDate());
}

export type CashAdvanceAccountView = ReturnType<typeof useCashAdvanceAccount>;

/** What the screen that asks for an advance must know. */
export const toRequestParams = (account: CashAdvanceAccountView) => ({
  cashAdvanceAccountId: account.cashAdvanceAccountId ?? '',
  cashAdvanceRequestFeePercentage: account.cashAdvanceRequestFeePercentage,
  cashAdvanceRequestMinLimit: account.cashAdvanceRequestMinLimit,
  cashAdvanceRequestMaxLimit: account.cashAdvanceRequestMaxLimit,
  showBackButton: false,
});
