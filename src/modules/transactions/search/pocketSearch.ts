import { endOfDay } from 'date-fns/endOfDay';
import { currentDate, getStartOfDayInLocale, subFromDate } from '@/core/dates/dateArithmetic';
import { readDate } from '@/core/dates/readDate';
import type { PocketSearchParams } from '@/domain/transactions/endpoints';
import {
  CUSTOM_AMOUNT_RANGE,
  CUSTOM_DATE_RANGE,
  getSearchFilters,
  type SearchFilterItem,
  type SearchFilters,
} from '../activityPage/searchFilters';

export type PocketSearchState = {
  searchParams: PocketSearchParams;
  filterData: SearchFilters;
  /** Filters were changed and don't count yet. */
  isFilterActive: boolean;
};

export type SearchSuggestion = { type: 'transactionType' | 'merchantType'; name: string };

const NO_PERIOD = { from_date: undefined, end_date: undefined };
const NO_AMOUNTS = { min_trn_amount: undefined, max_trn_amount: undefined };

export const startPocketSearch = (): PocketSearchState => ({
  searchParams: {},
  filterData: getSearchFilters(),
  isFilterActive: false,
});

/** Searches by the pills that are selected now. */
export function applySearchFilters(state: PocketSearchState): PocketSearchState {
  const { category, amountRange } = state.filterData;
  const categories = category.filter(isSelected).map(({ key }) => key);
  return {
    ...state,
    isFilterActive: false,
    searchParams: {
      ...state.searchParams,
      category: categories.length ? categories : undefined,
      ...getPeriod(state.filterData),
      ...(amountRange.some(isSelected) ? {} : NO_AMOUNTS),
    },
  };
}

/** Searches for a name, or for none any more; filters that wait are applied with it. */
export function handleSearchSelect(
  state: PocketSearchState,
  suggestion: SearchSuggestion | undefined,
): PocketSearchState {
  const name = (type: SearchSuggestion['type']) =>
    suggestion?.type === type ? suggestion.name : undefined;
  const searchParams = {
    ...state.searchParams,
    transaction_name: name('transactionType'),
    merchant_name: name('merchantType'),
  };
  const next = { ...state, searchParams };
  return suggestion && state.isFilterActive ? applySearchFilters(next) : next;
}

/** A press in the filter panel, which counts once the filters are applied. */
export const toggleFilter = (
  state: PocketSearchState,
  pill: SearchFilterItem,
  selected: boolean,
): PocketSearchState => ({
  ...state,
  filterData: markPill(state.filterData, pill, selected),
  isFilterActive: true,
});

/** Takes a selected filter out of the search at once. */
export function removeSelectedFilter(
  state: PocketSearchState,
  pill: SearchFilterItem,
): PocketSearchState {
  const { searchParams } = state;
  const category = searchParams.category?.filter((key) => key !== pill.key);
  const without = {
    CATEGORY: { category: category?.length ? category : undefined },
    DATE_RANGE: NO_PERIOD,
    AMOUNT_RANGE: NO_AMOUNTS,
  };
  return {
    ...state,
    searchParams: { ...searchParams, ...without[pill.type] },
    filterData: markPill(state.filterData, pill, false),
  };
}

/** Searches between two days, given as yyyy-MM-dd, together with all other filters. */
export const setCustomDateRange = (
  state: PocketSearchState,
  range: { start: string; end: string; label: string },
): PocketSearchState =>
  applySearchFilters({
    ...state,
    searchParams: {
      ...state.searchParams,
      ...toPeriod(readDate(range.start), readDate(range.end)),
    },
    filterData: markPill(
      state.filterData,
      { key: CUSTOM_DATE_RANGE, type: 'DATE_RANGE' },
      true,
      range.label,
    ),
  });

/** Searches between two amounts in dollars, of which 0 is no limit. */
export const setCustomAmountRange = (
  state: PocketSearchState,
  { min, max, label }: { min: number; max: number; label: string },
): PocketSearchState =>
  applySearchFilters({
    ...state,
    searchParams: {
      ...state.searchParams,
      min_trn_amount: min || undefined,
      max_trn_amount: max || undefined,
    },
    filterData: markPill(
      state.filterData,
      { key: CUSTOM_AMOUNT_RANGE, type: 'AMOUNT_RANGE' },
      min > 0 || max > 0,
      label,
    ),
  });

const isSelected = ({ selected }: SearchFilterItem) => selected;

const PRESET_DAYS: Record<string, number> = {
  LAST_30_DAYS: 30,
  LAST_60_DAYS: 60,
  LAST_90_DAYS: 90,
};

function getPeriod({ dateRange }: SearchFilters) {
  const key = dateRange.find(isSelected)?.key;
  if (key === CUSTOM_DATE_RANGE) return {};
  const days = PRESET_DAYS[key ?? ''];
  const today = currentDate();
  return days ? toPeriod(subFromDate(today, { days }), today) : NO_PERIOD;
}

/** The whole of both days, as this device's calendar has them. */
const toPeriod = (from: Date, to: Date) => ({
  from_date: getStartOfDayInLocale(from).toISOString(),
  end_date: endOfDay(to).toISOString(),
});

const LISTS = {
  CATEGORY: 'category',
  DATE_RANGE: 'dateRange',
  AMOUNT_RANGE: 'amountRange',
} as const;

type Pill = Pick<SearchFilterItem, 'key' | 'type'>;

/** A pill that is let go of has its first label again. Of dates and amounts one counts at a time. */
function markPill(filters: SearchFilters, pill: Pill, selected: boolean, label?: string) {
  const list = LISTS[pill.type];
  const isOneOfMany = pill.type === 'CATEGORY';
  const marked = getSearchFilters()[list].map((initial, index) => {
    if (initial.key === pill.key) {
      return { ...initial, selected, label: (selected && label) || initial.label };
    }
    return isOneOfMany || !selected ? (filters[list][index] ?? initial) : initial;
  });
  return { ...filters, [list]: marked };
}
