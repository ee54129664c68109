import { addStrings } from '@/core/strings/stringTable';

addStrings({
  debitCard16DigitEntryErrorText: 'Check the card number. It’s the long one on the front.',
  debitCardExpEntryErrorText: 'Enter the month and year your card expires.',
  cardFieldUnavailable: 'Card details can’t be entered in this version of the app.',
});
