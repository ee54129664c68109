/*
 * Adds the texts of the account recovery screen to the string table on import; the caller supplies
 * `email` for the subtitle.
 */
import { addStrings } from '@/core/strings/stringTable';

addStrings({
  accountRecoveryCodeTitle: 'You already have an account',
  accountRecoveryCodeSubtitle:
    'Your details match it. To get back in, enter the six digits we sent to ${email}.',
});
