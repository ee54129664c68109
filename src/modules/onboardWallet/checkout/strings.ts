import { addStrings } from '@/core/strings/stringTable';

addStrings({
  checkoutLandingTitle: 'Pay at Grovane with Tamlo',
  checkoutLandingTitleForColleagues: 'Open your Tamlo wallet',
  checkoutLandingTextWithNumber:
    'Set up your wallet in about two minutes. First, we’ll text a code to your number ending in ${lastFour}.',
  checkoutLandingText:
    'Set up your wallet in about two minutes. First, we’ll text a code to your phone to make sure that it’s you.',
  checkoutLandingCards: 'Your cards in one place',
  checkoutLandingVault: 'Kept in a secure vault',
  checkoutLandingPoints: 'Points on what you buy',

  checkoutContactTitle: 'How can we reach you?',
  checkoutContactText: 'Your receipts go to your email.',
  checkoutConfirmText: 'We’ll open your wallet with these details.',
  checkoutRestrictedText:
    'We’ll open your wallet with the details on file. You can change them in the app later.',
  checkoutIdentityTitle: 'Help us make sure it’s you',
  checkoutIdentityText: 'So that nobody else can open a wallet in your name.',
  checkoutIdentitySkip: 'Skip for now',

  checkoutFailedTitle: 'We couldn’t get your wallet ready',
  checkoutFailedText: 'You weren’t charged. Go back to Grovane to try again or pay another way.',
  checkoutFailedTextForColleagues: 'Nothing is lost. Go back to Crewline and try again from there.',
});
