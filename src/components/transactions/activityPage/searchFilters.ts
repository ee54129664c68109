import { templateTs1 } from '@/core/strings/templateTs1';
import './strings';

type SearchFilterType = 'CATEGORY' | 'DATE_RANGE' | 'AMOUNT_RANGE';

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

export const toCategoryPill = (key: string, label: string, category: string): SearchFilterItem => ({
  key,
  label,
  category,
  selected: false,
  type: 'CATEGORY',
});

const dateRange = (key: string, label: string): SearchFilterItem => ({
  key,
  label,
  selected: false,
  type: 'DATE_RANGE',
});

/** Everything that activity can be filtered by, with nothing selected; each account has its own categories. */
export const getSearchFilters = (category: SearchFilterItem[]): SearchFilters => ({
  category,
  dateRange: [
    dateRange('LAST_30_DAYS', templateTs1('transaction30Dayslabel')),
    dateRange('LAST_60_DAYS', templateTs1('transaction60Dayslabel')),
    dateRange('LAST_90_DAYS', templateTs1('transaction90Dayslabel')),
    dateRange(CUSTOM_DATE_RANGE, templateTs1('transactionCustomDateRangelabel')),
  ],
  amountRange: [
    {
      key: CUSTOM_AMOUNT_RANGE,
      label: templateTs1('transactionCustomAmountlabel'),
      category: 'BillPay',
      selected: false,
      type: 'AMOUNT_RANGE',
    },
  ],
});
