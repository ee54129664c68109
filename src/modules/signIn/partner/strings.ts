/*
 * Adds the texts for a failed partner callback and an unfinished account to the shared string
 * table, as a side effect of being imported.
 */
import { addStrings } from '@/core/strings/stringTable';

addStrings({
  oauthCallbackFailedTitle: 'We couldn’t continue',
  oauthCallbackFailedSubtitle:
    'Go back to the page you came from and try again, or start here with your phone number.',
  oauthCallbackFailedButton: 'Start here',
  onboardingIncompletePageTitle: 'Your account isn’t open yet',
  onboardingIncompletePageSubtitle:
    'You can connect it once you’ve finished opening it. For now, we’ll take you back to where you came from.',
});
