/*
 * Registers the English copy of the transfer screens in the shared string table. It exports
 * nothing: the entries are added as a side effect of importing the module, so that import must run
 * before a screen looks up one of these keys.
 */
import { addStrings } from '@/core/strings/stringTable';

// The `${…}` parts stand in ordinary quotes, so JavaScript doesn't fill them in; they stay in the
// text as placeholders. Their names, such as `estimatedDaysMin` or `fee`, must match the values
// given when the text is used.
addStrings({
  transferFromHeading: 'From',
  transferToHeading: 'To',
  transferChooseAccount: 'Choose an account',
  transferFlyoutPocketsHeader: 'Your accounts',
  transferFlyoutBanksHeader: 'Other banks',
  transferFlyoutCardsHeader: 'Debit cards',
  transferAddNewBankAccount: 'Link a bank account',
  transferAmountLabel: 'Amount',
  transferNotPossible: 'This transfer can’t be made. Try another amount or account.',

  transferFrequencyHeading: 'How often',
  transferStartDateHeading: 'First transfer',
  transferToday: 'Today',

  transferDeliveryExternalToPocketCalloutText:
    'Arrives in ${estimatedDaysMin}–${estimatedDaysMax} business days.',
  transferDeliveryPocketToExternalCalloutText:
    'Arrives in ${estimatedDaysMin}–${estimatedDaysMax} business days.',
  transferDeliveryPocketToPocketCalloutText: 'Arrives right away.',
  transferDeliveryPocketToDebitCalloutText: 'Arrives within minutes.',
  transferDeliveryDebitToPocketCalloutText: 'Arrives within minutes.',
  transferFeeText: 'With the ${fee} fee, ${total} leaves your account.',

  transferTermsAndConditionsText: 'By confirming, you agree to the ',
  tncDepositAccountAgreementText: 'deposit account agreement',
  transferConfirmButton: 'Confirm',

  transferCheckingTitle: 'Checking your transfer',
  transferCheckingSubtitle: 'The connection dropped. Please wait while we look at your account.',
  transferLoadFailedTitle: 'We couldn’t load your accounts',
});
