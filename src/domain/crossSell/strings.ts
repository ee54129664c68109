import { addStrings } from '@/core/strings/stringTable';

addStrings({
  addVantuCashButton: 'Open an account',
  onboardingAccountCreated: 'Your account is open',
  crossSellAccountOnItsWayHeader: 'You’re approved',
  crossSellAccountOnItsWaySubheader:
    'Your account is still being set up. It will show up on your home screen in a few minutes, and there’s nothing more to do.',
  crossSellNewTermsHeader: 'The bank’s terms have changed',
  crossSellNewTermsSubheader:
    'Your account isn’t open yet. Please read the new terms, and submit your application once more.',

  /** The merchant's offers are known by this name. */
  rewardOfferGrovaneDetailMerchant: 'Grovane',
});
