import { addStrings } from '@/core/strings/stringTable';

addStrings({
  transactionDetailsExpectedArrival: 'Expected arrival',
  transactionDetailsMailedTo: 'Mailed to',
  transactionDetailsMemo: 'Memo',
  checkTransactionDetailsCreatedDate: 'On ${date}, for ${amount}',
  checkTransactionDetailsCashedDate: 'Paid out on ${date}',
  checkTransactionDetailsMailedOrReturnedDate: 'On ${date}',
  checkTransactionDetailsReturned: 'The check came back to us and wasn’t cashed.',
});
