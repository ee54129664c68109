import { skipToken } from '@reduxjs/toolkit/query/react';
import { useState } from 'react';
import { toDateFormat } from '@/core/dates/formatDate';
import { toFormatValuePattern } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetBankingPocketsPocketIdSearchMetaDataQuery } from '@/domain/banking/bankingPocketsApi';
import type { PocketSearchMetaData } from '@/domain/transactions/endpoints';
import type { FilterPillPress } from '../activityPage/FilterPanel';
import { CUSTOM_DATE_RANGE } from '../activityPage/searchFilters';
import {
  applySearchFilters,
  handleSearchSelect,
  removeSelectedFilter,
  type SearchSuggestion,
  setCustomAmountRange,
  setCustomDateRange,
  startPocketSearch,
  toggleFilter,
} from './pocketSearch';
import './strings';

/** What a pocket's activity is searched for, and what the activity page changes of it. */
export function usePocketSearch(pocketId: string) {
  const [state, setState] = useState(startPocketSearch);
  const suggestions = toSuggestions(usePocketSearchSuggestions(pocketId).searchMetaData);
  const { searchParams, filterData } = state;
  const hasCustomDates = filterData.dateRange.some(
    ({ key, selected }) => key === CUSTOM_DATE_RANGE && selected,
  );
  const pressFilter: FilterPillPress = (pill, action) => {
    if (action !== 'set') setState((last) => toggleFilter(last, pill, action === 'add'));
  };
  return {
    searchParams,
    page: {
      suggestions,
      filters: filterData,
      dateRange: hasCustomDates
        ? { start: toDay(searchParams.from_date), end: toDay(searchParams.end_date) }
        : undefined,
      amountRange: {
        min: searchParams.min_trn_amount ?? 0,
        max: searchParams.max_trn_amount ?? 0,
      },
      onSearch: (name: string | undefined) => {
        const known = suggestions.find((suggestion) => suggestion.name === name);
        const typed = name ? { type: 'merchantType' as const, name } : undefined;
        setState((last) => handleSearchSelect(last, known ?? typed));
      },
      onCategoryFilterPress: pressFilter,
      onDateFilterPress: pressFilter,
      onAmountFilterPress: pressFilter,
      onSelectedFilterPress: (pill: Parameters<FilterPillPress>[0]) =>
        setState((last) => removeSelectedFilter(last, pill)),
      onSubmitCustomDateRange: (start: string, end: string, label: string) =>
        setState((last) => setCustomDateRange(last, { start, end, label })),
      onSubmitCustomAmountRange: (min: number, max: number) =>
        setState((last) =>
          setCustomAmountRange(last, { min, max, label: getAmountRangeLabel(min, max) }),
        ),
      onApplyFilters: () => setState(applySearchFilters),
    },
  };
}

/** The names that a pocket's activity has by now. */
function usePocketSearchSuggestions(pocketId: string | undefined) {
  const { currentData } = useGetBankingPocketsPocketIdSearchMetaDataQuery(
    pocketId ? { pocketId } : skipToken,
    { refetchOnMountOrArgChange: true },
  );
  return { searchMetaData: currentData?.data };
}

/** Merchants first; a name that is both means the merchant. */
function toSuggestions(metaData: PocketSearchMetaData | undefined): SearchSuggestion[] {
  const { merchant_names = [], transaction_names = [] } = metaData ?? {};
  const others = transaction_names.filter((name) => !merchant_names.includes(name));
  return [
    ...merchant_names.map((name) => ({ type: 'merchantType' as const, name })),
    ...others.map((name) => ({ type: 'transactionType' as const, name })),
  ];
}

const toDay = (moment: string | undefined) =>
  moment && toDateFormat(moment, 'ln_year_ln_month_ln_day');

function getAmountRangeLabel(min: number, max: number): string {
  const [lowest, highest] = [min, max].map((amount) => `$${toFormatValuePattern(amount)}`);
  if (!max) return templateTs1('customAmountFrom', { lowest });
  if (!min) return templateTs1('customAmountTo', { highest });
  return min === max ? `${lowest}` : `${lowest} – ${highest}`;
}
