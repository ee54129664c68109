/*
 * Turns one wallet payment into a list row, and into a line of plain text for the list to use as
 * the row's description. Both take the name, date format and amount from the same helpers, so they
 * agree on what a payment is called and what it cost. What the payment earned appears in the drawn
 * row alone.
 */
import { BigCell } from 'vantu-ui/molecules/cells/baseCells';
import { TransactionName } from '@/components/transactions/TransactionCell';
import { safeToCurrencyFormat } from '@/core/format/currency';
import { useAsTimePasses } from '@/core/hooks/useAsTimePasses';
import { templateTs1 } from '@/core/strings/templateTs1';
import { transactionCellDate } from '@/domain/transactions/transactionFormats';
import type { WalletTransaction } from '@/domain/wallet/endpoints';
import { WalletActivityTransactionIcon } from './WalletActivityTransactionIcon';
import { getHighlight } from './walletEarnings';

interface WalletActivityTransactionCellProps {
  transaction: WalletTransaction;
  /**
   * The list decides this, since a row doesn't know whether anything follows it.
   */
  borderBottom?: boolean;
  /**
   * Without it the row also loses its chevron.
   */
  onPress?: () => void;
  testID: string;
}

/**
 * An empty merchant name falls back to the general word just as a missing one does.
 */
const nameOf = ({ merchant }: WalletTransaction) =>
  merchant || templateTs1('tamloWalletActivityTransactionCellFallbackMerchant');

/** What a row says, for where there is no need to draw it. */
export const describePayment = (transaction: WalletTransaction): string =>
  [
    nameOf(transaction),
    transaction.location,
    transactionCellDate(transaction.created_ts),
    safeToCurrencyFormat({ value: transaction.pre_refund_amount }),
  ].join(' ');

/** One payment in a list of them. */
export function WalletActivityTransactionCell(props: WalletActivityTransactionCellProps) {
  const { transaction, borderBottom, onPress, testID } = props;
  const { location, created_ts, state, pre_refund_amount } = transaction;
  // Any other state is drawn as posted. This one flag sets the icon, the name and the italics,
  // which keeps them in step.
  const isPending = state === 'PENDING';
  // Undefined when the payment earned nothing, and the second label on the right is then left out.
  // With 1200.4 points and 2 dollars back it reads "+1,200 points", as points come first.
  const highlight = getHighlight(transaction);
  // Given as a function, so that the hook can work the text out again later instead of keeping
  // that of the first render.
  const date = useAsTimePasses(() => transactionCellDate(created_ts));
  return (
    <BigCell
      LeftmostColumn={
        <WalletActivityTransactionIcon
          category="Shopping"
          variant={isPending ? 'pending' : 'posted'}
          testID={testID}
        />
      }
      LeftColumnPrimary={
        <TransactionName isPending={isPending} testID={testID}>
          {nameOf(transaction)}
        </TransactionName>
      }
      leftColumnSecondaryLabel={location}
      leftColumnTertiaryLabel={date}
      rightColumnPrimaryLabel={safeToCurrencyFormat({ value: pre_refund_amount })}
      rightColumnSecondaryLabel={highlight && { text: highlight, color: 'productPointsPrimary' }}
      italicized={isPending}
      chevron={onPress !== undefined}
      borderBottom={borderBottom}
      onPress={onPress}
      testID={testID}
    />
  );
}
