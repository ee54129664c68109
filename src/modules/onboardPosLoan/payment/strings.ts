import { addStrings } from '@/core/strings/stringTable';
import '@/components/posLoan/payment/strings';

addStrings({
  posLoanOnboardingManualAchGeneralDeclineHeader: 'This account can’t pay your loan',
  posLoanOnboardingManualAchGeneralDeclineSubheader:
    'Nothing was paid, and your offer still stands. Choose another way to pay.',
  posLoanOnboardingManualAchSelectPaymentMethod: 'Choose another way to pay',

  posLoanOnboardingCardDeclineTitle: 'Your bank declined the card',
  posLoanOnboardingDownpaymentCardDeclineSubtitle:
    'It didn’t pay the ${downpayment} due today. You weren’t charged, and your offer still stands.',
  posLoanOnboardingNonDownpaymentCardDeclineSubtitle:
    'You weren’t charged, and your offer still stands. Pay with another card.',
  posLoanOnboardingCardDeclineMultiPaymentMethodPrimaryButtonText: 'Choose another way to pay',
  posLoanOnboardingCardDeclinePrimaryButtonText: 'Use another card',
});
