import { addStrings } from '@/core/strings/stringTable';

addStrings({
  /** In the middle of a sentence. */
  loanMethodsThing: 'your payment methods',
  loanTitle: 'Purchase on ${date}',
  payLaterPayNowCTAText: 'Pay now',
  loanCardPaymentProcessingLabel: 'Your payment is on its way',
  loanOverviewCellNormalText: '${amount} due ${date}',
  loanOverviewCellDelinquentText: 'Late: ${amount} due ${date}',
  loanOverviewCellDebtCollectionText: '${amount} due now',
  loanOverviewCellPendingText: 'Your purchase is being processed',
  loanOverviewCellDisputedText: 'Payments are paused',
  loanOverviewCellCanceledText: 'This purchase was canceled',
  loanOverviewCellNothingDueText: 'Nothing is due right now',
  loanOverviewCellCompletedText: 'Completed ${date}',
  /** Each completes "due". */
  loanOverviewCellDueTodayText: 'today',
  loanOverviewCellOneDayAgoText: '1 day ago',
  loanOverviewCellMultipleDaysAgoText: '${days} days ago',
  manageLoanAutopayPaymentMethodText: 'Ending in ${last4}',
  manageLoanAutopayPaymentMethodFromVostrelText: 'Ending in ${last4}, saved with Vostrel',
});
