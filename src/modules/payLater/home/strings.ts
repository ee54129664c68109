import { addStrings } from '@/core/strings/stringTable';
import '@/domain/loans/strings';
import '@/domain/payLater/strings';

addStrings({
  payLaterHomeLoadFailed: 'We couldn’t load your loans',
  payLaterHomeOutdated: 'We couldn’t update your loans. This is how they looked last time.',
  payLaterTabInProgress: 'In progress',
  payLaterTabCompleted: 'Completed',

  posLoanInProgress: 'Your loans',
  payLaterActiveLoansUnderReview: 'Paused',
  loanOverviewCellBought: 'Bought ${date}',
  loanOverviewCellLatePayment: 'Includes a late payment',
  loanOverviewCellAutopay: 'Autopay is on',

  payLaterNoActiveLoansHeader: 'You’re all paid up',
  payLaterNoActiveLoansSubheader: 'New purchases will show here.',
  payLaterLoanHistory: 'Earlier loans',
  payLaterLoanHistoryFailed: 'We couldn’t load your earlier loans',
  posLoanPainInFullOn: 'Paid in full ${date}',

  payLaterPurchasePowerNoPurchaseInProgress: 'No loans in progress',
  payLaterPurchasePowerHeaderYouveGotPurchasePower: 'You can spend up to ${purchasePowerAmount}',
  payLaterPurchasePowerNoPurchaseSubjectToEligibility:
    'Buy now and pay it back over time. Each purchase still needs approval.',
  payLaterPurchasePowerNoPurchaseShopNowAtGrovane: 'Shop at Grovane',
  payLaterPurchasePowerNoPurchaseLearnMore: 'How it works',
});
