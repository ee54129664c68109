/*
 * Registers the English texts of the loan detail screens as a side effect of being imported, so a
 * module that looks up one of these keys has to import it first. The help page does so too, for
 * the message that a loan couldn't be loaded.
 */
import { addStrings } from '@/core/strings/stringTable';

// The dollar-brace parts stand in ordinary quotes, so JavaScript leaves them as text; the names
// inside must match the parameters that the caller hands to templateTs1. The loanActivity keys
// that end in capitals are put together at run time from a loan item's status, so a search for the
// whole key finds no use of it. CUSTOMER_REFUNDED, for one, becomes loanActivityCUSTOMER_REFUNDED
// and reads “Refund”. A renamed status needs its key renamed as well, or the row falls back to
// loanActivityOther.
addStrings({
  loanSettings: 'Loan settings',
  payLaterChatNavBarButton: 'Get help',
  loanDetailsLoadFailed: 'We couldn’t load your loan',
  loanDetailsOutdated: 'We couldn’t update your loan. This is how it looked last time.',

  loanDetailsNextPayment: 'Next payment',
  loanDetailsPastDue: 'Past due',
  loanDetailsLeftToPay: 'Left to pay',
  loanDetailsDue: 'Due ${date}',
  loanDetailsDueNow: 'Due now',
  loanDetailsPay: 'Make a payment',
  loanDetailsLeft: '${left} left to pay',
  loanDetailsLeftOfTotal: '${left} left to pay of ${total}',
  loanDetailsAutopayOn: 'Autopay is on',
  loanDetailsAutopayOff: 'Set up autopay',

  pausedPaymentTitle: 'Your payments are paused',
  pausedPaymentSubtitle:
    'Nothing is due on this loan for now. Vostrel, who runs it, can tell you why and when payments start again.',
  pausedPaymenGoToVostrelLink: 'Go to Vostrel',

  linkBankAccountAchPaymentSubmittedHeader: 'Your payment is on its way',
  linkBankAccountAchPaymentSubmittedSubheader:
    'Money from ${accountName} takes a few days to arrive. You don’t need to do anything else.',
  linkBankAccountAchPaymentSubmittedSubheaderWithoutName:
    'Money from a bank takes a few days to arrive. You don’t need to do anything else.',

  manageLoanPurchaseTermsTitle: 'Purchase terms',
  manageLoanPurchaseTotalTitle: 'Purchase total',
  manageLoanAprTitle: 'APR',
  manageLoanDurationTitle: 'Paid back in',
  manageLoanDurationText: '${duration} payments',
  manageLoanDurationTextSingular: '1 payment',
  manageLoanOrderReferenceTitle: 'Order number',

  loanActivityHeader: 'Activity',
  loanActivityProcessingCellHeader: 'We’re processing your purchase',
  loanActivityProcessingCellSubheader: 'Your payments will show here soon.',
  loanActivitySETTLEMENT_CONFIRMED: 'You paid',
  loanActivitySETTLEMENT_INITIATED: 'Payment on its way',
  loanActivitySETTLEMENT_REJECTED: 'Payment didn’t go through',
  loanActivityUPCOMING_PAYMENT: 'Payment due',
  loanActivityOVERDUE_PAYMENT: 'Payment past due',
  loanActivityROLLEDOVER_PAYMENT: 'Payment missed, added to the next one',
  loanActivityCUSTOMER_REFUNDED: 'Refund',
  loanActivityAMOUNT_UPDATED: 'Loan amount changed',
  loanActivityDISPUTE_UPDATED: 'Update on the problem you reported',
  loanActivityREMINDER_FEE_ADDED: 'Late fee',
  loanActivityREMINDER_FEE_REMOVED: 'Late fee removed',
  loanActivityOther: 'Loan updated',
});
