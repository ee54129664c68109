/*
 * Lists the facts of a payment as rows in one card. A plain function first turns the transaction
 * into row data and leaves out what doesn't apply; the component then only draws the result.
 */
import { Card } from 'vantu-ui/molecules/cards/Card';
import { DetailsRow } from '@/components/transactions/DetailsRow';
import { templateTs1 } from '@/core/strings/templateTs1';
import { toTransactionDetailsDate } from '@/domain/transactions/transactionFormats';
import type { WalletTransaction } from '@/domain/wallet/endpoints';
import './strings';

/**
 * Start of the rows' test ids. Those ids are the React keys as well, so each row needs a different
 * ending.
 */
const ROW = 'wallet-transaction-details-list-item';

/** The facts of a payment; only online ones have an order. */
export const WalletTransactionDetailsList = ({
  transaction,
}: {
  transaction: WalletTransaction;
}) => {
  const rows = getWalletTransactionDetailsListItems(transaction);
  // A border separates neighbours only: of three rows the first two have one.
  return (
    <Card testID="wallet-transaction-details-card">
      {rows.map((row, index) => (
        <DetailsRow key={row.testID} {...row} borderBottom={index < rows.length - 1} />
      ))}
    </Card>
  );
};

/**
 * The order is type, date, order number, and the date is the only row that is there for every
 * payment. An ECOMM payment with a type gives three rows; one from another channel without a type
 * gives just the date.
 */
export const getWalletTransactionDetailsListItems = (transaction: WalletTransaction) => [
  ...(transaction.transaction_type
    ? [
        {
          title: templateTs1('tamloWalletTransactionTypeTitle'),
          subtitle: transaction.transaction_type,
          testID: `${ROW}-type`,
        },
      ]
    : []),
  {
    title: templateTs1('tamloWalletTransactionDateTitle'),
    subtitle: toTransactionDetailsDate(transaction.created_ts),
    testID: `${ROW}-date`,
  },
  ...(transaction.channel === 'ECOMM'
    ? [
        {
          title: templateTs1('tamloWalletTransactionOrderIdTitle'),
          subtitle: transaction.session_id,
          testID: `${ROW}-order-id`,
        },
      ]
    : []),
];
