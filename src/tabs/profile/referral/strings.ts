import { addStrings } from '@/core/strings/stringTable';

addStrings({
  navigationReferralTitle: 'Invite a friend',
  referralTitle: 'Invite a friend, and you both earn',
  tamloReferralStepOne: 'Share your invite link with a friend who’s new to Tamlo',
  tamloReferralStepTwo: 'Your friend joins and pays for a purchase with Tamlo',
  tamloReferralStepThree: 'You both get cash back in points',
  tamloReferralLegalDisclaimer: 'Tamlo is a financial technology company, not a bank.',
  tamloReferralDisclaimer1: 'Points are subject to the',
  tamloInterstitialTermsLink: 'Tamlo points terms',
  tamloReferralDisclaimer2:
    'Your friend must be new to Tamlo and join through your link. We can change or end this offer at any time.',
});
