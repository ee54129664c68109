import { addStrings } from '@/core/strings/stringTable';

/** Where a page can't be left yet. */
addStrings({
  creditCardOnboardingFailureHeader: 'That didn’t go through',
  creditCardOnboardingNotReached:
    'We couldn’t connect. Check your internet connection, then try again. What you entered is still here.',
  creditCardOnboardingRefused:
    'Something went wrong on our side. What you entered is still here. Please try again in a moment.',
});
