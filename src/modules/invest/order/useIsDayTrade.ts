import { selectInvestEnrollmentId } from '@/core/enrollments/enrollmentIdSelectors';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { judgeDayTrade } from '@/domain/invest/dayTrades';
import {
  latestOrdersOf,
  useGetInvestAccountQuery,
  useGetInvestOrdersQuery,
} from '@/domain/invest/investOrdersApi';
import { selectPatternDayTrades, setPatternDayTrades } from '@/domain/invest/investSlice';
import { usePerformanceWindowPolling } from '@/domain/invest/usePerformanceWindowPolling';

/** What the rules on day trades say of an order in a share. */
export function useIsDayTrade(symbol: string, isSell: boolean) {
  const dispatch = useAppDispatch();
  const accountId = useAppSelector(selectInvestEnrollmentId) ?? '';
  const counted = useAppSelector(selectPatternDayTrades);
  const account = useGetInvestAccountQuery(accountId, { skip: !accountId });
  const orders = useGetInvestOrdersQuery(latestOrdersOf(accountId, symbol), {
    skip: !accountId || !symbol,
  });
  const performance = usePerformanceWindowPolling(accountId, 'DAY');
  const { count, ...judgment } = judgeDayTrade({
    orders: orders.currentData?.transactions,
    isSell,
    account: account.currentData,
    counted,
    balance: performance.liveData?.balance,
  });
  return {
    ...judgment,
    addDayTradeCount: () => isSell && dispatch(setPatternDayTrades(count + 1)),
  };
}
