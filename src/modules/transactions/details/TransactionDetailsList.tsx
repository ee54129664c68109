import { Box } from 'vantu-ui/atoms/Box';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { DetailsRow } from '@/components/transactions/DetailsRow';
import { TransactionDetailsListSkeleton } from '@/components/transactions/TransactionDetailsListSkeleton';
import { isDateNaN } from '@/core/dates/readDate';
import type { BankingTransactionDetails } from '@/domain/transactions/transactionDetails';
import { toTransactionDetailsDate } from '@/domain/transactions/transactionFormats';
import { CheckTransactionDetails } from '../mailedCheck/CheckTransactionDetails';
import {
  type TransactionDetailsListItem,
  useTransactionDetailsListItems,
} from './useTransactionDetailsListItems';
import { useNamedTransaction } from './useTransactionPocket';

interface TransactionDetailsListProps {
  pocketTransaction: BankingTransactionDetails | undefined;
  hide?: boolean;
  hostScreen?: string;
  skeleton?: boolean;
  eyebrow?: string;
}

/** The card that says who, what and when. */
export function TransactionDetailsList(props: TransactionDetailsListProps) {
  const { eyebrow } = props;
  const pocketTransaction = useNamedTransaction(props.pocketTransaction);
  const ownItems = useTransactionDetailsListItems(pocketTransaction, props.hostScreen);
  if (props.hide) return null;
  if (props.skeleton) return <TransactionDetailsListSkeleton marginVertical="none" />;

  const items: TransactionDetailsListItem[] =
    pocketTransaction?.client_display?.details?.map(({ title, value }, index) => ({
      title,
      subtitle: isDateNaN(value) ? value : toTransactionDetailsDate(value),
      testID: `transaction-details-row-${index}`,
    })) ?? ownItems;
  if (items.length === 0) return null;
  return (
    <Box testID="transaction-details-list">
      {eyebrow ? (
        <SectionTitle size="tiny" title={eyebrow} testID="transaction-details-list" />
      ) : null}
      <Card>
        {items.map((item, index) => {
          const borderBottom = index < items.length - 1;
          return 'check' in item ? (
            <CheckTransactionDetails
              key={item.type}
              amount={item.amount}
              check={item.check}
              borderBottom={borderBottom}
            />
          ) : (
            <DetailsRow key={item.testID} {...item} borderBottom={borderBottom} />
          );
        })}
      </Card>
    </Box>
  );
}
