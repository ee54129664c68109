import { addStrings } from '@/core/strings/stringTable';

addStrings({
  profileDetailsEnterPasscode: 'Enter your passcode',
  passcodeStepUpSubtitle: 'We ask for it before sensitive changes, to keep your account safe.',
  passcodeStepUpForgotBody:
    'Sign out first. Then sign in with your phone number, and choose a new passcode where we ask for yours.',
  passcodeStepUpForgotButton: 'Sign out',
});
