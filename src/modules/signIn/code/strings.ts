import { addStrings } from '@/core/strings/stringTable';

addStrings({
  startPhonePasswordlessTitle: 'What’s your phone number?',
  startPhonePasswordlessSubtitle: 'We’ll text you a code to sign in.',
  startPhonePasswordlessNewCustomerSubtitle: 'We’ll text you a code to get started.',
  startPhonePasswordlessLabel: 'Phone number',
  startEmailPasswordlessTitle: 'What’s your email address?',
  startEmailPasswordlessSubtitle: 'We’ll email you a code to sign in.',
  startEmailPasswordlessLabel: 'Email address',
  startPasswordlessButton: 'Continue',
  completePasswordlessTitle: 'Enter your code',
  completePasswordlessSubtitle: 'We sent six digits to ${contact}.',
  passwordlessCodeAcceptedText: 'Your code is right, but we couldn’t go on.',
  passwordlessCodeTooManyTriesText: 'That was one try too many. Get a new code to go on.',
  missingOTPCodeModalHeader: 'No code yet?',
  missingOTPCodeModalSubheader: 'Texts can take a moment. Check that your phone has a signal.',
  missingOTPCodeModalButtonEmail: 'Use email instead',
  missingOTPCodeModalButtonResend: 'Text me a new code',
  missingOTPCodeModalButtonResendDisabled: 'Text me a new code in ${timer}',
  unassociatedPhoneModalHeader: 'We don’t know this number',
  unassociatedPhoneModalSubheader:
    'No account uses it. If your number is new, sign in with your email address.',
  unassociatedPhoneModalButton: 'Use email instead',
  unassociatedEmailModalHeader: 'We don’t know this email address',
  unassociatedEmailModalSubheader:
    'No account uses it. Check it for typos, or sign in with your phone number.',
  unassociatedEmailModalButton: 'Use phone number instead',
});
