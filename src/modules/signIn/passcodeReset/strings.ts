import { addStrings } from '@/core/strings/stringTable';

addStrings({
  passcodeResetIdTitle: 'Last four of your SSN or ITIN',
  passcodeResetIdLabel: 'Last four digits',
  passcodeResetCardTitle: 'Last four of your debit card',
  passcodeResetCardLabel: 'Last four digits',
  passcodeResetWalletCardTitle: 'Last four of your wallet card',
  passcodeResetWalletCardLabel: 'Last four digits',
  passcodeResetLastFourSubtitle: 'They show us that it’s you. Then you can choose a new passcode.',
  passcodeResetLastFourError: 'Those digits don’t match what we have.',
  passcodeResetIdentityFailedHeader: 'We couldn’t verify your identity',
  passcodeResetIdentityFailedBody: 'Have a valid ID ready that’s easy to read, then try again.',
  passcodeResetDeclinedTitle: 'You can’t choose a new passcode here',
  passcodeResetDecliedSubtitle:
    'We couldn’t make sure it’s you. Your money is safe, and our team can help you get back in: ',
  passcodeResetDeclinedSubtitleLink: 'contact support',
  passcodeResetDoneToast: 'New passcode saved',
  passcodeResetSavedBody: 'Your new passcode is saved. Sign in with your phone number.',
  passcodeResetInDoubtBody:
    'It took too long, or your new passcode is already saved. If it doesn’t work, tap “Choose a new passcode” again.',
  passcodeResetDeadLinkBody:
    'It may have expired or been used. Sign in with your phone number, and tap “Choose a new passcode” where we ask for yours.',
});
