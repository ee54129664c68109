/*
 * Compares what was spent in two periods and gives a sentence, a direction for the arrow and a
 * percentage. A zero on either side is settled first, with a text that explains it or none at all,
 * and after that equal and unequal amounts part ways. The import of the strings, made for its side
 * effect, puts the texts in the table before one is looked up.
 */
import { safeToCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import { getSpendInsightsPeriodText, SpendingInsightViewType, type ViewType } from './periods';
import './strings';

/** How spending changed from one period to the next; `percentage` has no sign. */
export type SpendingInsightChartPercentage = {
  text: string;
  tick: 'NONE' | 'UP' | 'DOWN';
  /**
   * Two decimals and no percent sign; "0.00" also when there was nothing to compare.
   */
  percentage: string;
};

type Comparison = {
  /** Dollars, as is `previous`. */
  current: number;
  previous: number;
  viewType: ViewType;
  categorySelected: boolean;
  /** Explains why there is nothing to compare with yet. */
  showZeroSpentDescription: boolean;
};

export function buildChartPercentage(comparison: Comparison): SpendingInsightChartPercentage {
  const { current, previous, viewType } = comparison;
  // Keeps a `previous` of 0 out of the division below. NaN is falsy as well and ends up here.
  if (!current || !previous) {
    return { text: explainNothing(comparison), tick: 'NONE', percentage: '0.00' };
  }
  const period = getSpendInsightsPeriodText(viewType, true);
  const difference = current - previous;
  // Measured against the earlier period: 150 after 200 differs by 50, and 50 / 200 gives "25.00".
  const percentage = ((Math.abs(difference) / previous) * 100).toFixed(2);
  // Looks at the dollars and not at the rounded percentage: 100,001 after 100,000 rounds to "0.00"
  // and yet counts as more.
  if (difference === 0) {
    const text = templateTs1('creditCardSpendingInsightsChartNoChange', { period });
    return { text, tick: 'NONE', percentage };
  }
  const isMore = difference > 0;
  // The sign is put in for the sentence alone; the `percentage` returned below goes without it.
  const variables = {
    amount: safeToCurrencyFormat({ value: Math.abs(difference) }),
    percentage: `${isMore ? '+' : '-'}${percentage}`,
    period,
  };
  return {
    text: templateTs1(`creditCardSpendingInsightsChart${isMore ? 'Up' : 'Down'}`, variables),
    tick: isMore ? 'UP' : 'DOWN',
    percentage,
  };
}

/**
 * The current period is looked at first, so 0 after 0 says that nothing was spent and not that
 * there is nothing to compare with.
 */
function explainNothing(comparison: Comparison): string {
  const { current, viewType, categorySelected, showZeroSpentDescription } = comparison;
  const period = getSpendInsightsPeriodText(viewType, true);
  if (!current) {
    return categorySelected
      ? templateTs1('creditCardSpendingInsightsChartNoSpendingCategory')
      : templateTs1('creditCardSpendingInsightsChartNoSpending', { period });
  }
  // The empty text leaves the line under the ring blank. By year it stays blank even if the
  // explanation is asked for.
  return showZeroSpentDescription && viewType !== SpendingInsightViewType.YEARLY
    ? templateTs1('creditCardSpendingInsightsChartNoPreviousData', { period })
    : '';
}
