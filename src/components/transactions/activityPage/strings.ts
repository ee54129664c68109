import { addStrings } from '@/core/strings/stringTable';

addStrings({
  transactionSearchPlaceholder: 'Search transactions',
  transactionSearchFilters: 'Filters',
  transactionSearchApply: 'Show results',
  transactionSearchRemoveFilter: 'Remove ${filter}',

  transactionSearchEmptyHeader: 'No transactions found',
  transactionSearchEmptySubHeader: 'Try another name or fewer filters.',
  transactionSearchFailed: 'Your activity couldn’t be loaded',
  transactionSearchMoreFailed: 'The next transactions couldn’t be loaded',
  transactionSearchRetry: 'Try again',

  filterCategoryHeader: 'Category',
  dateCategoryHeader: 'Date',
  amountCategoryHeader: 'Amount',

  transaction30Dayslabel: 'Last 30 days',
  transaction60Dayslabel: 'Last 60 days',
  transaction90Dayslabel: 'Last 90 days',
  transactionCustomDateRangelabel: 'Custom date range',
  transactionCustomAmountlabel: 'Custom amount',

  customDateRangeFrom: 'From',
  customDateRangeTo: 'To',
  customDateRangePick: 'Pick a day',
  customRangeApply: 'Apply',
  customAmountLowest: 'Lowest amount',
  customAmountHighest: 'Highest amount',
  customAmountNoLimit: 'Leave it at 0 for no limit.',
  customAmountReversed: 'This must be at least the lowest amount.',
});
