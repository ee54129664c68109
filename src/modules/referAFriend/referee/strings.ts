/*
 * Registers the texts that a friend sees after following an invitation: the landing slides, the
 * two error pages and the small print. It works by being imported and exports nothing.
 */
import { addStrings } from '@/core/strings/stringTable';

// The disclaimers ending in A, B or C are pieces of one sentence with a link between them, so
// their leading and trailing spaces must stay. In `$${minBalanceDollars}` the first `$` is a
// printed dollar sign and the rest a placeholder: `5,000` gives `$5,000`, with the comma coming
// from the caller. The payday title spells out its 2 days, while the disclaimer gets the number
// from `slideDisclaimers`, so a change has to be made in both places.
addStrings({
  bankingReferAFriendLandingTamloHeader: 'Tamlo',
  bankingReferAFriendLandingButton: 'Get started',
  bankingReferAFriendLandingFirstDot: 'What your friend sent you',
  bankingReferAFriendLandingSecondDot: 'What you get with the account',

  bankingReferAFriendLandingAccountTitle: 'Checking that pays you back',
  bankingReferAFriendLandingFeesTitle: 'No monthly fee',
  bankingReferAFriendLandingFeesText: 'And no minimum balance to keep.',
  bankingReferAFriendLandingPaydayTitle: 'Your pay, up to 2 days early',
  bankingReferAFriendLandingPaydayText: 'Set up direct deposit in a few taps.',
  bankingReferAFriendLandingRewardsTitle: 'Points for what you buy',
  bankingReferAFriendLandingRewardsText: 'Purchases of $10 or more earn points.',

  referAFriendGlobalCampaignExpiredTitle: 'This offer has ended',
  bankingReferAFriendCampaignExpiredSubtitle:
    'This link no longer earns points. You can still open a checking account, with no monthly fee.',
  referAFriendGlobalCampaignInvalidTitle: 'We couldn’t find your invitation',
  bankingReferAFriendInvalidCampaignSubtitle:
    'Check the link, or ask your friend to send it again. You can also open a checking account now.',
  bankingReferAFriendErrorCTAButtonText: 'Open a checking account',

  bankingReferAFriendDisclaimerLoansTitle: 'The fine print',
  bankingReferAFriendDisclaimer1A: 'Points for purchases are subject to the ',
  bankingReferAFriendDisclaimerTamloRewardsTerms: 'Tamlo rewards terms',
  bankingReferAFriendDisclaimer1B: '. You earn the most with ',
  bankingReferAFriendDisclaimerDirectDeposits: 'direct deposits',
  bankingReferAFriendDisclaimer1C:
    ' of $${minDDReceivedDollars} or more a month, or a balance of $${minBalanceDollars}.',
  bankingReferAFriendDisclaimer2:
    'Early pay depends on when your employer sends it. It can come up to ${fundsAvailableInAdvanceDays} days before payday.',
  bankingReferAFriendDisclaimer3A: 'Fee-Free Overdraft requires ',
  bankingReferAFriendDisclaimer3B:
    ' of $${minDDReceivedDollars} or more a month, or a balance of $${minBalanceDollars}. Each account is reviewed first.',
  bankingReferAFriendDisclaimer4: 'Tamlo can change or end these offers at any time.',
});
