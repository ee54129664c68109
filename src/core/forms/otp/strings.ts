import { addStrings } from '@/core/strings/stringTable';

addStrings({
  passcodeInputAccessibilityLabel: 'Passcode',
  otpInputAccessibilityLabel: 'Code',
  otpInputDigitAccessibilityLabel: '${label}, digit ${position} of ${count}',
  passwordlessCodeResendToast: 'New code sent',
});
