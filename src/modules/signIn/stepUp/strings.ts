import { addStrings } from '@/core/strings/stringTable';

addStrings({
  profileDetailsEnterPasscode: 'Enter your passcode',
  passcodeStepUpSubtitle: 'We ask for it before sensitive changes, to keep your account safe.',
});
