import { addStrings } from '@/core/strings/stringTable';
import '../strings';

addStrings({
  redeemPointsCreditCardPayee: 'your credit card',
  redeemPointsInsufficientRefusalText: 'You have fewer points than that. Try a smaller amount.',
  redeemPointsMinimumRefusalText: 'It takes 25 points or more. Try a larger amount.',

  // Where the points go
  redeemProductCashTitle: 'Cash',
  redeemProductCashText: 'Into one of your accounts',
  redeemProductCreditCardTitle: 'Credit card',
  redeemProductCreditCardText: 'Lowers what you owe',
  redeemTo: 'Redeem to',
  autoRedeemPointsTitle: 'Redeem every month',
  autoRedeemPointsText: 'On the 1st, all your points become cash in ${account}.',

  // The amount
  redeemPointsAmountLabel: 'How much do you want to redeem?',
  redeemPointsAvailableHint: '${points} are worth ${value}',
  redeemPointsAllButton: 'Enter ${amount}',
  redeemPointsButton: 'Redeem',
  redeemPointsAmountButton: 'Redeem ${amount}',
  redeemPointsToCreditCard: 'To your credit card',
  redeemPointsLoadFailedTitle: 'We couldn’t load your points',

  // For those who can't redeem any yet
  redeemPointsCrossSellHeader: 'Turn ${minPointRedemption} points or more into cash',
  redeemPointsCrossSellSubtitle:
    'Spend $${minSpendValue} or more, and you earn ${earnPointValue} point for each dollar. ${pointConversion} points are worth $${dollarConversion}.',
  redeemPointsCrossSellPreLink: 'To redeem them, you need somewhere to put the cash.',
  redeemPointsCrossSellLink: 'Open a checking account',
  redeemPointsAccountNeeded:
    'To redeem them, you need a checking account or a credit card with us.',

  // For those who never did
  redeemPointsTaskHeader: 'Turn points into cash',
  redeemPointsTaskSubheader: 'See how it works',
  howToRedeemPointsHeader: 'Your points are money',
  howToRedeemPointsSubheader: 'It takes a few taps, and the cash is there right away.',
  howToRedeemPointsStep1: 'Open your points and tap Redeem',
  howToRedeemPointsStep2: 'Enter how much you want',
  howToRedeemPointsStep3: 'Choose the account it goes to',
});
