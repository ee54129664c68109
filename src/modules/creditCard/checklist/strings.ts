import { addStrings } from '@/core/strings/stringTable';

addStrings({
  creditCardChecklistFailed: 'We couldn’t load your first steps',
  creditCardChecklistNone: 'There’s nothing left to do. Enjoy your card!',
  creditCardChecklistDone: 'Done',

  creditCardChecklistActivate: 'Activate your card',
  creditCardChecklistActivateText: 'All it takes is the code on the back.',
  creditCardChecklistWallet: 'Add it to your phone’s wallet',
  creditCardChecklistWalletText: 'Pay with your phone wherever you shop.',
  creditCardChecklistPurchase: 'Make your first purchase',
  creditCardChecklistPurchaseText: 'In a store or online. It may take a day to show here.',
  creditCardChecklistAutopay: 'Set up autopay',
  creditCardChecklistAutopayText: 'Have your bills paid on time, automatically.',
  creditCardChecklistMembership: 'Link your Grovane Plus membership',
  creditCardChecklistMembershipText: 'Members earn more.',
  creditCardChecklistSwitch: 'Pay with it at Grovane',
  creditCardChecklistSwitchText: 'Make it the card that’s charged when you order.',
});
