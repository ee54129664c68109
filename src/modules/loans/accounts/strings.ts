import { addStrings } from '@/core/strings/stringTable';

addStrings({
  loanPayFromTitle: 'Pay from',
  loanPayFromNone: 'Choose an account',
  loanPayFromLoading: 'Loading your accounts',
  loanPayFromMissing: 'Some of your accounts couldn’t be loaded',
  loanPayFromAddBank: 'Add a bank account',
  loanPayFromAddCard: 'Add a debit card',
});
