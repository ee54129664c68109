/*
 * Shows one payment in full, found by the id in the route. The lookup goes through the pages the
 * list has read and, failing that, through larger pages of its own, so the page also works for a
 * payment the list hasn't reached. Its result drives the skeleton, the failure card with its
 * retry, or the details: header, cash back and facts, one under the other.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { TransactionDetailsListSkeleton } from '@/components/transactions/TransactionDetailsListSkeleton';
import { Loaded } from '@/core/layout/Loaded';
import { useOpenRoute } from '@/core/navigation/useOpenRoute';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useCheckingOffer } from '@/domain/crossSell/useCrossSellEntryPoint';
import { useCanUserViewPoints } from '@/domain/points/useCanUserViewPoints';
import type { WalletTransaction } from '@/domain/wallet/endpoints';
import type { WalletRoutes } from '../routes';
import { useWalletPayment } from './useWalletActivity';
import { WalletCashBackCard } from './WalletCashBackCard';
import { WalletTransactionDetailsList } from './WalletTransactionDetailsList';
import { WalletTransactionHeader } from './WalletTransactionHeader';
import './strings';

type Props = NativeStackScreenProps<WalletRoutes, 'WalletTransactionDetails'>;

export function WalletTransactionDetailsScreen({ route }: Props) {
  // The query still counts as fetching when a further page is about to be searched, so the moment
  // between two pages reads as loading.
  const { query, retry } = useWalletPayment(route.params.transactionId);
  return (
    <ScrollLayout testID="wallet-transaction-details">
      <Loaded
        query={query}
        skeleton={
          <TransactionDetailsListSkeleton
            numberOfCells={2}
            testID="wallet-transaction-details-list"
          />
        }
        failedTitle={templateTs1('walletPaymentLoadFailed')}
        failedTestID="wallet-transaction-failed"
        onRetry={retry}
      >
        {(payment) => <Details payment={payment} />}
      </Loaded>
    </ScrollLayout>
  );
}

/**
 * A component of its own because it needs hooks, which the callback given to Loaded can't call.
 * They run only once there is a payment.
 */
function Details({ payment }: { payment: WalletTransaction }) {
  // A payment without cashback counts as 0, for which the cash back card draws nothing. The points
  // may stay undefined, since the header treats that like 0.
  const { merchant, pre_refund_amount, total_points, cashback = 0, state } = payment;
  const isPending = state === 'PENDING';
  const canViewPoints = useCanUserViewPoints();
  const openPoints = useOpenRoute('Points', { screen: 'PointsScreen' });
  // Passed on as it is: when there is no action to offer, the card leaves out its note and link.
  const offerChecking = useCheckingOffer({ trigger: 'DEBIT_REWARDS' });
  return (
    <>
      <WalletTransactionHeader
        title={merchant || templateTs1('tamloWalletActivityTransactionCellFallbackMerchant')}
        amount={pre_refund_amount}
        totalPoints={total_points}
        isPending={isPending}
        // Without points there is nothing more to see of it.
        onPressHeader={total_points && canViewPoints ? openPoints : undefined}
        testID="wallet-transaction-header"
      />
      <WalletCashBackCard
        cashback={cashback}
        isPending={isPending}
        onPressDebitRewardsLink={offerChecking}
      />
      <WalletTransactionDetailsList transaction={payment} />
    </>
  );
}
