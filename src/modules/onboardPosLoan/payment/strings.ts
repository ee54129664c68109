import { addStrings } from '@/core/strings/stringTable';
import '@/domain/payLater/strings';

addStrings({
  posLoanPaymentTypeTitle: 'How do you want to pay?',
  posLoanPaymentTypeSubtitle: 'It pays your loan. Nothing is paid until you accept the loan.',
  posLoanAddDebitCard: 'Add a debit card',
  posLoanAddBankAccount: 'Add a bank account',
  posLoanMethodsLoadFailed: 'We couldn’t load your cards and accounts',
  posLoanOnboardingAccountSelectionDebitCardExpired: 'This card has expired',

  posLoanBankAccountSubtitle: 'Nothing is paid until you accept the loan.',
  posLoanBankAccountButton: 'Add account',
  posLoanBankAccountFailedTitle: 'We couldn’t add this account',
  posLoanBankAccountFailedText: 'Check both numbers, then try again. Nothing was paid.',
  posLoanOnboardingManualAchInfoHeader: 'They’re at the bottom of your checks',
  posLoanOnboardingManualAchInfoSubheader:
    'The routing number has nine digits and comes first. The account number is next to it. Your bank’s app shows both too.',
  posLoanOnboardingManualAchGeneralDeclineHeader: 'This account can’t pay your loan',
  posLoanOnboardingManualAchGeneralDeclineSubheader:
    'Nothing was paid, and your offer still stands. Choose another way to pay.',
  posLoanOnboardingManualAchSelectPaymentMethod: 'Choose another way to pay',

  posLoanOnboardingCardDeclineTitle: 'Your bank declined the card',
  posLoanOnboardingDownpaymentCardDeclineSubtitle:
    'It didn’t pay the ${downpayment} that are due today. You weren’t charged, and your offer still stands.',
  posLoanOnboardingNonDownpaymentCardDeclineSubtitle:
    'You weren’t charged, and your offer still stands. Pay with another card.',
  posLoanOnboardingCardDeclineMultiPaymentMethodPrimaryButtonText: 'Choose another way to pay',
  posLoanOnboardingCardDeclinePrimaryButtonText: 'Use another card',
});
