/*
 * Turns what the activity page collects into what the pocket endpoint takes, and supplies that
 * page with its categories and amount labels. toPocketSearch runs on each render of
 * usePocketSearch, at first without the known names.
 */
import { endOfDay } from 'date-fns/endOfDay';
import type { ActivitySearch } from '@/components/transactions/activityPage/activitySearch';
import { toCategoryPill } from '@/components/transactions/activityPage/searchFilters';
import { getStartOfDayInLocale } from '@/core/dates/dateArithmetic';
import { readDate } from '@/core/dates/readDate';
import { toFormatValuePattern } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { PocketSearchMetaData, PocketSearchParams } from '@/domain/transactions/endpoints';
import './strings';

/**
 * A function, so that labels are looked up on use. The first argument is the key, the last one
 * names the icon.
 */
export const getPocketCategories = () => [
  toCategoryPill('Shopping', templateTs1('transactionShoppingLabel'), 'Shopping'),
  toCategoryPill('Food & Dining', templateTs1('transactionFoodLabel'), 'Food'),
  toCategoryPill(
    'Auto & Transport',
    templateTs1('transactionTransportationLabel'),
    'Transportation',
  ),
  toCategoryPill('Entertainment', templateTs1('transactionEntertainmentLabel'), 'Entertainment'),
  toCategoryPill('Service & Parts', templateTs1('transactionServicesLabel'), 'Services'),
  toCategoryPill('Bills & Utilities', templateTs1('transactionBillsLabel'), 'Bills'),
  toCategoryPill('Health & Fitness', templateTs1('transactionHealthLabel'), 'Health'),
  toCategoryPill('Travel', templateTs1('transactionTravelLabel'), 'Travel'),
  toCategoryPill('Cash', templateTs1('transactionPaycheckLabel'), 'Paycheck'),
];

/** Of days the whole, as this device's calendar has them. A name that is both means the merchant. */
export function toPocketSearch(
  { name, category, start, end, min, max }: ActivitySearch,
  { merchant_names = [], transaction_names = [] }: Partial<PocketSearchMetaData> = {},
): PocketSearchParams {
  // Until the names have loaded both lists are empty, so any name is searched as a merchant's.
  const isTransactionName =
    name !== undefined && transaction_names.includes(name) && !merchant_names.includes(name);
  // Days that aren't set stay unset. The end runs to the last millisecond of its day, or that
  // day's own transactions would be missed. At most one of the two names is sent.
  return {
    category,
    from_date: start && getStartOfDayInLocale(start).toISOString(),
    end_date: end && endOfDay(readDate(end)).toISOString(),
    min_trn_amount: min,
    max_trn_amount: max,
    transaction_name: isTransactionName ? name : undefined,
    merchant_name: isTransactionName ? undefined : name,
  };
}

/**
 * Zero means that this side has no bound: 0 and 50 give the "Up to" text, 20 and 0 the "or more"
 * text, and 20 and 20 a single amount.
 */
export function getAmountRangeLabel(min: number, max: number): string {
  const [lowest, highest] = [min, max].map((amount) => `$${toFormatValuePattern(amount)}`);
  // Tested before the minimum, so two zeros read as "or more" from zero.
  if (!max) return templateTs1('customAmountFrom', { lowest });
  if (!min) return templateTs1('customAmountTo', { highest });
  return min === max ? `${lowest}` : `${lowest} – ${highest}`;
}
