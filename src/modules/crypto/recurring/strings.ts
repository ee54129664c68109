import { addStrings } from '@/core/strings/stringTable';

addStrings({
  cryptoRecurringBuysScreenTitle: 'Recurring buys',
  cryptoRecurringBuysNewRecurringBuyButtonLabel: 'New recurring buy',
  cryptoRecurringBuysEmptyStateCardTitle: 'No recurring buys yet',
  cryptoRecurringBuysEmptyStateCardSubtitle:
    'Choose a coin, an amount and how often. We’ll do the rest until you cancel.',
  cryptoRecurringBuysFailed: 'Your recurring buys couldn’t be loaded',
  cryptoRecurringBuyCellPrimaryLabel: 'Buy ${symbol}',
  cryptoRecurringBuyCellSecondaryLabel: 'From ${pocketName}',

  cryptoRecurringBuysBuyTitle: 'Which coin do you want to buy regularly?',
  cryptoRecurringBuysBuySubtitle:
    'The first buy is made right away, and the next ones on the days you choose.',
  cryptoRecurringBuysBuyTaken:
    'You already buy ${amount} of ${name} from ${pocketName}. This one would be in addition.',

  cryptoRecurringBuyDetailItemFromLabel: 'From',
  cryptoRecurringBuyDetailItemSymbolLabel: 'Coin',
  cryptoRecurringBuyDetailItemFrequencyLabel: 'How often',
  cryptoRecurringBuyDetailItemNextBuyLabel: 'Next buy',
  cryptoRecurringBuyDetailsEditButtonLabel: 'Edit',
  cryptoRecurringBuyDetailsCancelButtonLabel: 'Cancel recurring buy',

  cryptoRecurringBuyCancelTitle: 'Cancel this recurring buy?',
  cryptoRecurringBuyCancelBody:
    'We won’t buy ${name} for you anymore. You keep the coins you have.',
  cryptoRecurringBuyCancelConfirm: 'Yes, cancel it',
  cryptoRecurringBuyCancelKeep: 'Keep it',
  cryptoRecurringBuyCanceled: 'Your recurring buy is canceled',
  cryptoRecurringBuyEditTitle: 'Change this recurring buy?',
  cryptoRecurringBuyEditBody:
    'We’ll cancel this one. Then you set up a new one, with the amount and the days you want.',
  cryptoRecurringBuyEditConfirm: 'Cancel and start over',
});
