/*
 * Adds the campaign pages' texts to the shared string table. It works by being imported: the pages
 * import it for that effect alone and then look texts up by key through templateTs1. The two
 * imports here run first, so their strings are in place before these are added.
 */
import { addStrings } from '@/core/strings/stringTable';
import '@/domain/points/strings';
import '../introduction/strings';

// Placeholders such as ${percent} stand in ordinary quotes on purpose: they are filled in at
// lookup, while backticks would make them expressions evaluated right here. Their names must match
// what the pages pass. The blank at the end of pointsPowerUpSheetBody2 separates it from the link
// that follows. In the giveaway, a million points for $10,000 means 100 points to the dollar, so
// change both figures together.
addStrings({
  campaignEnds: 'Ends',
  campaignOverTitle: 'This offer is over',
  campaignOverText: 'Look at your points for others that you can use now.',
  campaignFailedTitle: 'We couldn’t load this offer',
  campaignSwitchOn: 'Turn it on',
  campaignIsOn: 'It’s on',
  campaignThing: 'your offers',
  campaignSwitchFailedTitle: 'We couldn’t turn that on',
  campaignSwitchFailedText: 'Your offers haven’t changed. Please try again in a moment.',

  // More cash back at Grovane for a while
  pointsPowerUpEyebrow: 'Power-up',
  powerUpCashBack: 'Cash back at Grovane',
  powerUpPercent: '${percent}%',
  powerUpInstead: 'instead of ${percent}%',
  powerUpNeedsPlus: 'with Cash plus',

  // Points for a first paycheck
  pointsTamloStarterBonusEyebrow: 'Starter bonus',
  directDepositSetUpToday: 'Set up direct deposit',

  // Campaigns that come by a link
  promoInviteFriends: 'Invite friends',
  promoGetStarted: 'Get started',

  // All points count twice
  pointsPowerUpSheetHeader: 'About double points',
  pointsPowerUpSheetTitle: 'Double points',
  pointsPowerUpSheetBody1: 'Everything you buy with Tamlo earns twice its points.',
  pointsPowerUpSheetBody2: 'Gift cards, cash and transfers don’t count. See the ',
  exclusionsApply: 'Exclusions apply',
  tamloRewards: 'Tamlo Rewards',
  tamloRewardsTerms: 'rewards terms',

  // A boost that the customer can tell others of
  shareableBoostEyebrow: 'Boost',
  shareableBoostTitle: 'More points for you',
  shareableBoostShare: 'Tell a friend',
  shareableBoostCopied: 'Copied, ready to paste',
  shareableBoostShareFailed: 'We couldn’t open your apps. Please try again.',

  // One customer wins
  milGiveawayTitle: 'Win a million points',
  milGiveawaySubtitle: 'That’s $10,000. Each purchase with Tamlo is one chance to win.',
  milGiveawayStep1: 'Pay with your card or wallet',
  milGiveawayStep2: 'Do so as often as you like until ${date}',
  milGiveawayStep3: 'We’ll contact the customer who wins',
  milGiveawayOverTitle: 'The giveaway is over',
  milGiveawayOverText: 'It ended on ${date}. Purchases of $10 or more still earn points.',
});
