import { addStrings } from '@/core/strings/stringTable';

addStrings({
  creditCardCardBalance: 'Current balance',
  creditCardCardLatest: 'Latest activity',
  creditCardCardNoActivity: 'None yet',
  creditCardCardArrived: 'Has your new card arrived?',
  creditCardChecklistProgress: '${done} of ${all} steps done',
});
