import { addStrings } from '@/core/strings/stringTable';

addStrings({
  payFromTitle: 'Pay from',
  payFromNone: 'Choose an account',
  payFromLoading: 'Loading your accounts',
  payFromMissing: 'Some of your accounts couldn’t be loaded',
  payFromAddBank: 'Add a bank account',
  payFromAddCard: 'Add a debit card',
});
