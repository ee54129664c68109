export type SearchFilterType = 'CATEGORY' | 'DATE_RANGE' | 'AMOUNT_RANGE';

/** One filter pill. */
export type SearchFilterItem = {
  /** Of a category, the name that the back end knows. */
  key: string;
  label: string;
  selected: boolean;
  /** Picks the pill's icon. */
  category?: string;
  type: SearchFilterType;
};

export type SearchFilters = {
  category: SearchFilterItem[];
  dateRange: SearchFilterItem[];
  amountRange: SearchFilterItem[];
};

/** What a press on a pill asks for; "set" opens the sheet for a range of one's own. */
export type FilterPillAction = 'add' | 'remove' | 'set';

export const CUSTOM_DATE_RANGE = 'CUSTOM_DATE_RANGE';
export const CUSTOM_AMOUNT_RANGE = 'CUSTOM_AMOUNT_RANGE';
