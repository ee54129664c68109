/*
 * Adds the texts for adding money to the shared string table as soon as it is imported, which is
 * why other modules import it without taking anything from it.
 */
import { addStrings } from '@/core/strings/stringTable';

// Plain quotes keep ${issuer} as literal text, to be filled when the string is looked up.
addStrings({
  addMoneyAmountLabel: 'Amount to add',
  addMoneyRefusedHeader: 'We can’t add this amount',
  debitAFTTransferIssuerDeclineErrorHeader: '${issuer} declined this payment',
  debitAFTTransferIssuerDeclineErrorSubHeader:
    'Your card wasn’t charged. Ask ${issuer} why, or try another card.',

  addMoneyInterstitialHeader: 'Add money your way',
  addMoneyInterstitialSubheader: 'From a debit card within minutes, or from your bank for free.',
  addMoneyInterstitialStep1: 'Tap “Add money” on the home screen',
  addMoneyInterstitialStep2: 'Enter how much you want to add',
  addMoneyInterstitialStep3: 'Choose a debit card or a bank account',
  addMoneyInterstitialStep4: 'Confirm, and you’re done',
});
