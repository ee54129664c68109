import { addStrings } from '@/core/strings/stringTable';

addStrings({
  paymentSheetMakeAPaymentTitle: 'Make a payment',
  paymentSheetMakeAPaymentSubtitle: 'Due ${date}',
  paymentSheetMakeAPaymentSubtitlePastDueNow: 'Past due. Please pay now.',
  paymentSheetPastDueToday: 'Due today',
  paymentSheetPastDueSingular: '1 day past due',
  paymentSheetPastDue: '${days} days past due',
  paymentSheetRolledOver: 'Due ${date}, with a payment you missed',
  paymentSheetAccountSelectionTitle: 'Pay with',
  paymentSheetMakeAPaymentButtonLabel: 'Pay ${amount}',
  paymentSheetMakeAPaymentButtonEmptyStateLabel: 'Pay',
  paymentSheetDueNow: 'Due now',
  paymentSheetNextPayment: 'Next payment',
  paymentSheetFullBalance: 'All you owe',
  paymentSheetPayWith: 'With ${name}',
  paymentSheetChooseMethod: 'Choose how to pay',
  paymentSheetNothingToPay: 'There’s nothing to pay on this loan right now.',
  paymentSheetFromBank: 'Money from a bank account takes a few days to arrive.',
  paymentSheetOnItsWay:
    'Your payment of ${amount} is on its way. What you owe may not count it yet.',
  paymentSheetSeveralOnTheirWay:
    '${count} payments are on their way: ${amount}. What you owe may not count them yet.',
  paymentSheetSomeOnItsWay:
    'One of your payments is on its way. What you owe may not count it yet.',
  paymentSheetMakeAPaymentSuccessToast: 'Your payment went through',
  paymentSheetPaidLoan: 'For “${purchase}”',

  /** Completes "Your $25.00 to". */
  loanPayPayee: 'your loan for “${purchase}”',
});
