import { addStrings } from '@/core/strings/stringTable';

addStrings({
  walletScreenTitle: 'Wallet',
  addDebitOrCreditCardButton: 'Add a card',
  tamloNavButtonLabel: 'Pay with a QR code',

  tamloGetStartedSheetTitle: 'Pay with your phone',
  tamloGetStartedSheetHeader: 'Add a card to pay',
  tamloGetStartedSheetBody: 'Then scan the code that a Grovane register shows.',
  tamloGetStartedSheetButton: 'Add a card',

  walletCardsLoadFailed: 'We couldn’t load your cards',
  walletPaid: '${amount} paid',
  walletPointsBalance: '${points} points',
  walletPointsBalanceText: 'You earn more each time you pay with your wallet.',
});
