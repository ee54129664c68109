import { currentDate, subFromDate } from '@/core/dates/dateArithmetic';
import { toDateFormat } from '@/core/dates/formatDate';
import {
  CUSTOM_AMOUNT_RANGE,
  CUSTOM_DATE_RANGE,
  type SearchFilterItem,
  type SearchFilters,
} from './searchFilters';

/** What activity is searched for; what is left out doesn't filter. Days are yyyy-MM-dd, amounts dollars. */
export type ActivitySearch = {
  name?: string;
  category?: string[];
  start?: string;
  end?: string;
  min?: number;
  max?: number;
};

export type ActivitySearchState = {
  search: ActivitySearch;
  filters: SearchFilters;
  /** As they are with nothing selected. */
  initialFilters: SearchFilters;
  /** Filters were changed and don't count yet. */
  isFilterActive: boolean;
};

const NO_PERIOD = { start: undefined, end: undefined };
const NO_AMOUNTS = { min: undefined, max: undefined };

export const startActivitySearch = (initialFilters: SearchFilters): ActivitySearchState => ({
  search: {},
  filters: initialFilters,
  initialFilters,
  isFilterActive: false,
});

/** Searches by the pills that are selected now. */
export function applySearchFilters(state: ActivitySearchState): ActivitySearchState {
  const { category, amountRange } = state.filters;
  const categories = category.filter(isSelected).map(({ key }) => key);
  return {
    ...state,
    isFilterActive: false,
    search: {
      ...state.search,
      category: categories.length ? categories : undefined,
      ...getPeriod(state.filters),
      ...(amountRange.some(isSelected) ? {} : NO_AMOUNTS),
    },
  };
}

/** Searches for a name, or for none any more; filters that wait are applied with it. */
export function searchByName(state: ActivitySearchState, name?: string): ActivitySearchState {
  const next = { ...state, search: { ...state.search, name } };
  return name && state.isFilterActive ? applySearchFilters(next) : next;
}

/** A press in the filter panel, which counts once the filters are applied. */
export const toggleFilter = (
  state: ActivitySearchState,
  pill: SearchFilterItem,
  selected: boolean,
): ActivitySearchState => ({ ...markPill(state, pill, selected), isFilterActive: true });

/** Takes a selected filter out of the search at once. */
export function removeSelectedFilter(
  state: ActivitySearchState,
  pill: SearchFilterItem,
): ActivitySearchState {
  const { search } = state;
  const category = search.category?.filter((key) => key !== pill.key);
  const without = {
    CATEGORY: { category: category?.length ? category : undefined },
    DATE_RANGE: NO_PERIOD,
    AMOUNT_RANGE: NO_AMOUNTS,
  };
  return { ...markPill(state, pill, false), search: { ...search, ...without[pill.type] } };
}

/** Searches between two days, together with all other filters. */
export const setCustomDateRange = (
  state: ActivitySearchState,
  { start, end, label }: { start: string; end: string; label: string },
): ActivitySearchState =>
  applySearchFilters({
    ...markPill(state, { key: CUSTOM_DATE_RANGE, type: 'DATE_RANGE' }, true, label),
    search: { ...state.search, start, end },
  });

/** Searches between two amounts in dollars, of which 0 is no limit. */
export const setCustomAmountRange = (
  state: ActivitySearchState,
  { min, max, label }: { min: number; max: number; label: string },
): ActivitySearchState =>
  applySearchFilters({
    ...markPill(
      state,
      { key: CUSTOM_AMOUNT_RANGE, type: 'AMOUNT_RANGE' },
      min > 0 || max > 0,
      label,
    ),
    search: { ...state.search, min: min || undefined, max: max || undefined },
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
  return days ? { start: toDay(subFromDate(today, { days })), end: toDay(today) } : NO_PERIOD;
}

const toDay = (date: Date) => toDateFormat(date, 'ln_year_ln_month_ln_day');

const LISTS = {
  CATEGORY: 'category',
  DATE_RANGE: 'dateRange',
  AMOUNT_RANGE: 'amountRange',
} as const;

type Pill = Pick<SearchFilterItem, 'key' | 'type'>;

/** A pill that is let go of has its first label again. Of dates and amounts one counts at a time. */
function markPill(state: ActivitySearchState, pill: Pill, selected: boolean, label?: string) {
  const { filters, initialFilters } = state;
  const list = LISTS[pill.type];
  const isOneOfMany = pill.type === 'CATEGORY';
  const marked = initialFilters[list].map((initial, index) => {
    if (initial.key === pill.key) {
      return { ...initial, selected, label: (selected && label) || initial.label };
    }
    return isOneOfMany || !selected ? (filters[list][index] ?? initial) : initial;
  });
  return { ...state, filters: { ...filters, [list]: marked } };
}
