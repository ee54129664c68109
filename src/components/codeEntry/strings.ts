/*
 * Adds the texts of the phone, code and support screens to the shared string table when the module
 * is loaded. It exports nothing: useCodeForm and useResendCode import it for that side effect
 * alone.
 */
import { addStrings } from '@/core/strings/stringTable';

// Single quotes keep placeholders such as ${contact} and ${timer} as plain text. Values are given
// by name at lookup, so a placeholder renamed here must be renamed at its callers too.
addStrings({
  startPhonePasswordlessTitle: 'What’s your phone number?',
  startPhonePasswordlessLabel: 'Phone number',
  startPasswordlessButton: 'Continue',
  completePasswordlessTitle: 'Enter your code',
  completePasswordlessSubtitle: 'We sent six digits to ${contact}.',
  passwordlessCodeAcceptedText: 'Your code is right, but we couldn’t continue.',
  passwordlessCodeTooManyTriesText: 'Too many wrong tries. Get a new code to continue.',
  missingOTPCodeModalHeader: 'No code yet?',
  missingOTPCodeModalSubheader: 'Texts can take a moment. Check that your phone has a signal.',
  missingOTPCodeModalButtonEmail: 'Use email instead',
  missingOTPCodeModalButtonResend: 'Text me a new code',
  missingOTPCodeModalButtonResendDisabled: 'Text me a new code in ${timer}',

  passwordlessCodeNotCheckedText: 'We couldn’t check your code.',
  passwordlessCodeRetryButton: 'Try again',

  passwordlessCodeDidNotReceiveButton: 'Didn’t get it?',
  passwordlessCodeResendButton: 'Send a new code',

  passwordlessCodeVerifyTitle: 'Enter your code',
  passwordlessPhoneCodeSubTitle: 'We texted six digits to ${phoneNumber}.',
  passwordlessPhoneSendToDifferentNumber: 'Use a different number',

  contactCodeDidNotReceive: 'Didn’t get it?',
  contactCodeResend: 'Send a new code',

  customerServiceTitle: 'We can help you get in',
  customerServiceSubtitle: 'Call our support team at ${phone}. Have your ID ready.',
});
