import { startOfMonth } from 'date-fns/startOfMonth';
import { currentDate } from '@/core/dates/dateArithmetic';
import { useGetCreditCardSpendingInsights } from '@/domain/creditCard/useGetCreditCardSpendingInsights';

/** What was spent on the card from the first of the month until today. */
export function useMonthOfSpending() {
  const endDate = currentDate();
  const startDate = startOfMonth(endDate);
  return { ...useGetCreditCardSpendingInsights({ startDate, endDate }), startDate };
}
