import { BigCell } from 'vantu-ui/molecules/cells/baseCells';
import { StruckAmount, TransactionName } from '@/components/transactions/TransactionCell';
import { useAsTimePasses } from '@/core/hooks/useAsTimePasses';
import type { CreditCardTransaction } from '@/domain/creditCard/endpoints';
import { rdcTransactionCellDate } from '@/domain/transactions/transactionFormats';
import { CreditCardTransactionIcon } from './CreditCardTransactionIcon';
import { getAmountFormatted, getPointsFormatted } from './transactionTexts';

interface CreditCardTransactionCellProps {
  transaction: CreditCardTransaction;
  onPress?: () => void;
  borderBottom?: boolean;
  testID: string;
}

/** One row of what went over the credit card. */
export function CreditCardTransactionCell(props: CreditCardTransactionCellProps) {
  const { transaction, onPress, borderBottom, testID } = props;
  const { status, transaction_date, client_display } = transaction;
  const { title, description } = client_display;
  const hasFailed = status === 'FAILED';
  const isPending = status === 'PENDING';
  const amount = getAmountFormatted(transaction);
  const date = useAsTimePasses(() =>
    transaction_date ? rdcTransactionCellDate(transaction_date) : '',
  );
  return (
    <BigCell
      LeftmostColumn={<CreditCardTransactionIcon transaction={transaction} testID={testID} />}
      LeftColumnPrimary={
        <TransactionName isPending={isPending} testID={testID}>
          {title}
        </TransactionName>
      }
      leftColumnSecondaryLabel={
        description && { text: description, color: hasFailed ? 'red' : 'contentSecondary' }
      }
      leftColumnTertiaryLabel={date}
      RightColumnPrimary={hasFailed ? <StruckAmount amount={amount} testID={testID} /> : undefined}
      rightColumnPrimaryLabel={amount}
      rightColumnSecondaryLabel={getPointsFormatted(transaction)}
      italicized={isPending}
      chevron={onPress !== undefined}
      borderBottom={borderBottom}
      onPress={onPress}
      testID={testID}
    />
  );
}

/** What a row says, for where there is no need to draw it. */
export const describeCreditCardTransaction = (transaction: CreditCardTransaction): string =>
  [
    transaction.client_display.title,
    transaction.client_display.description,
    transaction.transaction_date && rdcTransactionCellDate(transaction.transaction_date),
    getAmountFormatted(transaction),
  ]
    .filter(Boolean)
    .join(' ');
