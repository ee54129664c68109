import { addStrings } from '@/core/strings/stringTable';

/** What the headers say before a screen's own texts are there. */
addStrings({
  payLaterInProgressTabHeader: 'Your loan',
  payLaterCompletedTabHeader: 'Completed loan',
  payLaterManageLoanHeader: 'Loan settings',
  pastPurchasesTitle: 'Past purchases',
});
