/*
 * Registers the English texts of buying and selling shares in the app's shared string table. The
 * call runs while the module loads and nothing is exported, so a module gets these texts by
 * importing this one for its side effect, as usePlaceInvestOrder does. That import has to run
 * before one of the keys is looked up. The keys follow the course of an order: what is confirmed,
 * why a sale can't be made, and how it ended. Other modules name them as plain strings, so a key
 * that is renamed here has to be renamed there too.
 */
import { addStrings } from '@/core/strings/stringTable';

// The texts stand in ordinary quotes, so ${amount} isn't evaluated here: it stays in the text as a
// placeholder, to be filled by that name at lookup. 'Buy for ${amount}' has no currency sign of
// its own, so the amount must come with one. In '$${threshold}' the first dollar sign belongs to
// the text, so a threshold of 5 reads as $5. The refused and unknown texts on recurring
// investments match the two values of recurringFailure in usePlaceInvestOrder. They must stay
// apart: after a lost reply the plan may exist, and trying again blindly could set up a second
// one.
addStrings({
  // What is confirmed
  investOrderConfirmationBuyHeading: 'You buy',
  investOrderConfirmationSellHeading: 'You sell',
  investOrderConfirmationItemType: 'Order type',
  investOrderConfirmationItemTypeMarket: 'Market',
  investOrderConfirmationItemSymbol: 'Symbol',
  investOrderConfirmationItemFrom: 'From',
  investOrderConfirmationItemTo: 'To',
  investOrderConfirmationItemPrice: 'Price per share',
  investOrderConfirmationItemShares: 'Shares',
  investOrderConfirmationItemEstimatedShares: 'Estimated shares',
  investOrderConfirmationItemFees: 'Estimated fees',
  investOrderConfirmationItemRepeats: 'Repeats',
  investOrderConfirmationItemFrequency: 'How often',
  investConfirmPurchaseSummaryBuyTotal: 'You pay',
  investConfirmPurchaseSummarySellTotal: 'You get about',
  investOrderBuyButton: 'Buy for ${amount}',
  investOrderSellButton: 'Sell for ${amount}',
  investOrderSellAllButton: 'Sell all',
  investOrderDisclosureOpen:
    'Shares can lose value. Your order is made at the market’s price, which may differ a little from this one.',
  investOrderDisclosureClosed:
    'The market is closed. Your order is made once it opens, at the price at that time. Until then you can cancel it.',
  investOrderRecurringCard: 'Your card pays for the next ones too.',
  investEstimatesTitle: 'About these figures',
  investEstimatesPrice:
    'The price changes all the time. You’ll get the one at the moment of the trade.',
  investEstimatesShares: 'So the number of shares can end up a little higher or lower.',
  investEstimatesFees: 'Regulators take a small fee on each sale. We add nothing to it.',

  // A sale that can't be made
  investSellAllStepUpErrorHeading: 'Sell all your shares?',
  investSellAllStepUpErrorBody:
    'Less than $${threshold} would be left, which is too little to sell later. You can sell all of it now, or choose a smaller amount.',
  investSellAllStepUpConfirmCta: 'Sell all',
  investSellAllStepUpCancelCta: 'Go back',
  investSellErrorHeading: 'Your shares weren’t sold',
  investSellErrorConfirm: 'OK',
  investOrderNoFundsText:
    'There isn’t enough money in the account you pay from. Add some, or choose less.',
  investOrderNoHoldingText:
    'You don’t have that many shares anymore. Go back to see what you have.',
  investOrderFrozenText: 'Your brokerage account is frozen. Contact us to find out more.',

  // How it ended
  investResolutionBought: 'You bought ${name} for ${amount}',
  investResolutionSold: 'You sold ${name} for ${amount}',
  investResolutionSoldAll: 'You sold all of your ${name}',
  investResolutionShares: '${shares} shares at ${price} each',
  investResolutionPartTitle: 'Part of your order is done',
  investResolutionPartText: 'The rest will follow as soon as there’s a match.',
  investResolutionPartCanceledText: '${shares}. The rest was canceled.',
  investResolutionWaitingTitle: 'Your order is on its way',
  investResolutionWaitingText:
    'We’ll place it as soon as we can. You can follow it in your orders.',
  investResolutionClosedText:
    'It’s made once the market opens. Until then you can cancel it in your orders.',
  investResolutionUnknownTitle: 'We can’t show your order right now',
  investResolutionUnknownText: 'Look in your orders before you place another one.',
  investResolutionRecurring: 'We’ll keep buying ${amount} worth: ${frequency}, ${day}.',
  investResolutionRecurringRefused:
    'Your recurring investment wasn’t set up. Setting it up in the settings begins with another buy.',
  investResolutionRecurringUnknown:
    'We can’t tell if your recurring investment was set up. Look in the settings before you try again.',
  investResolutionDayTrade:
    'This was a day trade: you bought and sold on the same day. With four of them within five days your account is restricted.',
  investResolutionTryAgain: 'Try again',
  investResolutionLeave: 'Not now',
  investResolutionOrders: 'See your orders',
  investResolutionRepeat: 'Invest regularly',
  investRecurringInvestmentCtaSheetHeading: 'Invest a little, regularly',
  investRecurringInvestmentCtaSheetBody:
    'Choose an amount and how often. We buy for you, and you can stop at any time.',
  investRecurringInvestmentCtaSheetPrimaryButton: 'Set it up',
  investRecurringInvestmentCtaSheetTertiaryButton: 'Maybe later',
});
