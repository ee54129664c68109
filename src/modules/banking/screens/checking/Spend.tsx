/*
 * Puts together the checking tab: the balance with its money buttons, a cash flow chart for those
 * with the flag, and the latest activity. The default spend pocket from the store feeds all three,
 * so they describe the same account. The same flag controls both the fetching of the cash flow and
 * the showing of its chart.
 */
import { Box } from 'vantu-ui/atoms/Box';
import { useBankingUserOpenDate } from '@/core/bankingUser/useBankingUser';
import { useBooleanFlag } from '@/core/flags/useBooleanFlag';
import { useAppSelector } from '@/core/store/hooks';
import { selectUserId } from '@/core/store/slices/userSlice';
import { templateTs1 } from '@/core/strings/templateTs1';
import { selectDefaultSpendPocket } from '../../pockets/pocketSelectors';
import { BalanceCard } from '../BalanceCard';
import { MoneyMovementActionButtons } from '../MoneyMovementActionButtons';
import '../strings';
import { DebitCashFlowChart } from './DebitCashFlowChart';
import { SpendActivity } from './SpendActivity';
import { useSpendCashFlow } from './useSpendCashFlow';

/** The checking tab. */
export function Spend() {
  const userId = useAppSelector(selectUserId);
  // May be undefined; the card then shows 0 and the buttons get an empty account id.
  const pocket = useAppSelector(selectDefaultSpendPocket(userId));
  const canViewCharts = useBooleanFlag('user-can-view-banking-charts');
  const accountOpenDate = useBankingUserOpenDate();
  // The hook runs on each render as React requires, and skip tells it when the chart won't be
  // shown.
  const cashFlow = useSpendCashFlow({ pocketId: pocket?.pocket_id, skip: !canViewCharts });
  return (
    <Box testID="spend-screen">
      <BalanceCard
        eyebrow={templateTs1('checkingBalanceHeader')}
        balance={pocket?.available_balance ?? 0}
        testID="checking-account-balance"
      >
        <MoneyMovementActionButtons
          balance={pocket?.available_balance ?? 0}
          accountId={pocket?.pocket_id ?? ''}
          pocketType={pocket?.type}
        />
      </BalanceCard>
      {canViewCharts ? (
        <DebitCashFlowChart data={cashFlow} accountOpenDate={accountOpenDate} />
      ) : null}
      <SpendActivity pocketId={pocket?.pocket_id} />
    </Box>
  );
}
