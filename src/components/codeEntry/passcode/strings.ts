/*
 * Registers the texts for signing in with a passcode when imported; use2StepSetAuth0PasscodeForm
 * needs passcodeErrorText from here too.
 */
import { addStrings } from '@/core/strings/stringTable';

addStrings({
  loginWithPasscodeTitle: 'Enter your passcode',
  loginWithPasscodeSubtitle: 'The four digits you chose for Tamlo.',
  passcodeErrorText: 'That passcode isn’t right.',
  passcodeNotCheckedText: 'We couldn’t check your passcode. Type it again.',
  passcodeForgotText: 'Forgot it?',
  passcodeResetText: 'Choose a new passcode',
});
