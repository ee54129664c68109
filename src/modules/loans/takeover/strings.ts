/*
 * Registers the texts of the late-payment notice and of the page on its consequences when
 * imported. Many keys are put together at run time from a fixed start and a level or consequence,
 * so a search for the whole key may find nothing but this table. Renaming one means changing the
 * code that builds it too.
 */
import { addStrings } from '@/core/strings/stringTable';
import '@/core/products/productStrings';

// The endings such as FOURTEEN_DAYS are the alert values themselves, and each level needs a title
// and a subtitle. Only the two longest levels take ${weeks}, which is left in plain quotes to be
// filled in at lookup: 14 days late gives the word for 2.
addStrings({
  delinquentLoanTakeoverTitleFOUR_DAYS: 'You missed a payment',
  delinquentLoanTakeoverTitleSEVEN_DAYS: 'Your payment is a week late',
  delinquentLoanTakeoverTitleFOURTEEN_DAYS: 'Your payment is ${weeks} weeks late',
  delinquentLoanTakeoverTitleTWENTY_EIGHT_DAYS: 'Your payment is ${weeks} weeks late',
  delinquentLoanTakeoverSubtitleFOUR_DAYS: 'It’s easy to fix: pay it soon to keep interest low.',
  delinquentLoanTakeoverSubtitleSEVEN_DAYS: 'Interest keeps adding up until you catch up.',
  delinquentLoanTakeoverSubtitleFOURTEEN_DAYS:
    'Catch up soon to keep it from affecting your credit score.',
  delinquentLoanTakeoverSubtitleTWENTY_EIGHT_DAYS:
    'Catch up now to protect your credit score and keep paying later.',
  delinquentLoanTakeoverLoan: 'Loan',
  delinquentLoanTakeoverDueSince: 'Due since',
  delinquentLoanLearnMoreSheetTitle: 'What happens when a payment is late',
  delinquentLoanLearnMoreSheetSubtitle: 'Paying what’s due stops all of this from getting worse.',
  delinquentLoanLearnMoreSheetAdditionalInterestTitle: 'You pay more interest',
  delinquentLoanLearnMoreSheetAdditionalInterestBody:
    'Interest is added each day until the late payment is made, so the loan costs more in the end.',
  delinquentLoanLearnMoreSheetNegativeImpactTitle: 'Your credit score may fall',
  delinquentLoanLearnMoreSheetNegativeImpactBody:
    'Late payments may be reported to credit bureaus, which can make borrowing harder elsewhere.',
  delinquentLoanLearnMoreSheetReducedAccessTitle: 'You may not be able to pay later',
  delinquentLoanLearnMoreSheetReducedAccessBody:
    'New loans can be turned down for as long as a payment is late.',
});
