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
  keyInfoExplain: 'What the figures mean',
});
