import { addStrings } from '@/core/strings/stringTable';

addStrings({
  commandThingInvestOrder: 'your order',
  commandThingRecurringInvestments: 'your recurring investments',
  commandThingWatchlist: 'what you follow',
  commandThingBeneficiaries: 'your beneficiaries',
  commandThingTrustedContact: 'your trusted contact',
  commandThingInvestApplication: 'your application',

  investPending: 'Pending',
  investTransactionDetailCanceled: 'Canceled',
  investTransactionDetailRejected: 'Rejected',
  investAssetListSortOptionTodayChgPct: "Today's change in percent",
  investAssetListSortOptionTodayChgVal: "Today's change in dollars",
  investAssetListSortOptionTotalChgPct: 'Total change in percent',
  investAssetListSortOptionTotalChgVal: 'Total change in dollars',
  investAssetListSortOptionTotalVal: 'Amount invested',
  investAssetListSortOptionSharePrice: 'Share price',
  investAssetListSortOptionVolume: 'Most traded',
  investAssetListSortOptionName: 'Name',
  investAssetListSortOptionTodayChg: "Today's change",
});
