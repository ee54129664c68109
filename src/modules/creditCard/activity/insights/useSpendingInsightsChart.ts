import { isSameMonth } from 'date-fns/isSameMonth';
import { isSameWeek } from 'date-fns/isSameWeek';
import { currentDate } from '@/core/dates/dateArithmetic';
import type { SpendingInsight } from '@/domain/creditCard/endpoints';
import { useGetCreditCardSpendingInsights } from '@/domain/creditCard/useGetCreditCardSpendingInsights';
import { useSpendingInsightsFTUXControl } from '@/domain/creditCard/useSpendingInsightsFTUXControl';
import { getCreditCardTransactionCategoryIconProps } from '../transactionIcons';
import { buildChartPercentage } from './buildChartPercentage';
import { type SpendingInsightPeriod, SpendingInsightViewType, type ViewType } from './periods';

export type ChartOptions = {
  period: SpendingInsightPeriod;
  /** A category's name, or none. */
  selectedCategory: string | null;
  viewType: ViewType;
};

/** What the ring of a period shows: its shares, the one selected, and how it compares. */
export function useSpendingInsightsChart({ period, selectedCategory, viewType }: ChartOptions) {
  const insights = useGetCreditCardSpendingInsights({
    startDate: period.start,
    endDate: period.end,
  });
  const { spendingInsights, categories } = insights;
  const { seenDate } = useSpendingInsightsFTUXControl();
  const selectedInsight = selectedCategory
    ? (categories.find(({ category }) => category.name === selectedCategory) ??
      withoutSpending(selectedCategory))
    : null;
  const totalSpent = spendingInsights?.total_spend ?? 0;
  return {
    chartData: toSegments(categories),
    selectedIndex: selectedInsight && categories.indexOf(selectedInsight),
    selectedInsight,
    totalSpent,
    totalRewards: categories.reduce((sum, each) => sum + each.total_rewards_earned, 0),
    comparison: buildChartPercentage({
      current: selectedInsight ? selectedInsight.transaction_spend : totalSpent,
      previous: (selectedInsight ?? spendingInsights)?.total_previous_spend ?? 0,
      viewType,
      categorySelected: selectedInsight !== null,
      showZeroSpentDescription: isFirstPeriod(seenDate, viewType),
    }),
    isLoading: insights.isFetching,
    isError: insights.isError,
    refetch: insights.refetch,
  };
}

const withoutSpending = (name: string): SpendingInsight => ({
  category: { name },
  transaction_spend: 0,
  total_previous_spend: 0,
  total_rewards_earned: 0,
  transaction_count: 0,
});

const toSegments = (categories: SpendingInsight[]) =>
  categories
    .filter(({ transaction_spend }) => transaction_spend > 0)
    .map(({ category: { name }, transaction_spend }) => ({
      value: transaction_spend,
      color: getCreditCardTransactionCategoryIconProps(name).wellColor,
      id: name,
    }));

/** Whoever is new to the insights may wonder why nothing is compared. */
function isFirstPeriod(seenDate: Date | null, viewType: ViewType): boolean {
  if (!seenDate) return true;
  if (viewType === SpendingInsightViewType.YEARLY) return false;
  return viewType === SpendingInsightViewType.MONTHLY
    ? isSameMonth(seenDate, currentDate())
    : isSameWeek(seenDate, currentDate(), { weekStartsOn: 0 });
}
