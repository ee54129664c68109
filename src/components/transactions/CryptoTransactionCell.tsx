/*
 * Turns a crypto order into a list cell, and into a line of text for places that draw no row. Both
 * take the label from describeCryptoOrder and the amount from one shared helper, so they agree on
 * those. The status decides the rest: an order in progress is in italics with a note, and a
 * canceled one has a muted label, a struck amount and a label that says so.
 */
import { BigCell } from 'vantu-ui/molecules/cells/baseCells';
import { useAsTimePasses } from '@/core/hooks/useAsTimePasses';
import { templateTs1 } from '@/core/strings/templateTs1';
import { describeCryptoOrder, isCryptoRecurringBuy } from '@/domain/crypto/cryptoOrders';
import type { CryptoOrder } from '@/domain/crypto/endpoints';
import { toTransactionAmount, transactionCellDate } from '@/domain/transactions/transactionFormats';
import { CoinIcon } from '../marketData/CoinIcon';
import { StruckAmount } from './TransactionCell';
import '@/domain/crypto/strings';

interface CryptoTransactionCellProps {
  transaction: CryptoOrder;
  onPress?: () => void;
  /** For a cell whose card takes the press. */
  chevron?: boolean;
  /**
   * Drawn unless it is turned off, so a caller with a last row has to pass false.
   */
  borderBottom?: boolean;
  testID: string;
}

/**
 * The side of the order reaches the formatter as the third argument, false for a buy and true for
 * a sell, while the second is false for both.
 */
const amountOf = (order: CryptoOrder): string =>
  toTransactionAmount(order.total_amount, false, !describeCryptoOrder(order).isBuy);

/** What a row says, for where there is no need to draw it. */
export const describeCryptoTransaction = (order: CryptoOrder): string =>
  [describeCryptoOrder(order).label, transactionCellDate(order.created_at), amountOf(order)].join(
    ' ',
  );

/** One order to buy or sell a coin. */
export function CryptoTransactionCell(props: CryptoTransactionCellProps) {
  const { transaction: order, onPress, borderBottom = true, testID, chevron } = props;
  const { coin, label } = describeCryptoOrder(order);
  // Drives three changes together: the muted label, the struck amount in place of the plain one,
  // and the label under it.
  const isCanceled = order.status === 'CANCELED';
  const amount = amountOf(order);
  // Handed over as a function and not as a finished text, so that the hook can work the date out
  // again.
  const date = useAsTimePasses(() => transactionCellDate(order.created_at));
  // A note takes the second line and moves the date to the third. Without one the date takes the
  // second line and the third stays undefined, so the date shows exactly once.
  const note = noteOn(order);
  return (
    <BigCell
      LeftmostColumn={<CoinIcon symbol={coin} />}
      leftColumnPrimaryLabel={isCanceled ? { text: label, color: 'contentSecondary' } : label}
      leftColumnSecondaryLabel={note ?? date}
      leftColumnTertiaryLabel={note && date}
      rightColumnPrimaryLabel={amount}
      {...(isCanceled && {
        RightColumnPrimary: <StruckAmount amount={amount} testID={testID} />,
        rightColumnSecondaryLabel: {
          text: templateTs1('cryptoTransactionCanceledLabel'),
          color: 'accentE',
        },
      })}
      italicized={order.status === 'IN_PROGRESS'}
      chevron={chevron ?? onPress !== undefined}
      borderBottom={borderBottom}
      onPress={onPress}
      analytics={['CryptoTransactionCell', { name: order.order_id }]}
      testID={testID}
    />
  );
}

/**
 * Progress is checked first, so a recurring buy that is still in progress is noted as pending, not
 * as recurring. A canceled recurring buy keeps its recurring note.
 */
function noteOn(order: CryptoOrder): string | undefined {
  if (order.status === 'IN_PROGRESS') return templateTs1('cryptoTransactionPendingLabel');
  return isCryptoRecurringBuy(order) ? templateTs1('cryptoRecurringBuy') : undefined;
}
