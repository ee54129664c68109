import { addStrings } from '@/core/strings/stringTable';

addStrings({
  investFollow: 'Follow',
  investUnfollow: 'Stop following',
  investFollowed: 'You’re following ${name}',
  investUnfollowed: 'You no longer follow ${name}',

  investBuySheetTitle: 'Buy ${name}',
  investSellSheetTitle: 'Sell ${name}',

  investMyInvestment: 'My investment',
  investPositionPerformanceSectionShares: 'shares',
  investPositionTodaysChangeLabel: 'Today’s change',
  investPositionCostLabel: 'Average price paid',
  investPositionPriceLabel: 'Current price',
  investPositionFailed: 'Your shares couldn’t be loaded',
  investPositionOffered:
    'Your order to sell ${shares} of them is waiting. You can follow or cancel it in your orders.',

  investTransactionHistoryTitle: 'Orders',
  investAssetDetailsCategoriesTitle: 'Category',

  // Whoever buys and sells on the same day too often is restricted
  investDayTradeSellHeader: 'You can’t sell this today',
  investDayTradeSellText:
    'You bought it today, and you’ve already made three day trades. One more would restrict your account. You can sell it tomorrow.',
  investDayTradeRestrictedHeader: 'You can only sell for now',
  investDayTradeRestrictedText:
    'Your account is restricted because of day trades. You can buy again once it holds more than $25,000.',
  investDayTradeWarningHeader: 'Keep these shares until tomorrow',
  investDayTradeWarningText:
    'You’ve made three day trades. If you buy now, you can’t sell these shares today.',
  investDayTradeWarningButton: 'Buy anyway',
  investAssetFrozenHeader: 'Your brokerage account is frozen',
  investAssetFrozenText: 'You can’t buy or sell right now. Contact us to find out more.',

  investAssetDisclosure1: 'Market data by Xignite.',
  investAssetDisclosure2: 'Investing has risks: what you buy can lose value.',
  investAssetDisclosure3: 'Brokerage services by DriveWealth',
});
