import { addStrings } from '@/core/strings/stringTable';
import '@/core/products/productStrings';
import '@/domain/wallet/strings';

addStrings({
  tamloCameraEnabledLabel: 'Camera enabled',
  tamloCameraHeader: 'Scan the QR code on the screen',
  tamloCameraHeaderAt: 'at your Grovane register',
  tamloCameraForeignCode: 'That’s a different code. Scan the one',
  tamloCameraAboutButton: 'How it works',
  tamloCameraDeniedSubeader: 'To scan a register’s code, allow the camera in your settings.',
  tamloOfflineWhilePaying: 'Your register shows whether this payment went through.',

  tamloReadyToPayTitle: 'Ready to pay',
  paymentMethodHeader: 'Pay with',
  paymentMethodHint: 'Opens your other cards',
  tamloPollingScreenTitle: 'Finish at the register',
  tamloPollingScreenFuelTitle: 'Finish at the pump',
  tamloPollingScreenSubtitle: 'We’ll tell you here when it’s paid.',
  tamloSuccessHeader: 'Paid',
  tamloPaidToast: 'You paid ${amount} at the register',
  tamloPaidToastWithoutAmount: 'You paid at the register',

  tamloErrorHeader: 'That didn’t work',
  tamloErrorSubheader: 'You weren’t charged. Scan the register’s code again, or pay another way.',
  tamloCancelledHeader: 'Payment canceled',
  tamloCancelledSubheader:
    'The register canceled it, and you weren’t charged. To pay, scan a new code.',
  tamloRefusedHeader: 'Your card was declined',
  tamloRefusedSubheader: 'You weren’t charged. Scan the code again and pay with another card.',
  tamloTimedOutHeader: 'We haven’t heard from the register',
  tamloTimedOutSubheader:
    'The payment may have gone through. Check the register or your wallet before you pay again.',
  tamloCameraErrorHeader: 'We can’t use your camera',
  tamloCameraErrorSubheader: 'You weren’t charged. Try again, or pay another way.',
  tamloCardFrozenHeader: 'No card to pay with',
  tamloCardFrozenSubheader:
    'You weren’t charged. Unfreeze a card or add one to your wallet, then scan again.',
  cardSettings: 'Card settings',

  tamloAboutHeader: 'Pay with your phone',
  tamloAboutQRCodeText: 'Scan the QR code that your Grovane register shows.',
  tamloAboutPayText: 'Check the card, tap Pay, and finish at the register.',
});
