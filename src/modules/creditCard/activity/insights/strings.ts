/*
 * Adds the texts of the spending insights to the shared string table as soon as the module is
 * loaded. It exports nothing and is imported for this side effect, so that the keys are there
 * before a component looks one up.
 */
import { addStrings } from '@/core/strings/stringTable';

// The placeholders stand in plain quotes, so they remain text until a lookup fills them by name;
// in backticks they would be evaluated here. The percent sign is in the string while the plus or
// minus comes with the value: "+50.00" becomes "+50.00%". Some keys are put together from parts in
// code, such as those ending in Up, Down or Categories, so a search for the whole key won't find
// their use.
addStrings({
  creditCardSpendingInsightsFTUXHeader: 'See where your money goes',
  creditCardSpendingInsightsFTUXSubtitle:
    'Look back at any week, month, or year, and at what you spent the most on.',

  week: 'Week',
  month: 'Month',
  year: 'Year',

  creditCardSpendingInsightsPrevious: 'Previous ${period}',
  creditCardSpendingInsightsNext: 'Next ${period}',

  creditCardTransactionReward: '${reward} points',
  creditCardSpendingInsightsTotalSpending: 'Total spending',
  creditCardSpendingInsightsChartUp: '${amount} more than the ${period} before (${percentage}%)',
  creditCardSpendingInsightsChartDown: '${amount} less than the ${period} before (${percentage}%)',
  creditCardSpendingInsightsChartNoChange: 'The same as the ${period} before',
  creditCardSpendingInsightsChartNoPreviousData:
    'Nothing to compare with from the ${period} before',
  creditCardSpendingInsightsChartNoSpending: 'You spent nothing this ${period}',
  creditCardSpendingInsightsChartNoSpendingCategory: 'You spent nothing in this category',

  creditCardSpendingInsightsFailed: 'Your spending couldn’t be loaded',
  creditCardSpendingInsightsRetry: 'Try again',

  creditCardSpendingInsightsCategoriesAll: 'All',
  creditCardSpendingInsightsListTitle: 'Categories',
  creditCardSpendingInsightsListCategoryTitle: 'Transactions',
  creditCardSpendingInsightsListNoTransactions: 'No transactions',
  creditCardSpendingInsightsListTransaction: 'transaction',
  creditCardSpendingInsightsListTransactions: 'transactions',
  creditCardSpendingInsightsListCategory: 'category',
  creditCardSpendingInsightsListCategories: 'categories',
});
