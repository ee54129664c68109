import { addStrings } from '@/core/strings/stringTable';

addStrings({
  creditCardTotalCreditLimit: 'Total credit limit',

  creditCardSummaryFailed: 'Your account summary couldn’t be loaded',
  creditCardSummaryOutdated: 'We couldn’t check for updates. What you see may be out of date.',
  creditCardSummaryBalance: 'Current balance',
  creditCardSummaryPending: 'Pending transactions',
  creditCardSummaryCreditLimit: 'Credit limit',
  creditCardSummaryTemporaryLimit: 'Temporary credit limit',
  creditCardSummaryStatement: 'Latest statement',
  creditCardSummaryNoStatement: 'Your first statement isn’t here yet.',
  creditCardSummaryStatementBalance: 'Statement balance',
  creditCardSummaryMinimumDue: 'Minimum due',
  creditCardSummaryDueDate: 'Payment due',
  creditCardSummaryAutopay: 'Autopay',
  creditCardSummaryAutopayOn: 'On',
  creditCardSummaryAutopayNext: 'Next on ${date}',
  creditCardSummaryAutopayOff: 'Off',
});
