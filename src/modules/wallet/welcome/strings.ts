/*
 * Registers the texts of the welcome page when imported.
 */
import { addStrings } from '@/core/strings/stringTable';

// The titles and descriptions of the cards are looked up by keys put together from parts in
// useWalletFTUXCards, so a search for a whole key won't find that use. Renaming one means changing
// the pattern there too.
addStrings({
  walletFTUXScreenHeader: 'Welcome, ${name}',
  walletFTUXScreenHeaderWithoutName: 'Welcome',
  walletFTUXScreenTitle: 'This is your wallet',
  walletFTUXScreenSubtitle: 'Keep your cards here, and pay with your phone.',
  walletFTUXScreenButtonText: 'Go to my wallet',

  walletFTUXCardPayTitle: 'Pay with a scan',
  walletFTUXCardPayDescription:
    'Point your phone at the code on a Grovane register, and leave your cards at home.',
  walletFTUXCardPointsTitle: 'Earn points',
  walletFTUXCardPointsDescription: 'You get points back when you pay with your wallet.',
  walletFTUXCardCardsTitle: 'All your cards in one place',
  walletFTUXCardCardsDescription: 'Add as many as you like, and choose which one pays.',

  walletFTUXScreenDisclaimerPart1: 'Points are subject to the',
  walletFTUXScreenDisclaimerLinkText: 'Tamlo points terms',
  walletFTUXScreenDisclaimerPart2: '. They aren’t money until you redeem them.',
});
