import { toDateFormat } from '@/core/dates/formatDate';
import type { CreditCardTransaction } from '@/domain/creditCard/endpoints';
import { useGetCreditCardSpendingInsights } from '@/domain/creditCard/useGetCreditCardSpendingInsights';
import { useSearchCreditCardTransactions } from '@/domain/creditCard/useSearchCreditCardTransactions';
import type { SpendingInsightPeriod } from './periods';

export type SpendInsightsCellItem =
  | { type: 'CATEGORY'; category: string; totalSpent: number }
  | { type: 'TRANSACTION'; transaction: CreditCardTransaction };

/** What stands under a period's chart: its categories, or all that one of them is made of. */
export function useSpendingList({ start, end }: SpendingInsightPeriod, category: string | null) {
  const { spendingInsights, categories, isError } = useGetCreditCardSpendingInsights({
    startDate: start,
    endDate: end,
  });
  const search = useSearchCreditCardTransactions(
    {
      start_date: toDateFormat(start, 'ln_year_ln_month_ln_day'),
      end_date: toDateFormat(end, 'ln_year_ln_month_ln_day'),
      category: category ? [category] : undefined,
    },
    { skip: !category, wantsAll: true },
  );
  if (category) {
    const items = search.transactions.map(
      (transaction): SpendInsightsCellItem => ({ type: 'TRANSACTION', transaction }),
    );
    const { isLoading, isHidden, hasFailed, retry } = search;
    return { items, isLoading, isMissing: isHidden, hasFailed, retry };
  }
  const items = categories
    .filter(({ transaction_spend }) => transaction_spend > 0)
    .map(
      (insight): SpendInsightsCellItem => ({
        type: 'CATEGORY',
        category: insight.category.name,
        totalSpent: insight.transaction_spend,
      }),
    );
  // The chart says that the figures are missing, and fetches them again.
  return { items, isLoading: !spendingInsights && !isError, isMissing: isError };
}
