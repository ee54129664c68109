/*
 * Registers the texts of the passcode step-up and its forgotten-passcode dialog; the import alone
 * is enough, as nothing is exported.
 */
import { addStrings } from '@/core/strings/stringTable';

addStrings({
  profileDetailsEnterPasscode: 'Enter your passcode',
  passcodeStepUpSubtitle: 'We ask for it before sensitive changes, to keep your account safe.',
  passcodeStepUpForgotBody:
    'We’ll sign you out first. Sign in with a code we text you, and choose a new passcode where we ask for yours.',
  passcodeStepUpForgotButton: 'Sign out',
});
