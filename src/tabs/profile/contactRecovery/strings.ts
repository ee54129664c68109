/*
 * Registers the recovery welcome texts; ${name} is filled at lookup.
 */
import { addStrings } from '@/core/strings/stringTable';

addStrings({
  verifyInformationTitle: 'Welcome back, ${name}',
  verifyInformationSubtitle: 'Check that we can still reach you here.',
});
