/*
 * Lays out checking for the user's default spend pocket: the balance with its action buttons, a
 * snapshot of transactions and, behind a flag, the cash-flow chart. The pocket is read from the
 * store, and its id and balance are handed down to these parts.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { NoTransactionsCard } from '@/components/transactions/NoTransactionsCard';
import { PocketTransactionsSnapshot } from '@/components/transactions/PocketTransactionsSnapshot';
import { useBooleanFlag } from '@/core/flags/booleanFlags';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectDefaultSpendPocket } from '@/domain/banking/pockets/pocketSelectors';
import { BalanceCard, MoneyMovementActionButtons } from '../BalanceCard';
import { SpendCashFlow } from './SpendCashFlow';
import '../strings';

/** The checking tab. */
export function Spend() {
  const userId = useAppSelector(selectUserId);
  const pocket = useAppSelector(selectDefaultSpendPocket(userId));
  // With the flag off SpendCashFlow isn't mounted, so its history isn't asked for either.
  const canViewCharts = useBooleanFlag('user-can-view-banking-charts');
  // This return has to stay below the hooks, as React needs them called in the same order on each
  // render.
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
      <PocketTransactionsSnapshot pocketId={pocketId} testID="spend-activity" />
      {canViewCharts ? <SpendCashFlow pocketId={pocketId} isEmpty={balance === 0} /> : null}
    </Box>
  );
}
