import { addStrings } from '@/core/strings/stringTable';
import '@/components/financialDevices/strings';

addStrings({
  loanMethodsTitle: 'Pay with',
  loanMethodsLoadFailed: 'We couldn’t load your cards and accounts',
  loanMethodsNone: 'No cards or accounts yet',
  loanMethodsNoneText: 'Add one below to pay with it.',
  linkedAccountsAddNewDebitCardText: 'Add a debit card',
});
