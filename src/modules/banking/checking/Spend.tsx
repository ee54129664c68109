import { useNavigation } from '@react-navigation/native';
import { skipToken } from '@reduxjs/toolkit/query/react';
import { Box } from 'vantu-ui/atoms/Box';
import { NoTransactionsCard } from '@/components/transactions/NoTransactionsCard';
import { TransactionList } from '@/components/transactions/TransactionList';
import { useOpenTransactionDetails } from '@/components/transactions/useOpenTransactionDetails';
import { useBooleanFlag } from '@/core/flags/booleanFlags';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useGetBankingPocketsPocketIdCombinedTransactionsQuery } from '@/domain/banking/bankingPocketsApi';
import { selectDefaultSpendPocket } from '@/domain/banking/pockets/pocketSelectors';
import { usePocketTransactionsRequest } from '@/domain/banking/pockets/usePocketTransactionsRequest';
import { transactionsSortFunction } from '@/domain/transactions/transactionRows';
import { BalanceCard, MoneyMovementActionButtons } from '../BalanceCard';
import { SpendCashFlow } from './SpendCashFlow';
import '../strings';

/** The checking tab. */
export function Spend() {
  const userId = useAppSelector(selectUserId);
  const pocket = useAppSelector(selectDefaultSpendPocket(userId));
  const canViewCharts = useBooleanFlag('user-can-view-banking-charts');
  if (!pocket) return <NoTransactionsCard />;
  const { pocket_id: pocketId, available_balance: balance, type } = pocket;
  return (
    <Box testID="spend-screen">
      <BalanceCard
        eyebrow={templateTs1('checkingBalanceHeader')}
        balance={balance}
        testID="checking-account-balance"
      >
        <MoneyMovementActionButtons balance={balance} accountId={pocketId} pocketType={type} />
      </BalanceCard>
      {canViewCharts ? <SpendCashFlow pocketId={pocketId} /> : null}
      <SpendActivity pocketId={pocketId} />
    </Box>
  );
}

const SHOWN_ROWS = 10;

/** The latest that came into checking and went out of it. */
function SpendActivity({ pocketId }: { pocketId: string }) {
  const { navigate } = useNavigation();
  const openDetails = useOpenTransactionDetails();
  const userId = useAppSelector(selectUserId);
  const request = usePocketTransactionsRequest({ userId, pocketId });
  const { data, isError, refetch } = useGetBankingPocketsPocketIdCombinedTransactionsQuery(
    request ?? skipToken,
  );
  if (isError && !data) {
    return (
      <LoadFailedCard
        title={templateTs1('checkingActivityLoadFailed')}
        onRetry={refetch}
        testID="spend-activity-failed"
      />
    );
  }
  const rows = [...(data?.transactions ?? [])].sort(transactionsSortFunction);
  return (
    <TransactionList
      items={rows}
      onPressItem={openDetails}
      itemLimit={SHOWN_ROWS}
      showAllButton={rows.length > SHOWN_ROWS}
      onShowAll={() => navigate('PocketTransactions', { pocketId })}
      skeleton={!data}
      testID="spend-activity"
    />
  );
}
