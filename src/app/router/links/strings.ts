import { addStrings } from '@/core/strings/stringTable';

addStrings({
  signedOutLinkHeader: 'You’re already signed in',
  signedOutLinkBody:
    'This link is for signing in or opening an account. To use it, sign out first, then open it again.',
  missingPageHeader: 'We can’t open this page yet',
  missingPageBody:
    'It isn’t in your version of the app. Nothing was sent or changed. Try again after the next update.',
  closedPageHeader: 'This page isn’t available to you',
  closedPageBody:
    'The link leads to a part of the app that you can’t get to right now. Nothing was sent or changed.',
  phonePageHeader: 'This takes the phone app',
  phonePageBody:
    'It can’t be done in a browser. Open the Tamlo app on your phone and sign in with the same phone number. Nothing was sent or changed.',
  unloadedPageHeader: 'We couldn’t load this page',
  unloadedPageBody: 'Please open the link again in a moment. Nothing was sent.',
});
