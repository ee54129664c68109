import { addStrings } from '@/core/strings/stringTable';

addStrings({
  cancelTransactionButton: 'Cancel transfer',
  cancelTransactionTitle: 'Cancel this transfer?',
  cancelTransactionBody: 'The ${amount} will stay where it was before the transfer.',
  cancelTransactionKeep: 'Keep it',
  cancelTransactionDone: 'Transfer canceled',
  cancelTransactionRefusedHeader: 'We couldn’t cancel this transfer',
  cancelTransactionRefusedSubheader:
    'It goes ahead as planned, and may be too far along to stop. If you need help, contact support.',
  cancelTransactionUnconfirmedHeader: 'We’re still checking',
  cancelTransactionUnconfirmedSubheader:
    'We don’t know yet whether the transfer was canceled. If it’s still in your activity in a minute, cancel it again.',
});
