/*
 * Registers the wording of the order list and of the order details when imported; both screens and
 * the cell on the coin's page rely on it.
 */
import { addStrings } from '@/core/strings/stringTable';

// The word for a completed order is the details screen's fallback for any status it has no label
// for, so rewording it affects all of those.
addStrings({
  cryptoTransactionHistoryTitle: 'Orders',
  cryptoTransactionHistoryEmptyStateTitle: 'No orders yet',
  cryptoTransactionHistoryEmptyStateSubtitle: 'What you buy and sell will be listed here.',
  cryptoTransactionHistoryFailed: 'Your orders couldn’t be loaded',
  cryptoTransactionFailed: 'This order couldn’t be loaded',
  cryptoTransactionWhyIsThisPendingLabel: 'Why is this pending?',
  cryptoTransactionWhyCanceledLabel: 'Why was this canceled?',
  cryptoTransactionRecurringCanceledContent:
    'Most likely, the account you pay from didn’t have enough that day. Nothing was bought, and your money hasn’t moved.',
  cryptoTransactionDetailStatus: 'Status',
  cryptoTransactionDetailDone: 'Completed',
  cryptoTransactionDetailDate: 'Placed on',
  cryptoTransactionDetailOrder: 'Order number',
  cryptoTransactionSeeRecurringBuys: 'See recurring buys',
});
