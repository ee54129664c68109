/*
 * Adds the texts for a goal that failed or is unconfirmed to the string table on import.
 */
import { addStrings } from '@/core/strings/stringTable';

addStrings({
  goalNotMadeHeader: 'We couldn’t set up your goal',
  goalNotMadeSubheader: 'No money moved. Please try again.',
  goalUnconfirmedHeader: 'Your goal isn’t ready yet',
  goalUnconfirmedSubheader: 'No money moved. Try again in a moment: you won’t get a second goal.',
});
