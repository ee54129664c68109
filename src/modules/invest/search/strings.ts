import { addStrings } from '@/core/strings/stringTable';

addStrings({
  investAssetSearchPlaceholder: 'Search stocks and ETFs',
  investAssetSearchCategoriesTitle: 'Categories',
  investAssetSearchAssetsTitle: 'Stocks and ETFs',
  investAssetSearchErrorTitle: 'Search isn’t working right now',
  investAssetSearchErrorBody: 'Please try again in a moment.',
  investAssetSearchNoResultsTitle: 'Nothing found',
  investAssetSearchNoResultsBody: 'Try another name, or the symbol of the stock or ETF.',

  investCategoryAssetCount: 'Stocks and ETFs: ${totalResults}',
  investAssetSearchSortByTitle: 'Sort by',
  investAssetSearchSortByMostTraded: 'Most traded',
  investAssetSearchSortByName: 'Name',

  investAssetSearchPopularStocksTitle: 'Popular stocks',
  investAssetSearchPopularStocksSubtitle: 'The most traded today',
  investAssetSearchPopularEtfsTitle: 'Popular ETFs',
  investAssetSearchPopularEtfsSubtitle: 'Many companies in one buy',
  investAssetSearchPopularTopMoversTitle: 'Top movers',
  investAssetSearchPopularTopMoversSubtitle: 'Prices that changed the most today',

  investAssetSearchHowInvestmentsAreChosenLink: 'How these investments are chosen',
  investHowInvestmentsAreChosenLinkDescription1:
    'What you see here comes from market data, and is the same for everyone.',
  investHowInvestmentsAreChosenDescription1Label: 'Popular stocks and ETFs',
  investHowInvestmentsAreChosenDescription1: 'are those that were traded the most today.',
  investHowInvestmentsAreChosenDescription2Label: 'Top movers',
  investHowInvestmentsAreChosenDescription2:
    'are those whose price rose or fell the most since yesterday.',
  investHowInvestmentsAreChosenLinkDescription2:
    'These lists aren’t advice to buy or sell. Whatever you invest in can lose value.',
  investAssetSearchMarketDataLink: 'Market data',
  investAssetSearchXigniteLabel: 'by Xignite.',
  investAssetSearchDisclosuresLink: 'Disclosures',
});
