import { addStrings } from '@/core/strings/stringTable';

addStrings({
  buy: 'Buy',
  buyMore: 'Buy more',
  sell: 'Sell',

  dollarValueLabel: '$${amount}',
  allValueLabel: 'All',
  assetTransferOtherAmount: 'Another amount',
  assetTransferAmounts: 'Amount',
  assetAmountSellHint: 'You have ${name} worth ${amount}',
  assetAmountTooLow: 'Choose ${amount} or more',
  assetTransferChooseAccount: 'Choose an account',
  assetTransferPocketTooLow: '${name} doesn’t hold that much. Choose less, or another account.',
  assetTransferHowItWorks: 'How it works',
  assetTransferInfoPrice:
    'You see the price, the fee and what you get before you confirm. Nothing happens until then.',
  assetTransferInfoChange:
    'Prices change all the time, so we keep yours up to date while you decide.',
  assetTransferInfoCard:
    'What you pay with a debit card goes to your checking account first, and from there into your order.',
  assetTransferFrom: 'From',
  assetTransferTo: 'To',
  assetTransferAddCard: 'Add a debit card',

  investPartialAuthHeading: 'Your card allows a smaller amount',
  investPartialAuthBody:
    'Your card can pay $${balance} now. It hasn’t been charged yet. Would you like to buy for that much?',
  investPartialAuthConfirmCta: 'Buy for $${balance}',
  investPartialAuthCancelCta: 'Not now',
});
