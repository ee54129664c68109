import { renderCell } from '@/components/transactions/CellTemplate';
import type { TransactionListTransaction } from '@/domain/transactions/endpoints';
import { getTransactionKey } from '@/domain/transactions/transactionRows';
import {
  InfiniteTransactionListBase,
  type InfiniteTransactionListBaseProps,
} from './InfiniteTransactionListBase';

type Row = TransactionListTransaction;
type InfiniteTransactionListProps = Omit<
  InfiniteTransactionListBaseProps<Row>,
  'keyExtractor' | 'renderItem'
> & { onPress?: (item: Row) => void; testID: string };

/** A long history of account activity. */
export const InfiniteTransactionList = ({ onPress, ...list }: InfiniteTransactionListProps) => (
  <InfiniteTransactionListBase
    {...list}
    keyExtractor={getTransactionKey}
    renderItem={(item, index) =>
      renderCell({
        item,
        onPressItem: onPress,
        testID: list.testID,
        showBottomBorder: index < list.items.length - 1,
      })
    }
  />
);
