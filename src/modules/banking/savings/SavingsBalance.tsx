import { Box } from 'vantu-ui/atoms/Box';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { templateTs1 } from '@/core/strings/templateTs1';
import { BalanceCard } from '../BalanceCard';
import '../strings';
import { SavingsBalanceChart } from './SavingsBalanceChart';
import { SavingsMoneyButtons } from './SavingsMoneyButtons';
import { useSavings } from './useSavings';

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
