import { addStrings } from '@/core/strings/stringTable';

addStrings({
  transactionDetailsBillPayStatus: 'Status',
  transactionDetailsBillPayIssue:
    'This payment didn’t reach the biller. Check their details and pay the bill again.',
  transactionDetailsBillPayCanceled: 'This payment was canceled. The biller wasn’t paid.',
  transactionDetailsBillPayFrom: 'From',
  transactionDetailsBillPayType: 'Type',
  transactionDetailsBillPayTransType: 'Bill pay',
  transactionDetailsBillPayPaymentMethod: 'Payment method',
  transactionDetailsBillPayPaymentTransDate: 'Payment date',
  transactionDetailsBillPayPaymentEstimatedDate: 'Estimated delivery',
  transactionDetailsBillPayPaymentToBillerDate: 'Paid to the biller',
});
