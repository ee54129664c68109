import { addStrings } from '@/core/strings/stringTable';

addStrings({
  sharePrice: '${price} per share',
  currencyDefaultValue: '$--',
  assetGraphRange1d: 'past day',
  assetGraphRange1w: 'past week',
  assetGraphRange1m: 'past month',
  assetGraphRange1y: 'past year',
  assetGraphRangeall: 'all time',
  assetGraphLabel: 'Price chart',
  assetGraphUnavailable: 'The chart isn’t available right now.',

  totalValue: 'Total value',
  totalChange: 'Total change',

  newsFeedTitle: 'In the news',

  keyInfoTitle: 'Key info',
  keyInfoAboutHeader: 'About',
  keyInfoStatsHeader: 'Stats',
  cryptoKeyInfoSymbolTitle: 'Symbol',
  cryptoKeyInfoPriceTitle: 'Price',
  cryptoKeyMarketCapTitle: 'Market cap',
  cryptoKeyMarketTodaysVolumeTitle: 'Today’s volume',
  cryptoKey52WeekHighTitle: '52-week high',
  cryptoKey52WeekLowTitle: '52-week low',
  keyInfoExplain: 'What the numbers mean',
});
