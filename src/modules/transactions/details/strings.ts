import { addStrings } from '@/core/strings/stringTable';

addStrings({
  loanTransactionRelated: 'Related transaction',
  loanTransactionAboutPayments: 'How payments are split',
  transactionDetailsLoadFailed: 'We couldn’t load this transaction',
  transactionDetailsRoundUpOf: 'You saved the change from this purchase.',
  transactionDetailsCashBackOf: 'You earned the cash back with this purchase.',
  transactionDetailsCashBackReturned:
    'Money for this purchase came back to you, so the cash back on that money was returned.',

  transactionDetailsEarnedHeader: 'What you earned',
  transactionDetailsEarnedCashBack: 'Money back',
  transactionDetailsEarnedPoints: 'Points',

  // Under the amount
  refund: 'Refund',
  posLoanTxnPaymentFailed: 'Payment failed',
  pocketTransactionAboutFee: 'About this fee',
  transactionDetailsACHAvailabilitySubHeader: 'Available on ${date} by ${timeWithZone}',
  transactionDetailsRdcPatialFundAvailableSubHeader: 'Available now, of ${totalAmount} in all',

  // Rows
  transactionDetailsForHeader: 'For',
  transactionDetailsOwnerHeader: 'Account holder',
  transactionDetailsDateHeader: 'Date',
  transactionDetailsFundsAvailableHeader: 'Funds available',
  transactionDetailsExpectedHeader: 'Expected to arrive',
  transactionDetailsTraceIdHeader: 'Trace ID',
  transactionDetailsTraceIdTitle: 'What’s a trace ID?',
  transactionDetailsTraceIdBody:
    'Both banks know this transfer by the number ${traceId}. If the money is missing at the other end, give them this number to find it.',

  // Paying a bill
  transactionDetailsBillPayStatus: 'Status',
  transactionDetailsBillPayIssue:
    'This payment didn’t reach the biller, and your money is in your account. Check that it’s enough and that their details are right, then pay the bill again.',
  transactionDetailsBillPayCanceled: 'This payment was canceled. The biller wasn’t paid.',
  transactionDetailsBillPayFrom: 'From',
  transactionDetailsBillPayType: 'Type',
  transactionDetailsBillPayTransType: 'Bill pay',
  transactionDetailsBillPayPaymentMethod: 'Payment method',
  transactionDetailsBillPayPaymentTransDate: 'Payment date',
  transactionDetailsBillPayPaymentEstimatedDate: 'Estimated delivery',
  transactionDetailsBillPayPaymentToBillerDate: 'Paid to the biller',

  // About a fee
  pocketTransactionBarcodeFeePar1:
    'This fee is for cash that you withdrew or deposited with a barcode at a store.',
  pocketTransactionBarcodeFeePar2:
    'Whether there is a fee, and how much it is, depends on the store.',
  pocketTransactionBarcodeFeePar3: 'The app tells you about any fee before it shows the barcode.',
  pocketTransactionMailACheckFeePar1: 'This fee is for a check that we printed and mailed for you.',
  pocketTransactionMailACheckFeePar2: 'You see the fee for each check before you send it.',
  pocketTransactionAtmFeePar1: 'This fee is for using an ATM outside our network.',
  pocketTransactionAtmFeePar2:
    'The ATM’s owner may have added a fee of their own. To avoid ours, use an ATM in our network.',
  pocketTransactionOctFeePar1:
    'This fee is for cash that you withdrew with your card at the counter of a bank.',
  pocketTransactionOctFeePar2: 'To avoid it, use an ATM in our network.',
  pocketTransactionInstantTransferFeePar1:
    'This fee is for an instant transfer to a debit card. It depends on the amount, and you see it before you confirm.',
  pocketTransactionInstantTransferFeePar2:
    'A transfer to your bank account takes longer and has no fee.',
  learnMoreText: 'Learn more',

  // The recipient’s reply
  recipientReactionRecipientText: '${firstName} replied',
  recipientReactionSenderText: 'You replied to ${firstName}',
  transactionDetailsRecipientMessageInputPlaceholder: 'Say thanks',
  transactionDetailsRecipientMessageLabel: 'Your reply to ${firstName}',
  transactionDetailsRecipientMessageSend: 'Send reply',
  transactionDetailsRecipientMessageFailed: 'We couldn’t send your reply. Try again.',

  // Canceling
  /** What is canceled. */
  cancelTransactionTransfer: 'Transfer',
  cancelTransactionPayment: 'Payment',
  cancelTransactionButton: 'Cancel ${kind}',
  cancelTransactionTitle: 'Cancel this ${kind}?',
  cancelTransactionBody: 'The ${amount} will stay where it was before the ${kind}.',
  cancelTransactionKeep: 'Keep it',
  cancelTransactionDone: '${name} canceled',
  cancelTransactionRefusedHeader: 'We couldn’t cancel this ${kind}',
  cancelTransactionRefusedSubheader:
    'It goes ahead as planned, and may be too far along to stop. If you need help, contact support.',
  /** Where it shows whether it was canceled. */
  cancelTransactionThing: 'your activity',
});
