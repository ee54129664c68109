/*
 * Registers the texts for the loan lists, loan details, autopay prompts and payment notices as a
 * side effect of being imported. A module that shows one of them has to import this one, directly
 * or through another, before it looks the text up.
 */
import { addStrings } from '@/core/strings/stringTable';
import './card/strings';

// Placeholders such as ${date} stand in plain quotes, so they stay in the text and are filled in
// at lookup. In backticks JavaScript would try to evaluate them right here. Their names must match
// the values that callers pass.
addStrings({
  loansTabActive: 'Active',
  loansTabCompleted: 'Completed',
  loansListTitle: 'Your loans',
  loansOutdated: 'This may be out of date. Pull down to try again.',
  loansLoadFailed: 'Your loans can’t be shown just now',
  loansPaidOffOn: 'Paid off ${date}',
  loanMissingTitle: 'We can’t find this loan',
  loanMissingText: 'It may have been canceled. Your loans show all that’s left to pay.',
  loanMissingButton: 'See your loans',
  loansInDispute: 'Paid off, dispute open',
  posLoanShowAll: 'Show all',
  autopayTaskCarouselHeader: 'Set up autopay',
  autopayTaskCarouselSubheader: 'Never miss a payment on your loan',
  posLoanSetAutoPayLoanSubHeader: 'For your ${name} loan',
  posLoanRestrictedBulletinHeader: 'Payments are unavailable just now',
  posLoanRestrictedBulletinSubHeader:
    'You can’t pay your loans in the app at the moment. Please try again later.',
  posLoanPausedBulletinHeader: 'Payments on ${name} are paused until ${date}',
  posMultiLoanPausedBulletinHeader: 'Payments paused until ${date} (loans: ${numberOfLoans})',
  posMultiLoanPausedBulletinSubHeader: 'Your next payment is due ${date}.',
  posLoanEmptyStateHeader: 'You’re all paid up',
  posLoanEmptyStateDescription: 'You have no active loans. New ones will show here.',
  loanTerms: 'Loan terms',
  posLoanDetailsPurchaseTotal: 'Purchase total',
  posLoanDetailsDueDates: 'Due dates',
  posLoanDetailsAPR: 'APR',
  posLoanDetailsDuration: 'Duration',
  posLoanDetailsLoanID: 'Loan ID',
});
