import { addStrings } from '@/core/strings/stringTable';

addStrings({
  investPending: 'Pending',
  investTransactionDetailCanceled: 'Canceled',
  investTransactionDetailRejected: 'Rejected',
});
