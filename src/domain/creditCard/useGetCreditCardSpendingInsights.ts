import { skipToken } from '@reduxjs/toolkit/query/react';
import { toDateFormat } from '@/core/dates/formatDate';
import { useGetCreditCardInsightsQuery } from './creditCardApi';
import { useCreditCardAccountId } from './useCreditCardAccount';

type Period = { startDate: Date; endDate: Date };

/** What was spent on the credit card from one day to another; never the figures of other days. */
export function useGetCreditCardSpendingInsights({ startDate, endDate }: Period) {
  const accountId = useCreditCardAccountId();
  const { currentData, isFetching, isError, isLoading, refetch } = useGetCreditCardInsightsQuery(
    accountId
      ? {
          account_id: accountId,
          start_date: toDateFormat(startDate, 'ln_year_ln_month_ln_day'),
          end_date: toDateFormat(endDate, 'ln_year_ln_month_ln_day'),
        }
      : skipToken,
  );
  return {
    spendingInsights: currentData,
    /** The one with the most spending first. */
    categories: [...(currentData?.totals_by_category ?? [])].sort(
      (one, other) => other.transaction_spend - one.transaction_spend,
    ),
    isFetching,
    isError,
    isLoading,
    refetch,
  };
}
