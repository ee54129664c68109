import { addStrings } from '@/core/strings/stringTable';
import '@/components/paymentAccounts/strings';
import '../card/strings';

addStrings({
  loanRepaymentAmountTitle: 'How much?',
  loanRepaymentDue: 'Amount due',
  loanRepaymentPayoff: 'Pay off the loan',
  loanRepaymentOther: 'Another amount',
  loanRepaymentAmountLabel: 'Amount in dollars',
  loanRepaymentAbove: 'You have ${amount} left to pay. Enter that or less.',
  loanRepaymentOnItsWay:
    'Your payment of ${amount} is on its way. It can take up to 3 business days to show on your loan.',
  loanRepaymentLoadFailed: 'We couldn’t load what you owe',
  loanRepaymentNothingTitle: 'There’s nothing to pay now',
  loanRepaymentAllOnItsWay:
    'Your payment of ${amount} is on its way. Once it arrives, this loan is paid off.',
  loanRepaymentSubmit: 'Pay ${amount}',
  loanRepaymentSubmitNone: 'Pay',
  loanRepaymentUnavailable: 'Payments are unavailable right now. Please try again later.',

  loanPaidToast: 'You paid ${amount}',
  loanPaidToastText: 'To ${name}',
  loanPaidOffToastText: '${name} is paid off',
  loanPaymentOnItsWayToast: 'Your ${amount} is on its way',
  loanPaymentOnItsWayToastText: 'It can take up to 3 business days to show on your loan.',

  debitCardDeclinedHeader: 'Your card was declined',
  debitCardDeclinedSubheader:
    'It wasn’t charged, and your loan hasn’t changed. Try another card or account.',
  loanCardFailedHeader: 'Your payment didn’t go through',
  loanCardFailedSubheader:
    'Your card wasn’t charged, and your loan hasn’t changed. Try again, or pay from another account.',
  debitCardDeclinedButton: 'Go back',

  loanFirstPaymentCelebrationTitle: 'You made your first payment',
  loanFirstPaymentCelebrationBody:
    'You paid ${amount} on ${name}. With autopay, you won’t miss a due date from here on.',
  loanFirstPaymentCelebrationShortBody: 'You paid ${amount} on ${name}.',
  loanFirstPaymentCelebrationMainCTA: 'Set up autopay',
});
