/*
 * Registers the texts for choosing, adding and listing what pays a loan as soon as it is imported;
 * the pages beside it import it for that effect.
 */
import { addStrings } from '@/core/strings/stringTable';
import '@/domain/payLater/strings';

// Some keys serve twice: posLoanPaymentTypeTitle is both the page's heading and the accessible
// label of the account group, and posLoanAddBankAccount is both a row and the title of the bank
// form. A changed text shows in both places.
addStrings({
  posLoanPaymentTypeTitle: 'How do you want to pay?',
  posLoanPaymentTypeSubtitle: 'It pays your loan. Nothing is paid until you accept the loan.',
  posLoanAddDebitCard: 'Add a debit card',
  posLoanAddBankAccount: 'Add a bank account',
  posLoanPocketsOnlyTitle: 'Only your Tamlo account can pay for this offer',
  posLoanPocketsOnlyText: 'Add money to it first, or choose another offer.',
  posLoanChooseOtherOffer: 'See the other offers',
  posLoanChooseOtherMethod: 'Choose another way to pay',
  posLoanMethodsLoadFailed: 'We couldn’t load your cards and accounts',
  posLoanOnboardingAccountSelectionDebitCardExpired: 'This card has expired',

  posLoanBankAccountSubtitle: 'Nothing is paid until you accept the loan.',
  posLoanBankAccountButton: 'Add account',
  posLoanBankAccountFailedTitle: 'We couldn’t add this account',
  posLoanBankAccountFailedText: 'Check both numbers, then try again. Nothing was paid.',
  posLoanOnboardingManualAchInfoHeader: 'They’re at the bottom of your checks',
  posLoanOnboardingManualAchInfoSubheader:
    'The routing number has nine digits and comes first. The account number is next to it. Your bank’s app shows both too.',
});
