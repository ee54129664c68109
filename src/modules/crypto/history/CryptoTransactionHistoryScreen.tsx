/*
 * Lists the customer's crypto orders, for one coin when the route names a symbol. The screen owns
 * navigation, while CryptoHistoryList fetches the orders, picks those to show and chooses between
 * an error card, an empty state and the list. A pressed row hands its order back up, and the
 * screen opens the details with the order's id and transaction id.
 */
import type { RouteProp } from '@react-navigation/native';
import { AnimatedBox } from 'vantu-ui/atoms/AnimatedBox';
import { Box } from 'vantu-ui/atoms/Box';
import { Layout } from 'vantu-ui/templates/Layout';
import { useDesignTheme } from 'vantu-ui/theme/useDesignTheme';
import {
  CryptoTransactionCell,
  describeCryptoTransaction,
} from '@/components/transactions/CryptoTransactionCell';
import { InfiniteTransactionListBase } from '@/components/transactions/list/InfiniteTransactionListBase';
import { LoadFailedCard } from '@/core/layout/LoadFailedCard';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useCryptoAccountId } from '@/domain/crypto/cryptoAvailability';
import { orderHistory } from '@/domain/crypto/cryptoOrders';
import { useGetCryptoOrdersQuery } from '@/domain/crypto/cryptoOrdersApi';
import type { CryptoOrder } from '@/domain/crypto/endpoints';
import { CryptoEmptyStateCard } from '../CryptoEmptyStateCard';
import type { CryptoNavigation, CryptoRoutes } from '../routes';
import './strings';

interface Props {
  route: RouteProp<CryptoRoutes, 'CryptoTransactionHistory'>;
  navigation: CryptoNavigation;
}

/** What the customer has bought and sold. */
export const CryptoTransactionHistoryScreen = ({ route, navigation }: Props) => (
  <Layout testID="crypto-transaction-history-screen">
    <CryptoHistoryList
      symbol={route.params.symbol}
      onPressTransaction={({ order_id, finxact_transaction_id }) =>
        navigation.navigate('CryptoTransactionDetails', {
          orderId: order_id ?? '',
          finxactTransactionId: finxact_transaction_id,
        })
      }
    />
  </Layout>
);

/**
 * The list knows nothing of routes; it only reports which order was pressed.
 */
interface CryptoHistoryListProps {
  symbol?: string;
  onPressTransaction: (order: CryptoOrder) => void;
}

/**
 * An order without an id falls back to its quote and position, so quote q7 at index 3 becomes
 * q7-3. The position keeps two orders of the same quote apart.
 */
const keyOf = ({ order_id, quote_id }: CryptoOrder, index: number) =>
  order_id ?? `${quote_id}-${index}`;

function CryptoHistoryList({ symbol, onPressTransaction }: CryptoHistoryListProps) {
  const { spacing } = useDesignTheme();
  const cryptoId = useCryptoAccountId();
  // Nothing is requested until there is an account id.
  const { currentData, isFetching, isError } = useGetCryptoOrdersQuery(
    { crypto_id: cryptoId ?? '' },
    // What was pending may have been canceled since.
    { skip: !cryptoId, refetchOnMountOrArgChange: true },
  );
  // Orders loaded earlier stay on screen when a refresh fails; the error card is only for having
  // nothing to show. It must be checked before the empty state, or a failure would read as having
  // no orders.
  if (isError && !currentData) {
    return (
      <Box paddingTop="m">
        <LoadFailedCard
          title={templateTs1('cryptoTransactionHistoryFailed')}
          testID="crypto-transaction-history-failed"
        />
      </Box>
    );
  }
  // Also runs before the first answer, with undefined orders, so an empty result here doesn't yet
  // mean there are none.
  const orders = orderHistory(currentData?.orders, symbol);
  // Waiting for the fetch to end keeps the empty state from flashing up during the first load.
  if (orders.length === 0 && !isFetching) {
    return (
      <Box paddingTop="m">
        <CryptoEmptyStateCard
          title={templateTs1('cryptoTransactionHistoryEmptyStateTitle')}
          subtitle={templateTs1('cryptoTransactionHistoryEmptyStateSubtitle')}
          testID="crypto-transaction-history-empty-state"
        />
      </Box>
    );
  }
  // The skeleton is for the first load only, as a refresh has currentData and keeps its rows. A
  // row without an order id can't be pressed, so the details screen isn't opened for it.
  return (
    <AnimatedBox flex={1}>
      <InfiniteTransactionListBase
        items={orders}
        keyExtractor={keyOf}
        skeleton={!currentData}
        shouldShowTitle={false}
        isFetching={isFetching}
        renderItem={(order, _, isLast) => (
          <CryptoTransactionCell
            transaction={order}
            // Only by its id can it be read.
            onPress={order.order_id ? () => onPressTransaction(order) : undefined}
            borderBottom={!isLast}
            testID={`crypto-transaction-${order.order_id}`}
          />
        )}
        // Whoever buys every day has thousands.
        describeItem={describeCryptoTransaction}
        contentContainerStyle={{ marginTop: spacing.m }}
        testID="crypto-history-transactions-list"
      />
    </AnimatedBox>
  );
}
