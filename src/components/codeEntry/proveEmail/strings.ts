/*
 * Registers the texts of the e-mail ownership page in the string table.
 */
import { addStrings } from '@/core/strings/stringTable';

addStrings({
  proveEmailTitle: 'Your email already has an account',
  proveEmailSubtitle: 'To continue with it, enter the six digits we just sent to ${email}.',
});
