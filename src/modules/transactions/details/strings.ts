import { addStrings } from '@/core/strings/stringTable';

addStrings({
  transactionDetailsLoadFailed: 'We couldn’t load this transaction',
  transactionDetailsRelatedTransaction: 'Related transaction',
  transactionDetailsRoundUpOf: 'You saved the change from this purchase.',
  transactionDetailsCashBackOf: 'You earned the cash back with this purchase.',

  // Under the amount
  transactionDetailsCanceled: 'Canceled',
  refund: 'Refund',
  posLoanTxnPaymentFailed: 'Payment failed',
  pocketTransactionAboutFee: 'About this fee',
  transactionDetailsRdcPatialFundAvailableSubHeader: 'Available now, of ${totalAmount} in all',

  // Rows
  transactionDetailsTypeHeader: 'Type',
  transactionDetailsFromHeader: 'From',
  transactionDetailsToHeader: 'To',
  transactionDetailsForHeader: 'For',
  transactionDetailsOwnerHeader: 'Account holder',
  transactionDetailsDateHeader: 'Date',
  transactionDetailsPostedDateHeader: 'Posted',
  transactionDetailsFundsAvailableHeader: 'Funds available',
  transactionDetailsExpectedHeader: 'Expected to arrive',
  transactionDetailsTraceIdHeader: 'Trace ID',
  transactionDetailsTraceIdTitle: 'What’s a trace ID?',
  transactionDetailsTraceIdBody:
    'Both banks know this transfer by the number ${traceId}. If the money is missing at the other end, give them this number to find it.',
});
