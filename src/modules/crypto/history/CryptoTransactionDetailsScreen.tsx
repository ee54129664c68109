/*
 * Shows one crypto order, read by its id from the route, with its amount, state and details.
 * Loaded handles waiting and failure and hands the order to OrderCards, which derives the header,
 * the explanations and the rows from the order's status. The related transaction and the link to
 * recurring buys stand outside Loaded: the first needs only the route, the second waits for the
 * order itself. The screen changes nothing; it reads and navigates.
 */
import type { RouteProp } from '@react-navigation/native';
import { skipToken } from '@reduxjs/toolkit/query/react';
import { Text } from 'vantu-ui/atoms/Text';
import { Button } from 'vantu-ui/molecules/button/Button';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { Header } from 'vantu-ui/molecules/Header';
import { ScrollLayout } from 'vantu-ui/templates/ScrollLayout';
import { CoinIcon } from '@/components/marketData/CoinIcon';
import { DetailsRow, rowOf } from '@/components/transactions/DetailsRow';
import { Explanation } from '@/components/transactions/Explanation';
import { RelatedTransaction } from '@/components/transactions/RelatedTransaction';
import { TransactionDetailsListSkeleton } from '@/components/transactions/TransactionDetailsListSkeleton';
import { toCurrencyFormat } from '@/core/format/currency';
import { Loaded } from '@/core/layout/Loaded';
import { templateTs1 } from '@/core/strings/templateTs1';
import { useCryptoAccountId } from '@/domain/crypto/cryptoAvailability';
import { describeCryptoOrder, isCryptoRecurringBuy } from '@/domain/crypto/cryptoOrders';
import { useGetCryptoOrderQuery } from '@/domain/crypto/cryptoOrdersApi';
import type { CryptoOrder } from '@/domain/crypto/endpoints';
import { toTransactionDetailsDate } from '@/domain/transactions/transactionFormats';
import type { CryptoNavigation, CryptoRoutes } from '../routes';
import '@/domain/crypto/strings';
import './strings';

interface Props {
  route: RouteProp<CryptoRoutes, 'CryptoTransactionDetails'>;
  navigation: CryptoNavigation;
}

/**
 * Shared by the screen and its cards, so their test ids keep one prefix.
 */
const TEST_ID = 'crypto-transaction-details';

/** One order to buy or sell a coin. */
export function CryptoTransactionDetailsScreen({ route, navigation }: Props) {
  const { orderId, finxactTransactionId: transactionId, showRelatedTransaction } = route.params;
  const cryptoId = useCryptoAccountId();
  // The account id isn't part of the request; it only decides whether the order is asked for at
  // all.
  const query = useGetCryptoOrderQuery(
    cryptoId ? { order_id: orderId } : skipToken,
    // It may have been canceled since.
    { refetchOnMountOrArgChange: true },
  );
  // An explicit true or false from the route wins, and otherwise having a transaction id decides.
  // The id is checked again below, so true without an id still shows nothing.
  const hasRelated = showRelatedTransaction ?? transactionId !== undefined;
  // The recurring buys button reads currentData, which is undefined until this order has arrived,
  // so it can't appear for an order shown before.
  return (
    <ScrollLayout testID={`${TEST_ID}-screen`}>
      <Loaded
        query={query}
        skeleton={<TransactionDetailsListSkeleton />}
        failedTitle={templateTs1('cryptoTransactionFailed')}
        failedTestID={`${TEST_ID}-failed`}
      >
        {(order) => <OrderCards order={order} />}
      </Loaded>
      {hasRelated && transactionId ? (
        <RelatedTransaction
          transactionId={transactionId}
          analytics={['CryptoRelatedTransactionCell', { name: orderId }]}
          testID="crypto-related-transaction"
        />
      ) : null}
      {isCryptoRecurringBuy(query.currentData) ? (
        <Button
          variant="tertiary"
          color="productCrypto"
          onPress={() =>
            navigation.navigate('CryptoRecurringBuys', { fromTransactionDetails: true })
          }
          analytics={['CryptoTransactionDetailsRecurringBuys']}
          testID={`${TEST_ID}-recurring-buys`}
        >
          {templateTs1('cryptoTransactionSeeRecurringBuys')}
        </Button>
      ) : null}
    </ScrollLayout>
  );
}

/**
 * Status drives the look: a pending order is in italics with an explanation, a canceled one has
 * its amount struck through. Why it was canceled is explained only for recurring buys, so a
 * canceled single order shows just the note. The amount is shown without its sign, so -25 reads as
 * 25 dollars.
 */
function OrderCards({ order }: { order: CryptoOrder }) {
  const { coin, label } = describeCryptoOrder(order);
  const isPending = order.status === 'IN_PROGRESS';
  const isCanceled = order.status === 'CANCELED';
  // Built before rendering because the last row has to know it is last: with three rows, those at
  // index 0 and 1 get a border.
  const rows = getTransactionDetailsList(order);
  return (
    <>
      <Card marginTop="m" testID={`${TEST_ID}-header-card`}>
        <Header
          eyebrow={label}
          eyebrowAccessibilityRole="header"
          title={toCurrencyFormat(Math.abs(order.total_amount))}
          titleLineThrough={isCanceled}
          italic={isPending}
          customSubheader={<OrderNote order={order} />}
          rightNode={
            <CoinIcon
              symbol={coin}
              wellTestID={`${TEST_ID}-icon-circle-well`}
              iconTestID={`${TEST_ID}-currency-icon`}
            />
          }
          testID={`${TEST_ID}-header`}
        />
      </Card>
      {isPending ? (
        <Explanation
          title={templateTs1('cryptoTransactionWhyIsThisPendingLabel')}
          text={templateTs1('cryptoTransactionPendingContent')}
        />
      ) : null}
      {isCanceled && isCryptoRecurringBuy(order) ? (
        <Explanation
          title={templateTs1('cryptoTransactionWhyCanceledLabel')}
          text={templateTs1('cryptoTransactionRecurringCanceledContent')}
        />
      ) : null}
      <Card>
        {rows.map((row, index) => (
          <DetailsRow key={row.testID} {...row} borderBottom={index < rows.length - 1} />
        ))}
      </Card>
    </>
  );
}

/** That an order was canceled matters more than how it came about. */
function OrderNote({ order }: { order: CryptoOrder }) {
  // Decides the color, the test id and the wording together, so that the three can't disagree.
  const isCanceled = order.status === 'CANCELED';
  // A single order that wasn't canceled has no note. A canceled recurring buy gets the canceled
  // note, since that state is asked first below.
  if (!isCanceled && !isCryptoRecurringBuy(order)) return null;
  return (
    <Text
      variant="title-xs-regular"
      color={isCanceled ? 'red' : 'contentSecondary'}
      marginTop="tiny"
      testID={`${TEST_ID}-${isCanceled ? 'canceled' : 'recurring'}-subheader`}
    >
      {templateTs1(isCanceled ? 'cryptoTransactionCanceledLabel' : 'cryptoRecurringBuy')}
    </Text>
  );
}

/**
 * The labels are looked up once, while this module loads, so the string imports above must have
 * run by then. Allowing undefined in the type makes the reader of this table handle statuses that
 * aren't in it.
 */
const STATUSES: Record<string, string | undefined> = {
  IN_PROGRESS: templateTs1('cryptoTransactionPendingLabel'),
  CANCELED: templateTs1('cryptoTransactionCanceledLabel'),
};

/**
 * Spreads the lists rowOf returns into one, in the order shown: status, date, order number. A
 * status without an entry in STATUSES reads as completed, so a new status that means something
 * else needs its own entry there.
 */
const getTransactionDetailsList = ({ status, created_at, order_id }: CryptoOrder) => [
  ...rowOf(
    'status',
    templateTs1('cryptoTransactionDetailStatus'),
    STATUSES[status] ?? templateTs1('cryptoTransactionDetailDone'),
  ),
  ...rowOf(
    'date',
    templateTs1('cryptoTransactionDetailDate'),
    toTransactionDetailsDate(created_at),
  ),
  ...rowOf('order', templateTs1('cryptoTransactionDetailOrder'), order_id),
];
