/*
 * Registers the texts of the crypto order pages in the shared string table, from the amount
 * through the review and the expired price to the outcome and the errors. Nothing is exported:
 * importing the module is what runs addStrings, so the screens and hooks that use these keys
 * import it for that effect alone. They then pass a key to templateTs1, along with the values for
 * its placeholders. A new user of these keys should import it too, and not count on another screen
 * having done so.
 */
import { addStrings } from '@/core/strings/stringTable';

// The placeholders stand in plain quotes on purpose: in backticks, TypeScript would look for
// variables of those names here. Each name must match a property passed to templateTs1, so
// cryptoReviewBuyButton with an amount of '$25.00' reads 'Buy for $25.00'. Some keys are put
// together at run time: usePlaceCryptoOrder joins cryptoOrder, then Expired, NoFunds or NoHolding,
// then Header or Text. A search for cryptoOrderNoFundsText therefore doesn't show that use, and a
// renamed key must keep to the pattern. The header for NoHolding also serves the error screen,
// there with another text below it.
addStrings({
  // The amount
  cryptoSellAllHeader: 'Sell all your ${name}?',
  cryptoSellAllText: 'It’s worth ${amount}. You’ll see the exact amount before you confirm.',
  cryptoSellAllButton: 'Sell all',

  // The review
  cryptoReviewBuyHeading: '${name} worth',
  cryptoReviewSellHeading: 'You get',
  cryptoOrderReviewCryptoSymbolTitle: 'Coin',
  cryptoOrderReviewFromTitle: 'From',
  cryptoOrderReviewToTitle: 'To',
  cryptoOrderReviewExchangeRateTitle: 'Price',
  cryptoOrderReviewExchangeRateValue: '${value} per ${symbol}',
  cryptoOrderReviewAmountTitle: 'Amount',
  cryptoAmountValueLabel: '${amount} ${symbol}',
  cryptoOrderReviewFeesTitle: 'Includes a fee of ${fee}',
  cryptoOrderReviewSellFeesTitle: 'After a fee of ${fee}',
  cryptoConfirmPurchaseSummaryBuyTotal: 'You pay',
  cryptoConfirmPurchaseSummarySellTotal: 'You get',
  cryptoOrderDisclosureText:
    'Crypto can lose value, isn’t insured, and an order can’t be taken back once you confirm it.',
  cryptoReviewBuyButton: 'Buy for ${amount}',
  cryptoReviewSellButton: 'Sell for ${amount}',

  // A buy that repeats
  cryptoRecurringBuyRecurringLabel: 'Buy again regularly',
  cryptoRecurringBuyFrequencyLabel: 'How often',
  cryptoRecurringBuyStartingDateLabel: 'Starting',
  cryptoRecurringBuyStartingDateSheetHeader: 'Start on',
  cryptoRecurringBuyCurrentExchangeRateLabel: 'Price today',
  cryptoRecurringBuyRecurringExchangeRateLabel: 'Price later',
  cryptoRecurringBuyRecurringExchangeRateValueLabel: 'The price that day',
  cryptoRecurringBuyAmountVariesLabel: 'Varies with the price',
  cryptoRecurringBuyDisclaimer:
    'Your first buy is made now. The next ones are made between ${recurringWindow}, until you cancel.',

  cryptoRecurringBuyCardDisclaimer: 'Your checking account pays for those.',

  // The price ran out
  cryptoQuoteExpiryModalTitle: 'This price has expired',
  cryptoQuoteExpiryModalSubtitle: 'Get a new price to continue.',
  cryptoQuoteExpiryModalNoneText: 'There’s no new price right now. Try again in a moment.',
  cryptoQuoteExpiryModalRefreshButtonText: 'Get a new price',
  cryptoQuoteExpiryModalCancelButtonText: 'Leave',

  // The end
  cryptoOrderPendingConfirmationLabel: 'Your order is on its way',
  cryptoSoldConfirmationLabel: 'You sold ${symbol} for ${amount}',
  cryptoBoughtConfirmationLabel: 'You bought ${symbol} for ${amount}',
  cryptoRecurringBuySuccessScreenTitle: 'Your recurring buy is set up',
  cryptoRecurringBuySuccessScreenSubtitle:
    'We’ll buy ${symbol} for ${amount} ${frequency}, starting ${startDate}.',
  cryptoRecurringBuySuccessScreenSettingButtonLabel: 'Set up another one',

  // What went wrong
  cryptoOrderExpiredHeader: 'The price has changed',
  cryptoOrderExpiredText: 'Your money hasn’t moved. Check the new price, then confirm again.',
  cryptoOrderNoFundsHeader: 'There isn’t enough money for this',
  cryptoOrderNoFundsText:
    'Your money hasn’t moved. Add money to the account you pay from, or choose less.',
  cryptoOrderNoHoldingHeader: 'You don’t have that much anymore',
  cryptoOrderNoHoldingText:
    'Nothing was sold. Look at what your coins are worth now, and choose less or all of them.',
  cryptoOffHeader: 'You can’t buy or sell crypto right now',
  cryptoOffText: 'Nothing was bought or sold, and your coins are still yours. Try again later.',
  cryptoUnsoldHeader: 'Your coins weren’t sold',
  cryptoRecurringBuyFailedHeader: 'It won’t repeat yet',
  cryptoRecurringBuyFailedText:
    'You bought ${name}, but your recurring buy wasn’t set up. You can set it up with your next buy.',
  cryptoRecurringBuyUnknownText:
    'You bought ${name}, but we can’t tell if your recurring buy was set up. Look in your recurring buys before you try again.',
  cryptoOrderErrorTitle: 'We can’t get you a price',
  cryptoOrderErrorText:
    'Your order wasn’t placed, and your money hasn’t moved. Try again in a moment.',
  cryptoOrderErrorTooMuchText:
    'Look at what your coins are worth now, and choose less or all of them.',
  cryptoOrderErrorOnboardingText:
    'Your crypto account is open, but your order has no price yet. Your money hasn’t moved. Try again in a moment.',
  cryptoOrderErrorButton: 'Back to ${name}',
});
