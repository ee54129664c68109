import { addStrings } from '@/core/strings/stringTable';

addStrings({
  transferDefaultTransferTitle: 'Transfer',
  transferMoneyScreenTitle: 'Move money',
  addMoneyScreenTitle: 'Add money',
  linkedAccountsScreenTitle: 'Linked accounts',
  recurringTransfersScreenTitle: 'Recurring transfers',
  recurringTransferScreenTitle: 'Recurring transfer',
  checkout3dsTitle: 'Confirm your payment',
  linkedAccountVerificationInfoTitle: 'Your bank account',
});
