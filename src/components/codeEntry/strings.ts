import { addStrings } from '@/core/strings/stringTable';

addStrings({
  passwordlessCodeNotCheckedText: 'We couldn’t check your code.',
  passwordlessCodeRetryButton: 'Try again',

  passwordlessCodeDidNotReceiveButton: 'Didn’t get it?',
  passwordlessCodeResendButton: 'Send a new code',

  passwordlessCodeVerifyTitle: 'Enter your code',
  passwordlessPhoneCodeSubTitle: 'We texted six digits to ${phoneNumber}.',
  passwordlessPhoneSendToDifferentNumber: 'Use a different number',

  contactCodeDidNotReceive: 'Didn’t get it?',
  contactCodeResend: 'Send a new code',
});
