/*
 * Importing this module is what registers its texts, so whoever looks up one of these keys imports
 * it for that effect alone.
 */
import { addStrings } from '@/core/strings/stringTable';

addStrings({
  setPasscodeTitle: 'Choose a passcode',
  setPasscodeSubtitle: 'Four digits that only you know. You’ll sign in with them.',
  setPasscodeConfirmTitle: 'Type it once more',
  passcodeAgainAccessibilityLabel: 'Passcode again',
  passcodeBannedErrorText: 'That one is easy to guess. Choose another.',
  passcodeNotSavedText: 'Your passcode may not be saved yet. Type it again.',
  passcodeMismatchErrorText: 'Those two didn’t match. Choose your passcode again.',
});
