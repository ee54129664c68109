import { addStrings } from '@/core/strings/stringTable';
import '@/core/strings/commonStrings';

addStrings({
  wirelessCheckoutTitle: 'Your phone plan',
  wirelessCheckoutSubtitle: 'Look it over before you pay.',
  wirelessCheckoutPlanName: 'Tamlo phone plan',
  wirelessCheckoutKeptNumber: 'You keep ${phoneNumber}',
  wirelessCheckoutNewNumber: 'With a new number',
  wirelessCheckoutMonthlyPrice: 'Plan, each month',
  wirelessCheckoutTaxesAndFeesLabel: 'Taxes and fees',
  wirelessCheckoutTotalToday: 'Due today',
  wirelessCheckoutPayFrom: 'Paid from',
  wirelessCheckoutNoPocket: 'You need a Tamlo checking account for the plan',
  wirelessCheckoutTooLittle: 'That’s not enough for the plan',
  wirelessCheckoutBackupPaymentMethodLabel: 'Add a backup card',
  wirelessCheckoutBackupPaymentMethodText:
    'It pays for the plan when your account can’t, so that your line stays on.',
  wirelessCheckoutLoadFailed: 'We couldn’t load what your plan costs',
  wirelessCheckoutTerms:
    'You pay ${total} today, and the same each month until you cancel. By paying, you agree to the',
  wirelessCheckoutTermsLink: 'terms of the phone plan',
  wirelessCheckoutSubscribeButton: 'Pay ${total}',
  wirelessCheckoutAddMoneyButton: 'Add ${amount} to continue',

  wirelessCheckoutBoughtTitle: 'Your plan is paid for',
  wirelessCheckoutBoughtText: 'You won’t be charged again. Let’s finish setting it up.',
  wirelessCheckoutFinishButton: 'Finish setting up',
  wirelessCheckoutHeldTitle: 'You have a phone plan',
  wirelessCheckoutHeldText: 'There’s nothing to buy, and you weren’t charged.',
  wirelessCheckoutSeeButton: 'See your plan',

  wirelessCheckoutSlowHeader: 'Your plan is paid for',
  wirelessCheckoutSlowBody:
    'Setting it up is taking longer than usual. You won’t be charged again: come back in a few minutes to finish.',
  wirelessCheckoutUnknownHeader: 'We’re not sure the payment went through',
  wirelessCheckoutUnknownBody:
    'Try again in a moment. We’ll check first whether your plan is paid for, so you never pay twice.',
  wirelessCheckoutRefusedHeader: 'Your plan wasn’t bought',
  wirelessCheckoutRefusedBody: 'You weren’t charged. Check the details, then try again.',
  wirelessCheckoutNotSentHeader: 'We couldn’t reach the phone plan',
  wirelessCheckoutNotSentBody:
    'You weren’t charged this time. Check your connection, then try again: you never pay twice.',
});
