import { useNavigation } from '@react-navigation/native';
import { useHasRoute } from '@/core/navigation/useHasRoute';
import '../routes';
import type { TransactionListTransaction } from '../types/TransactionListTransaction';

/** Opens the details of a row; absent where the app has none to open. */
export function useOpenTransactionDetails() {
  const { navigate } = useNavigation();
  const hasDetails = useHasRoute('TransactionDetails');
  const openDetails = (row: TransactionListTransaction) => {
    const { trn_id: trnId, sequence_number: sequenceNumber, type, receipt_number } = row;
    if (type === 'PendingRDC' && receipt_number) {
      navigate('RdcPendingTransactionDetails', { receiptNumber: receipt_number });
    } else {
      navigate('TransactionDetails', { trnId, sequenceNumber, type });
    }
  };
  return hasDetails ? openDetails : undefined;
}
