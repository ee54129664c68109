import { addStrings } from '@/core/strings/stringTable';
import '@/components/financialDevices/strings';
import '@/domain/payLater/strings';

addStrings({
  loanMethodsTitle: 'Pay with',
  loanMethodsLoadFailed: 'We couldn’t load your cards and accounts',
  loanMethodsNone: 'No cards or accounts yet',
  loanMethodsNoneText: 'Add one below to pay with it.',
  loanCardBillingAddress: 'Billing address',
  loanCardButton: 'Add card',
  loanCardText: 'Use a debit card in your name. Nothing is paid until you say so.',
  posLoanOnboardingAddDebitCardTitle: 'Add a debit card',
  linkedAccountsAddNewDebitCardText: 'Add a debit card',
});
