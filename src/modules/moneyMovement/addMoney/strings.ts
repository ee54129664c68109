import { addStrings } from '@/core/strings/stringTable';

addStrings({
  addMoneyAmountLabel: 'Amount to add',
  addMoneyRefusedHeader: 'We can’t add this amount',
  addMoneyRefusedSubHeader: 'Your money hasn’t moved. Try another amount or account.',

  debitAFTTransferIssuerDeclineErrorHeader: '${issuer} declined this payment',
  debitAFTTransferIssuerDeclineErrorSubHeader:
    'Your card wasn’t charged. Ask ${issuer} why, or try another card.',

  partialDebitAuthModalTitle: 'Your card allows a smaller amount',
  partialDebitAuthModalBody:
    'Your card’s bank lets us take ${amount}. Nothing has been charged yet.',
  partialDebitAuthTransferButton: 'Add ${amount}',
  partialDebitAuthCustomAmountButton: 'Enter another amount',
});
