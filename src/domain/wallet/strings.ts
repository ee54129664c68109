import { addStrings } from '@/core/strings/stringTable';

addStrings({
  // What the pictures of the wallet's cards say.
  vantuDebitCardHeader: 'Tamlo debit card',
  walletCardNumberText: '•••• ${lastFour}',
  tamloCardFrozenTagText: 'Frozen',
  tamloCardPendingTagText: 'Being set up',

  defaultCardUpdated: 'Default card updated',
  // In the middle of a sentence.
  walletThing: 'your wallet',
  walletDefaultCardThing: 'your default card',
  walletBillingAddressThing: 'your billing address',
  tamloNetworkConnectionErrorHeader: 'You’re offline. Connect to the internet to pay here.',
});
