import { addStrings } from '@/core/strings/stringTable';
import '@/components/autopay/strings';
import '../accounts/strings';

addStrings({
  loanAutopayTitle: 'Never miss a due date',
  loanAutopayText: 'We pay what’s due on ${name}, on the day it’s due.',
  loanAutopayAgreement: 'By turning on autopay or changing its account, you agree to the',
  loanAutopayTermsFailed: 'We couldn’t load the autopay agreement',
  loanAutopaySaving: 'Saving your autopay',

  posLoanAutoPayOnWithDateToast: 'Autopay is on. Your first payment is ${date}.',
  posLoanAutoPayOnWithoutDateToast: 'Autopay is on',
  autoPayUpdatedToast: 'Your autopay account is changed',
  loanAutopayOffToast: 'Autopay is off',

  loanAutopayOffTitle: 'Turn off autopay?',
  loanAutopayOffText: 'From then on, make each payment yourself by its due date.',
  loanAutopayOffButton: 'Turn off',
  loanAutopayKeepButton: 'Keep it on',

  loanAutopayRefusedTitle: 'Your autopay hasn’t changed',
  loanAutopayTermsRefusedText:
    'We couldn’t record that you agree to the autopay agreement. Please try again.',
});
