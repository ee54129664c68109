import { addStrings } from '@/core/strings/stringTable';

addStrings({
  addVantuCashButton: 'Open an account',
  onboardingAccountCreated: 'Your account is open',
  crossSellAccountOnItsWayHeader: 'You’re approved',
  crossSellAccountOnItsWaySubheader:
    'Your account is still being set up. It will show up on your home screen in a few minutes, and there’s nothing more to do.',

  /** The merchant's offers are known by this name. */
  rewardOfferGrovaneDetailMerchant: 'Grovane',
});
