/*
 * Adds the wallet texts to the string table when imported, which is why buttons and rows import it
 * without using a name.
 */
import { addStrings } from '@/core/strings/stringTable';

addStrings({
  transferSpeedSelectorRowApplePayPrimaryLabel: 'Apple Pay',
  transferSpeedSelectorRowGooglePayPrimaryLabel: 'Google Pay',
  applePayButtonPlain: 'Apple Pay',
  applePayButtonAddMoney: 'Add money with Apple Pay',
  googlePayButton: 'Pay with Google Pay',
  mobilePayLabel: 'Tamlo',
  mobilePayNotPaid: 'The payment wasn’t finished, so nothing was charged. You can try again.',
});
