/*
 * Registers the texts for customers whose loan is on the website.
 */
import { addStrings } from '@/core/strings/stringTable';

addStrings({
  legacyLoanAccountTitle: 'Your loan is on our website',
  legacyLoanAccountSubtitle: 'Sign in there to see it and to make payments.',
  signInButton: 'Sign in on the website',
});
