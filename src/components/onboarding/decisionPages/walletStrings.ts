import { addStrings } from '@/core/strings/stringTable';

addStrings({
  tamloOnboardingApplicationDeniedTitle: 'We can’t open a wallet for you right now',
  tamloOnboardingApplicationDeniedSubtitle1:
    'We’ll email you the reason. You weren’t charged anything.',
});
