/*
 * Adds the wallet's texts for denied and in-review applications to the string table when it is
 * imported, so a page that uses these keys imports it for that effect alone.
 */
import { addStrings } from '@/core/strings/stringTable';

addStrings({
  tamloOnboardingApplicationDeniedTitle: 'We can’t open a wallet for you right now',
  tamloOnboardingApplicationDeniedSubtitle1:
    'We’ll email you the reason. You weren’t charged anything.',

  walletInReviewTitle: 'We’re taking a closer look',
  walletInReviewText:
    'Your application for a wallet is in. You’ll get an email as soon as it’s decided, so there’s nothing more to do.',
  walletInReviewTextInCheckout:
    'Your application for a wallet is in, and you’ll get an email as soon as it’s decided. You weren’t charged. Please pay another way for now.',
});
