import { SelectableCell } from '@/components/transactions/SelectableCell';
import { getTransactionKey } from '@/domain/banking/pockets/mapUniqueTransactions';
import type { DisputableTransaction } from '@/domain/transactions/disputes/DisputableTransaction';
import {
  InfiniteTransactionListBase,
  type InfiniteTransactionListBaseProps,
} from '../../list/InfiniteTransactionListBase';

type Row = DisputableTransaction;
type Props = Omit<InfiniteTransactionListBaseProps<Row>, 'keyExtractor' | 'renderItem'> & {
  onPress: (row: Row) => void;
  selectedTrxIds: string[];
  testID: string;
};

/** A long history to pick from. */
export const FormInfiniteTransactionList = ({ onPress, selectedTrxIds, ...list }: Props) => (
  <InfiniteTransactionListBase
    {...list}
    keyExtractor={getTransactionKey}
    renderItem={(row, index) => (
      // The phone's list hands a row's view on to another, which the cell alone wouldn't notice.
      <SelectableCell
        key={getTransactionKey(row)}
        item={row}
        isSelected={selectedTrxIds.includes(row.trn_id)}
        onPressItem={() => onPress(row)}
        // Nor would it notice that a further page has come.
        showBottomBorder={index < list.items.length - 1 || list.oneEndReached !== undefined}
        testID={list.testID}
      />
    )}
  />
);
