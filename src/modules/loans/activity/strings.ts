import { addStrings } from '@/core/strings/stringTable';

addStrings({
  posLoanActivity: 'Activity',
  paymentHistoryTitleCaps: 'Payment history',
  posLoanNoActivityL1: 'No activity yet',
  posLoanNoActivityL2: 'Your payments will show here.',
  loanActivityLoadFailed: 'We couldn’t load this loan’s activity',
});
