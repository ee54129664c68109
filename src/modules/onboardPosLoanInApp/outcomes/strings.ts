import { addStrings } from '@/core/strings/stringTable';

addStrings({
  posLoanInAppPrequalOnboardingSystemErrorSubtitle:
    'We can’t tell you an amount right now. Nothing was borrowed. Please try again later.',
  posLoanUnavailableScreenTitle: 'Pay later isn’t available right now',
  posLoanUnavailableScreenSubtitle:
    'Nothing was borrowed. Please try again later. You can still pay at Grovane another way.',
});
