import { Box, type BoxProps } from 'vantu-ui/atoms/Box';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SkeletonCellTemplate } from 'vantu-ui/molecules/cells/SkeletonCellTemplate';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import { DetailsRow } from '@/components/transactions/DetailsRow';
import { isDateNaN } from '@/core/dates/readDate';
import { useComponentTimeTracking } from '@/core/monitoring/timeTrackers';
import type { BankingTransactionDetails } from '@/domain/transactions/transactionDetails';
import { toTransactionDetailsDate } from '@/domain/transactions/transactionFormats';
import { CheckTransactionDetails } from '../mailedCheck/CheckTransactionDetails';
import {
  type TransactionDetailsListItem,
  useTransactionDetailsListItems,
} from './useTransactionDetailsListItems';

interface TransactionDetailsListProps {
  pocketTransaction: BankingTransactionDetails | undefined;
  hide?: boolean;
  hostScreen?: string;
  skeleton?: boolean;
  eyebrow?: string;
}

/** The card that says who, what and when. */
export function TransactionDetailsList(props: TransactionDetailsListProps) {
  const { pocketTransaction, eyebrow } = props;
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

type SkeletonProps = Pick<BoxProps, 'marginVertical' | 'marginBottom' | 'testID'> & {
  numberOfCells?: number;
};

/** Stands for the details of any kind of transaction while they load. */
function TransactionDetailsListSkeleton(props: SkeletonProps) {
  const { numberOfCells = 3, marginVertical = 'l', marginBottom = marginVertical } = props;
  const { testID = 'transaction-details-skeleton' } = props;
  useComponentTimeTracking({ key: 'Transaction Details List' });
  const cellIDs = Array.from({ length: numberOfCells }, (_, index) => `${testID}-${index}`);
  return (
    <Card marginTop={marginVertical} marginBottom={marginBottom} testID={testID}>
      {cellIDs.map((id) => (
        <SkeletonCellTemplate key={id} leftColumnLabels={['Primary', 'Secondary']} testID={id} />
      ))}
    </Card>
  );
}
