/*
 * Puts the texts of the points pages into the shared string table as a side effect of being
 * imported. Nothing is exported, so a module that looks up these keys depends on this import
 * having run first. The domain's own points strings are imported ahead of them.
 */
import { addStrings } from '@/core/strings/stringTable';
import '@/domain/points/strings';

// The quotes are plain ones, so `${value}` is a placeholder for the lookup to fill and not a
// template literal. Its name must match what the caller passes. `Worth ${value}` has no currency
// sign of its own, so the value has to bring one.
addStrings({
  pointsScreenTitle: 'Points',
  pointsInfoButton: 'How points work',

  // The balance
  pointsBalanceEyebrow: 'Your points',
  pointsBalanceWorth: 'Worth ${value}',
  pointsLifetimeEarnings: '${value} earned so far',
  pointsBalanceBelowZero:
    'You redeemed points from a purchase that was later refunded. The next points you earn will make up for them.',
  redeemPoints: 'Redeem points',
  redeemPointsTooFew: 'You can redeem ${points} points or more',

  // The ledger
  pointsEntryDateAndBoost: '${value1} • ${value2}',
  pointsEmptyEntriesHeader: 'Start earning points',
  pointsEmptyEntriesSubHeader: 'Pay with Tamlo, and the points you earn show up here.',
  pointsEntriesFailedText: 'We couldn’t load your activity. Your points are safe.',

  // An entry, and what it is called where the back end has no name for it
  pointsEntryEarned: 'Points earned',
  pointsEntryRedeemed: 'Redeemed points',
  pointsEntryTakenBack: 'Points taken back',
  pointsEntryTitle: 'Details',
  pointsEntryFailedTitle: 'We couldn’t load these details',
  transactionDetailsTransactionTypeHeader: 'Type',
  transactionDetailsTransactionDateHeader: 'Date',
  pointsCalculationTitle: 'How you earned them',
  pointsCalculationPurchase: 'Purchase',
  pointsCalculationInfoButton: 'How points are counted',
  pointsCalculationText:
    'A purchase earns its points once it’s final. A boost adds to them while it lasts. If a purchase is refunded, its points go back too.',
  pointsCalculationWorth: '${points} points are worth ${value}.',
});
