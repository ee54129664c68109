/*
 * Adds the pay sheet's texts to the string table on import, so modules import it for that effect
 * alone.
 */
import { addStrings } from '@/core/strings/stringTable';

addStrings({
  makePayment: 'Make a payment',
  paySheetLoadFailed: 'We couldn’t load what you owe',
  paySheetOtherAmount: 'Another amount',
  paySheetOtherAmountTitle: 'How much would you like to pay?',
  paySheetCustomAmountLabel: 'Amount in dollars',
  paySheetCustomAmountSubmit: 'Use this amount',
});
