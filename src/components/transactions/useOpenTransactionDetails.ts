import { useNavigation } from '@react-navigation/native';
import type { TransactionListTransaction } from '@/domain/transactions/endpoints';
import { isGlobalTransferType } from '@/domain/transactions/transactionKinds';
import type { TransactionDetailsParams } from '@/modules/transactions/routes';

/**
 * Opens the details that fit the kind of a row.
 * @param pocketId Whose activity the row stands in, if it is that of one.
 */
export function useOpenTransactionDetails(pocketId?: string) {
  const { navigate } = useNavigation();
  return (row: TransactionListTransaction) => {
    if (row.type === 'PendingRDC' && row.receipt_number) {
      navigate('RdcPendingTransactionDetails', { receiptNumber: row.receipt_number });
    } else if (isGlobalTransferType(row.trn_code)) {
      navigate('GlobalTransferTransactionDetails', toDetailsParams(row));
    } else {
      navigate('TransactionDetails', { ...toDetailsParams(row), pocketId });
    }
  };
}

export const toDetailsParams = (row: TransactionListTransaction): TransactionDetailsParams => ({
  trnId: row.trn_id,
  sequenceNumber: row.sequence_number,
  type: row.type,
});
