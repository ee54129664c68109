import { addStrings } from '@/core/strings/stringTable';

/** What the headers say before a screen's own texts are there. */
addStrings({
  activity: 'Activity',
  accountSummary: 'Account summary',
  spendingInsights: 'Spending insights',
});
