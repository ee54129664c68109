import { addStrings } from '@/core/strings/stringTable';

addStrings({
  cryptoTransactionHistoryTitle: 'Orders',
  cryptoTransactionHistoryEmptyStateTitle: 'No orders yet',
  cryptoTransactionHistoryEmptyStateSubtitle: 'What you buy and sell will be listed here.',
  cryptoTransactionHistoryFailed: 'Your orders couldn’t be loaded',
  cryptoTransactionFailed: 'This order couldn’t be loaded',
  cryptoTransactionWhyIsThisPendingLabel: 'Why is this pending?',
  cryptoTransactionDetailStatus: 'Status',
  cryptoTransactionDetailDone: 'Completed',
  cryptoTransactionDetailDate: 'Placed on',
  cryptoTransactionDetailOrder: 'Order number',
  cryptoTransactionSeeRecurringBuys: 'See recurring buys',
});
