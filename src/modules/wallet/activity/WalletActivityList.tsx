import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { ListMessage } from 'vantu-ui/organisms/list/ListMessage';
import { CardSectionSkeleton } from 'vantu-ui/templates/CardSectionSkeleton';
import { SkeletonCell } from '@/components/transactions/SkeletonCell';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { WalletActivity } from './useWalletActivity';
import { WalletActivityTransactionCell } from './WalletActivityTransactionCell';
import './strings';

type WalletActivityListProps = Pick<
  WalletActivity,
  'hasNextPage' | 'isError' | 'isFetchingNextPage' | 'isLoading' | 'refetch' | 'transactions'
>;

/** The newest payments, as part of a page that scrolls. */
export function WalletActivityList(activity: WalletActivityListProps) {
  return (
    <>
      <SectionTitle size="tiny" title={templateTs1('walletActivityTitle')} />
      <Activity {...activity} />
    </>
  );
}

function Activity(activity: WalletActivityListProps) {
  const { transactions, isLoading, isError, refetch, hasNextPage } = activity;
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  if (isLoading) {
    return <CardSectionSkeleton numberOfCells={3} testID="wallet-activity-skeleton" />;
  }
  if (transactions.length === 0) {
    return isError ? (
      <LoadFailedCard
        title={templateTs1('walletActivityLoadFailed')}
        onRetry={refetch}
        testID="wallet-activity-failed"
      />
    ) : (
      <Card testID="wallet-activity-empty">
        <ListMessage
          title={templateTs1('walletActivityEmptyTitle')}
          text={templateTs1('walletActivityEmptyText')}
        />
      </Card>
    );
  }
  return (
    <Card testID="wallet-activity">
      {transactions.map((transaction, index) => (
        <WalletActivityTransactionCell
          key={transaction.transaction_id}
          transaction={transaction}
          borderBottom={hasNextPage || index < transactions.length - 1}
          onPress={() =>
            navigation.navigate('Wallet', {
              screen: 'WalletTransactionDetails',
              params: { transaction },
            })
          }
          testID={`wallet-activity-${transaction.transaction_id}`}
        />
      ))}
      {hasNextPage ? <SkeletonCell testID="wallet-activity-next-page" /> : null}
    </Card>
  );
}
