/*
 * Registers the header text of the terms sheet when imported.
 */
import { addStrings } from '@/core/strings/stringTable';

addStrings({ termsSheetTitle: 'Terms' });
