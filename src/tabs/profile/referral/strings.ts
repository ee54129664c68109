import { addStrings } from '@/core/strings/stringTable';

addStrings({
  navigationReferralTitle: 'Invite a friend',
  referralInviteYourFriends: 'Invite your friends',
  referralInviteCopied: 'Your invitation is copied',
  referralInviteFailed: 'The invitation couldn’t be shared. Your link: ${link}',
  tamloReferralInviteMessage:
    'Join me on Tamlo. Pay for a purchase with it, and we both get cash back in points: ${link}',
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
