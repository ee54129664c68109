/*
 * Registers the texts of the checkout's card step when the module is imported, so a file that
 * reads them by key, as useAddCheckoutCard does, imports it for that effect alone.
 */
import { addStrings } from '@/core/strings/stringTable';

// The late texts go with a card that was taken but isn't active when the wait ends, so they must
// not suggest typing it again.
addStrings({
  checkoutCardTitle: 'Add a card to pay with',
  checkoutCardText: 'Its details go straight to a secure vault. You haven’t been charged yet.',
  checkoutCardButton: 'Add card',
  checkoutCardCvcErrorText: 'Enter the three or four digits of the security code.',
  checkoutBillingAddress: 'Billing address',
  checkoutCardSlowTitle: 'Setting up your card',
  checkoutCardSlowText:
    'Your card is saved, and its bank is setting it up. That can take half a minute, so please stay on this page.',
  checkoutCardLateTitle: 'Your card isn’t ready yet',
  checkoutCardLateText:
    'It’s saved, but its bank needs more time. Try again in a moment, or use another card.',
  checkoutAnotherCard: 'Use another card',

  checkoutDoneTitle: 'You’re ready to pay',
  checkoutDoneText: 'Grovane has your card. Finish your order there; you haven’t been charged yet.',
});
