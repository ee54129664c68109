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
  paymentSheetLoadFailed: 'We couldn’t load what you owe',
  paymentSheetMakeAPaymentSuccessToast: 'Thanks! Your payment is made.',

  /** Completes "Your $25.00 to". */
  loanPayPayee: 'your loan for “${purchase}”',
  loanPaySending: 'Sending your payment',
  loanPayStillSending: 'Checking on your payment',
  loanPayFailedTitle: 'Your payment wasn’t made',
  loanPayFailedText: 'No money moved. Your choices are still here, so you can try again.',
  loanPayOfflineText: 'You’re offline, so nothing was sent. Connect and try again.',
  loanPayUnknownTitle: 'We can’t tell yet if you’ve paid',
  loanPayUnknownText:
    'Look for the payment in your loan’s activity first. If you try again with the same amount, you won’t pay twice.',
  loanPayEarlierTitle: 'Your earlier payment went through',
  loanPayEarlierText:
    'It was for the same amount, so we didn’t send it again. If you want a second one, pay once more.',
  loanPayAnsweredTitle: 'We already have this payment',
  loanPayAnsweredText:
    'We didn’t send it again. Look in your loan’s activity to see if it went through before you pay once more.',
  loanPayUnderWayTitle: 'We’re already making this payment',
  loanPayUnderWayText:
    'We didn’t send it a second time. Look for it in your loan’s activity in a moment.',
});
