import { useBankingUserOpenDate } from '@/core/bankingUser/useBankingUser';
import { getTimeZoneName } from '@/core/dates/timeZone';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetPocketCashFlowHistoryQuery } from '@/domain/banking/endpoints/bankingApi';
import type { MonthlyCashFlow } from '@/domain/banking/history/cashFlowTypes';
import { getMonthlyChartDateRange } from '../charts/chartDateRanges';
import '../strings';
import { type CashFlowSeries, DebitCashFlowChart } from './DebitCashFlowChart';

const toSeries = ({ months, cashFlow }: MonthlyCashFlow): CashFlowSeries => ({
  months,
  inflow: cashFlow.map(({ inflow }) => inflow),
  outflow: cashFlow.map(({ outflow }) => outflow),
});

/** What came into checking and went out of it, month by month. */
export function SpendCashFlow({ pocketId }: { pocketId: string }) {
  const userId = useAppSelector(selectUserId);
  const accountOpenDate = useBankingUserOpenDate();
  const { data, isError, refetch } = useGetPocketCashFlowHistoryQuery({
    userId,
    pocketId,
    userTimeZone: getTimeZoneName(),
    ...getMonthlyChartDateRange(accountOpenDate),
  });
  if (isError && !data) {
    return (
      <LoadFailedCard
        title={templateTs1('checkingGraphLoadFailed')}
        onRetry={refetch}
        testID="spend-bar-chart-failed"
      />
    );
  }
  return <DebitCashFlowChart data={data && toSeries(data)} accountOpenDate={accountOpenDate} />;
}
