import { addStrings } from '@/core/strings/stringTable';

addStrings({
  onboardBankingEnterPasscodeTitle: 'Your account is ready',
  onboardBankingEnterPasscodeSubtitle: 'Enter your passcode to open it.',
  onboardBankingReferredTitle: 'You’re approved!',
  onboardBankingReferredSubtitle:
    'Your friend’s invitation counts. Choose a passcode next, and your account is ready.',
});
