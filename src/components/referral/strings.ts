import { addStrings } from '@/core/strings/stringTable';

addStrings({
  tamloReferralCardHeader: 'Invite friends, and earn together',
  referralInviteYourFriends: 'Invite your friends',
  referralInviteCopied: 'Your invitation is copied',
  referralInviteFailed: 'Your invitation couldn’t be shared',
  referralInviteFailedBody: 'Send your friends this link: ${link}',
  referralCopyLink: 'Copy link',
  referralLinkCopied: 'Your link is copied',

  // Customers may be invited to bring friends to another product meanwhile.
  referralProgramEndedTitle: 'This offer has ended',
  referralProgramEndedText: 'Points you’ve earned are yours to keep.',

  // What friends earn, and what they have to pay for it, also where no amount is known.
  tamloReferralCashBack: '${amount} cash back',
  tamloReferralAnyCashBack: 'cash back',
  tamloReferralMinimumSpend: '${amount} or more',
  tamloReferralAnySpend: 'for a purchase',

  tamloReferralInviteMessage:
    'Join me on Tamlo. Pay ${minSpend} with it, and we both get ${cashBack}: ${link}',
  tamloReferralInviteMessageWithPoints:
    'Join me on Tamlo. Pay ${minSpend} with it, and we both get ${cashBack} in points: ${link}',
  tamloReferralStepOne: 'Share your invite link with a friend who’s new to Tamlo',
  tamloReferralStepTwo: 'Your friend joins and pays ${minSpend} with Tamlo',
  tamloReferralStepThree: 'You both get ${cashBack} in points',
  tamloReferralLegalDisclaimer: 'Tamlo is a financial technology company, not a bank.',
  tamloReferralDisclaimer1: 'Points are subject to the',
  tamloInterstitialTermsLink: 'Tamlo points terms',
  tamloReferralDisclaimer2:
    'Your friend must be new to Tamlo and join through your link. We can change or end this offer at any time.',
});
