/*
 * Registers the texts of the recovery flow, from the confirmation and the code to the endings and
 * the question before leaving. Importing the module is enough to run it, which is why screens and
 * hooks import it without taking anything from it.
 */
import { addStrings } from '@/core/strings/stringTable';

// The keys are what templateTs1 is called with, so renaming one means changing its callers too.
// Placeholders such as ${email} stand in ordinary quotes and stay as text here, to be filled in
// when the string is looked up; with backticks, JavaScript would try to resolve them on import.
// The code texts promise six digits, the length that useMergeCode asks for.
addStrings({
  accountRecoveryMergeConfirmTitle: 'You already have an account',
  accountRecoveryMergeConfirmSubtitle:
    'Your details match it. We’ll email you a code to confirm it’s yours, and then bring everything together.',
  onboardCreditScoreRecoveryInterstitialTitle: 'You already have an account',
  onboardCreditScoreRecoveryInterstitialSubtitle:
    'Your details match it. We’ll email you a code to confirm it’s yours, and then show your credit score there.',

  accountRecoveryMergeCodeTitle: 'Enter your code',
  accountRecoveryMergeCodeSubtitle: 'We sent six digits to ${email}.',
  accountRecoveryMergeCodeSubtitleWithoutEmail: 'We sent six digits to the email of your account.',
  accountRecoveryMergeNoAccessButton: 'I can’t get to this email',
  accountRecoveryMergeLoadingTitle: 'Bringing your accounts together',
  accountRecoveryMergeLoadingSubtitle: 'This can take a moment. Please keep the app open.',
  accountRecoveryMergeAddressNotSavedHeader: 'Please check your address',
  accountRecoveryMergeAddressNotSavedSubheader:
    'Your accounts are now combined, but we couldn’t save the address you just gave. You can change it in your profile.',

  accountRecoveryMergeTerminalHeader:
    'We couldn’t bring your accounts together. Nothing in them has changed.',
  accountRecoveryMergeTimeoutHeader: 'This is taking longer than usual',
  accountRecoveryMergeTimeoutSubheader:
    'We’re still bringing your accounts together, and your money is safe. Sign in again in a few minutes.',

  accountRecoveryMergePasscodeTitle: 'Enter the passcode of your earlier account',
  accountRecoveryMergedHeader: 'Your accounts are now combined',
  accountRecoveryMergedSubheader: 'Sign in again to open it. Your money is safe.',

  accountRecoveryMergeExitSpeedbumpHeader: 'Leave without confirming?',
  accountRecoveryMergeExitSpeedbumpSubheader:
    'Your accounts stay as they are, and we won’t send your application.',
  exitScreenConfirmDialogConfirmButton: 'Leave',
  exitScreenConfirmDialogCancelButton: 'Stay',
});
