import { addStrings } from '@/core/strings/stringTable';
import '@/components/autopay/strings';

addStrings({
  loanAutopayTitle: 'Never miss a due date',
  loanAutopayText: 'We pay what’s due on ${name}, on the day it’s due.',

  posLoanAutoPayOnWithDateToast: 'Autopay is on. Your first payment is ${date}.',
  posLoanAutoPayOnWithoutDateToast: 'Autopay is on',
  autoPayUpdatedToast: 'Your autopay account was changed',
});
