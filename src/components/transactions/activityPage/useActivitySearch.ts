import { useState } from 'react';
import {
  applySearchFilters,
  removeSelectedFilter,
  searchByName,
  setCustomAmountRange,
  setCustomDateRange,
  startActivitySearch,
  toggleFilter,
} from './activitySearch';
import type { FilterPillPress } from './FilterPanel';
import { CUSTOM_DATE_RANGE, getSearchFilters, type SearchFilterItem } from './searchFilters';

interface ActivitySearchOptions {
  getCategories: () => SearchFilterItem[];
  /** What the pill for an amount range of one's own says; 0 is no limit. */
  getAmountLabel: (min: number, max: number) => string;
}

/** What an account's activity is searched for, and what the activity page changes of it. */
export function useActivitySearch({ getCategories, getAmountLabel }: ActivitySearchOptions) {
  const [state, setState] = useState(() => startActivitySearch(getSearchFilters(getCategories())));
  const { search, filters } = state;
  const hasCustomDates = filters.dateRange.some(
    ({ key, selected }) => key === CUSTOM_DATE_RANGE && selected,
  );
  const pressFilter: FilterPillPress = (pill, action) => {
    if (action !== 'set') setState((last) => toggleFilter(last, pill, action === 'add'));
  };
  return {
    search,
    page: {
      filters,
      dateRange: hasCustomDates ? { start: search.start, end: search.end } : undefined,
      amountRange: { min: search.min ?? 0, max: search.max ?? 0 },
      onSearch: (name: string | undefined) => setState((last) => searchByName(last, name)),
      onCategoryFilterPress: pressFilter,
      onDateFilterPress: pressFilter,
      onAmountFilterPress: pressFilter,
      onSelectedFilterPress: (pill: SearchFilterItem) =>
        setState((last) => removeSelectedFilter(last, pill)),
      onSubmitCustomDateRange: (start: string, end: string, label: string) =>
        setState((last) => setCustomDateRange(last, { start, end, label })),
      onSubmitCustomAmountRange: (min: number, max: number) =>
        setState((last) =>
          setCustomAmountRange(last, { min, max, label: getAmountLabel(min, max) }),
        ),
      onApplyFilters: () => setState(applySearchFilters),
    },
  };
}
