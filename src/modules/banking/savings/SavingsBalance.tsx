import { Box } from 'vantu-ui/atoms/Box';
import { useBankingUserOpenDate } from '@/core/bankingUser/useBankingUser';
import { getTimeZoneName } from '@/core/dates/timeZone';
import { useBooleanFlag } from '@/core/flags/booleanFlags';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetCashFlowByTypeHistoryQuery } from '@/domain/banking/bankingApi';
import type { CashFlowByTypeArgs } from '@/domain/banking/cashFlowHistory';
import { selectDefaultSavePocket } from '@/domain/banking/pockets/pocketSelectors';
import { selectSavingsPocketsAvailableBalance } from '@/domain/banking/pockets/savingsSelectors';
import { BalanceCard } from '../BalanceCard';
import { getDailyChartDateRange } from '../charts';
import { SavingsBalanceChart, SavingsMoneyButtons } from './SavingsBalanceChart';
import '../strings';

/** All that is saved, with a chart for those who get one. */
export function SavingsBalance() {
  const { canViewCharts, history, accountOpenDate, ...savings } = useSavings();
  const hasFailed = history.isError && !history.data;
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
          onRetry={history.refetch}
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
  const accountId = useAppSelector(selectDefaultSavePocket(userId))?.pocket_id ?? '';
  const canViewCharts = useBooleanFlag('user-can-view-banking-charts');
  const request = useCashFlowByTypeRequest('Saving', String(availableBalance));
  const history = useGetCashFlowByTypeHistoryQuery(request, { skip: !canViewCharts });
  const accountOpenDate = useBankingUserOpenDate();
  return { availableBalance, accountId, canViewCharts, history, accountOpenDate };
}

/** What to ask for the days of all pockets of a type; with a new balance they are asked for anew. */
function useCashFlowByTypeRequest(acctType: string, balance?: string): CashFlowByTypeArgs {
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
