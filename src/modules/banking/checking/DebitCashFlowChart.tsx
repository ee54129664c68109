/*
 * Draws money in and money out per month as two bar series, from arrays the caller has already
 * prepared. While there is no data the bar chart is told it isn't ready, yet the title and legends
 * are passed all the same. An account on its first day without movement gets a single zero in
 * place of each series.
 */
import { Bar } from 'vantu-ui/molecules/charts/bar/Bar';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { toCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import { isAccountDayOne } from '../charts/chartDateRanges';
import { balanceFormatter } from '../charts/chartLabels';
import '../strings';

/** Dollars in and out of each month, the oldest first. */
export type CashFlowSeries = { months: string[]; inflow: number[]; outflow: number[] };

type DebitCashFlowChartProps = { data?: CashFlowSeries; accountOpenDate?: Date };

export function DebitCashFlowChart({ data, accountOpenDate }: DebitCashFlowChartProps) {
  // Missing data turns into three empty lists, so readiness has to be read from data itself and
  // not from their length.
  const { months = [], inflow = [], outflow = [] } = data ?? {};
  const hasMoved = [...inflow, ...outflow].some((amount) => amount > 0);
  // Movement outweighs age: on day one, inflow [25, 0] is drawn as it is, while [0, 0] both ways
  // shrinks to [0].
  const isDayOne = isAccountDayOne(accountOpenDate) && !hasMoved;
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
              legend: { name: templateTs1('debitCashFlowMoneyInLegend'), color: 'azure' },
            },
            {
              values: isDayOne ? [0] : outflow,
              color: 'checkingBarGraphSecondaryItem',
              legend: { name: templateTs1('debitCashFlowMoneyOutLegend'), color: 'purpleLight' },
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
