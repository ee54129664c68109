import { addStrings } from '@/core/strings/stringTable';

addStrings({
  transferChooseAccount: 'Choose an account',
  transferFlyoutPocketsHeader: 'Your accounts',
  transferFlyoutBanksHeader: 'Other banks',
  transferFlyoutCardsHeader: 'Debit cards',
  transferAmountLabel: 'Amount',
  transferToday: 'Today',
  transferDeliveryExternalToPocketCalloutText:
    'Arrives in ${estimatedDaysMin}–${estimatedDaysMax} business days.',
  transferDeliveryPocketToExternalCalloutText:
    'Arrives in ${estimatedDaysMin}–${estimatedDaysMax} business days.',
  transferDeliveryPocketToPocketCalloutText: 'Arrives right away.',
  transferDeliveryPocketToDebitCalloutText: 'Arrives within minutes.',
  transferDeliveryDebitToPocketCalloutText: 'Arrives within minutes.',
  transferCheckingTitle: 'Checking your transfer',
  transferCheckingSubtitle: 'We got no clear answer. Please wait while we look at your account.',
});
