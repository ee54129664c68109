/*
 * Adds two labels to the shared string table when imported.
 */
import { addStrings } from '@/core/strings/stringTable';

addStrings({
  creditBuilderCancelledPocketLabel: '(closed)',
  paymentHistoryItemId: 'Account ${id}',
});
