import { Text } from 'vantu-ui/atoms/Text';
import { Card } from 'vantu-ui/molecules/cards/Card';
import type { TransactionListTransaction } from '@/domain/transactions/TransactionListTransaction';
import { useGetTransactionDetailsHoldMessage } from './useGetTransactionDetailsHoldMessage';

export function HoldMessage({ transaction }: { transaction: TransactionListTransaction }) {
  const message = useGetTransactionDetailsHoldMessage({ transaction });
  if (!message || transaction.canceled_date) return null;
  return (
    <Card paddingVertical="m" gap="tiny" testID="transaction-details-hold">
      <Text variant="title-s-bold" accessibilityRole="header">
        {message.transactionHoldHeader}
      </Text>
      {message.transactionHoldContent ? (
        <Text variant="body-s-regular" color="contentSecondary">
          {message.transactionHoldContent}
        </Text>
      ) : null}
    </Card>
  );
}
