import { addStrings } from '@/core/strings/stringTable';
import '../card/strings';

addStrings({
  posLoanDisputeResolvedHeader: 'Your dispute is decided',
  posLoanDisputeInProgressLandingHeader: 'We’re looking into your dispute',
  posLoanDisputeResolvedText:
    'If it was decided for you, the amount is taken off your loan. Otherwise your payments continue as agreed.',
  posLoanDisputeInProgressText:
    'This can take up to 60 days. Keep making your payments in the meantime, unless we told you that they’re paused.',
  posLoanDueNowInfoDescription:
    'This loan’s last due date has passed, or too many payments were missed. All that’s left, ${dueAmount}, is due now. You can still pay it in parts.',
  posLoanLateFeeSheetHeader: 'Late fee: ${lateFeeAmount}',
  posLoanLateFeeSheetDescription:
    'A payment that comes late can cost ${lateFeeAmount} more. Paying what’s due helps you avoid new fees.',
  posLoanTxnLearnMoreSheetTitle: 'Principal and interest',
  principalAndInterestInfoDescription:
    'Principal is what you borrowed. Interest is what borrowing it costs. Each payment covers the interest since the last one first, and the rest brings down what you owe.',
  posLoanYourPurchaseComplete: 'Your purchase is complete',
  posLoanPurchaseCompleteSubheaderOne:
    'You can close this page, or see your loan on your home screen.',
  posLoanCancelledHeader: 'Your loan was canceled',
  posLoanCancelledNothingOwed: 'You owe nothing on it.',
  posLoanCancelledSubHeader:
    'You owe nothing on it. With a Tamlo account, you can still save, spend and earn cash back.',
  loanGetStarted: 'Get started',
});
