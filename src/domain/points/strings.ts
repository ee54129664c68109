/*
 * Registers the points texts as a side effect of being imported, so modules that use them import
 * this one without taking anything from it.
 */
import { addStrings } from '@/core/strings/stringTable';

// Plain quotes keep each ${...} as text for templateTs1 to fill by name.
addStrings({
  pointsTemplate: '${value} points',
  pointsMillionTruncateTemplate: '${value}M points',
  pointsMinRedemptionError: 'Redeem at least ${dollarValue}, which is ${points} points',
  insufficientPointsError: 'Your points are worth ${value}',
  rewardsPowerUpOfferExpires: 'From ${start} to ${end}',
  pointsRedeemCashSuccessTitle: '${amount} is in your account',
  pointsRedeemCreditCardSuccessTitle: '${amount} off your credit card',
  pointsRedeemCreditCardSuccessSubTitle:
    'It lowers what you owe, and doesn’t count as your monthly payment.',
});
