import { useHeaderHeight } from '@react-navigation/elements';
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useCrossSellEntryPoint } from '@/domain/crossSell/useCrossSellEntryPoint';
import type { WalletRoutes } from '../routes';
import { WalletCashBackCard } from './WalletCashBackCard';
import { WalletTransactionDetailsList } from './WalletTransactionDetailsList';
import { WalletTransactionHeader } from './WalletTransactionHeader';
import './strings';

type Props = NativeStackScreenProps<WalletRoutes, 'WalletTransactionDetails'>;

export function WalletTransactionDetailsScreen({ route }: Props) {
  const { transaction } = route.params;
  const { merchant, pre_refund_amount, total_points, cashback = 0, state } = transaction;
  const isPending = state === 'PENDING';
  const offerChecking = useCrossSellEntryPoint();
  return (
    <ScrollLayout headerHeight={useHeaderHeight()} testID="wallet-transaction-details">
      <WalletTransactionHeader
        title={merchant || templateTs1('tamloWalletActivityTransactionCellFallbackMerchant')}
        amount={pre_refund_amount}
        totalPoints={total_points}
        isPending={isPending}
        testID="wallet-transaction-header"
      />
      <WalletCashBackCard
        cashback={cashback}
        isPending={isPending}
        onPressDebitRewardsLink={() => void offerChecking({ trigger: 'DEBIT_REWARDS' })}
      />
      <WalletTransactionDetailsList transaction={transaction} />
    </ScrollLayout>
  );
}
