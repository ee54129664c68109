import { addStrings } from '@/core/strings/stringTable';

addStrings({
  // What the pictures of the wallet's cards say.
  vantuDebitCardHeader: 'Tamlo debit card',
  walletCardNumberText: '•••• ${lastFour}',
  tamloCardFrozenTagText: 'Frozen',
  tamloCardPendingTagText: 'Being set up',

  defaultCardUpdated: 'Default card updated',
  defaultCardNotUpdatedTitle: 'Your default card hasn’t changed',
  defaultCardNotUpdatedText: 'You still pay with the same card as before. Try again in a moment.',
  tamloNetworkConnectionErrorHeader: 'You’re offline. Connect to the internet to pay here.',
});
