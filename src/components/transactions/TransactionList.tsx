import { Box } from 'vantu-ui/atoms/Box';
import { Card } from 'vantu-ui/molecules/cards/Card';
import { SectionTitle } from 'vantu-ui/molecules/SectionTitle';
import type { ProductName } from 'vantu-ui/theme/productNames';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { TransactionListTransaction } from '@/domain/transactions/endpoints';
import { getTransactionKey } from '@/domain/transactions/transactionRows';
import { renderCell } from './CellTemplate';
import { NoTransactionsCard, type VantuUpType } from './NoTransactionsCard';
import { SkeletonCell } from './SkeletonCell';

interface TransactionListProps {
  items: readonly TransactionListTransaction[];
  onPressItem?: (item: TransactionListTransaction) => void;
  /** How many rows to show at most. */
  itemLimit?: number;
  showAllButton?: boolean;
  onShowAll?: () => void;
  /** What a list without rows would have listed; any activity unless told. */
  vantuUpType?: VantuUpType;
  skeleton?: boolean;
  product?: ProductName;
  testID: string;
}

const PLACEHOLDERS = ['first', 'second', 'third'];

/** The latest rows of some activity, on a card of their own. */
export function TransactionList(props: TransactionListProps) {
  const { items, onPressItem, itemLimit, vantuUpType, skeleton, testID } = props;
  const shown = items.slice(0, itemLimit);
  return (
    <Box testID={testID}>
      <SectionTitle
        title={templateTs1('pocketTransactionActivity')}
        link={props.showAllButton ? templateTs1('transactionsListAllButton') : undefined}
        onPress={props.onShowAll}
        analytics={['TransactionsListAll']}
        product={props.product}
        skeleton={skeleton}
        testID={`${testID}-section`}
      />
      {shown.length === 0 && !skeleton ? (
        <NoTransactionsCard vantuUpType={vantuUpType} />
      ) : (
        <Card>
          {shown.map((item, index) => (
            <Box key={getTransactionKey(item)}>
              {renderCell({
                item,
                onPressItem,
                testID,
                showBottomBorder: index < shown.length - 1,
              })}
            </Box>
          ))}
          {shown.length === 0 &&
            PLACEHOLDERS.map((name) => <SkeletonCell key={name} testID={`${testID}-skeleton`} />)}
        </Card>
      )}
    </Box>
  );
}
