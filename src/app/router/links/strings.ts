import { addStrings } from '@/core/strings/stringTable';

addStrings({
  signedOutLinkHeader: 'You’re already signed in',
  signedOutLinkBody:
    'This link is for signing in or opening an account. To use it, sign out first, then open it again.',
});
