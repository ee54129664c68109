import { addStrings } from '@/core/strings/stringTable';
import '@/components/productCards/strings';
import '@/core/products/productStrings';

addStrings({
  remainingBalance: 'Remaining balance',
  posLoanPaidInFull: 'Paid in full',
  posLoanYourLoanIsProcessing: 'Your purchase is being processed',
  posLoanRestricted: 'Payments are unavailable right now',
  posLoanPayments: '${amount} for ${name}',
  posLoanWidgetNextPaymentHeader: 'Next payment ${date}',
  paymentWillBeMade: '${amount} will be paid on ${date}',
  posLoanOverdueLatePayment: 'Late since ${date}',
  posLoanDueNow: 'Due now',
  loansNothingDue: 'Nothing is due right now',
  posLoanPaused: 'Paused',
  posLoanMultiloanPaused: '${numberOfLoans} loans paused',
  loansPausedUntil: 'Paused until ${date}',
  autoPayStatus: 'Autopay',
  autopayOn: 'on',
  posLoanLateFeeAppliedDescription: 'A late fee was added.',
  posLoanDueNowTotalBalance: 'Your whole balance is due now',
  posLoanLearnMore: 'Learn more',
});
