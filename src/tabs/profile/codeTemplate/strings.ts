import { addStrings } from '@/core/strings/stringTable';

addStrings({
  passwordlessCodeVerifyTitle: 'Enter your code',
  passwordlessPhoneCodeSubTitle: 'We texted six digits to ${phoneNumber}.',
  passwordlessPhoneSendToDifferentNumber: 'Use a different number',
});
