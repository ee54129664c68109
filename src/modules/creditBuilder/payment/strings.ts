import { addStrings } from '@/core/strings/stringTable';
import '@/components/paySheet/strings';
import '@/domain/creditBuilder/strings';

addStrings({
  creditBuilderPaymentSheetTitle: 'Pay Credit Builder',
  creditBuilderPaymentSheetSourceSelectorHeader: 'Pay from',
  creditBuilderPayOverdue: 'Past due',
  creditBuilderPayDue: 'Due now',
  creditBuilderPayNext: 'Next payment',
  creditBuilderPayRest: 'All that’s left',
  creditBuilderPayAbove: 'You have ${amount} left to pay. Enter that or less.',
  creditBuilderPayOnItsWay:
    'Your payment of ${amount} is on its way. What you owe may not count it yet.',
  creditBuilderPayNothingNow: 'There’s nothing to pay now.',
  creditBuilderPayNothing: 'There’s nothing left to pay.',
  creditBuilderPayFrom: 'From ${name}',
  creditBuilderPayChooseAccount: 'Choose an account',
  creditBuilderPayOtherAccount: 'Another bank or a card',
  creditBuilderPaySubmit: 'Pay ${amount}',
  creditBuilderPaySubmitNone: 'Pay',

  creditBuilderPaymentOverdueSingularErrorText: 'Your payment is 1 day late',
  creditBuilderPaymentOverdueErrorText: 'Your payment is ${days} days late',
  creditBuilderPaymentOverdueDescriptionText: 'Pay now to protect your credit history.',
  creditBuilderAutopayAtRiskCTADescription:
    'Your balance is too low for the automatic payment ${dueInDays}.',

  creditBuilderFirstManualPaymentSuccessTitle: 'Your payment went through',
  creditBuilderFirstManualPaymentSuccessSubtitle:
    'We’ll tell the credit bureaus about each on-time payment. That builds your credit history.',
  creditBuilderPaymentOnItsWaySubtitle:
    'It’s on its way. Money from other banks takes up to 3 business days.',
  creditBuilderManualPaymentSuccessTitle: 'Thanks for your payment',
  creditBuilderManualPaymentSuccessSubtitle: 'You’re one step closer to a longer credit history.',
});
