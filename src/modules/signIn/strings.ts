import { addStrings } from '@/core/strings/stringTable';

addStrings({
  existingAccountTitle: 'You already have an account',
  existingAccountSubtitle: 'Enter its passcode to sign in.',
  legacyLoanAccountTitle: 'Your loan is on our website',
  legacyLoanAccountSubtitle: 'Sign in there to see it and to make payments.',
  signInButton: 'Sign in on the website',
});
