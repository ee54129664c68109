import { useNavigation } from '@react-navigation/native';
import { isGlobalTransferType } from '@/domain/transactions/transactionKinds';
import '@/modules/transactions/routes';
import type { TransactionListTransaction } from '@/domain/transactions/endpoints';
import { toDetailsParams } from './toDetailsParams';

/** Opens the details that fit the kind of a row. */
export function useOpenTransactionDetails() {
  const { navigate } = useNavigation();
  return (row: TransactionListTransaction) => {
    if (row.type === 'PendingRDC' && row.receipt_number) {
      navigate('RdcPendingTransactionDetails', { receiptNumber: row.receipt_number });
    } else if (isGlobalTransferType(row.trn_code)) {
      navigate('GlobalTransferTransactionDetails', toDetailsParams(row));
    } else {
      navigate('TransactionDetails', toDetailsParams(row));
    }
  };
}
