/*
 * Reads a pocket's cash flow history over a monthly range that starts from the account's open
 * date, and splits it into the separate inflow and outflow lists a chart series takes.
 */
import { skipToken } from '@reduxjs/toolkit/query/react';
import { useBankingUserOpenDate } from '@/core/bankingUser/useBankingUser';
import { getTimeZoneName } from '@/core/dates/getTimeZoneName';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { useGetPocketCashFlowHistoryQuery } from '../../endpoints/bankingApi';
import { getMonthlyChartDateRange } from '../charts/chartDateRanges';
import type { CashFlowSeries } from './DebitCashFlowChart';

/** What came into checking and went out of it month by month, once it is known. */
export function useSpendCashFlow({ pocketId, skip }: { pocketId?: string; skip: boolean }) {
  const userId = useAppSelector(selectUserId);
  const accountOpenDate = useBankingUserOpenDate();
  const range = getMonthlyChartDateRange(accountOpenDate);
  // The skipToken keeps the query from being sent while there is no pocket id or the caller asks
  // to skip.
  const { data } = useGetPocketCashFlowHistoryQuery(
    pocketId && !skip ? { userId, pocketId, userTimeZone: getTimeZoneName(), ...range } : skipToken,
  );
  // Undefined covers a skipped query as well as one without data yet, so callers can't tell the
  // two apart.
  if (!data) return undefined;
  const series: CashFlowSeries = {
    months: data.months,
    inflow: data.cashFlow.map(({ inflow }) => inflow),
    outflow: data.cashFlow.map(({ outflow }) => outflow),
  };
  return series;
}
