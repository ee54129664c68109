import { addStrings } from '@/core/strings/stringTable';

addStrings({
  // Introduction
  fennixInterstitialHeader: 'Fennix',
  fennixInterstitialTitle: 'Your pay, before payday',
  fennixInterstitialSubTitle: 'Move part of what you’ve earned so far to your account today.',
  fennixInterstitialPayday: 'It comes out of your next paycheck',
  fennixInterstitialInstantDeposit: 'The money arrives within moments',
  fennixInterstitialNoTransferFee: 'No transfer fee',
  fennixInterstitialAcceptButton: 'Choose an amount',

  // Amount
  fennixDepositScreenSubtitleUnlimited: '${amount} available',
  fennixDepositScreenSubtitleLimited: '${amount} available • ${count} left',
  fennixDepositAmountLabel: 'How much of your pay do you want now?',
  fennixDepositLoadFailedTitle: 'We couldn’t load your pay',

  // Confirmation
  fennixConfirmationTitle: 'Check your advance',
  fennixConfirmationGet: 'You get now',
  fennixConfirmationTo: 'Paid to',
  fennixConfirmationFee: 'Transfer fee',
  fennixConfirmationNoFee: 'None',
  fennixConfirmationRepay: 'Comes out of your pay',
  fennixConfirmationRepayValue: '${amount} on ${date}',
  fennixConfirmationTerms: 'By getting this advance, you agree to the ',
  fennixConfirmationTermsLink: 'terms',
  fennixConfirmationButton: 'Get ${amount}',

  // About the limits
  fennixDepositLabelAboutHeader: 'What you can get early',
  fennixDepositLabelUnlimitedDescription:
    'Get up to ${percent} of the pay you’ve earned so far, as often as you like. It comes out of your pay on ${date}.',
  fennixDepositLabelWeeklyLimitDescriptionSingular:
    'Once a week, you can get up to ${percent} of the pay you’ve earned so far. It comes out of your pay on ${date}.',
  fennixDepositLabelWeeklyLimitDescriptionPlural:
    'Up to ${count} times a week, you can get up to ${percent} of the pay you’ve earned so far. It comes out of your pay on ${date}.',
  fennixDepositLabelPayPeriodLimitDescriptionSingular:
    'Once per paycheck, you can get up to ${percent} of the pay you’ve earned so far. It comes out of your pay on ${date}.',
  fennixDepositLabelPayPeriodLimitDescriptionPlural:
    'Up to ${count} times per paycheck, you can get up to ${percent} of the pay you’ve earned so far. It comes out of your pay on ${date}.',
  fennixDepositLabelLimitDescription:
    'You can get up to ${percent} of the pay you’ve earned so far. It comes out of your pay on ${date}.',
  fennixDepositLabelNetPaySoFar: 'Earned so far, after taxes',
  fennixDepositLabelAllowedAmount: '${percent} of it',
  fennixDepositLabelDepositedAmount: 'Advances so far',
  fennixDepositLabelAvailableAmount: 'Available now',
  fennixDepositLabelRemainingUses: 'Advances left',
  fennixDepositLabelRemainingUsesValue: '${used} of ${total}',
  fennixDepositLabelInvalidAdvanceAmount:
    'An advance is at least ${amount}. You can get one once you’ve earned more.',

  // Success
  fennixDepositSuccessScreenTitle: '${amount} of your pay is yours',
  fennixDepositSuccessScreenText: 'It’s in your account. We’ll take it out of your pay on ${date}.',
});
