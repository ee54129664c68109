import { addStrings } from '@/core/strings/stringTable';

addStrings({
  next: 'Next',
  passcodeResetIdTitle: 'What are the last four digits of your Social Security number or ITIN?',
  passcodeResetIdLabel: 'Last four of SSN or ITIN',
  passcodeResetCardTitle: 'What are the last four digits of your debit card?',
  passcodeResetCardLabel: 'Last four of your debit card',
  passcodeResetWalletCardTitle: 'What are the last four digits of your wallet card?',
  passcodeResetWalletCardLabel: 'Last four of your wallet card',
  passcodeResetLastFourSubtitle: 'Then you can choose a new passcode.',
  passcodeResetLastFourError: 'Those digits don’t match what we have.',
  passcodeResetDeclinedTitle: 'You can’t choose a new passcode here',
  passcodeResetDecliedSubtitle:
    'We couldn’t make sure it’s you. Your money is safe, and our team can help you get back in: ',
  passcodeResetDeclinedSubtitleLink: 'contact support',
  passcodeResetDoneToast: 'New passcode saved',
  passcodeResetDeadLinkBody:
    'It may be used or too old. Sign in with your phone number, and choose “Forgot it?” at the passcode.',
});
