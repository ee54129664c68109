/*
 * Builds the filter pills for category, date range and amount range. Each pill keeps apart the key
 * that identifies it, the label that the customer reads and the name that picks its icon. Labels
 * are looked up when getSearchFilters is called, and each call returns new objects, so a caller
 * can mark pills as selected without touching another's.
 */
import { templateTs1 } from '@/core/strings/templateTs1';
import {
  CUSTOM_AMOUNT_RANGE,
  CUSTOM_DATE_RANGE,
  type SearchFilterItem,
  type SearchFilters,
} from './SearchFilterItem';
import './strings';

/**
 * Key, label and icon may all differ: the pill with the key "Auto & Transport" takes its icon from
 * "Transportation", and the one with the key "Cash" takes it from "Paycheck".
 */
const category = (key: string, label: string, icon: string): SearchFilterItem => ({
  key,
  label,
  category: icon,
  selected: false,
  type: 'CATEGORY',
});

/**
 * Leaves the category out, so these pills name no icon.
 */
const dateRange = (key: string, label: string): SearchFilterItem => ({
  key,
  label,
  selected: false,
  type: 'DATE_RANGE',
});

/** Everything that a pocket's activity can be filtered by, with nothing selected. */
export const getSearchFilters = (): SearchFilters => ({
  category: [
    category('Shopping', templateTs1('transactionShoppingLabel'), 'Shopping'),
    category('Food & Dining', templateTs1('transactionFoodLabel'), 'Food'),
    category('Auto & Transport', templateTs1('transactionTransportationLabel'), 'Transportation'),
    category('Entertainment', templateTs1('transactionEntertainmentLabel'), 'Entertainment'),
    category('Service & Parts', templateTs1('transactionServicesLabel'), 'Services'),
    category('Bills & Utilities', templateTs1('transactionBillsLabel'), 'Bills'),
    category('Health & Fitness', templateTs1('transactionHealthLabel'), 'Health'),
    category('Travel', templateTs1('transactionTravelLabel'), 'Travel'),
    category('Cash', templateTs1('transactionPaycheckLabel'), 'Paycheck'),
  ],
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
