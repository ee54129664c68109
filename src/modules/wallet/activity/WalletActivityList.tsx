/*
 * Draws the wallet's payments as one section of a longer page, under a title that stays whatever
 * state the list is in. The page owns the query and passes its result down through the props, so
 * nothing is fetched here except further pages and retries. Depending on that result the section
 * is a skeleton, a failure card, an empty message or the rows. A row opens the details page by
 * transaction id, and a last cell for the next page follows while there is one.
 */
import { useNavigation } from '@react-navigation/native';
import { SectionHeadings } from 'vantu-ui/accessibility/headingLevel';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SmallCell } from 'vantu-ui/molecules/cells/baseCells';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { EndlessList } from 'vantu-ui/organisms/list/EndlessList';
import type { EndlessListProps } from 'vantu-ui/organisms/list/endlessListProps';
import { ListMessage } from 'vantu-ui/organisms/list/ListMessage';
import { CardSectionSkeleton } from 'vantu-ui/templates/CardSectionSkeleton';
import { SkeletonCell } from '@/components/transactions/SkeletonCell';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { WalletTransaction } from '@/domain/wallet/endpoints';
import type { WalletActivity } from './useWalletActivity';
import { describePayment, WalletActivityTransactionCell } from './WalletActivityTransactionCell';
import './strings';

/**
 * Picked from what useWalletActivity returns, so the types follow the hook. The scrollView comes
 * from the page around the list, because the list doesn't scroll by itself.
 */
type WalletActivityListProps = Pick<
  WalletActivity,
  | 'fetchNextPage'
  | 'hasNextPage'
  | 'isError'
  | 'isFetchingNextPage'
  | 'isFetchNextPageError'
  | 'isLoading'
  | 'refetch'
  | 'transactions'
> &
  Pick<EndlessListProps<WalletTransaction>, 'scrollView'>;

/** The newest payments, as part of a page that scrolls. */
export function WalletActivityList(activity: WalletActivityListProps) {
  return (
    <>
      <SectionTitle size="tiny" title={templateTs1('walletActivityTitle')} />
      <SectionHeadings>
        <Activity {...activity} />
      </SectionHeadings>
    </>
  );
}

function Activity(activity: WalletActivityListProps) {
  // The order of the checks below matters: loading comes first, since the list is empty then too
  // and would otherwise claim that there are no payments.
  const { transactions, isLoading, isError, refetch, hasNextPage, scrollView } = activity;
  const navigation = useNavigation();
  if (isLoading) {
    return <CardSectionSkeleton numberOfCells={3} testID="wallet-activity-skeleton" />;
  }
  // A failure takes over the section only when there is nothing to show. If 20 payments are listed
  // and the next page fails, the rows stay and the cell at the end offers another try.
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
  // The last row keeps its border while a next page exists, because another cell follows it. Three
  // payments with no next page get a border, a border and none; with a next page all three get
  // one.
  return (
    <Card testID="wallet-activity">
      <EndlessList
        items={transactions}
        keyExtractor={({ transaction_id }) => transaction_id}
        describeItem={describePayment}
        renderItem={(transaction, _, isLast) => (
          <WalletActivityTransactionCell
            transaction={transaction}
            borderBottom={hasNextPage || !isLast}
            onPress={() =>
              navigation.navigate('Wallet', {
                screen: 'WalletTransactionDetails',
                params: { transactionId: transaction.transaction_id },
              })
            }
            testID={`wallet-activity-${transaction.transaction_id}`}
          />
        )}
        scrollEnabled={false}
        scrollView={scrollView}
      />
      {hasNextPage ? <NextPage {...activity} /> : null}
    </Card>
  );
}

/** Pages come by themselves as the customer scrolls; whoever is at the end already can ask for one. */
function NextPage(activity: WalletActivityListProps) {
  const { fetchNextPage, isFetchingNextPage, isFetchNextPageError } = activity;
  // The skeleton replaces the button during the fetch, so the same page can't be asked for twice
  // by pressing again.
  if (isFetchingNextPage) return <SkeletonCell testID="wallet-activity-next-page" />;
  // One button serves for both the first request and the retry after a failure; only its label
  // differs.
  return (
    <SmallCell
      leftColumnPrimaryLabel={templateTs1(
        isFetchNextPageError ? 'walletActivityMoreFailed' : 'walletActivityMore',
      )}
      accessibilityRole="button"
      chevron={false}
      onPress={() => void fetchNextPage()}
      analytics={['WalletActivityMore']}
      testID="wallet-activity-more"
    />
  );
}
