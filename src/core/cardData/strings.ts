import { addStrings } from '@/core/strings/stringTable';

addStrings({
  debitCardCardNumber: 'Card number',
  debitCardCardExp: 'Expires (MM/YY)',
  debitCardCardCVC: 'Security code',
  debitCard16DigitEntryErrorText: 'Check the card number. It’s the long one on the front.',
  debitCardExpEntryErrorText:
    'Enter the month and year your card expires. A card that has expired can’t be used.',
  debitCardExpiredErrorText:
    'This card has expired. Use another one, or the new one from its bank.',
  vgsErrorTitle: 'Your card wasn’t added',
  vgsErrorMessage: 'Check its details, or try another card.',
  cardFieldsLost:
    'The card fields aren’t loading. Check your connection, and turn off any ad blocker. We’ll keep trying.',
});
