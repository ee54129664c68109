/*
 * Shows the customer's total savings, either as a plain balance card or as a line chart titled
 * with the balance. useSavings gathers the balance, the pocket for the buttons, the flag and the
 * history, and SavingsBalance picks the view from them. The history is requested only when the
 * flag is on, and a failed request falls back to the balance card with an error card below it.
 * Both views end in the same money buttons.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { Text } from 'vantu-ui/atoms/Text';
import { Line } from 'vantu-ui/molecules/charts/line/Line';
import { useMoneyMovementActionButtons } from '@/components/moneyButtons/useMoneyMovementActionButtons';
import { getTimeZoneName } from '@/core/dates/timeZone';
import { useBooleanFlag } from '@/core/flags/booleanFlags';
import { safeToCurrencyFormat } from '@/core/format/currency';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetCashFlowByTypeHistoryQuery } from '@/domain/banking/bankingApi';
import type { CashFlowByTypeArgs, DailyBalanceHistory } from '@/domain/banking/cashFlowHistory';
import { selectDefaultSavePocket } from '@/domain/banking/pockets/pocketSelectors';
import { selectSavingsPocketsAvailableBalance } from '@/domain/banking/pockets/savingsSelectors';
import { useBankingUserOpenDate } from '@/domain/bankingUser/useBankingUser';
import { BalanceCard, MoneyMovementActionButtons } from '../BalanceCard';
import {
  balanceFormatter,
  dateFormatter,
  findBalanceIntervalCompare,
  getDailyChartDateRange,
  isAccountDayOne,
  MONTH_LABEL_INTERVAL,
} from '../charts';
import '../strings';

/** All that is saved, with a chart for those who get one. */
export function SavingsBalance() {
  // What is left in savings is the balance and the account id, which are spread into the chart as
  // props.
  const { canViewCharts, history, accountOpenDate, ...savings } = useSavings();
  // An error counts only when there are no days to draw; if a later request fails while earlier
  // data is held, the chart stays.
  const hasFailed = history.isError && !history.data;
  // Data may still be undefined here while the request runs; the chart is then mounted with
  // isDataReady false.
  if (canViewCharts && !hasFailed) {
    return (
      <Box marginBottom="l">
        <SavingsBalanceChart data={history.data} accountOpenDate={accountOpenDate} {...savings} />
      </Box>
    );
  }
  return (
    <>
      <BalanceCard
        eyebrow={templateTs1('savingsBalanceHeader')}
        balance={savings.availableBalance}
        testID="savings-account-balance"
      >
        <SavingsMoneyButtons balance={savings.availableBalance} accountId={savings.accountId} />
      </BalanceCard>
      {hasFailed ? (
        <LoadFailedCard
          title={templateTs1('savingsBalanceChartLoadFailed')}
          testID="savings-account-balance-chart-failed"
        />
      ) : null}
    </>
  );
}

/** What the customer has saved, and how it came to that where charts are shown. */
function useSavings() {
  const userId = useAppSelector(selectUserId);
  const availableBalance = useAppSelector(selectSavingsPocketsAvailableBalance(userId));
  // Without a default pocket the id becomes an empty string, so that the buttons still receive a
  // string.
  const accountId = useAppSelector(selectDefaultSavePocket(userId))?.pocket_id ?? '';
  const canViewCharts = useBooleanFlag('user-can-view-banking-charts');
  const accountOpenDate = useBankingUserOpenDate();
  // The balance is sent as text because the request type holds it as a string.
  const request = useCashFlowByTypeRequest('Saving', String(availableBalance));
  // With the flag off nothing is fetched and isError stays false, so SavingsBalance shows the card
  // without an error below it.
  const history = useGetCashFlowByTypeHistoryQuery(request, { skip: !canViewCharts });
  return { availableBalance, accountId, canViewCharts, history, accountOpenDate };
}

/** What to ask for the days of all pockets of a type; with a new balance they are asked for anew. */
function useCashFlowByTypeRequest(acctType: string, balance?: string): CashFlowByTypeArgs {
  const userId = useAppSelector(selectUserId);
  const openDate = useBankingUserOpenDate();
  // RTK Query caches by arguments, so acctBalance works as part of the key: when the balance goes
  // from 100 to 120, the arguments differ and the history is fetched again instead of being served
  // from the cache.
  return {
    acctBalance: balance,
    acctType,
    userId,
    userTimeZone: getTimeZoneName(),
    ...getDailyChartDateRange(openDate),
  };
}

interface SavingsBalanceChartProps {
  data?: DailyBalanceHistory;
  accountOpenDate?: Date;
  availableBalance?: number;
  /** Of the pocket that the buttons move money to and from. */
  accountId: string;
}

const GRID = { containLabel: true, top: '10', bottom: '10', left: '32', right: '32' };

/** How the savings went over the last months. */
function SavingsBalanceChart(props: SavingsBalanceChartProps) {
  const { data, accountOpenDate, availableBalance, accountId } = props;
  // Empty lists stand in until the history arrives, so the interval and day-one checks below can
  // run on them.
  const { dates = [], balances = [] } = data ?? {};
  // Called here only to learn whether there is a button to show; SavingsMoneyButtons renders them.
  // Without this check the Box would leave its top margin above nothing.
  const { firstButton, secondButton } = useMoneyMovementActionButtons({
    balance: availableBalance ?? 0,
    accountId,
    isLoading: false,
  });
  // True on the account's first day unless some balance is above zero. The axis then gets two
  // zeros, enough points for a flat line. With balances [0, 25] on that day it is false and the
  // real values are drawn.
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
        // Spoken values use the same currency format as the title, while the axis labels go
        // through balanceFormatter.
        spokenFormatter: (value) => safeToCurrencyFormat({ value: Number(value) }),
        labelAlignment: 'left',
      }}
      customGridConfig={GRID}
      chartAccessibilityLabel={templateTs1('savingsBalanceChartAccessibilityLabel')}
      testID="savings-account-balance-chart"
    >
      {availableBalance === 0 ? (
        <Text variant="body-s-regular" color="contentSecondary" marginVertical="s">
          {templateTs1('savingsEmptyHint')}
        </Text>
      ) : null}
      {firstButton || secondButton ? (
        <Box marginTop="s">
          <SavingsMoneyButtons balance={availableBalance} accountId={accountId} />
        </Box>
      ) : null}
    </Line>
  );
}

type SavingsMoneyButtonsProps = { balance?: number; accountId?: string };

/**
 * The defaults cover a balance or account that is still undefined, so both views can pass on what
 * they have.
 */
const SavingsMoneyButtons = ({ balance = 0, accountId = '' }: SavingsMoneyButtonsProps) => (
  <MoneyMovementActionButtons
    balance={balance}
    accountId={accountId}
    moveButtonColor="productSavings"
    moveButtonVariant="secondary"
  />
);
