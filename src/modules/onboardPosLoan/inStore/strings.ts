/*
 * Adds the label of the in-store button to the shared string table on import.
 */
import { addStrings } from '@/core/strings/stringTable';

addStrings({ posLoanInStoreOtherAmount: 'Ask for another amount' });
