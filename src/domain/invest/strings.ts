import { addStrings } from '@/core/strings/stringTable';

addStrings({
  commandThingInvestOrder: 'your order',
  commandThingRecurringInvestments: 'your recurring investments',
  commandThingWatchlist: 'what you follow',
  commandThingBeneficiaries: 'your beneficiaries',
  commandThingTrustedContact: 'your trusted contact',
  commandThingInvestApplication: 'your application',

  investRecurringFrequencyMonthly: 'Monthly',
  investRecurringFrequencyBiweekly: 'Every two weeks',
  investRecurringFrequencyWeekly: 'Weekly',
  investRecurringFrequencyDaily: 'Daily',
  investRecurringDayDaily: 'when the market is open',
  investRecurringWeekDay: 'on ${weekDay}',
  investRecurringMonthDay: 'on the ${formattedDate} of the month',
  investRecurringMonthLastDay: 'on the last day of the month',

  investOrderBuyLabel: 'Buy ${name}',
  investOrderSellLabel: 'Sell ${name}',
  investOrderStatusFilled: 'Completed',
  investOrderStatusPartial: 'Partly completed',
  investPending: 'Pending',
  investTransactionDetailCanceled: 'Canceled',
  investTransactionDetailRejected: 'Rejected',
  investAssetListSortOptionTodayChgPct: "Today's change in percent",
  investAssetListSortOptionTodayChgVal: "Today's change in dollars",
  investAssetListSortOptionTotalChgPct: 'Total change in percent',
  investAssetListSortOptionTotalChgVal: 'Total change in dollars',
  investAssetListSortOptionTotalVal: 'Amount invested',
  investAssetListSortOptionSharePrice: 'Share price',
});
