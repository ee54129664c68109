import { addStrings } from '@/core/strings/stringTable';

addStrings({
  latestOfferTitle: 'Your latest offer',
  latestOfferNoneTitle: 'No offer right now',
  latestOfferNoneText: 'There’s nothing running for you at the moment. Look in again soon.',
  latestOfferFailedTitle: 'We couldn’t load your offer',
  latestOfferRetry: 'Try again',
  tamloLatestDealDisclaimer: 'Points come within two days of your purchase.',
  tamloDealDisclaimerTermsApply: 'Terms apply',
});
