import { addStrings } from '@/core/strings/stringTable';

addStrings({
  cryptoMyCryptoListTitle: 'My coins',
  cryptoMyCryptoListSort: 'Sort by',
  cryptoMyCryptoFailed: 'Your coins couldn’t be loaded',
  myCryptoListSortOptionTodayChgPct: 'Today’s change in percent',
  myCryptoListSortOptionTodayChgVal: 'Today’s change in dollars',
  myCryptoListSortOptionTotalChgPct: 'Total change in percent',
  myCryptoListSortOptionTotalChgVal: 'Total change in dollars',
  myCryptoListSortOptionTotalVal: 'Total value',
  cryptoAddToYourPortfolio: 'Add to your portfolio',
  cryptoPortfolioLabel: 'Your crypto',
  cryptoPortfolioChartLabel: 'What your crypto was worth',

  cryptoFTUXTitle: 'Start with a little crypto',
  cryptoFTUXSubtitle: 'Buy Bitcoin or Ether from $1, with money from your checking account.',
  cryptoFTUXExploreSectionTitle: 'Explore coins',
  cryptoBuyOrSellInfoTitle: 'Buy or sell at any time',
  cryptoBuyOrSellInfoSubtitle: 'Coins are traded day and night, on weekends too.',
  cryptoKeepYourCoinSafeTitle: 'Kept safe for you',
  cryptoKeepYourCoinSafeSubtitle:
    'Zero Hash keeps your coins. They can lose value, and nobody insures them against that.',

  cryptoAutoBuyTitle: 'Auto-buy',
  cryptoAutoBuyRoundUpsLabel: 'Round-ups',
  cryptoAutoBuyRoundUpsText: 'They go to your savings, not into coins',
  cryptoAutoBuyRecurringBuysLabel: 'Recurring buys',

  cryptoSettingsTitle: 'Crypto settings',
  cryptoRecurringBuysCellLabel: 'Recurring buys',

  cryptoAssetSelectionHeaderTitle: 'Pick your first coin',
  cryptoAssetSelectionHeaderSubtitle: 'You can buy the other one later.',
});
