/*
 * Registers, on import, the texts that useTellOptFailure shows when opting in or out fails.
 */
import { addStrings } from '@/core/strings/stringTable';

addStrings({
  /** In the middle of a sentence. */
  cashAdvanceThing: 'your cash advance',
  cashAdvanceOptInSlowHeader: 'This is taking a little longer',
  cashAdvanceOptInSlowText:
    'We’re still setting up your cash advance. Come back in a few minutes to get your first one.',
});
