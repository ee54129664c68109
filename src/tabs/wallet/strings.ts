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
  walletOffersBannerTitle: 'Earn points as you pay',
  walletOffersBannerSubtitle: 'See how it works',
  everyPurchaseBannerTitle: 'Pay with your phone at Grovane',
  everyPurchaseBannerShowDetails: 'See how it works',
  walletCheckingRefused: 'Your application wasn’t approved',
  walletInviteFriend: 'Invite friends',
  walletInviteFriendText: 'You both get cash back',

  redeem: 'Redeem',
  tamloYouEarnedPoints: 'You earned ${amount} points',
  walletPaid: '${amount} paid',
  walletPointsBalance: '${points} points',
  walletPointsBalanceText: 'See your points and redeem them.',
});
