/*
 * Adds the wording of the coin page to the app's string table as soon as the module is imported,
 * which is why components import it without naming anything from it.
 */
import { addStrings } from '@/core/strings/stringTable';

// The placeholders stand in plain quotes, so JavaScript leaves them alone; their names must match
// the keys passed to templateTs1, such as amount and symbol.
addStrings({
  cryptoMyCryptoTitle: 'My crypto',
  cryptoOwnedAmountLabel: '${amount} ${symbol}',
  /** Since the first purchase; the day's change stands in the list of coins. */
  investmentTodayChange: 'Total change',
  investmentAveragePrice: 'Average price paid',
  investmentCurrentPrice: 'Current price',

  cryptoCoinRecurringBuy: 'Recurring buy: ${amount}',

  cryptoKeyInfoSymbolBody: 'The short name the coin trades under.',
  cryptoKeyInfoPriceBody:
    'What one whole coin costs right now. You can buy a part of one, and the price you pay is the one on your order.',
  cryptoKeyMarketCapBody: 'What all existing coins are worth together at the current price.',
  cryptoKeyMarketTodaysVolumeBody: 'How many dollars’ worth of the coin has been traded today.',
  cryptoKey52WeekHighBody: 'The highest price of the past 52 weeks.',
  cryptoKey52WeekLowBody: 'The lowest price of the past 52 weeks.',

  cryptoServicesPoweredByZeroHash: 'Crypto services are powered by Zero Hash',
});
