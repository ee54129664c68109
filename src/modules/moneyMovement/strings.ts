import { addStrings } from '@/core/strings/stringTable';

addStrings({
  transferDefaultTransferTitle: 'Transfer',
  transferMoneyScreenTitle: 'Transfer money',
  addMoneyScreenTitle: 'Add money',
  linkedAccountsScreenTitle: 'Linked accounts',
  recurringTransfersScreenTitle: 'Recurring transfers',
  recurringTransferScreenTitle: 'Recurring transfer',
  checkout3dsTitle: 'Confirm your payment',
  linkedAccountVerificationInfoTitle: 'Your bank account',

  transferFromHeading: 'From',
  transferToHeading: 'To',
  transferAddNewBankAccount: 'Link a bank account',
  transferFrequencyHeading: 'How often',
  transferStartDateHeading: 'First transfer',
  transferTermsAndConditionsText: 'By confirming, you agree to the ',
  tncDepositAccountAgreementText: 'deposit account agreement',
  transferConfirmButton: 'Confirm',
  transferSheetAddCard: 'Add a debit card',
  transferCardsNotLoaded: 'We couldn’t load your debit cards',
  transferBanksNotLoaded: 'We couldn’t load your bank accounts',
});
