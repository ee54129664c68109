/*
 * Asks for a pocket's monthly cash flow and draws it as two bar series, money in and money out.
 * SpendCashFlow makes the request, Loaded picks between skeleton, failure and content, and
 * toSeries turns the reply into the arrays that DebitCashFlowChart takes. The same chart without
 * data serves as the skeleton.
 */
import { Bar } from 'vantu-ui/molecules/charts/Bar';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { currentDate } from '@/core/dates/dateArithmetic';
import { toDateFormat } from '@/core/dates/formatDate';
import { getTimeZoneName } from '@/core/dates/timeZone';
import { toCurrencyFormat } from '@/core/format/currency';
import { Loaded } from '@/core/layout/Loaded';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetPocketCashFlowHistoryQuery } from '@/domain/banking/bankingApi';
import type { MonthlyCashFlow } from '@/domain/banking/cashFlowHistory';
import { useBankingUserOpenDate } from '@/domain/bankingUser/useBankingUser';
import { balanceFormatter, getMonthlyChartDateRange, isAccountDayOne } from '../charts';
import '../strings';

/** Dollars in and out of each month, the oldest first. */
type CashFlowSeries = { months: string[]; inflow: number[]; outflow: number[] };

/**
 * The three lists are parallel: an index must mean the same month in each, which the chart's note
 * on the current month relies on.
 */
const toSeries = ({ months, cashFlow }: MonthlyCashFlow): CashFlowSeries => ({
  months,
  inflow: cashFlow.map(({ inflow }) => inflow),
  outflow: cashFlow.map(({ outflow }) => outflow),
});

/**
 * An empty history counts as not moved, and so do amounts of zero.
 */
const hasMoved = ({ cashFlow }: MonthlyCashFlow) =>
  cashFlow.some(({ inflow, outflow }) => inflow > 0 || outflow > 0);

interface SpendCashFlowProps {
  pocketId: string;
  /** There is no money in it now. */
  isEmpty: boolean;
}

/** What came into checking and went out of it, month by month; a new account has no use for it yet. */
export function SpendCashFlow({ pocketId, isEmpty }: SpendCashFlowProps) {
  const userId = useAppSelector(selectUserId);
  const accountOpenDate = useBankingUserOpenDate();
  // The arguments are the query's cache key, so the date range has to come out the same on each
  // render within a day. Month starts and the end of today do; the bare current time would start a
  // new request each time.
  const query = useGetPocketCashFlowHistoryQuery({
    userId,
    pocketId,
    userTimeZone: getTimeZoneName(),
    ...getMonthlyChartDateRange(accountOpenDate),
  });
  // An empty pocket gets no skeleton, since its chart may turn out not to be shown at all. Once
  // the history has movement in it, the chart appears even with nothing left in the pocket.
  return (
    <Loaded
      query={query}
      skeleton={isEmpty ? null : <DebitCashFlowChart />}
      failedTitle={templateTs1('checkingGraphLoadFailed')}
      failedTestID="spend-bar-chart-failed"
    >
      {(history) =>
        isEmpty && !hasMoved(history) ? null : (
          <DebitCashFlowChart data={toSeries(history)} accountOpenDate={accountOpenDate} />
        )
      }
    </Loaded>
  );
}

type DebitCashFlowChartProps = { data?: CashFlowSeries; accountOpenDate?: Date };

export function DebitCashFlowChart({ data, accountOpenDate }: DebitCashFlowChartProps) {
  const { months = [], inflow = [], outflow = [] } = data ?? {};
  const hasMoved = [...inflow, ...outflow].some((amount) => amount > 0);
  // One amount above zero is enough to draw the real values on the first day; otherwise each
  // series becomes [0].
  const isDayOne = isAccountDayOne(accountOpenDate) && !hasMoved;
  // The chart of a young account goes on into the months to come.
  const current = months.indexOf(toDateFormat(currentDate(), 'st_month').toUpperCase());
  // With months ['DEC', 'JAN'] in December, current is 0 and inflow [25, 0] gives a note of
  // $25.00. If the month isn't among the labels, current is -1, the lookup gives undefined and the
  // legend goes without a note, as it does before data arrives. It reads the full series, so a
  // first day still notes $0.00.
  const thisMonth = (amounts: readonly number[]) => {
    const amount = amounts[current];
    return amount === undefined
      ? undefined
      : templateTs1('debitCashFlowThisMonth', { amount: toCurrencyFormat(amount) });
  };
  return (
    <>
      <SectionTitle title={templateTs1('checkingGraphEyebrow')} testID="spend-bar-chart" />
      <Bar
        isDataReady={data !== undefined}
        xAxis={{ data: months }}
        yAxis={{
          data: [
            {
              values: isDayOne ? [0] : inflow,
              color: 'checkingBarGraphItem',
              legend: {
                name: templateTs1('debitCashFlowMoneyInLegend'),
                note: thisMonth(inflow),
                color: 'azure',
              },
            },
            {
              values: isDayOne ? [0] : outflow,
              color: 'checkingBarGraphSecondaryItem',
              legend: {
                name: templateTs1('debitCashFlowMoneyOutLegend'),
                note: thisMonth(outflow),
                color: 'purpleLight',
              },
            },
          ],
          formatter: balanceFormatter,
          spokenFormatter: toCurrencyFormat,
        }}
        chartAccessibilityLabel={templateTs1('debitCashFlowAccessibilityLabel')}
        testID="spend-bar-chart"
      />
    </>
  );
}
