/*
 * Binds the generic InfiniteTransactionListBase to transaction rows by supplying their key, their
 * description and their cell. Everything else a caller passes goes through to the base untouched,
 * and the last row goes without its bottom border.
 */
import type { TransactionListTransaction } from '@/domain/transactions/endpoints';
import { getTransactionKey } from '@/domain/transactions/transactionRows';
import { describeRow, renderCell } from '../CellTemplate';
import {
  InfiniteTransactionListBase,
  type InfiniteTransactionListBaseProps,
} from './InfiniteTransactionListBase';

type Row = TransactionListTransaction;
/**
 * Key and cell are fixed here, so callers can't pass their own; testID becomes required because
 * the cells take it too.
 */
type InfiniteTransactionListProps = Omit<
  InfiniteTransactionListBaseProps<Row>,
  'keyExtractor' | 'renderItem'
> & { onPress?: (item: Row) => void; testID: string };

/** A long history of account activity. */
export const InfiniteTransactionList = ({
  onPress,
  testID,
  ...list
}: InfiniteTransactionListProps) => (
  <InfiniteTransactionListBase
    {...list}
    testID={testID}
    describeItem={describeRow}
    keyExtractor={getTransactionKey}
    renderItem={(item, _, isLast) =>
      renderCell({
        item,
        onPressItem: onPress,
        testID,
        showBottomBorder: !isLast,
      })
    }
  />
);
