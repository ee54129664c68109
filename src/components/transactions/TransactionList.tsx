import type { ProductName } from 'vantu-ui/theme/productNames';
import { templateTs1 } from '@/core/strings/templateTs1';
import type { TransactionListTransaction } from '@/domain/transactions/endpoints';
import { getTransactionKey } from '@/domain/transactions/transactionRows';
import { ActivitySnapshot } from './ActivitySnapshot';
import { renderCell } from './CellTemplate';
import { getEmptyState, type VantuUpType } from './NoTransactionsCard';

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

/** The latest rows of some activity, on a card of their own. */
export function TransactionList(props: TransactionListProps) {
  const {
    items,
    onPressItem,
    itemLimit,
    showAllButton,
    skeleton,
    product,
    testID,
    vantuUpType,
    onShowAll,
  } = props;
  const empty = getEmptyState(vantuUpType);
  return (
    <ActivitySnapshot
      title={templateTs1('pocketTransactionActivity')}
      titleLink={showAllButton ? templateTs1('transactionsListAllButton') : undefined}
      onTitleLinkPress={onShowAll}
      titleLinkAnalytics={['TransactionsListAll']}
      items={items.slice(0, itemLimit)}
      renderItem={(item, place) => renderCell({ item, onPressItem, testID, ...place })}
      keyExtractor={getTransactionKey}
      isLoading={skeleton}
      emptyPrimaryLabel={empty.header}
      emptySecondaryLabel={empty.subtitle}
      emptyStateIcons={empty.icons}
      product={product}
      testID={testID}
    />
  );
}
