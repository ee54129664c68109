/*
 * Adds labels for crypto transactions and recurring buys to the string table on import;
 * ${currencyName} stays a literal placeholder.
 */
import { addStrings } from '@/core/strings/stringTable';

addStrings({
  cryptoTransactionBuyLabel: 'Buy ${currencyName}',
  cryptoTransactionSellLabel: 'Sell ${currencyName}',
  cryptoTransactionPendingLabel: 'Pending',
  cryptoTransactionCanceledLabel: 'Canceled',
  cryptoRecurringBuy: 'Recurring buy',
  commandThingRecurringBuys: 'your recurring buys',
});
