import { useBankingUserOpenDate } from '@/core/bankingUser/useBankingUser';
import { getTimeZoneName } from '@/core/dates/timeZone';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import type { CashFlowByTypeArgs } from '@/domain/banking/history/cashFlowTypes';
import { getDailyChartDateRange } from './chartDateRanges';

/** What to ask for the days of all pockets of a type; with a new balance they are asked for anew. */
export function useCashFlowByTypeRequest(acctType: string, balance?: string): CashFlowByTypeArgs {
  const userId = useAppSelector(selectUserId);
  const openDate = useBankingUserOpenDate();
  return {
    acctBalance: balance,
    acctType,
    userId,
    userTimeZone: getTimeZoneName(),
    ...getDailyChartDateRange(openDate),
  };
}
