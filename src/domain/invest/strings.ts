import { addStrings } from '@/core/strings/stringTable';

addStrings({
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
