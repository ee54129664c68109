import type { ActivitySearch } from '@/components/transactions/activityPage/activitySearch';
import { toCategoryPill } from '@/components/transactions/activityPage/searchFilters';
import type { CreditCardSearch } from '@/domain/creditCard/endpoints';

/** What the card's purchases are sorted into, by the names that the back end and the customer know. */
export const SPENDING_INSIGHT_CATEGORIES = [
  'Food',
  'Shopping',
  'Entertainment',
  'Bills',
  'Health',
  'Transportation',
  'Travel',
  'Services',
];

export const getCardCategories = () =>
  SPENDING_INSIGHT_CATEGORIES.map((name) => toCategoryPill(name, name, name));

export const toCardSearch = (search: ActivitySearch): CreditCardSearch => ({
  start_date: search.start,
  end_date: search.end,
  category: search.category,
  merchant: search.name,
  min_transaction_amount: search.min,
  max_transaction_amount: search.max,
});

/** 0 is no limit. */
export function getAmountFilterLabel(min: number, max: number): string {
  if (!min && !max) return '';
  return min === max ? `$${min}` : `$${min} - $${max || 99999}`;
}
