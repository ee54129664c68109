/*
 * Draws the savings history as a line chart with the current balance as its title and the money
 * buttons beneath. The caller hands in the history and the balance separately, so the title can
 * show a balance while the line still waits for its data. An account on its first day with nothing
 * saved gets a flat line at zero.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { Line } from 'vantu-ui/molecules/charts/line/Line';
import { useMoneyMovementActionButtons } from '@/components/moneyButtons/useMoneyMovementActionButtons';
import { safeToCurrencyFormat } from '@/core/format/currency';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { DailyBalanceHistory } from '@/domain/banking/cashFlowHistory';
import { MoneyMovementActionButtons } from '../BalanceCard';
import {
  balanceFormatter,
  dateFormatter,
  findBalanceIntervalCompare,
  isAccountDayOne,
  MONTH_LABEL_INTERVAL,
} from '../charts';
import '../strings';

interface SavingsBalanceChartProps {
  /**
   * Undefined means not loaded yet and keeps isDataReady false; a loaded but empty history counts
   * as ready.
   */
  data?: DailyBalanceHistory;
  accountOpenDate?: Date;
  availableBalance?: number;
  /** Of the pocket that the buttons move money to and from. */
  accountId: string;
}

const GRID = { containLabel: true, top: '10', bottom: '10', left: '32', right: '32' };

/** How the savings went over the last months. */
export function SavingsBalanceChart(props: SavingsBalanceChartProps) {
  const { data, accountOpenDate, availableBalance, accountId } = props;
  const { dates = [], balances = [] } = data ?? {};
  // Only tells whether there are buttons, so that no empty Box with a margin is left below the
  // chart.
  const { firstButton, secondButton } = useMoneyMovementActionButtons({
    balance: availableBalance ?? 0,
    accountId,
    isLoading: false,
  });
  // One balance above zero is enough to draw the real values even on the first day; otherwise [0,
  // 0] gives the line two points to join.
  const isDayOne = isAccountDayOne(accountOpenDate) && !balances.some((balance) => balance > 0);
  return (
    <Line
      isDataReady={data !== undefined}
      color="accentA"
      lineGradient="savingsBalanceLineGraph"
      eyebrow={templateTs1('savingsBalanceHeader')}
      title={safeToCurrencyFormat({ value: availableBalance })}
      xAxis={{
        data: dates,
        formatter: dateFormatter,
        interval: MONTH_LABEL_INTERVAL,
        intervalCompare: findBalanceIntervalCompare(dates),
      }}
      yAxis={{
        data: isDayOne ? [0, 0] : balances,
        formatter: balanceFormatter,
        // Spoken values take the currency format of the title rather than the form used for the
        // axis labels.
        spokenFormatter: (value) => safeToCurrencyFormat({ value: Number(value) }),
        labelAlignment: 'left',
      }}
      customGridConfig={GRID}
      chartAccessibilityLabel={templateTs1('savingsBalanceChartAccessibilityLabel')}
      testID="savings-account-balance-chart"
    >
      {firstButton || secondButton ? (
        <Box marginTop="s">
          <SavingsMoneyButtons balance={availableBalance} accountId={accountId} />
        </Box>
      ) : null}
    </Line>
  );
}

type SavingsMoneyButtonsProps = { balance?: number; accountId?: string };

export const SavingsMoneyButtons = ({ balance = 0, accountId = '' }: SavingsMoneyButtonsProps) => (
  <MoneyMovementActionButtons
    balance={balance}
    accountId={accountId}
    moveButtonColor="productSavings"
    moveButtonVariant="secondary"
  />
);
