import type { RouteProp } from '@react-navigation/native';
import { Box } from 'vantu-ui/atoms/Box';
import { CopyHeader } from 'vantu-ui/molecules/CopyHeader';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { ListMessage } from 'vantu-ui/organisms/list/ListMessage';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { useScrollLayoutOnEndReached } from 'vantu-ui/templates/useScrollLayoutOnEndReached';
import { InfiniteTransactionListBase } from '@/components/transactions/list/InfiniteTransactionListBase';
import { selectInvestEnrollmentId } from '@/core/enrollments/enrollmentIdSelectors';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { useAppSelector } from '@/core/store/hooks';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { InvestTransaction } from '@/domain/invest/endpoints';
import { useGetInvestOrderHistoryInfiniteQuery } from '@/domain/invest/investOrdersApi';
import type { InvestNavigation, InvestRoutes } from '../routes';
import { OrderCell } from './OrderCell';
import '@/core/layout/strings';
import './strings';

interface Props {
  navigation: InvestNavigation;
  route: RouteProp<InvestRoutes, 'TransactionHistory'>;
}

/** What the customer has bought and sold of one share, the latest first. */
export function TransactionHistoryScreen({ navigation, route }: Props) {
  const accountId = useAppSelector(selectInvestEnrollmentId) ?? '';
  const { currentData, isFetching, isError, ...query } = useGetInvestOrderHistoryInfiniteQuery(
    { account_id: accountId, symbol: route.params.symbol },
    // Whoever has just ordered may want to cancel that.
    { skip: !accountId, refetchOnMountOrArgChange: true },
  );
  const orders = (currentData?.pages.flatMap(({ transactions }) => transactions) ?? []).sort(
    (one, other) => timeOf(other) - timeOf(one),
  );
  const fetchNextPage = query.hasNextPage && !isFetching ? query.fetchNextPage : undefined;
  const scrollHandler = useScrollLayoutOnEndReached({ onEndReached: () => void fetchNextPage?.() });
  return (
    <ScrollLayout scrollHandler={scrollHandler} testID="invest-transaction-history-screen">
      <Box marginTop="m">
        {isError && !currentData ? (
          <LoadFailedCard
            title={templateTs1('investTransactionHistoryFailed')}
            onRetry={query.refetch}
            testID="invest-transaction-history-failed"
          />
        ) : null}
        {currentData && orders.length === 0 ? (
          <Card testID="invest-transaction-history-empty">
            <CopyHeader
              alignCenter
              title={templateTs1('investTransactionHistoryEmptyTitle')}
              subtitle={templateTs1('investTransactionHistoryEmptyText')}
              testID="invest-transaction-history-empty"
            />
          </Card>
        ) : null}
        {orders.length > 0 || (isFetching && !currentData) ? (
          <InfiniteTransactionListBase
            items={orders}
            keyExtractor={({ id }) => id}
            skeleton={!currentData}
            shouldShowTitle={false}
            // The whole page scrolls.
            scrollEnabled={false}
            isFetching={isFetching}
            oneEndReached={fetchNextPage}
            error={
              query.isFetchNextPageError ? (
                <ListMessage
                  title={templateTs1('investTransactionHistoryFailed')}
                  buttonText={templateTs1('loadFailedRetry')}
                  onPress={query.fetchNextPage}
                  analytics={['InvestOrdersRetry']}
                  testID="invest-transaction-history-more-failed"
                />
              ) : undefined
            }
            renderItem={(order, _, isLast) => (
              <OrderCell
                order={order}
                isLast={isLast}
                onPress={() =>
                  navigation.navigate('InvestTransactionDetail', { orderId: order.id })
                }
              />
            )}
            testID="invest-transaction-history-list"
          />
        ) : null}
      </Box>
    </ScrollLayout>
  );
}

const timeOf = ({ transaction_date = '' }: InvestTransaction) => Date.parse(transaction_date) || 0;
