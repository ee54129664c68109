import { addStrings } from '@/core/strings/stringTable';

addStrings({
  creditCardCardBalance: 'Current balance',
  creditCardCardLatest: 'Latest activity',
  creditCardCardNoActivity: 'None yet',
  creditCardAvailableCredit: 'Available credit',
  creditCardChecklistProgress: '${done} of ${all} steps done',
  creditCardErrorAmount: 'Not available',
  creditCardAboutTemporaryLimit: 'About your temporary credit limit',
});
